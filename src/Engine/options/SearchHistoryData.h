#pragma once

#include "xml/LoadableFromXML.h"

#include <cstdint>
#include <vector>

/// Terms the user searched for, the current search options, and the marker types that the views show.
class SearchHistoryData : public LoadableFromXML
{
public:
    enum SearchFlag : std::uint32_t { InDescriptions = 1, InFileNames = 2, SearchMode0 = 4, SearchMode1 = 8 };
    enum MarkerTypeBit : std::uint32_t { RangeMarkers = 1, PointMarkers = 2, AutoMarkers = 4, AllMarkers = 7 };

    struct Term {
        std::string term;
        std::uint32_t flags = SearchMode0;
    };

    bool isMarkerTypeVisible(int markerType) const;
    bool anyMarkerTypeVisible() const { return (types & AllMarkers) != 0; }
    /// Hides all types when any is shown, else shows all.
    void toggleAllMarkerTypes() { setMarkerTypesVisible(AllMarkers, !anyMarkerTypeVisible()); }
    void setMarkerTypesVisible(std::uint32_t mask, bool visible) { types = visible ? types | mask : types & ~mask; }
    static std::uint32_t markerTypeBit(int markerType);

    void setSearchMode(int mode);
    /// Where to search: 0 nowhere, 1 descriptions, 2 file names, 3 both.
    static std::uint32_t searchScope(std::uint32_t termFlags, const char *text);
    static std::uint32_t searchScope(std::uint32_t termFlags, const std::string &text)
    {
        return searchScope(termFlags, text.c_str());
    }
    /// Remembers a term; one that is being typed replaces its shorter forms. At most 50 are kept.
    void addTerm(const std::string &text, std::uint32_t termFlags);

    void visitAttributes(const StoredAttributes &stored) override;
    std::string elementName() const override { return "SearchTerms"; }

    std::vector<Term> terms; ///< oldest first
    std::uint32_t flags = SearchMode0;
    std::uint32_t types = AllMarkers;
};

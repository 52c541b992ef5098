/*
 * Keeps the list of search terms in order of use and the bit sets for search options and visible
 * marker types. New terms go through addTerm(), which merges, removes duplicates and trims before
 * it appends. Marker type numbers are translated to bits in one place, and the visibility test
 * builds on that.
 */
#include "options/SearchHistoryData.h"

#include <algorithm>

namespace
{
constexpr std::size_t kMaxTerms = 50;
} // namespace

bool SearchHistoryData::isMarkerTypeVisible(int markerType) const
{
    // A marker type without a bit can't be hidden: it counts as visible whatever types holds.
    const std::uint32_t bit = markerTypeBit(markerType);
    return bit == 0 || (types & bit) != 0;
}

std::uint32_t SearchHistoryData::markerTypeBit(int markerType)
{
    switch (markerType) {
    case 0:
        return RangeMarkers;
    case 1:
        return AutoMarkers;
    case 5:
        return PointMarkers;
    default:
        return 0;
    }
}

void SearchHistoryData::setSearchMode(int mode)
{
    // Clears both mode bits first, so at most one is set afterwards; a mode other than 0 or 1
    // leaves neither.
    flags &= ~std::uint32_t(SearchMode0 | SearchMode1);
    if (mode == 0)
        flags |= SearchMode0;
    else if (mode == 1)
        flags |= SearchMode1;
}

std::uint32_t SearchHistoryData::searchScope(std::uint32_t termFlags, const char *text)
{
    return text && *text ? termFlags & (InDescriptions | InFileNames) : 0;
}

void SearchHistoryData::addTerm(const std::string &text, std::uint32_t termFlags)
{
    // A stored term always carries SearchMode0 and never SearchMode1: flags 10 (2 + 8) become 6 (2
    // + 4).
    const Term term{text, (termFlags & ~std::uint32_t(SearchMode1)) | SearchMode0};
    if (!terms.empty()) {
        Term &newest = terms.back();
        // Comparing only the shorter length catches both directions: "sona" is replaced by
        // "sonata", and "sonata" by "sona". An empty text matches too and replaces the newest
        // term.
        const std::size_t common = std::min(newest.term.size(), text.size());
        if (newest.term.compare(0, common, text, 0, common) == 0) {
            newest = term;
            return;
        }
    }
    // Drops older entries of the same text, so the term moves to the newest end instead of
    // appearing twice.
    terms.erase(std::remove_if(terms.begin(), terms.end(), [&text](const Term &old) { return old.term == text; }),
                terms.end());
    // Leaves the newest 49, which makes room for the one added next.
    if (terms.size() >= kMaxTerms)
        terms.erase(terms.begin(), terms.end() - (kMaxTerms - 1));
    terms.push_back(term);
}

void SearchHistoryData::visitAttributes(const StoredAttributes &stored)
{
    stored.value("flags", flags);
    stored.value("types", types);
    stored.list("Term", terms, [](Term &term, const StoredAttributes &values) {
        values.value("term", term.term);
        values.value("flags", term.flags);
    });
}

#pragma once

#include "schemas/Profile.h"

/// One entry of the profile manager: a chosen part of the user's settings, with texts that describe it.
class SettingsSchema : public LoadableFromXML
{
public:
    /// Kinds of settings; the value is the bit in `included`.
    enum Part {
        FrequencyScale,
        TimeZoom,
        AnalyzerDisplayType,
        InnerWindowLayout,
        ColorMap,
        Toolbars,
        AllUserSettings, ///< in place of every other part
        UIFontsAndColors,
        KeyboardShortcuts,
        SliderSettings,
        SliderLayout,
        RulersAndFilters,
        AnalyzerSettings,
        FundamentalRanges,
        AnalysisView,
        AuxWindowLayout,
        PartCount
    };

    SettingsSchema();
    /// Takes over a profile that was read from a file.
    explicit SettingsSchema(const Profile &source);

    bool isIncluded(int part) const { return part >= 0 && part < PartCount && (included >> part & 1) != 0; }
    /// Key in files; empty for other numbers.
    static std::string partName(int part);
    /// Id of the part's name in the text catalogue.
    static int partNameTextId(int part);
    /// What the included part holds; else empty.
    std::string partDescription(int part) const;

    /// Storing settings: resetProfile, capturePart for each object, renewTag.
    void resetProfile() { profile = Profile(); }
    /// Registers the object with the own profile and keeps its description. False when the part isn't included.
    bool capturePart(int part, LoadableFromXML &object);
    /// Captures the registered parts. The tag changes when the schema's text differs from the previous one (null: in
    /// any case).
    void renewTag(const std::string *previousText);
    /// The schema as text, for renewTag.
    std::string toText() const;

    /// Registers the object with the target when the part is included.
    bool registerIncludedPart(int part, LoadableFromXML &object, Profile *target) const;
    Profile &profileFor(Profile *target) { return target ? *target : profile; }
    /// Gives the profile this name and the schema's own header.
    void prepareProfileForExport(const std::string &name);
    void clearParts();

    /// The category, or the names of the included parts.
    std::string displayCategory() const;
    /// First line of the description.
    std::string shortDescription() const { return description.substr(0, description.find_first_of("\t\n\r")); }

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "SettingsSchema"; }

    bool readOnly = false;
    bool isDefault = false;
    bool isVisible = true;
    std::int64_t included = 0; ///< bit n: part n
    std::string category;
    std::string description; ///< hides the base's summary, which stays empty
    std::string tag;         ///< identifies the content
    std::vector<std::string> contentDescriptions;
    Profile profile;
};

/// Names of the parts joined by "+"; a general text for more than three.
std::string describeIncludedParts(std::int64_t mask);

/// The "ContentDescription" child: one text for each part.
std::vector<std::string> readContentDescriptions(const AdvXMLParser::Element &element);
void writeContentDescriptions(AdvXMLParser::Element &element, const std::vector<std::string> &descriptions);

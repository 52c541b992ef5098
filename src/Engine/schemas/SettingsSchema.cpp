/*
 * Schemas that bundle settings of several parts of the program in a Profile, with a bit mask of
 * the parts included and a text describing each. To fill one, capturePart is called for each
 * object and renewTag afterwards, which takes over their settings and lets go of the objects. To
 * apply one, registerIncludedPart hands the wanted objects to another profile. The part number
 * serves throughout as bit position in the mask, index of the descriptions and index of the table
 * of names.
 */
#include "schemas/SettingsSchema.h"

#include "foundation/Identifiers.h"
#include "notes/LinLogConverter.h"
#include "texts/StringTable.h"
#include "texts/TranslateText.h"

#include <array>

using AdvXMLParser::Element;

namespace
{

// The key is an attribute name in stored files and stays the same in every language; nameId is for
// display.
struct PartText {
    const char *key;
    StringTable::StringID nameId;
};

// Rows must stand in the order of the part numbers. Too many rows do not compile, but a missing
// one does and leaves a null key at the end, from which no std::string may be made.
constexpr std::array<PartText, SettingsSchema::PartCount> kPartTexts{{
    {"frequencyScale", StringTable::ProfileFrequencyScale},
    {"timeZoom", StringTable::ProfileTimeZoom},
    {"analyzerDisplayType", StringTable::ProfileAnalyzerView},
    {"innerWindowLayout", StringTable::ProfileInnerWindowLayout},
    {"colorMap", StringTable::ProfileSpectrumColormap},
    {"toolbars", StringTable::ProfileToolbars},
    {"allUserSettings", StringTable::ProfileAllUserSettings},
    {"uiFontsAndColors", StringTable::ProfileFontsAndColors},
    {"keyboardShortcuts", StringTable::ProfileKeyboardShortcuts},
    {"sliderSettings", StringTable::ProfileSliderSettings},
    {"sliderLayout", StringTable::ProfileSliderLayout},
    {"rulersAndFilters", StringTable::ProfileRulersAndFilters},
    {"analyzerSettings", StringTable::ProfileAnalyzerSettings},
    {"fundamentalRanges", StringTable::ProfileFundamentalRanges},
    {"analysisView", StringTable::ProfileAnalysisView},
    {"auxWindowLayout", StringTable::ProfileAuxWindowLayout},
}};

constexpr int kMaxNamesInText = 3;

bool isPart(int part)
{
    return part >= 0 && part < SettingsSchema::PartCount;
}

} // namespace

SettingsSchema::SettingsSchema()
    : contentDescriptions(PartCount)
{
}

// The reverse of prepareProfileForExport, except that the name is not taken over: a collection
// keeps it as its key.
SettingsSchema::SettingsSchema(const Profile &source)
    : included(source.included)
    , category(source.category)
    , description(source.description)
    , tag(source.tag)
    , contentDescriptions(source.contentDescriptions)
    , profile(source)
{
    // The profile may bring fewer or more texts than there are parts.
    contentDescriptions.resize(PartCount);
}

std::string SettingsSchema::partName(int part)
{
    return isPart(part) ? kPartTexts[part].key : std::string();
}

int SettingsSchema::partNameTextId(int part)
{
    return isPart(part) ? kPartTexts[part].nameId : StringTable::ManyComponents;
}

std::string SettingsSchema::partDescription(int part) const
{
    if (!isIncluded(part))
        return {};
    // Built afresh from the stored scale where that has its limits; otherwise the text saved at
    // capture time serves.
    if (part == FrequencyScale) {
        // Its notes have the names of the present notation, not of that in which the profile was stored.
        LinLogConverter scale;
        const Element &stored = profile.root().child(scale.elementName());
        if (stored.hasAttribute("requiredMin")) {
            scale.loadFromElement(stored);
            return scale.description();
        }
    }
    return part < int(contentDescriptions.size()) ? contentDescriptions[part] : std::string();
}

// Only the description is taken at once. The object is registered with the profile and must live
// until renewTag has run.
bool SettingsSchema::capturePart(int part, LoadableFromXML &object)
{
    if (!isIncluded(part))
        return false;
    contentDescriptions.resize(PartCount);
    contentDescriptions[part] = object.description();
    profile.registerPart(object);
    return true;
}

void SettingsSchema::renewTag(const std::string *previousText)
{
    // Capturing comes first, since it needs the registered objects and the comparison below needs
    // their new settings.
    profile.captureParts(true, true);
    profile.setMissingReleaseVersion(kReleaseVersion);
    // The schema outlives the objects.
    profile.unregisterParts();
    // The tag is part of the text, so it must not change before the comparison. Without a previous
    // text the tag is renewed in any case; with one, storing identical settings keeps it.
    if (!previousText || toText() != *previousText)
        tag = createUuidString();
}

std::string SettingsSchema::toText() const
{
    std::string text;
    saveToString(text, false);
    return text;
}

// Registers with the given profile and not with the schema's own, which stays unchanged. False
// means that the object was not registered.
bool SettingsSchema::registerIncludedPart(int part, LoadableFromXML &object, Profile *target) const
{
    if (!target || !isIncluded(part))
        return false;
    target->registerPart(object);
    return true;
}

// The schema's own fields are the valid ones; those in the profile may be out of date until they
// are copied here.
void SettingsSchema::prepareProfileForExport(const std::string &name)
{
    profile.name = name;
    profile.description = description;
    profile.category = category;
    profile.included = included;
    profile.contentDescriptions = contentDescriptions;
    profile.tag = tag;
}

// The settings inside the profile stay; it is the mask that no longer names any part.
void SettingsSchema::clearParts()
{
    included = 0;
    contentDescriptions.assign(PartCount, {});
}

std::string SettingsSchema::displayCategory() const
{
    return category.empty() ? describeIncludedParts(included) : category;
}

void SettingsSchema::visitAttributes(const StoredAttributes &stored)
{
    stored.filledValue("readOnly", readOnly);
    stored.filledValue("isDefault", isDefault);
    stored.value("isVisible", isVisible);
    stored.filledValue("included", included);
    stored.text("category", category);
    stored.text("description", description);
    stored.value("tag", tag);
}

void SettingsSchema::loadFromElement(const Element &element)
{
    LoadableFromXML::loadFromElement(element);
    // Translated after the base class has read the attributes, which would otherwise overwrite the
    // result.
    category = translateText(category);
    description = translateText(description);

    const Element &stored = element.child("Profile");
    if (stored.isNull())
        profile.readFromElement(Element("Profile"), false);
    else
        profile.readFromElement(stored, false);
    profile.setMissingReleaseVersion(currentReleaseVersion);
    contentDescriptions = readContentDescriptions(element);
}

void SettingsSchema::saveToElement(Element &element) const
{
    LoadableFromXML::saveToElement(element);
    // Only the settings: the texts belong to the schema itself.
    copyXmlElement(profile.root(), element.makeChild("Profile"), false);
    writeContentDescriptions(element, contentDescriptions);
}

// A mask of 5 has bits 0 and 2 set and gives the names of those two parts joined by a plus sign.
// An empty mask, or no string table, gives an empty text.
std::string describeIncludedParts(std::int64_t mask)
{
    const StringTable *texts = StringTable::instance();
    QString names;
    int count = 0;
    for (int part = 0; part < SettingsSchema::PartCount; ++part) {
        if ((mask >> part & 1) == 0 || !texts)
            continue;
        // The fourth name discards those gathered so far in favour of the general text.
        if (++count > kMaxNamesInText)
            return texts->getString(StringTable::ManyComponents).toStdString();
        if (count > 1)
            names += '+';
        names += texts->getString(kPartTexts[part].nameId);
    }
    return names.toStdString();
}

// The result has an entry for every part, so callers can index it by part number.
std::vector<std::string> readContentDescriptions(const Element &element)
{
    std::vector<std::string> descriptions(SettingsSchema::PartCount);
    const Element &source = element.child("ContentDescription");
    for (int part = 0; part < SettingsSchema::PartCount; ++part)
        descriptions[part] = source.attribute(kPartTexts[part].key).value();
    return descriptions;
}

void writeContentDescriptions(Element &element, const std::vector<std::string> &descriptions)
{
    // A shorter list is allowed; parts beyond its end are left untouched in the element.
    for (int part = 0; part < SettingsSchema::PartCount && part < int(descriptions.size()); ++part) {
        // The child element is made only for a text that is not empty. An empty one removes its
        // attribute, so that no earlier text remains.
        if (!descriptions[part].empty())
            element.makeChild("ContentDescription").makeAttribute(kPartTexts[part].key).setValue(descriptions[part]);
        else
            element.child("ContentDescription").removeAttribute(kPartTexts[part].key);
    }
}

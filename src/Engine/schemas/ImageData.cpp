/*
 * Holds one image export job and moves it to and from XML, together with the list of files to
 * write and a nested settings profile. Output names may contain a placeholder: applyBaseName fills
 * it in and makeNameTemplates puts it back, so the two work as a pair on the same strings.
 * copyFrom takes over chosen aspects of another job, partly as plain members and partly as XML
 * elements of the profile.
 */
#include "schemas/ImageData.h"

#include "foundation/Paths.h"
#include "foundation/StringUtils.h"

namespace Options
{

namespace
{
const std::string kNamePlaceholder = "%name%";

/// From left to right, without searching the inserted text again.
void replaceEach(std::string &text, const std::string &searched, const std::string &replacement)
{
    // Going on behind the replacement lets the loop end even if the new text contains the searched
    // one. The searched text must not be empty, as it would be found forever: applyBaseName passes
    // the placeholder, and makeNameTemplates turns an empty text away.
    for (std::size_t at = text.find(searched); at != std::string::npos;
         at = text.find(searched, at + replacement.size()))
        text.replace(at, searched.size(), replacement);
}
} // namespace

// Has no parameter for scalingQuality, which therefore keeps its initial 7.
ImageData::OutputInstance::OutputInstance(std::string fileName, qint64 width, qint64 height, bool active,
                                          int compression, int aspect)
    : name(std::move(fileName))
    , cx(width)
    , cy(height)
    , aspectMode(aspect)
    , compressionLevel(compression)
    , isActive(active)
{
}

void ImageData::OutputInstance::loadFromElement(const AdvXMLParser::Element &element)
{
    readAttribute(name, element, "name");
    readAttribute(cx, element, "cx");
    readAttribute(cy, element, "cy");
    readAttribute(scalingQuality, element, "scalingQuality");
    readAttribute(compressionLevel, element, "compressionLevel");
    readAttribute(isActive, element, "isActive");
    // The 4 and the 2 match the field's range of 0..3 and its initial value.
    readEnumAttribute(aspectMode, element, "aspectMode", 4, 2);
}

void ImageData::OutputInstance::saveToElement(AdvXMLParser::Element &element) const
{
    // Serves only for comparison: scaling quality and compression are written when they differ
    // from the initial values in the header. Changing those values also changes which outputs get
    // the attributes.
    const OutputInstance defaults;
    setAttributeValue(element, "name", name);
    setAttributeValue(element, "cx", cx);
    setAttributeValue(element, "cy", cy);
    if (scalingQuality != defaults.scalingQuality)
        setAttributeValue(element, "scalingQuality", scalingQuality);
    if (compressionLevel != defaults.compressionLevel)
        setAttributeValue(element, "compressionLevel", compressionLevel);
    if (!isActive)
        setAttributeValue(element, "isActive", isActive);
    setAttributeValue(element, "aspectMode", aspectMode);
}

int ImageData::addOutput(const std::string &name, qint64 width, qint64 height, bool active, int compression, int aspect)
{
    outputs.emplace_back(name, width, height, active, compression, aspect);
    // The first output gets position 0.
    return int(outputs.size()) - 1;
}

void ImageData::resetOutputs(const std::string &name)
{
    outputs.clear();
    // Compression 70 and aspect mode 3 are given explicitly here and differ from the member
    // defaults of 50 and 2.
    addOutput(name, 0, 0, true, 70, 3);
}

bool ImageData::applyBaseName(const std::string &text)
{
    if (outputs.empty() || text.empty())
        return false;
    // "%name%.png" becomes "song.png" for the text "song". The placeholder is gone afterwards, so
    // another text has no effect on such a name until makeNameTemplates has restored it.
    for (OutputInstance &output : outputs)
        replaceEach(output.name, kNamePlaceholder, text);
    baseName = fileNameOf(text, false) + toLowerCase(fileSuffix(text));
    return true;
}

bool ImageData::makeNameTemplates(const std::string &text)
{
    if (outputs.empty() || text.empty())
        return false;
    for (OutputInstance &output : outputs) {
        // Outputs handled before the one that lacks the text keep their new templates.
        if (output.name.find(text) == std::string::npos)
            return false;
        replaceEach(output.name, text, kNamePlaceholder);
    }
    return true;
}

void ImageData::copyFrom(const ImageData &other, int flags)
{
    if (flags & CopyOutputs) {
        outputs = other.outputs;
        // The copied names may still hold the placeholder, which is filled with this job's base
        // name, not the other's. With an empty base name they stay as copied. The temporary string
        // keeps the argument apart from the member that the call assigns.
        applyBaseName(std::string(baseName));
    }
    if (flags & CopySource) {
        sourceMode = other.sourceMode;
        sourceWindows = other.sourceWindows;
        x = other.x;
        y = other.y;
        cx = other.cx;
        cy = other.cy;
        isMaximized = other.isMaximized;
        ecx = other.ecx;
        ecy = other.ecy;
    }
    constexpr struct {
        int flag;
        const char *path;
    } elements[] = {
        {CopyAnalyzerInput, "Options.AnalyzerInput"}, {CopyAnalyzerDisplayType, "Options.AnalyzerDisplayType"},
        {CopyColorMap, "Options.ColorGradientModel"}, {CopySliders, "SliderData"},
        {CopyColorsAndFonts, "ColorTable"},           {CopyColorsAndFonts, "FontTable"}};
    // One flag may stand for several elements: 0x82 copies the source members above and then both
    // ColorTable and FontTable. An element that the other profile lacks leaves the one here as it
    // is.
    for (const auto &element : elements) {
        if (flags & element.flag)
            profile.copyElementPath(other.profile, element.path);
    }
}

void ImageData::visitAttributes(const StoredAttributes &stored)
{
    stored.choice("sourceMode", sourceMode, 2, 0);
    stored.value("sourceWindows", sourceWindows);
    stored.value("isMaximized", isMaximized);
    stored.value("x", x);
    stored.value("y", y);
    stored.value("cx", cx);
    stored.value("cy", cy);
    stored.value("ecx", ecx);
    stored.value("ecy", ecy);
    stored.value("loadedAudioFile", loadedAudioFile);
    stored.value("makeNamesUnique", makeNamesUnique);
    stored.value("useRecordingFilename", useRecordingFilename);
    stored.value("useRecordingFolder", useRecordingFolder);
    stored.value("sendAsEmail", sendAsEmail);
    stored.value("baseName", baseName);
    stored.value("description", description);
    stored.value("imageDataFile", imageDataFile);
    stored.value("monitorInfo", monitorInfo);
}

void ImageData::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    // Loading again replaces the outputs instead of adding to them.
    outputs.clear();
    for (const AdvXMLParser::Element *child : element.child("OutputInstances").children("OutputInstance")) {
        outputs.emplace_back();
        outputs.back().loadFromElement(*child);
    }
    // With false the settings are only kept in the profile; no registered part is changed by
    // loading a job.
    if (const AdvXMLParser::Element &child = element.child("Profile"))
        profile.readFromElement(child, false);
}

void ImageData::saveToElement(AdvXMLParser::Element &element) const
{
    LoadableFromXML::saveToElement(element);
    // The container is requested inside the loop, so a job without outputs does not create one
    // here.
    for (const OutputInstance &output : outputs)
        output.saveToElement(element.makeChild("OutputInstances").appendChild("OutputInstance"));
    profile.saveToElement(element.makeChild("Profile"));
}

} // namespace Options

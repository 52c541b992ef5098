#pragma once

#include "options/WindowVisibility.h"
#include "schemas/Profile.h"

#include <vector>

namespace Options
{

/// One job of the image export: what is captured, and the files it is written to.
class ImageData : public LoadableFromXML
{
public:
    /// One image file.
    class OutputInstance : public LoadableFromXML
    {
    public:
        OutputInstance() = default;
        OutputInstance(std::string fileName, qint64 width, qint64 height, bool active, int compression, int aspect);

        void loadFromElement(const AdvXMLParser::Element &element) override;
        void saveToElement(AdvXMLParser::Element &element) const override;

        std::string name; ///< "%name%" stands for the base name
        qint64 cx = 0, cy = 0;
        int scalingQuality = 7;
        int aspectMode = 2; ///< 0..3
        int compressionLevel = 50;
        bool isActive = true;
    };

    enum CopyFlag {
        CopyOutputs = 0x01,
        CopySource = 0x02,
        CopyAnalyzerInput = 0x08,
        CopyAnalyzerDisplayType = 0x10,
        CopyColorMap = 0x20,
        CopySliders = 0x40,
        CopyColorsAndFonts = 0x80
    };

    /// Answers the position of the new output.
    int addOutput(const std::string &name, qint64 width, qint64 height, bool active, int compression, int aspect);
    /// Leaves one active output of that name.
    void resetOutputs(const std::string &name);
    /// Puts the text into the names of all outputs. False without outputs or text.
    bool applyBaseName(const std::string &text);
    /// Turns the text within the outputs' names back into "%name%"; stops with false at the first that lacks it.
    bool makeNameTemplates(const std::string &text);
    void copyFrom(const ImageData &other, int flags);

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "ImageData"; }

    Profile profile; ///< settings at the time of the capture
    std::string baseName;
    std::string description; ///< hides the base's summary, which stays empty
    int sourceMode = 0;      ///< 0 or 1
    WindowVisibility sourceWindows;
    int x = 0, y = 0;
    qint64 cx = 0, cy = 0;
    bool isMaximized = false;
    qint64 ecx = 0, ecy = 0;
    bool makeNamesUnique = false;
    bool useRecordingFilename = true;
    bool useRecordingFolder = false;
    bool sendAsEmail = false;
    std::string loadedAudioFile;
    std::string imageDataFile;
    std::string monitorInfo;
    std::vector<OutputInstance> outputs;
};

} // namespace Options

#pragma once

#include "ranges/FrameRange.h"
#include "xml/LoadableFromXML.h"

#include <QString>

namespace Options
{

/// Settings of the export of analysis data to a spreadsheet, and the names of the files it writes.
class ExportDataOptions : public LoadableFromXML
{
public:
    /// The recording that is exported.
    struct FileContext {
        FileContext(const std::string &recordingPath, const FrameRange &exportedRange, int rate);

        QString recordingFolder; ///< absolute, ends in "/"
        QString recordingBaseName;
        FrameRange range;
        int sampleRate;
    };

    enum NameFormat { PlainName, FrameNumbers, Times };

    ExportDataOptions();

    void clearContent();
    /// Ignores values that are no NameFormat.
    void setNameFormat(int format);
    /// Whether something is chosen and there is a place to write it to.
    bool canExport() const;

    QString exportFolder(const FileContext &context) const;
    QString exportBaseName(const FileContext &context) const;
    QString rangeSuffix(const FrameRange &range, int sampleRate) const;
    /// A name that no file has yet.
    QString exportFilePath(const FileContext &context, bool createFolder) const;
    /// Both names are free; audioPath is empty when no audio is asked for. Creates the folder.
    void exportFileNames(const FileContext &context, QString &spreadsheetPath, QString &audioPath) const;

    void visitAttributes(const StoredAttributes &stored) override;
    std::string elementName() const override { return "DataExport"; }

    std::string exportPath;              ///< used unless useRecordingFolder
    std::string baseName = "dataExport"; ///< used unless useRecordingFilename
    bool makeNamesUnique = false;
    bool appendToExisting = true;
    bool useRecordingFilename = true;
    bool useRecordingFolder = true;
    int nameFormat = Times;
    bool useLongTermContent = true; ///< the export covers a range, not one moment
    int longTermContent = 0;        ///< bit sets of chosen contents
    int shortTermContent = 0;
    bool visibleFrequenciesOnly = true;
    bool addChart = true;
    bool saveAudio = false;
    int longTermRange = 1; ///< 0..2
};

} // namespace Options

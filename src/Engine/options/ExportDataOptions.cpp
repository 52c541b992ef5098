#include "options/ExportDataOptions.h"

#include "foundation/Files.h"
#include "foundation/Paths.h"
#include "ranges/FrameNumberFormatter.h"
#include "system/StandardFolders.h"

#include <QFileInfo>

#include <algorithm>

namespace Options
{

namespace
{

constexpr char kSpreadsheetSuffix[] = "xlsx";
constexpr char kAudioSuffix[] = "wav";

QString timeText(const FrameNumberFormatter &formatter, double seconds)
{
    char buffer[64];
    formatter.format(buffer, sizeof buffer, 3, true, seconds);
    return QString::fromUtf8(buffer).trimmed();
}

} // namespace

ExportDataOptions::FileContext::FileContext(const std::string &recordingPath, const FrameRange &exportedRange, int rate)
    : range(exportedRange)
    , sampleRate(rate)
{
    const QFileInfo file(QString::fromStdString(recordingPath));
    recordingFolder = withTrailingSeparator(toForwardSlashes(file.absolutePath()));
    recordingBaseName = file.baseName();
}

ExportDataOptions::ExportDataOptions()
    : exportPath(documentsFolderPath())
{
}

void ExportDataOptions::clearContent()
{
    longTermContent = 0;
    shortTermContent = 0;
}

void ExportDataOptions::setNameFormat(int format)
{
    if (format >= PlainName && format <= Times)
        nameFormat = format;
}

bool ExportDataOptions::canExport() const
{
    return (longTermContent != 0 || shortTermContent != 0) &&
           (useRecordingFolder || (!exportPath.empty() && fileExists(exportPath))) &&
           (useRecordingFilename || !baseName.empty());
}

QString ExportDataOptions::exportFolder(const FileContext &context) const
{
    return useRecordingFolder ? context.recordingFolder
                              : withTrailingSeparator(absolutePath(QString::fromStdString(exportPath)));
}

QString ExportDataOptions::exportBaseName(const FileContext &context) const
{
    return useRecordingFilename ? context.recordingBaseName : QString::fromStdString(baseName);
}

QString ExportDataOptions::rangeSuffix(const FrameRange &range, int sampleRate) const
{
    const int start = std::max(range.start, 0);
    const int end = std::max(range.end, 0);
    QString from;
    QString to;
    if (nameFormat == FrameNumbers) {
        from = QString::number(start);
        to = QString::number(end);
    } else if (nameFormat == Times) {
        const double rate = std::max(sampleRate, 1);
        const FrameNumberFormatter formatter(true, false, end / rate);
        from = timeText(formatter, start / rate);
        to = timeText(formatter, end / rate);
    } else {
        return {};
    }
    return useLongTermContent ? '_' + from + '-' + to : '_' + from;
}

QString ExportDataOptions::wantedFilePath(const FileContext &context, bool createFolder) const
{
    const QString folder = exportFolder(context);
    if (createFolder)
        createFolderForFile(folder);
    return folder + exportBaseName(context) + rangeSuffix(context.range, context.sampleRate) + '.' + kSpreadsheetSuffix;
}

QString ExportDataOptions::exportFilePath(const FileContext &context, bool createFolder) const
{
    return uniqueFileName(wantedFilePath(context, createFolder));
}

void ExportDataOptions::exportFileNames(const FileContext &context, QString &spreadsheetPath, QString &audioPath) const
{
    spreadsheetPath = exportFilePath(context, true);
    audioPath.clear();
    if (!saveAudio)
        return;
    // Both files carry the same number. Without one, the audio might be the recording itself.
    audioPath = replaceSuffix(spreadsheetPath, kAudioSuffix);
    QString previous;
    while ((fileExists(audioPath) || fileExists(spreadsheetPath)) && spreadsheetPath != previous) {
        previous = spreadsheetPath;
        const QString freeAudio = uniqueFileName(audioPath);
        spreadsheetPath = uniqueFileName(replaceSuffix(freeAudio, kSpreadsheetSuffix));
        audioPath = replaceSuffix(spreadsheetPath, kAudioSuffix);
    }
}

void ExportDataOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    readAttribute(exportPath, element, "exportPath");
    readAttribute(baseName, element, "baseName");
    readAttribute(makeNamesUnique, element, "makeNamesUnique");
    readAttribute(appendToExisting, element, "appendToExisting");
    readAttribute(useRecordingFilename, element, "useRecordingFilename");
    readAttribute(useRecordingFolder, element, "useRecordingFolder");
    readEnumAttribute<int>(nameFormat, element, "nameFormat", 3, Times);
    readAttribute(useLongTermContent, element, "useLongTermContent");
    readAttribute(longTermContent, element, "longTermContent");
    readAttribute(shortTermContent, element, "shortTermContent");
    readEnumAttribute(longTermRange, element, "longTermRange", 3, 1);
    readAttribute(visibleFrequenciesOnly, element, "visibleFrequenciesOnly");
    readAttribute(addChart, element, "addChart");
    readAttribute(saveAudio, element, "saveAudio");
}

void ExportDataOptions::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "exportPath", exportPath);
    setAttributeValue(element, "baseName", baseName);
    setAttributeValue(element, "makeNamesUnique", makeNamesUnique);
    setAttributeValue(element, "appendToExisting", appendToExisting);
    setAttributeValue(element, "useRecordingFilename", useRecordingFilename);
    setAttributeValue(element, "useRecordingFolder", useRecordingFolder);
    setAttributeValue(element, "nameFormat", nameFormat);
    setAttributeValue(element, "useLongTermContent", useLongTermContent);
    setAttributeValue(element, "longTermContent", longTermContent);
    setAttributeValue(element, "shortTermContent", shortTermContent);
    setAttributeValue(element, "longTermRange", longTermRange);
    setAttributeValue(element, "visibleFrequenciesOnly", visibleFrequenciesOnly);
    setAttributeValue(element, "addChart", addChart);
    setAttributeValue(element, "saveAudio", saveAudio);
}

} // namespace Options

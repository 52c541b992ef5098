/*
 * Decides where an export goes and what its files are called. A FileContext splits the recording's
 * path into folder and base name; the options then choose between these and their own folder and
 * name, and add a suffix for the exported range. exportFilePath() joins the parts into one
 * spreadsheet name, and exportFileNames() builds on it to find a matching pair when audio is saved
 * too.
 */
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

// Trimmed so that padding from the formatter doesn't end up inside a file name.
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
    // baseName() stops at the first dot: "take.2.wav" gives "take".
    recordingBaseName = file.baseName();
}

ExportDataOptions::ExportDataOptions()
    : exportPath(documentsFolderPath())
{
}

void ExportDataOptions::clearContent()
{
    // With both sets empty, canExport() is false until some content is chosen again.
    longTermContent = 0;
    shortTermContent = 0;
}

void ExportDataOptions::setNameFormat(int format)
{
    // Relies on PlainName being the first and Times the last enumerator, with no gaps between.
    if (format >= PlainName && format <= Times)
        nameFormat = format;
}

bool ExportDataOptions::canExport() const
{
    // Needs some content, a folder and a name. The user's own folder must exist, but it is checked
    // only when the recording's folder isn't used; the same goes for the base name.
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
    // Frames before the start of the recording count as 0, which also keeps a minus sign out of
    // the name.
    const int start = std::max(range.start, 0);
    const int end = std::max(range.end, 0);
    QString from;
    QString to;
    if (nameFormat == FrameNumbers) {
        from = QString::number(start);
        to = QString::number(end);
    } else if (nameFormat == Times) {
        // At least 1, so the divisions below are defined. As a double it keeps fractions: frame
        // 22050 at 44100 Hz is 0.5 seconds.
        const double rate = std::max(sampleRate, 1);
        const FrameNumberFormatter formatter(true, false, end / rate);
        from = timeText(formatter, start / rate);
        to = timeText(formatter, end / rate);
    } else {
        return {};
    }
    // With frame numbers, 100 to 200 gives "_100-200" for a range and "_100" for a single moment.
    return useLongTermContent ? '_' + from + '-' + to : '_' + from;
}

QString ExportDataOptions::exportFilePath(const FileContext &context, bool createFolder) const
{
    const QString folder = exportFolder(context);
    if (createFolder)
        createFolderForFile(folder);
    return uniqueFileName(folder + exportBaseName(context) + rangeSuffix(context.range, context.sampleRate) + '.' +
                          kSpreadsheetSuffix);
}

void ExportDataOptions::exportFileNames(const FileContext &context, QString &spreadsheetPath, QString &audioPath) const
{
    spreadsheetPath = exportFilePath(context, true);
    audioPath.clear();
    if (!saveAudio)
        return;
    // Both files carry the same number. Without one, the audio might be the recording itself.
    audioPath = replaceSuffix(spreadsheetPath, kAudioSuffix);
    // Starts empty, so the comparison can't end the loop before its first pass.
    QString previous;
    // Finding a free name for one file may land on a taken name for the other, so both are tested
    // again after each pass. A pass that yields the same spreadsheet name ends the loop, as
    // further passes would only repeat it.
    while ((fileExists(audioPath) || fileExists(spreadsheetPath)) && spreadsheetPath != previous) {
        previous = spreadsheetPath;
        const QString freeAudio = uniqueFileName(audioPath);
        // The free audio name sets the stem, and the spreadsheet's search may change it again; the
        // audio name is therefore derived anew from the result.
        spreadsheetPath = uniqueFileName(replaceSuffix(freeAudio, kSpreadsheetSuffix));
        audioPath = replaceSuffix(spreadsheetPath, kAudioSuffix);
    }
}

void ExportDataOptions::visitAttributes(const StoredAttributes &stored)
{
    stored.value("exportPath", exportPath);
    stored.value("baseName", baseName);
    stored.value("makeNamesUnique", makeNamesUnique);
    stored.value("appendToExisting", appendToExisting);
    stored.value("useRecordingFilename", useRecordingFilename);
    stored.value("useRecordingFolder", useRecordingFolder);
    // The 3 is the number of NameFormat values; a new one also has to be handled in
    // setNameFormat() and rangeSuffix().
    stored.choice("nameFormat", nameFormat, 3, Times);
    stored.value("useLongTermContent", useLongTermContent);
    stored.value("longTermContent", longTermContent);
    stored.value("shortTermContent", shortTermContent);
    stored.choice("longTermRange", longTermRange, 3, 1);
    stored.value("visibleFrequenciesOnly", visibleFrequenciesOnly);
    stored.value("addChart", addChart);
    stored.value("saveAudio", saveAudio);
}

} // namespace Options

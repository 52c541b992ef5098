/*
 * Finds out under which name and format a document is saved. askSavePath() builds its filters from
 * the format table, starts in the folder that startFolder() picks, and repeats the dialog until
 * the user cancels or settles on a path that is new or may be replaced. It writes no file itself;
 * the caller gets the path.
 */
#include "document/SoundFileDialog.h"

#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

#include <QCoreApplication>
#include <QDir>
#include <QFileDialog>
#include <QFileInfo>
#include <QMessageBox>
#include <QSettings>
#include <QStandardPaths>

#include <algorithm>
#include <array>

namespace
{
// The suffix is lower case and has no dot, as isSoundFile() compares it with a lowered one. The
// name is only marked for translation and goes through translated() when it is shown.
struct Format {
    const char *suffix;
    const char *name;
};
/// In the order of the option for the default format.
constexpr std::array<Format, 4> kFormats = {{
    {"wav", QT_TRANSLATE_NOOP("SoundFileDialog", "WAV Files")},
    {"flac", QT_TRANSLATE_NOOP("SoundFileDialog", "FLAC Files")},
    {"ogg", QT_TRANSLATE_NOOP("SoundFileDialog", "Ogg Vorbis Files")},
    {"mp3", QT_TRANSLATE_NOOP("SoundFileDialog", "MP3 Files")},
}};

QString translated(const char *text)
{
    return QCoreApplication::translate("SoundFileDialog", text);
}

// The first that is known wins: the folder of the document's file, the recording folder from the
// options, the last path from the settings, the system's music folder.
QString startFolder(const FileSession &session)
{
    const QString path = session.getFilePathText();
    if (!path.isEmpty())
        return QFileInfo(path).absolutePath();
    const QString recordings = QString::fromStdString(session.getOptions()->defaultRecordingFolder);
    if (!recordings.isEmpty())
        return recordings;
    return QSettings().value("lastpath", QStandardPaths::writableLocation(QStandardPaths::MusicLocation)).toString();
}

bool confirmReplacing(const QString &path, QWidget *parent)
{
    QMessageBox box(QMessageBox::Question, translated("Save As"),
                    translated("\"%1\" exists already. Do you want to replace it?").arg(QFileInfo(path).fileName()),
                    QMessageBox::Yes | QMessageBox::No, parent);
    // A file name may contain characters that look like markup, which must be shown as they are.
    box.setTextFormat(Qt::PlainText);
    return box.exec() == QMessageBox::Yes;
}
} // namespace

namespace SoundFileDialog
{

// Only the last suffix counts, in any case: "Take.WAV" passes, "take.wav.bak" does not.
bool isSoundFile(const QString &path)
{
    const QString suffix = QFileInfo(path).suffix().toLower();
    return std::any_of(kFormats.begin(), kFormats.end(),
                       [&suffix](const Format &format) { return suffix == format.suffix; });
}

QString askSavePath(const FileSession &session, QWidget *parent)
{
    QStringList filters;
    for (const Format &format : kFormats)
        filters.append(QString("%1 (*.%2)").arg(translated(format.name), format.suffix));
    const auto preferred = static_cast<std::size_t>(session.getOptions()->defaultFileFormat);

    QFileDialog dialog(parent, translated("Save As"), startFolder(session));
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    // Asked below, once the suffix is known.
    dialog.setOption(QFileDialog::DontConfirmOverwrite);
    dialog.setNameFilters(filters);
    // A value outside the table selects the first filter.
    dialog.selectNameFilter(filters[preferred < kFormats.size() ? static_cast<int>(preferred) : 0]);
    const QString name = session.getDisplayName();
    // A foreign suffix is dropped, so that the chosen format can supply its own: "mix.aiff"
    // becomes "mix", while "mix.wav" and "mix" stay.
    dialog.selectFile(isSoundFile(name) || QFileInfo(name).suffix().isEmpty() ? name
                                                                              : QFileInfo(name).completeBaseName());
    // Declining to replace a file opens the same dialog again.
    while (dialog.exec() == QDialog::Accepted) {
        QString path = dialog.selectedFiles().value(0);
        // The filters have the order of kFormats, so the index of the selected one finds the
        // suffix. With FLAC selected, "mix.v2" becomes "mix.v2.flac".
        if (!isSoundFile(path))
            path +=
                QString(".") + kFormats[static_cast<std::size_t>(filters.indexOf(dialog.selectedNameFilter()))].suffix;
        if (!QFileInfo::exists(path) || confirmReplacing(path, parent))
            return path;
    }
    return {};
}

} // namespace SoundFileDialog

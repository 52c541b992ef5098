#include "dialogs/SliderLayoutDialog.h"

#include "interfaces/FileSessionManager.h"
#include "schemaeditor/FileErrors.h"
#include "schemaeditor/SaveFileDialog.h"
#include "session/FileSession.h"

#include <QCoreApplication>
#include <QDir>
#include <QFileDialog>
#include <QFileInfo>
#include <QSettings>

namespace
{
constexpr char kLayoutFolder[] = "lastSliderLayoutPath";

QString layoutFilter()
{
    return QCoreApplication::translate("OvertoneGraphView", "Slider Layouts (*.qn)");
}

QString layoutFolder()
{
    return QSettings().value(kLayoutFolder, QDir::homePath()).toString();
}

void rememberFolder(const QString &path)
{
    QSettings().setValue(kLayoutFolder, QFileInfo(path).absolutePath());
}
} // namespace

namespace SliderLayoutDialog
{

QString askOpenPath()
{
    const QString path =
        QFileDialog::getOpenFileName(FileSessionManager::mainWindowWidget(),
                                     QCoreApplication::translate("OvertoneGraphView", "Load Overtone Slider Layout"),
                                     layoutFolder(), layoutFilter());
    if (!path.isEmpty())
        rememberFolder(path);
    return path;
}

QString save(FileSession &session)
{
    QFileDialog dialog(FileSessionManager::mainWindowWidget(),
                       QCoreApplication::translate("OvertoneGraphView", "Save Overtone Slider Layout"), layoutFolder(),
                       layoutFilter());
    dialog.selectFile(QFileInfo(session.getDisplayName()).completeBaseName() + ".qn");
    const QString path = askSavePath(dialog, {"qn"});
    if (path.isEmpty())
        return {};
    rememberFolder(path);
    const auto write = [&] { session.saveLayoutFile(path); };
    return saveOrReport(path, FileSessionManager::mainWindowWidget(), write) ? path : QString();
}

} // namespace SliderLayoutDialog

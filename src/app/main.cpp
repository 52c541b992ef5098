#include "application/CommandLine.h"
#include "application/CSorvaneGraphApp.h"
#include "core/AppEngine.h"
#include "core/ToneSelectionOwner.h"
#include "foundation/FrameRange.h"
#include "foundation/TimeRange.h"
#include "mainwindow/MainWindow.h"
#include "options/SorvaneGraphOptions.h"

#include <QSurfaceFormat>

#include <cstdio>

namespace
{
void setSurfaceFormat()
{
    constexpr int kSamples = 16;
    QSurfaceFormat format;
    format.setVersion(3, 3);
    format.setProfile(QSurfaceFormat::CoreProfile);
    format.setSamples(kSamples);
    QSurfaceFormat::setDefaultFormat(format);
}

/// What travels through queued signals.
void registerSignalTypes()
{
    qRegisterMetaType<FrameRange>("FrameRange");
    qRegisterMetaType<TimeRange>("TimeRange");
    qRegisterMetaType<qint64>("int64");
}
} // namespace

int main(int argc, char *argv[])
{
    QCoreApplication::setAttribute(Qt::AA_UseHighDpiPixmaps);
    // Outlives the application object: its settings are read until the very end.
    AppEngine engine(false);
    CSorvaneGraphApp application(argc, argv);
    const CommandLine commandLine = CommandLine::parse(application);
    if (commandLine.help) {
        std::puts(commandLine.helpText.toUtf8().constData());
        return 0;
    }
    application.setPositionalFiles(commandLine.files);
    registerSignalTypes();
    const int initialised = application.initInstance(commandLine);
    if (initialised != 1)
        return initialised;
    if (!commandLine.legacyProfile)
        setSurfaceFormat();

    engine.getOptions().initialNumSliders = 0;
    int exitCode = 0;
    {
        MainWindow window;
        application.setMainWindow(&window);
        engine.createInputVolumeControl();
        window.init();
        window.show();
        exitCode = QApplication::exec();
        application.exitInstance();
        application.setMainWindow(nullptr);
    }
    engine.shutdown();
    return exitCode;
}

#include "application/CommandLine.h"
#include "application/Version.h"

#include <QApplication>
#include <QMainWindow>

#include <cstdio>

int main(int argc, char *argv[])
{
    QCoreApplication::setApplicationName(kProductTitle);
    QCoreApplication::setOrganizationName(kOrganisationName);
    QApplication application(argc, argv);
    const CommandLine commandLine = CommandLine::parse(application);
    if (commandLine.help) {
        std::puts(commandLine.helpText.toUtf8().constData());
        return 0;
    }
    QMainWindow window;
    window.setWindowTitle(kProductTitle);
    window.resize(1280, 800);
    window.show();
    return QApplication::exec();
}

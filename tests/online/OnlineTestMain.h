#pragma once

#include <QApplication>
#include <QTemporaryDir>
#include <QtTest>

/// Runs the tests of the class with settings and data in a folder of their own.
template <typename Test>
int runOnlineTest(int argc, char **argv)
{
    const QTemporaryDir home;
    qputenv("XDG_CONFIG_HOME", home.path().toUtf8());
    qputenv("XDG_DATA_HOME", home.path().toUtf8());
    QApplication app(argc, argv);
    QApplication::setQuitOnLastWindowClosed(false);
    QCoreApplication::setOrganizationName("Quorvel Software");
    QCoreApplication::setApplicationName("Tessaline Video");
    Test test;
    return QTest::qExec(&test, argc, argv);
}

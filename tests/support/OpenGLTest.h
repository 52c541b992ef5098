#pragma once

#include <QApplication>
#include <QSurfaceFormat>
#include <QtTest>

#include <cstdio>
#include <cstdlib>

/// Only there in a build with the address sanitizer.
extern "C" int __lsan_do_recoverable_leak_check() __attribute__((weak));

/// The main function of a test that opens the program's OpenGL window.
template <typename Test>
int runOpenGLTest(int argc, char **argv)
{
    QSurfaceFormat format;
    format.setVersion(3, 3);
    format.setProfile(QSurfaceFormat::CoreProfile);
    format.setSamples(16);
    QSurfaceFormat::setDefaultFormat(format);
    QApplication application(argc, argv);
    Test test;
    int result = QTest::qExec(&test, argc, argv);
    // Leaks are looked for before the graphics driver is unloaded: its own could not be told from ours afterwards.
    if (__lsan_do_recoverable_leak_check && __lsan_do_recoverable_leak_check() != 0)
        result = EXIT_FAILURE;
    std::fflush(nullptr);
    std::_Exit(result);
}

#pragma once

#include <QString>
#include <QStringList>

class QCoreApplication;

/// What the command line asks for. Words such as "/record" are no options: they stay among the files,
/// where nothing opens them, and are tested with hasWord.
struct CommandLine {
    QStringList files;
    bool help = false;
    bool crash = false;
    bool safeMode = false;
    bool record = false;
    bool installSamples = false;
    bool legacyProfile = false;
    bool forceUpdate = false;
    QString forceUpdateUrl;
    QString helpText;

    /// Reads the application's arguments. An undeclared option or a missing value ends the process with code 1.
    static CommandLine parse(const QCoreApplication &application);
    /// Whether the raw arguments hold the word, compared case-sensitively.
    static bool hasWord(const char *word);
    /// One that the program knows, and no mistyped file.
    static bool isWord(const QString &argument);
};

/*
 * Turns the program's arguments into a plain structure. Two readings are joined: exact words such
 * as "/record" are searched for in the raw arguments, and dashed options go through Qt's parser.
 * For safe mode and recording, either reading is enough. The application object must exist first,
 * since the arguments come from it.
 */
#include "application/CommandLine.h"

#include "foundation/Version.h"

#include <QCommandLineParser>
#include <QCoreApplication>

CommandLine CommandLine::parse(const QCoreApplication &application)
{
    CommandLine result;
    result.safeMode = hasWord("/safemode") || hasWord("--safemode");
    result.record = hasWord("/record") || hasWord("/autostart");
    result.installSamples = hasWord("/install");
    result.legacyProfile = hasWord("/legacyProfile");
    // Only the program name is there, so the parser is not needed; the help text stays empty in
    // this case.
    if (QCoreApplication::arguments().size() < 2)
        return result;

    // Declared as an ordinary option, not with addHelpOption, so the parser doesn't print the help
    // and exit by itself. The caller gets the flag and the text.
    const QCommandLineOption help({"h", "help"}, "Displays this help.");
    QCommandLineOption crash("crash", "Display crash report dialog.");
    QCommandLineOption init({"i", "init"}, "Generate sample files.");
    const QCommandLineOption safeMode({"s", "safemode"}, "Start in safe mode.");
    const QCommandLineOption record({"r", "record"}, "Start recording immediately.");
    QCommandLineOption loop({"l", "loop"}, "Clear recording after this many seconds.", "seconds");
    QCommandLineOption forceUpdate("forceUpdate", "Show latest release as ready to install.");
    QCommandLineOption forceUpdateUrl(
        "forceUpdateURL", "Show release with the url <forceUpdateURL> as ready to install.", "forceUpdateURL");
    for (QCommandLineOption *hidden : {&crash, &init, &loop, &forceUpdate, &forceUpdateUrl})
        hidden->setFlags(QCommandLineOption::HiddenFromHelp);

    QCommandLineParser parser;
    parser.setApplicationDescription(QString::fromLatin1(kProductTitle) + ' ' + kProgramVersion);
    parser.addPositionalArgument("file(s)", "The file or files to open", "");
    // An option missing from this list would end the process in the next step, so whatever should
    // be accepted must be declared here, hidden or not.
    parser.addOptions({help, crash, init, safeMode, record, loop, forceUpdate, forceUpdateUrl});
    parser.process(application);

    result.files = parser.positionalArguments();
    result.help = parser.isSet(help);
    result.helpText = parser.helpText();
    result.crash = parser.isSet(crash);
    // Keeps what the raw search found: "-s" is seen only by the parser, "/safemode" only by the
    // search.
    result.safeMode = result.safeMode || parser.isSet(safeMode);
    result.record = result.record || parser.isSet(record);
    // Giving a URL implies the forced update, so the plain option need not be added.
    result.forceUpdate = parser.isSet(forceUpdate) || parser.isSet(forceUpdateUrl);
    result.forceUpdateUrl = parser.value(forceUpdateUrl);
    return result;
}

// Compares the whole argument and its case: "/record" is a word, "/Record" is not.
bool CommandLine::isWord(const QString &argument)
{
    return QStringList{"/safemode", "/record", "/autostart", "/install", "/legacyProfile"}.contains(argument);
}

// Works before parse has run, which the log relies on when it looks for "--crash".
bool CommandLine::hasWord(const char *word)
{
    return QCoreApplication::arguments().contains(QString::fromLatin1(word));
}

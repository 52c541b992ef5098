/*
 * Loads the compiled translation files from the Resources folder beside the program's own and
 * checks them against the texts the program looks up. One test compares catalogue, command and
 * menu texts with their translations through fault(), another searches the menus for keys used
 * twice. Both collect their findings in a list and compare it with an empty one at the end, so one
 * run reports more than the first problem. The remaining tests switch languages through
 * LanguageManager and load a file for a country without an exact match.
 */
#include "commands/CommandTable.h"
#include "texts/CatalogueTexts.h"
#include "texts/LanguageManager.h"
#include "texts/StringTableQt.h"

#include <QRegularExpression>
#include <QTranslator>
#include <QtTest>

/// The translations that ship with the program, as the build has compiled them.
class TranslationsTest : public QObject
{
    Q_OBJECT

private slots:
    void coversTheTables_data();
    void coversTheTables();
    void keepsMnemonicsApart_data();
    void keepsMnemonicsApart();
    void switchesLanguage();
    void servesOtherCountries();

private:
    static void addLanguages();
};

namespace
{
/// The printf conversions or numbered places of a text, in their order.
QStringList placeholders(const QString &text)
{
    // The first branch takes conversions such as "%s", "%5.1f" or "%%", the second numbered places
    // such as "%1". The letter is tried first, so "%1" is a place only when no letter follows
    // directly.
    static const QRegularExpression placeholder("%(?:[-+ #0]*[0-9]*(?:\\.[0-9]+)?[a-zA-Z%]|[0-9]+)");
    QStringList found;
    auto match = placeholder.globalMatch(text);
    while (match.hasNext())
        found << match.next().captured();
    return found;
}

// Reduces everything from the first to the last visible character to "|" and keeps the blanks
// outside: " dB" becomes " |". The dot also matches line breaks, so a text of several lines
// shrinks to one mark; the second branch is for a single visible character.
QString blanksAround(const QString &text)
{
    static const QRegularExpression inside("\\S.*\\S|\\S", QRegularExpression::DotMatchesEverythingOption);
    return QString(text).replace(inside, "|");
}

/// What is wrong with the translation, or nothing.
QString fault(const QTranslator &translator, const char *context, const char *text)
{
    const QString source = QString::fromUtf8(text);
    // Asks the translator directly instead of the application, which would return the source and
    // hide a missing entry.
    const QString translation = translator.translate(context, text);
    if (translation.isEmpty())
        return "missing: " + source;
    // The order counts too, because printf arguments are matched by position: "%d %s" cannot
    // replace "%s %d".
    if (placeholders(translation) != placeholders(source))
        return "other placeholders: " + translation;
    if (translation.count('\n') != source.count('\n') || blanksAround(translation) != blanksAround(source))
        return "other line breaks or blanks: " + translation;
    if (translation.endsWith("...") != source.endsWith("..."))
        return "other ending: " + translation;
    return {};
}

// Gives the letter after "&" in lower case, so "&Save" and "&sort" clash; without "&" it gives a
// null character.
QChar mnemonic(const QString &text)
{
    const int at = text.indexOf('&');
    return at < 0 ? QChar() : text.at(at + 1).toLower();
}
} // namespace

void TranslationsTest::addLanguages()
{
    QTest::addColumn<QString>("locale");
    for (const char *locale : {"de_DE", "pl_PL", "zh_CN"})
        QTest::newRow(locale) << locale;
}

void TranslationsTest::coversTheTables_data()
{
    addLanguages();
}

void TranslationsTest::coversTheTables()
{
    QFETCH(QString, locale);
    QTranslator translator;
    QVERIFY(translator.load(QCoreApplication::applicationDirPath() + "/../Resources/qn_" + locale));

    QStringList faults;
    for (const char *text : kCatalogueTexts)
        faults << fault(translator, "StringTableQt", text);
    for (const CommandTable::Command &command : CommandTable::commands()) {
        if (!command.hasAction())
            continue;
        faults << fault(translator, "MainWindowBase", command.text);
        if (*command.statusTip)
            faults << fault(translator, "MainWindowBase", command.statusTip);
    }
    for (const auto &menus : {CommandTable::menuBar(), CommandTable::contextMenus()}) {
        for (const CommandTable::Menu &menu : menus) {
            faults << fault(translator, "MainWindowBase", menu.title);
            if (menu.header)
                faults << fault(translator, "MainWindowBase", menu.header);
        }
    }
    // fault() returns an empty string for a good translation, and these are removed here before
    // the comparison.
    faults.removeAll(QString());
    QCOMPARE(faults, QStringList());

    const QString instruments = translator.translate("StringTableQt", kCatalogueTexts[StringTable::MidiInstruments]);
    // Empty parts are skipped, so a semicolon at the end of a translation does no harm; the count
    // must equal that of the English list.
    QCOMPARE(instruments.split(';', Qt::SkipEmptyParts).size(), 144);
}

void TranslationsTest::keepsMnemonicsApart_data()
{
    addLanguages();
    // English is added only here, since its menus can also use a key twice.
    QTest::newRow("en_US") << "en_US";
}

void TranslationsTest::keepsMnemonicsApart()
{
    QFETCH(QString, locale);
    QTranslator translator;
    QVERIFY(translator.load(QCoreApplication::applicationDirPath() + "/../Resources/qn_" + locale));

    QStringList twice;
    for (const auto &menus : {CommandTable::menuBar(), CommandTable::contextMenus()}) {
        for (const CommandTable::Menu &menu : menus) {
            // Starts afresh for each menu, because a key has to be unique only within its own
            // menu.
            QMap<QChar, QString> taken;
            for (const int entry : menu.entries) {
                // Negative entries are not commands. They leave the text empty, so they have no
                // key and are skipped below.
                const CommandTable::Command *command = entry < 0 ? nullptr : CommandTable::find(entry);
                QString text = command ? translator.translate("MainWindowBase", command->text) : QString();
                // Falls back to the source text, which is what a menu shows when there is no
                // translation.
                if (command && text.isEmpty())
                    text = command->text;
                const QChar key = mnemonic(text);
                if (key.isNull())
                    continue;
                if (taken.contains(key))
                    twice << QString("%1: %2 / %3").arg(menu.title, taken.value(key), text);
                taken[key] = text;
            }
        }
    }
    QCOMPARE(twice.join('\n'), QString());
}

void TranslationsTest::switchesLanguage()
{
    StringTableQt table;
    LanguageManager manager;
    // The order matters: the language is chosen, its translations are installed, and only then
    // does the table fetch its texts again. One manager serves all the calls, so each language has
    // to displace the one before, with English last.
    const auto save = [&](int language) {
        manager.setLanguage(language);
        manager.loadTranslations(false);
        table.reload();
        return table.getString(StringTable::FirstHotkeyName + 5);
    };
    QCOMPARE(save(LanguageManager::German), QString("Speichern"));
    QCOMPARE(save(LanguageManager::Polish), QString("Zapisz"));
    QCOMPARE(save(LanguageManager::Chinese), QString::fromUtf8("保存"));
    QCOMPARE(save(LanguageManager::English), QString("Save"));
    // The one text whose source is not English.
    QVERIFY(table.getString(static_cast<StringTable::StringID>(54)).startsWith("The file qnMetaData.db"));
}

void TranslationsTest::servesOtherCountries()
{
    QTranslator translator;
    // QTranslator::load() shortens a name it cannot find at its last "_" or ".", so qn_de_AT can
    // end at qn_de.
    QVERIFY(translator.load(QCoreApplication::applicationDirPath() + "/../Resources/qn_de_AT"));
    QCOMPARE(translator.translate("LanguageManager", "Use system language"), QString("Systemsprache verwenden"));
}

QTEST_GUILESS_MAIN(TranslationsTest)
#include "TranslationsTest.moc"

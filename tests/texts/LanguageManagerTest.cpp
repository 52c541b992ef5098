/*
 * Checks how LanguageManager turns a language number into a locale, when it installs translations,
 * and how it keeps the choice in the settings. The first slot gives QSettings a name and a
 * temporary folder, which the storing test then relies on. The tests build their own manager on
 * the stack, so no choice is carried over in memory.
 */
#include "texts/LanguageManager.h"

#include <QSettings>
#include <QStandardPaths>
#include <QTemporaryDir>
#include <QtTest>

class LanguageManagerTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void choosesLocale_data();
    void choosesLocale();
    void installsOnlyChanges();
    void storesTheChoice_data();
    void storesTheChoice();

private:
    QTemporaryDir m_settingsFolder;
};

void LanguageManagerTest::initTestCase()
{
    QCoreApplication::setOrganizationName("test");
    QCoreApplication::setApplicationName("LanguageManagerTest");
    // Has to run before a QSettings object is created, since the path affects only objects made
    // afterwards.
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, m_settingsFolder.path());
}

void LanguageManagerTest::choosesLocale_data()
{
    QTest::addColumn<int>("language");
    QTest::addColumn<QString>("locale");
    QTest::newRow("English") << 1 << "en_US";
    QTest::newRow("German") << 2 << "de_DE";
    QTest::newRow("Polish") << 3 << "pl_PL";
    QTest::newRow("Chinese") << 4 << "zh_CN";
    // 9 stands for a number without a language of its own; it must end at en_US, not at an invalid
    // locale.
    QTest::newRow("unknown") << 9 << "en_US";
}

void LanguageManagerTest::choosesLocale()
{
    QFETCH(int, language);
    LanguageManager manager;
    QCOMPARE(LanguageManager::instance(), &manager);
    manager.setLanguage(language);
    QTEST(manager.locale().name(), "locale");
    QCOMPARE(manager.isGerman(), language == 2);
}

void LanguageManagerTest::installsOnlyChanges()
{
    LanguageManager manager;
    manager.setLanguage(LanguageManager::German);
    QVERIFY(manager.loadTranslations(false));
    QCOMPARE(QLocale().name(), QString("de_DE"));
    // The second call finds German already installed and returns false; passing true forces the
    // installation again, although nothing has changed.
    QVERIFY(!manager.loadTranslations(false));
    QVERIFY(manager.loadTranslations(true));
    manager.setLanguage(LanguageManager::English);
    QVERIFY(manager.loadTranslations(false));
    QCOMPARE(QLocale().name(), QString("en_US"));
}

void LanguageManagerTest::storesTheChoice_data()
{
    QTest::addColumn<int>("stored");
    QTest::addColumn<int>("read");
    QTest::newRow("Polish") << 3 << 3;
    QTest::newRow("too large") << 7 << 0;
    QTest::newRow("negative") << -1 << 0;
}

void LanguageManagerTest::storesTheChoice()
{
    QFETCH(int, stored);
    LanguageManager manager;
    manager.setLanguage(stored);
    manager.writeSettings();
    // Replaces the value in memory, so the result below can come only from readSettings(). With 7
    // stored, for instance, a read that did nothing would leave German, not 0.
    manager.setLanguage(LanguageManager::German);
    manager.readSettings();
    QTEST(manager.language(), "read");
}

QTEST_GUILESS_MAIN(LanguageManagerTest)
#include "LanguageManagerTest.moc"

/*
 * Keeps the chosen language as a number, resolves it to a locale and installs two translators for
 * it, the toolkit's and the program's. Setting or reading the choice changes the number alone;
 * loadTranslations puts it into effect.
 */
#include "texts/LanguageManager.h"

#include "foundation/Logger.h"
#include "system/Platform.h"

#include <QCoreApplication>
#include <QLibraryInfo>
#include <QSettings>

namespace
{
constexpr char kLanguageKey[] = "application/language";

/// Texts of the toolkit whose own translations are wrong, or not the words that this program uses.
[[maybe_unused]] constexpr const char *kToolkitTexts[] = {
    QT_TRANSLATE_NOOP("QFileDialog", "&New Folder"),
    QT_TRANSLATE_NOOP("QFileDialog", "&Save"),
    QT_TRANSLATE_NOOP("QFileDialog", "Create New Folder"),
    QT_TRANSLATE_NOOP("QFileDialog", "Directory:"),
    QT_TRANSLATE_NOOP("QFileDialog", "Folder"),
    QT_TRANSLATE_NOOP("QFileDialog", "New Folder"),
    QT_TRANSLATE_NOOP("QPlatformTheme", "Retry"),
    QT_TRANSLATE_NOOP("QPlatformTheme", "Save"),
    QT_TRANSLATE_NOOP("QShortcut", "Down"),
    QT_TRANSLATE_NOOP("QShortcut", "Home"),
};
} // namespace

LanguageManager::LanguageManager(QObject *parent)
    : QObject(parent)
{
    s_instance = this;
}

LanguageManager::~LanguageManager()
{
    // A manager made later has taken over the pointer, which must then stay.
    if (s_instance == this)
        s_instance = nullptr;
}

QLocale LanguageManager::locale() const
{
    const QList<QLocale::Language> languages = supportedLanguages();
    // The list begins with English, which is 1: German, 2, is at index 1. A number outside the
    // list gives English.
    if (m_language != SystemLanguage)
        return languages.value(m_language - English, QLocale::English);
    const QLocale system = QLocale::system();
    return languages.contains(system.language()) ? system : QLocale(QLocale::English);
}

QList<QLocale::Language> LanguageManager::supportedLanguages()
{
    return {QLocale::English, QLocale::German, QLocale::Polish, QLocale::Chinese};
}

QStringList LanguageManager::languageNames()
{
    // Each in itself: whoever chose one by mistake finds back.
    return {tr("Use system language"), "English", "Deutsch", "Polski", "中文"};
}

void LanguageManager::readSettings()
{
    // A missing or non-numeric entry reads as 0, the system language; a number beyond the last
    // language ends there too.
    const int stored = QSettings().value(kLanguageKey).toInt();
    m_language = stored >= SystemLanguage && stored <= Chinese ? stored : SystemLanguage;
}

void LanguageManager::writeSettings() const
{
    QSettings().setValue(kLanguageKey, m_language);
}

bool LanguageManager::loadTranslations(bool force)
{
    // Compares the choices, not the locales: a change of the system's own language needs force.
    if (m_loaded && m_language == m_loadedLanguage && !force)
        return false;
    const QLocale chosen = locale();
    QLocale::setDefault(chosen);
    // Both go before loading, so no text of the old language stays when a new file is missing.
    QCoreApplication::removeTranslator(&m_qtTranslator);
    QCoreApplication::removeTranslator(&m_appTranslator);

    const QString qtName = "qt_" + chosen.name();
    if (m_qtTranslator.load(findResourceFile(qtName)) ||
        m_qtTranslator.load(qtName, QLibraryInfo::location(QLibraryInfo::TranslationsPath)))
        QCoreApplication::installTranslator(&m_qtTranslator);

    const QString path = findResourceFile("qn_" + chosen.name());
    if (m_appTranslator.load(path)) {
        logMessage(QString("Installing translation %1").arg(path));
        // Installed last, because Qt asks the newest translator first: the program's words for
        // toolkit texts then win.
        QCoreApplication::installTranslator(&m_appTranslator);
    }
    // Noted even when no file was found, so unforced calls do not try again.
    m_loadedLanguage = m_language;
    m_loaded = true;
    return true;
}

#include "texts/LanguageManager.h"

#include "foundation/Logger.h"
#include "system/Platform.h"

#include <QCoreApplication>
#include <QLibraryInfo>
#include <QSettings>

namespace
{
LanguageManager *theInstance = nullptr;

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
    theInstance = this;
}

LanguageManager::~LanguageManager()
{
    if (theInstance == this)
        theInstance = nullptr;
}

LanguageManager *LanguageManager::instance()
{
    return theInstance;
}

QLocale LanguageManager::locale() const
{
    switch (m_language) {
    case SystemLanguage: {
        const QLocale system = QLocale::system();
        if (supportedLanguages().contains(system.language()))
            return system;
        break;
    }
    case German:
        return QLocale(QLocale::German, QLocale::Germany);
    case Polish:
        return QLocale(QLocale::Polish, QLocale::Poland);
    case Chinese:
        return QLocale(QLocale::Chinese, QLocale::China);
    default:
        break;
    }
    return QLocale(QLocale::English, QLocale::UnitedStates);
}

QList<QLocale::Language> LanguageManager::supportedLanguages()
{
    return {QLocale::English, QLocale::German, QLocale::Polish, QLocale::Chinese};
}

QStringList LanguageManager::languageNames()
{
    return {tr("Use system language"), tr("English"), tr("German"), tr("Polish"), tr("Chinese")};
}

void LanguageManager::readSettings()
{
    const int stored = QSettings().value(kLanguageKey).toInt();
    m_language = stored >= SystemLanguage && stored <= Chinese ? stored : SystemLanguage;
}

void LanguageManager::writeSettings() const
{
    QSettings().setValue(kLanguageKey, m_language);
}

bool LanguageManager::loadTranslations(bool force)
{
    if (m_loaded && m_language == m_loadedLanguage && !force)
        return false;
    const QLocale chosen = locale();
    QLocale::setDefault(chosen);
    QCoreApplication::removeTranslator(&m_qtTranslator);
    QCoreApplication::removeTranslator(&m_appTranslator);

    const QString qtName = "qt_" + chosen.name();
    if (m_qtTranslator.load(findResourceFile(qtName)) ||
        m_qtTranslator.load(qtName, QLibraryInfo::location(QLibraryInfo::TranslationsPath)))
        QCoreApplication::installTranslator(&m_qtTranslator);

    const QString path = findResourceFile("qn_" + chosen.name());
    if (m_appTranslator.load(path)) {
        logMessage(QString("Installing translation %1").arg(path));
        QCoreApplication::installTranslator(&m_appTranslator);
    }
    m_loadedLanguage = m_language;
    m_loaded = true;
    return true;
}

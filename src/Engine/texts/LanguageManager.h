#pragma once

#include <QList>
#include <QLocale>
#include <QObject>
#include <QStringList>
#include <QTranslator>

/// The user's choice of interface language and the translators that belong to it. GUI thread only.
class LanguageManager : public QObject
{
    Q_OBJECT

public:
    enum Language { SystemLanguage = 0, English = 1, German = 2, Polish = 3, Chinese = 4 };

    /// Registers itself as the global instance.
    explicit LanguageManager(QObject *parent = nullptr);
    ~LanguageManager() override;

    static LanguageManager *instance() { return s_instance; }

    int language() const { return m_language; }
    /// Takes effect with loadTranslations.
    void setLanguage(int language) { m_language = language; }

    /// English (United States) when the system speaks none of the supported languages.
    QLocale locale() const;
    bool isGerman() const { return locale().language() == QLocale::German; }

    // In the order of Language
    static QList<QLocale::Language> supportedLanguages(); ///< from English on
    static QStringList languageNames();

    void readSettings();
    void writeSettings() const;

    /// Installs the translators of the language. False when it is installed already and force is not set.
    bool loadTranslations(bool force);

private:
    static inline LanguageManager *s_instance = nullptr;

    QTranslator m_qtTranslator;
    QTranslator m_appTranslator;
    int m_language = SystemLanguage;
    int m_loadedLanguage = SystemLanguage;
    bool m_loaded = false;
};

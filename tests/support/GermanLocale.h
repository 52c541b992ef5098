#pragma once

#include <QFile>
#include <QProcess>
#include <QTemporaryDir>

#include <clocale>

/// Runs the program as on a German desktop, where numbers have a decimal comma. The locale is compiled for the test
/// (package "locales"), since few machines have it installed.
class GermanLocale
{
public:
    GermanLocale()
    {
        qputenv("LOCPATH", compiledLocales().toUtf8());
        m_isSet = std::setlocale(LC_ALL, "de_DE.UTF-8") != nullptr;
        qunsetenv("LOCPATH"); // With it, the C library loses memory at every switch.
    }
    ~GermanLocale() { std::setlocale(LC_ALL, "C.UTF-8"); }
    GermanLocale(const GermanLocale &) = delete;
    GermanLocale &operator=(const GermanLocale &) = delete;

    bool isSet() const { return m_isSet; }

private:
    /// Made once, since it takes seconds.
    static QString compiledLocales()
    {
        static const QTemporaryDir folder;
        const QString path = folder.filePath("de_DE.UTF-8");
        if (!QFile::exists(path))
            QProcess::execute("localedef", {"--no-archive", "-i", "de_DE", "-f", "UTF-8", path});
        return folder.path();
    }

    bool m_isSet = false;
};

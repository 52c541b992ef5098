/*
 * Answers questions about the platform: where resource files lie, what the system is called and
 * how a C++ type is named.
 */
#include "system/Platform.h"

#include <QCoreApplication>
#include <QFile>
#include <QSysInfo>

#include <cstdlib>
#include <memory>

#include <cxxabi.h>

QString findResourceFile(const QString &name)
{
    const QString base = QCoreApplication::applicationDirPath() + '/';
    const QString installed = base + "../Resources/" + name;
    for (const QString &candidate : {base + name, installed, base + "../../../../../Resources/" + name}) {
        if (QFile::exists(candidate))
            return candidate;
    }
    return installed;
}

std::string findResourceFile(const std::string &name)
{
    return findResourceFile(QString::fromStdString(name)).toStdString();
}

// Without this overload a string literal would be ambiguous between QString and std::string.
QString findResourceFile(const char *name)
{
    return findResourceFile(QString::fromUtf8(name));
}

QString osVersionString()
{
    return QSysInfo::prettyProductName();
}

bool isOsVersion1012Or1013()
{
    return false;
}

bool requestMicrophoneAccess()
{
    return true;
}

std::string readableTypeName(const std::type_info &type)
{
    int status = 0;
    // The demangler allocates with malloc, hence std::free. On failure the raw name is used.
    const std::unique_ptr<char, void (*)(void *)> demangled(abi::__cxa_demangle(type.name(), nullptr, nullptr, &status),
                                                            std::free);
    std::string name = status == 0 ? demangled.get() : type.name();
    while (!name.empty() && (name.back() == '*' || name.back() == ' '))
        name.pop_back();
    // For ns::Player* the loop has removed the asterisk, and Player remains. Without a separator,
    // npos + 1 is 0 and the whole name stays.
    return name.substr(name.find_last_of(" :") + 1);
}

#include "system/Platform.h"

#include <QCoreApplication>
#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QSysInfo>

#include <atomic>
#include <cstdlib>
#include <memory>

#include <cxxabi.h>

namespace
{

std::atomic<DeviceAccessChecker::Listener *> s_listener{nullptr};

} // namespace

QString findResourceFile(const QString &name)
{
    const QString base =
        QDir::toNativeSeparators(QFileInfo(QCoreApplication::applicationFilePath()).absolutePath() + '/');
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

void DeviceAccessChecker::setListener(Listener *listener)
{
    s_listener = listener;
}

std::string readableTypeName(const std::type_info &type)
{
    int status = 0;
    const std::unique_ptr<char, void (*)(void *)> demangled(abi::__cxa_demangle(type.name(), nullptr, nullptr, &status),
                                                            std::free);
    std::string name = status == 0 ? demangled.get() : type.name();
    while (!name.empty() && (name.back() == '*' || name.back() == ' '))
        name.pop_back();
    return name.substr(name.find_last_of(" :") + 1);
}

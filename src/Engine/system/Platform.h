#pragma once

#include <QString>

#include <string>
#include <typeinfo>

/// A file that comes with the program: beside the executable, in ../Resources/ or in the development tree. The path in
/// ../Resources/ when it is nowhere.
QString findResourceFile(const QString &name);
std::string findResourceFile(const std::string &name);
QString findResourceFile(const char *name);

/// The system's name and version as its users know them.
QString osVersionString();
/// Always false here: asked where those systems behave differently.
bool isOsVersion1012Or1013();

/// True when recording may use the microphone now. Always so here; the listener is never called.
bool requestMicrophoneAccess();

namespace DeviceAccessChecker
{
/// Told the user's answer where the system asks for permission, on any thread.
class Listener
{
public:
    virtual ~Listener() = default;
    virtual void onMicrophoneAccess(bool granted) = 0;
};
inline void setListener(Listener *) {}
} // namespace DeviceAccessChecker

/// The bare class name, without namespace and "*", for error messages.
std::string readableTypeName(const std::type_info &type);

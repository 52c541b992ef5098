#include "foundation/UniqueNames.h"

#include "foundation/Files.h"
#include "foundation/MersenneTwister.h"
#include "foundation/Paths.h"

#include <QFile>

#include <cerrno>
#include <sys/stat.h>

namespace
{
constexpr char kAlphabet[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
constexpr std::uint32_t kLastLetter = sizeof kAlphabet - 2;
constexpr int kFolderNameLength = 10;

/// From the system's random source, so that others on the machine cannot guess it.
std::string secretName(int length)
{
    std::string name;
    while (static_cast<int>(name.size()) < length) {
        const std::uint32_t index = systemRandom() & 63u;
        if (index <= kLastLetter)
            name += kAlphabet[index];
    }
    return name;
}
} // namespace

std::string randomName(int length)
{
    MersenneTwister generator;
    std::string name;
    for (int i = 0; i < length; ++i)
        name += kAlphabet[generator.randInt(kLastLetter)];
    return name;
}

std::string createUniqueFolder(const char *folder)
{
    const std::string parent = withTrailingSlash(folder ? folder : "");
    if (!createFolderForFile(parent))
        return {};
    for (;;) {
        const std::string candidate = parent + secretName(kFolderNameLength);
        if (mkdir(QFile::encodeName(QString::fromStdString(candidate)).constData(), S_IRWXU) == 0)
            return candidate + "/";
        if (errno != EEXIST)
            return {};
    }
}

/*
 * Tries the path itself, then the path with the user's id, then numbered names such as "x-1000-2",
 * until one passes isUsable.
 */
#include "system/PrivateFolder.h"

#include <cerrno>

#include <sys/stat.h>
#include <unistd.h>

namespace
{
constexpr int kMaxAttempts = 100;

bool isUsable(const std::string &path)
{
    if (::mkdir(path.c_str(), 0700) != 0 && errno != EEXIST)
        return true;
    struct stat status {
    };
    // lstat does not follow links, so a symbolic link fails S_ISDIR even when it leads to a
    // folder.
    return ::lstat(path.c_str(), &status) == 0 && S_ISDIR(status.st_mode) && status.st_uid == ::geteuid() &&
           ::chmod(path.c_str(), 0700) == 0;
}
} // namespace

std::string privateFolder(const std::string &path)
{
    if (isUsable(path))
        return path;
    const std::string own = path + "-" + std::to_string(::geteuid());
    std::string folder = own;
    for (int attempt = 2; !isUsable(folder) && attempt < kMaxAttempts; ++attempt)
        folder = own + "-" + std::to_string(attempt);
    return folder;
}

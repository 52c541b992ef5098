#pragma once

#include <string>

/// A folder at or beside the path that is this user's own and readable by no other; it is made when it is missing.
/// Others may have made a folder of that name in a shared place, to read or to block what goes there. UTF-8, without a
/// slash at the end. A folder that cannot be made at all is named nevertheless, for the error of its first file.
std::string privateFolder(const std::string &path);

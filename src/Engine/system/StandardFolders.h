#pragma once

#include <QString>

#include <string>

// The user's own folders, with slashes and without a trailing one. Empty when the platform names none.

std::string documentsFolderPath();
std::string picturesFolderPath();
QString moviesFolderPath();

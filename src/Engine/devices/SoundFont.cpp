#include "devices/SoundFont.h"

namespace
{
QString s_path;
} // namespace

const QString &soundFontPath()
{
    return s_path;
}

void setSoundFontPath(const QString &path)
{
    s_path = path;
}

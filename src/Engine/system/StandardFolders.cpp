/*
 * Asks QStandardPaths for the user's folders and turns each path to forward slashes; documents and
 * pictures come back as UTF-8 strings, movies as a QString.
 */
#include "system/StandardFolders.h"

#include "foundation/Paths.h"

#include <QStandardPaths>

namespace
{
QString folderPath(QStandardPaths::StandardLocation location)
{
    return toForwardSlashes(QStandardPaths::writableLocation(location));
}
} // namespace

std::string documentsFolderPath()
{
    return folderPath(QStandardPaths::DocumentsLocation).toStdString();
}

std::string picturesFolderPath()
{
    return folderPath(QStandardPaths::PicturesLocation).toStdString();
}

QString moviesFolderPath()
{
    return folderPath(QStandardPaths::MoviesLocation);
}

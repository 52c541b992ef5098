#pragma once

#include <QString>

class FileSession;

/// Asks for files that hold the overtone sliders of a document without its sound.
namespace SliderLayoutDialog
{

/// Empty when the user cancelled.
QString askOpenPath();
/// Where they were saved. Empty when the user cancelled, or was told why it failed.
QString save(FileSession &session);

} // namespace SliderLayoutDialog

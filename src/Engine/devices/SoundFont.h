#pragma once

#include <QString>

/// The General MIDI sound font of the internal synthesizer. The application sets its path at its start.
const QString &soundFontPath();
void setSoundFontPath(const QString &path);

#pragma once

#include <QString>

/// The General MIDI sound font of the internal synthesizer. The application sets its path at its start.
inline QString soundFontPath;

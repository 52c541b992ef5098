#pragma once

class FileSession;

/// How the mouse changes the part of a frequency axis that is shown, in all documents at once. Axis 0 is that of the
/// spectrogram, 1 that of the spectrum.
namespace FrequencyAxisZoom
{
/// The frequency at the pixel stays there. `delta` is 120 for a notch of the wheel that shows less.
void zoom(const FileSession &session, int axis, int pixel, int delta);
/// What is under the mouse moves along with it.
void scroll(const FileSession &session, int axis, int pixels);
} // namespace FrequencyAxisZoom

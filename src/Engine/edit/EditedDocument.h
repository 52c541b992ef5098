#pragma once

#include <QString>

class FileManager;
class FrequencyFilterData;
class SliderData;
class WaveformEnvelope;
class WaveViewLoadListener;
struct FrameRange;

namespace Options
{
class ToneGeneratorOptions;
}

/// What the edit commands need of the document they change. The document outlives its commands. GUI thread only.
class EditedDocument
{
public:
    virtual ~EditedDocument() = default;

    virtual FileManager &soundFiles() = 0;
    virtual SliderData &sliders() = 0;
    virtual FrequencyFilterData &frequencyFilters() = 0;
    virtual WaveformEnvelope &waveformEnvelope() = 0;
    virtual double secondsPerFrame() const = 0;

    /// A catalogue text with the start and the end time of the range in it.
    virtual QString describeRange(int textId, const FrameRange &range) = 0;
    /// Follows every change of the sound: marks the document modified and brings all its windows up to date. A new
    /// selection is taken over, an empty one clears the selection, null leaves it. With resetLength the time ruler
    /// shows the whole document, and a window that showed what is gone from its end moves back. Unless the
    /// selection is left, the cursor goes to the frame given, or else to the start of a new selection.
    virtual void afterEdit(const FrameRange *newSelection, bool resetLength, int cursor = -1) = 0;

    // The window in which the user works. These do nothing in a document without a window.

    /// Sets the analysis up for the present format of the sound.
    virtual void refreshAnalysis() = 0;
    /// Takes the document's frequency filters over into playback and analysis.
    virtual void refreshFrequencyFilters() = 0;
    /// The time ruler shows frames 0 to length.
    virtual void showWholeLength(int length) = 0;
    /// The frequency views keep their width and begin at frame 0.
    virtual void scrollToStart() = 0;
    /// The frequency views scroll to the range when they don't hold it.
    virtual void scrollToRange(const FrameRange &range) = 0;

    virtual const Options::ToneGeneratorOptions &toneGeneratorOptions() const = 0;
    /// Opens a progress dialog, which closes when the caller deletes the listener. Null: none can be shown.
    virtual WaveViewLoadListener *openProgress() = 0;
};

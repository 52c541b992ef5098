#pragma once

#include "analysis/FrequencyAndPitchAnalyzer.h"
#include "blocks/WaveformEnvelope.h"
#include "edit/EditedDocument.h"
#include "history/CommandHistory.h"
#include "notes/ToneSelectionOwner.h"
#include "pitch/NsdfDetector.h"
#include "ranges/FrameNumberFormatter.h"
#include "sliders/SliderData.h"
#include "sliders/SliderDocument.h"

#include <functional>
#include <memory>
#include <vector>

class FileSession;
class FileSessionViewData;
class FileManager;
class PlaybackDataSource;
class RecordingDestination;
class SessionEngine;
class SpectralFilter;
class StreamFilterCache;

namespace FileManagerCommands
{
class AudioFileCopyCommand;
}

namespace Options
{
class SorvaneGraphOptions;
}

/// An open document: its sound, undo history, sliders and analyzers, shared by all windows that show it.
///
/// The windows' update threads read the sound and use the analyzers. Whatever replaces one of them holds an
/// UpdatePause. GUI thread only.
class FileSessionImplementation final : public ToneSelectionOwner, public EditedDocument, public SliderDocument
{
public:
    explicit FileSessionImplementation(SessionEngine *owner);
    ~FileSessionImplementation() override;
    FileSessionImplementation(const FileSessionImplementation &) = delete;
    FileSessionImplementation &operator=(const FileSessionImplementation &) = delete;

    /// The tones of the selected slider lines become those that the dispatcher plays and shows.
    bool updateToneSelection(ToneDispatcher *dispatcher) override;

    // Edit commands
    FileManager &soundFiles() override;
    SliderData &sliders() override;
    FrequencyFilterData &frequencyFilters() override { return m_sliders.filters; }
    WaveformEnvelope &waveformEnvelope() override { return m_envelope; }
    double secondsPerFrame() const override { return m_secondsPerFrame; }
    QString describeRange(int textId, const FrameRange &range) override;
    void afterEdit(const FrameRange *newSelection, bool resetLength, int cursor) override;
    /// Analyzers, pitch detectors and the models of all windows follow the present format and options.
    void refreshAnalysis() override;
    void refreshFrequencyFilters() override;
    void showWholeLength(int length) override;
    void scrollToStart() override;
    void scrollToRange(const FrameRange &range) override;
    const Options::ToneGeneratorOptions &toneGeneratorOptions() const override;
    WaveViewLoadListener *openProgress() override;

    // Slider commands
    void onSlidersRestored() override;
    void onFiltersRestored() override { refreshFrequencyFilters(); }
    void onRulersRestored() override;

private:
    friend class FileSession;
    friend class FileSessionViewData;
    friend class SliderEdit;
    friend class UpdatePause;

    QString fileName() const;
    QString windowTitle(int windowNumber) const;
    void numberViews();
    void removeView(FileSession *view);
    /// The window in which the user works; null in a document without windows.
    FileSession *currentView() const;

    /// Scrolls to what was changed, or to the cursor where sound is gone, unless it is in sight.
    void showChange(const FrameRange &changed, int cursor);
    /// Before another step: what the mouse is changing becomes a step of its own.
    void finishDrag();
    void markModified();
    void markSaved();
    /// After undo and redo: they may have led back to what was saved.
    void recognizeSaved();
    /// Before the document gets other content: nothing refers to the old sound any more.
    void discardContent();
    /// All windows begin anew with the present sound.
    void resetWindows();
    void renewContentId();
    /// For the next temporary files: a drive may have come, gone or become full.
    void chooseTempFolder();
    PlaybackDataSource *playbackSource() const;
    int length() const;

    void holdUpdateThreads(bool held);
    void setUpAnalyzers();
    /// Range: where the filters work; everywhere when it is empty.
    void updateFrequencyFilters(const FrameRange &range);
    void startFiltering();
    void stopFiltering();
    /// The tones of slider lines that sound follow a change of the sliders.
    void refreshSoundingTones();
    /// All windows analyse the filtered sound when there is one, else the sound itself.
    void connectSources();

    SessionEngine *m_engine;
    Options::SorvaneGraphOptions *m_options;
    pitch::NsdfDetector m_pitchDetectorA;
    pitch::NsdfDetector m_pitchDetectorB;
    FrequencyAndPitchAnalyzer m_analyzerA; ///< for the spectrograms
    FrequencyAndPitchAnalyzer m_analyzerB; ///< for the spectra
    CommandHistory m_history;
    std::function<void()> m_finishDrag; ///< set by the SliderEdit of a drag
    std::unique_ptr<RecordingDestination> m_soundFile;
    std::unique_ptr<SpectralFilter> m_spectralFilter;
    std::unique_ptr<StreamFilterCache> m_filteredStream; ///< exists while frequency filters are on
    FrameRange m_filteredRange;                          ///< empty: everywhere
    QString m_displayName;
    WaveformEnvelope m_envelope;
    SliderData m_sliders;
    qint64 m_contentId = 0;
    FrameNumberFormatter m_timeFormatter{true, true, 0.0};
    std::vector<FileSession *> m_views;
    FileSession *m_activeView = nullptr;
    int m_updatePauses = 0;
    bool m_viewsInitialised = false;
    bool m_isPlayed = false;     ///< the engine reads from the playback source
    bool m_synchronised = false; ///< everything written is readable for playback
    bool m_clean = true;
    bool m_changedForGood = false; ///< since the last saving, by more than what can be undone
    bool m_keepClean = false;
    bool m_changeIsHarmless = false; ///< that which is being made
    int m_takeCount = 0;
    int m_generatedSoundCount = 0;
    int m_sampleRate = 0;
    double m_secondsPerFrame = 0;
    /// What was copied last, the source of a paste.
    std::unique_ptr<FileManagerCommands::AudioFileCopyCommand> m_copy;
};

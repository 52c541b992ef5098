/*
 * Attaches itself to a session as its graph view and as listener for spectrogram and spectrum, and
 * counts what it is told. Tests poll the counters and the first frame while the event loop runs.
 * The session must outlive the view.
 */
#pragma once

#include "interfaces/TimeRulerListeners.h"
#include "session/FileSession.h"
#include "support/QuietView.h"
#include "timeruler/TimeRulerEventManager.h"

/// A document view that only counts.
struct TestView : QuietView, FreqViewRangeThreadListener, SpectrumUpdateListener {
    explicit TestView(FileSession *shown)
        : session(shown)
    {
        session->setGraphView(this);
        TimeRulerEventManager *manager = session->getTimeRulerEventManager();
        manager->addSpectrogramListener(this);
        manager->addSpectrumListener(this);
        manager->spectrogramViewAttached = manager->spectrumViewAttached = true;
        session->setViewGeometry(true, 200, 150, true, 100, 0, 150);
        // Comes last, when the listeners, the attached flags and the geometry are all set.
        manager->processChanges(false);
    }
    ~TestView() override
    {
        // The threads stop before the listeners go, so that none works for a view that is half
        // gone.
        session->stopUpdateThreads();
        session->getTimeRulerEventManager()->removeSpectrogramListener(this);
        session->getTimeRulerEventManager()->removeSpectrumListener(this);
        session->setGraphView(nullptr);
    }

    void recalcLayout(bool) override { ++layouts; }
    void updateSliders() override { ++sliderUpdates; }
    void setModified() override { session->setModified(); }
    bool saveModifiedOrAbortClosing() override { return !session->isClean(); }
    void onSpectrogramColumnsUpdated(const FrameRange &frames) override
    {
        firstFrame = frames.start;
        ++spectrograms;
    }
    void onSpectrumUpdated() override { ++spectra; }

    FileSession *session;
    int layouts = 0;
    int sliderUpdates = 0;
    int spectrograms = 0, spectra = 0;
    // Starts at -1, which no real frame equals.
    int firstFrame = -1; ///< of the newest spectrogram
};

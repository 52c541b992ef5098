/*
 * Gives each call of the view interface a fixed answer: null for the view base and the window, 0
 * for the strip extent, true for closing, false for saveModifiedOrAbortClosing().
 */
#pragma once

#include "interfaces/MainView.h"

/// A document view that does nothing, for tests to override what they look at.
struct QuietView : MainView {
    SGViewBase *viewBase() override { return nullptr; }
    void activate() override {}
    bool closeView() override { return true; }
    void invalidateLayout() override {}
    void recalcLayout(bool) override {}
    void requestLayout() override {}
    void updateSliders() override {}
    void commitAnalysisChange() override {}
    void commitScaleChange() override {}
    void commitTransparencyChange() override {}
    void setModified() override {}
    MultiOpenGLWindow *getMultiOpenGLWindow() override { return nullptr; }
    int getSharedStripExtent(bool) override { return 0; }
    bool saveModifiedOrAbortClosing() override { return false; }
    // The rectangle stays as the caller left it, so it needs a value beforehand.
    void getBoundingRect(quint32, QRect &) override {}
};

#pragma once

#include <QRect>

class MultiOpenGLWindow;
class SGViewBase;

/// The document view of a file session, as the engine and the session see it. GUI thread only.
class MainView
{
public:
    virtual ~MainView() = default;

    virtual SGViewBase *viewBase() = 0;
    /// Asks the main window to make this view's session the active one.
    virtual void activate() = 0;
    /// Closes the view and its session; false when the user refused.
    virtual bool closeView() = 0;
    /// Forgets the rectangle laid out last, so that the next layout runs.
    virtual void invalidateLayout() = 0;
    virtual void recalcLayout(bool force) = 0;
    /// Lays out before the next frame is painted.
    virtual void requestLayout() = 0;
    /// The frequency views draw their slider layer again.
    virtual void updateSliders() = 0;
    /// The frequency views read the display options of the analysis again.
    virtual void commitAnalysisChange() = 0;
    virtual void commitScaleChange() = 0;
    virtual void commitTransparencyChange() = 0;
    /// Marks the session modified and refreshes title and commands.
    virtual void setModified() = 0;
    /// The page with the child views, or null before the first layout.
    virtual MultiOpenGLWindow *getMultiOpenGLWindow() = 0;
    /// Pixels of keyboard and staff view, which only one of two tiled panes shows.
    virtual int getSharedStripExtent(bool sideBySide) = 0;
    /// Offers to save a modified file; true when the user cancelled the closing.
    virtual bool saveModifiedOrAbortClosing() = 0;
    /// Screen rectangle of the views chosen by the bits; right and bottom are exclusive.
    virtual void getBoundingRect(quint32 areas, QRect &out) = 0;
};

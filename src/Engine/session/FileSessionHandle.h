#pragma once

#include <QRect>
#include <QString>

class MainView;

/// One session window, as the pane manager and the window list see it. GUI thread only.
class FileSessionHandle
{
public:
    virtual ~FileSessionHandle() = default;

    /// Unique during a run.
    virtual int getId() const = 0;
    virtual QString getWindowTitle() const = 0;
    /// The full path; empty for a document without a file.
    virtual QString getFilePathText() const = 0;
    virtual const QRect &getViewLayout() const = 0;
    /// Null when none is registered.
    virtual MainView *getGraphView() const = 0;
    /// Whether the window is the one that its pane shows.
    virtual bool isVisible() const = 0;
    /// Keeps where the document view lies and how. A visible view lays itself out again when something changed.
    virtual void setViewLayout(const QRect &rectangle, bool visible, bool carriesStrip, int stackPosition) = 0;
    /// This window becomes the one of its document in which the user works.
    virtual void activate() = 0;
};

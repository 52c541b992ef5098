#pragma once

#include "document/PaneLayoutCalculator.h"
#include "framework/GuiControllerQt.h"
#include "framework/MultiOpenGLWindow.h"
#include "framework/OpenGLChildWindow.h"
#include "interfaces/MainView.h"
#include "options/CustomUIListener.h"
#include "options/OptionListeners.h"

#include <QPointer>
#include <QWidget>

#include <memory>

class MultiOpenGLMdiParentWindow;
class DocumentCommands;
class QAction;

/// The view of one session window: it lays the child views out on a page of the host window, gives them their mouse
/// events and carries out the commands that concern its document. It is a widget only to belong to the main window and
/// to be found by dialogs, and never shown.
///
/// The session is the engine's. Whoever deletes the view closes the session afterwards. GUI thread only.
class OvertoneGraphView final : public QWidget,
                                public MainView,
                                public MultiOpenGLWindow::MultiOpenGLParentView,
                                public CustomUIListener,
                                public Options::OutputZoomListener
{
    Q_OBJECT

public:
    /// A further window on the document of the source session, or with null a new document.
    OvertoneGraphView(QWidget *parent, FileSession *source);
    ~OvertoneGraphView() override;

    FileSession *session() const { return m_session; }
    /// Text of the tab.
    const QString &title() const { return m_title; }
    void setTitle(const QString &title) { m_title = title; }

    // Saving
    bool hasUnsavedChanges() const;
    /// The last view of a changed document asks whether to save it. False: the view stays.
    bool queryClose();
    /// Answers false when the user cancelled or saving failed. With askFirst the user may also refuse to save.
    bool saveDocument(bool saveAs, bool askFirst);

    // Undo
    void DoUndo(int steps);
    void DoRedo(int steps);
    /// Fill the menus of steps that hang at the tool buttons.
    void updateUndoMenu(QAction *action);
    void updateRedoMenu(QAction *action);

    // MainView
    SGViewBase *viewBase() override;
    void activate() override;
    bool closeView() override;
    void invalidateLayout() override;
    void recalcLayout(bool force) override;
    void updateSliders() override;
    void commitAnalysisChange() override;
    void commitScaleChange() override;
    void commitTransparencyChange() override;
    void setModified() override;
    MultiOpenGLWindow *getMultiOpenGLWindow() override { return m_page.get(); }
    int getSharedStripExtent(bool sideBySide) override;
    bool saveModifiedOrAbortClosing() override;
    void getBoundingRect(quint32 areas, QRect &out) override;

    /// Lays out before the next frame is painted.
    void requestLayout();
    /// While the document's sound is being read or written nothing may be analysed.
    void setBusy(bool busy);

    // Input
    bool handleInputEvent(QEvent *event) override;
    void setDeferTarget(OpenGLChildWindow *target) override;
    OpenGLChildWindow *deferTarget() const { return m_deferTarget; }
    /// Null over the filler and outside of the page.
    OpenGLChildWindow *childAt(const QPoint &point) const;
    /// Null before the first layout.
    const PaneLayoutCalculator *layoutCalculator() const { return m_layout.get(); }

    void onCustomUIChanged() override;
    void onOutputZoomChanged() override;

private:
    /// Null before the main window has one.
    static MultiOpenGLMdiParentWindow *host();
    QString askSavePath();
    PaneLayoutCalculator::Input layoutInput() const;
    void updateChildren();
    std::unique_ptr<OpenGLChildWindow> createChild(int viewId);
    void setModelGeometry();

    FileSession *m_session;
    QString m_title;
    std::unique_ptr<DocumentCommands> m_commands;
    GuiControllerQt m_controller{false};
    std::unique_ptr<PaneLayoutCalculator> m_layout;
    std::unique_ptr<MultiOpenGLWindow> m_page;
    QPointer<OpenGLChildWindow> m_deferTarget;
    bool m_layoutValid = false;
    int m_busy = 0;
};

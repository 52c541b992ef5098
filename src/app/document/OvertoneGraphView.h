#pragma once

#include "colours/CustomUIListener.h"
#include "document/PaneLayoutCalculator.h"
#include "framework/GuiControllerQt.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "hostwindow/OpenGLChildWindow.h"
#include "interfaces/MainView.h"
#include "options/OptionListeners.h"

#include <QPointer>
#include <QWidget>

#include <memory>

class MultiOpenGLMdiParentWindow;
class Command;
class DocumentCommands;
class DocumentHost;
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
    OvertoneGraphView(DocumentHost &host, QWidget *parent, FileSession *source);
    ~OvertoneGraphView() override;

    /// The view that shows the session. Null without one, and for null.
    static OvertoneGraphView *of(const FileSession *session);
    /// That of the active document, or null.
    static OvertoneGraphView *active();
    /// False when the user cancelled; then all documents stay open.
    static bool closeAll(bool includeActive);
    /// Only its questions; the documents then close without any.
    static bool prepareClosing(bool includeActive);

    /// The window that all documents are painted in. Null before the main window has one.
    static MultiOpenGLMdiParentWindow *host();

    FileSession *session() const { return m_session; }
    DocumentCommands &commands() { return *m_commands; }
    /// Text of the tab.
    const QString &title() const { return m_title; }
    void setTitle(const QString &title) { m_title = title; }

    // Saving
    bool hasUnsavedChanges() const;
    /// The last view of a changed document asks whether to save it. False: the view stays.
    bool queryClose();
    /// Whether a take runs in the document. Saving leaves it alone; only closing saves and ends it.
    bool isBeingRecorded() const;
    /// Answers false when the user cancelled, saving failed or a take goes on. With askFirst the user may also refuse
    /// to save, and saving ends the take.
    bool saveDocument(bool saveAs, bool askFirst);
    /// Without the sound. False: the user cancelled, or it failed.
    bool saveSliderLayout();
    /// In place of the present sliders. False: the user was told why it failed.
    bool loadSliderLayout(const QString &path);

    // Undo
    /// A step that changes the sound waits for the end of a take. Null: there is none.
    bool canRun(const Command *step) const;
    void DoUndo(int steps);
    void DoRedo(int steps);
    /// Fill the menus of steps that hang at the tool buttons.
    void updateUndoMenu(QAction *action);
    void updateRedoMenu(QAction *action);

    // MainView
    SGViewBase *viewBase() override;
    void activate() override;
    bool closeView() override;
    void invalidateLayout() override { m_layout.reset(); }
    void recalcLayout(bool force) override;
    void updateSliders() override;
    void commitAnalysisChange() override;
    void commitScaleChange() override;
    void commitTransparencyChange() override;
    void setModified() override;
    void setClean();
    MultiOpenGLWindow *getMultiOpenGLWindow() override { return m_page.get(); }
    int getSharedStripExtent(bool sideBySide) override;
    bool saveModifiedOrAbortClosing() override { return hasUnsavedChanges() && !saveDocument(false, true); }
    void getBoundingRect(quint32 areas, QRect &out) override;

    /// Lays out before the next frame is painted.
    void requestLayout() override;
    /// While the document's sound is being read or written, nothing is laid out or analysed. Calls may be nested.
    void setBusy(bool busy);

    // Input
    bool handleInputEvent(QEvent *event) override;
    /// The child gets all events until the mouse button is released. Null ends that.
    void setDeferTarget(OpenGLChildWindow *target) override;
    OpenGLChildWindow *deferTarget() const { return m_deferTarget; }
    /// The mouse was pressed on a divider.
    void beginResize(int divider);
    /// Null over the filler and outside of the page.
    OpenGLChildWindow *childAt(const QPoint &point) const;
    /// Null before the first layout.
    const PaneLayoutCalculator *layoutCalculator() const { return m_layout.get(); }

    void onCustomUIChanged() override { requestLayout(); }
    void onOutputZoomChanged() override;
    void onNormalizedRangeChanged() override { commitTransparencyChange(); }

private:
    template <typename Handler>
    void forEachChild(Handler handler) const;
    PaneLayoutCalculator::Input layoutInput() const;
    /// A tuned chord that nobody has sung to, or filters.
    bool holdsOnlySliders() const;
    void updateChildren();
    void updateModels();

    DocumentHost &m_host;
    FileSession *m_session;
    QString m_title;
    std::unique_ptr<DocumentCommands> m_commands;
    GuiControllerQt m_controller{false};
    std::unique_ptr<PaneLayoutCalculator> m_layout;
    std::unique_ptr<MultiOpenGLWindow> m_page;
    QPointer<OpenGLChildWindow> m_deferTarget;
    int m_busy = 0;
    bool m_closesUnasked = false;
};

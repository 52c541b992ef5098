#pragma once

#include "panes/PaneRecord.h"

#include <QPoint>
#include <QStringList>

#include <array>
#include <vector>

class FileSession;
class FileSessionManagerBase;

namespace Options
{
class WindowLayout;
}

/// Decides where the document windows appear in the host window: two panes of tabs, of which one or both are shown.
/// Every window is told its rectangle. GUI thread only.
class MdiPaneManager
{
public:
    enum TilingMode { kOnePane = 0, kStacked = 1, kSideBySide = 2 };

    /// The tab bars, which the user may rearrange.
    class TabUI
    {
    public:
        virtual int tabCount(int pane) = 0;
        /// -1 for a pane that does not exist.
        virtual int tabWindowId(int pane, int tab) = 0;

    protected:
        ~TabUI() = default;
    };

    /// The gap between two panes: a line, a band and a line. Colours are packed 0x00BBGGRR.
    struct Separator {
        std::array<QRect, 3> rectangles;
        std::array<quint32, 3> colours;
        int width = 10; ///< pixels
    };

    /// Not owned.
    explicit MdiPaneManager(FileSessionManagerBase *sessions);
    MdiPaneManager(const MdiPaneManager &) = delete;
    MdiPaneManager &operator=(const MdiPaneManager &) = delete;

    /// Not owned.
    void setTabUI(TabUI *tabs) { m_tabs = tabs; }

    /// False when the area is the one laid out last.
    bool setGeometry(const QRect &area);
    /// The next setGeometry lays out in any case.
    void invalidateLayout() { m_area = QRect(); }
    void layoutPanes();

    /// False when unchanged.
    bool setTilingMode(int mode);
    int tilingMode() const { return m_tilingMode; }
    /// A comes into the second pane and becomes active, B into the first.
    void showSideBySide(int idA, int idB, bool stacked);

    /// Opens the window in the active pane.
    void addWindow(int id);
    void removeClosedWindows();
    /// False when no pane has the window.
    bool activateWindow(int id);
    /// False when nothing changed.
    bool activateTab(int pane, int index);
    bool activatePaneAt(const QPoint &point);
    /// Id of the window shown there, or -1.
    int windowAt(const QPoint &point) const;
    /// Stores the pane and the position in it only when found.
    bool findWindow(int id, int *pane, int *index) const;
    int paneOfWindow(int id) const;
    /// After the user moved tabs.
    void syncFromTabs();
    /// Folds an empty pane away.
    void normalizePanes();
    void rebuildSessionOrder();
    /// Of documents with a window; those without a file have an empty path.
    QStringList filePathsInTabOrder() const;

    // Persistence. The flag says whether the spectrogram is among what the views show.
    void storeLayout(Options::WindowLayout &layout) const;
    void applyLayout(const Options::WindowLayout &layout, bool showsSpectrogram);
    void resetToSessions();
    void updateStripOrientation(const Options::WindowLayout &layout, bool showsSpectrogram);

    /// Widths of the tab bars under panes side by side; false in any other mode.
    bool sideBySideTabWidths(int width, int *firstWidth, int *secondX, int *secondWidth) const;

    int activePane() const { return m_activePane; }
    const std::array<PaneRecord, 2> &panes() const { return m_panes; }
    const Separator &separator() const { return m_separator; }
    /// The windows as they lie on the screen.
    const std::vector<FileSession *> &sessionOrder() const { return m_sessionOrder; }

private:
    void layoutStacked();
    void layoutSideBySide();
    void place(PaneRecord &pane, const QRect &rectangle, bool carriesStrip, int stackPosition);
    /// Pixels that only one of two panes needs, for the keyboard and the staff.
    int sharedStripExtent() const;
    void splitPane();
    void mergePanes();
    PaneRecord &pane(int index) { return m_panes[static_cast<std::size_t>(index)]; }
    const PaneRecord &pane(int index) const { return m_panes[static_cast<std::size_t>(index)]; }

    FileSessionManagerBase *m_sessions;
    TabUI *m_tabs = nullptr;
    int m_activePane = 0;
    int m_tilingMode = kOnePane;
    QRect m_area;
    Separator m_separator;
    /// In which direction the shared strip runs; both before the first layout is known.
    bool m_stripVertical = true;
    bool m_stripHorizontal = true;
    std::array<PaneRecord, 2> m_panes;
    std::vector<FileSession *> m_sessionOrder;
};

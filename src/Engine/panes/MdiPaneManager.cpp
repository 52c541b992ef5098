/*
 * Distributes the open document windows over two panes and tells their sessions where to draw. The
 * pane records hold window ids, and the tiling mode decides whether both panes share the area or
 * pane 0 takes it whole. Operations that move windows end by rebuilding the session order, mostly
 * through normalizePanes(), which falls back to one pane when either is empty. Rectangles come
 * from layoutPanes(), which setGeometry() runs for a new area and activateTab() for a new tab.
 */
#include "panes/MdiPaneManager.h"

#include "colours/ColorHelpers.h"
#include "interfaces/FileSessionManager.h"
#include "interfaces/MainView.h"
#include "options/WindowLayout.h"
#include "session/FileSession.h"

#include <QPalette>

#include <algorithm>

MdiPaneManager::MdiPaneManager(FileSessionManagerBase *sessions)
    : m_sessions(sessions)
{
    const QPalette palette;
    const quint32 line = packColor(palette.color(QPalette::Dark));
    m_separator.colours = {line, packColor(palette.color(QPalette::Window)), line};
}

// Layout

bool MdiPaneManager::setGeometry(const QRect &area)
{
    if (area == m_area)
        return false;
    m_area = area;
    layoutPanes();
    return true;
}

void MdiPaneManager::layoutPanes()
{
    if (m_tilingMode == kStacked) {
        layoutStacked();
    } else if (m_tilingMode == kSideBySide) {
        layoutSideBySide();
    } else {
        for (PaneRecord &record : m_panes)
            place(record, m_area, true, 0);
    }
}

void MdiPaneManager::place(PaneRecord &record, const QRect &rectangle, bool carriesStrip, int stackPosition)
{
    record.rectangle = rectangle;
    const int shown = record.currentWindow();
    // A copy, so the loop keeps its list even if a session's reaction changes the pane. Hidden
    // windows get the rectangle as well, but just the current one is marked as shown.
    const std::vector<int> ids = record.windowIds;
    for (const int id : ids) {
        if (FileSession *session = m_sessions->findFileSession(id))
            session->setViewLayout(rectangle, id == shown, carriesStrip, stackPosition);
    }
}

int MdiPaneManager::sharedStripExtent() const
{
    const bool sideBySide = m_tilingMode == kSideBySide;
    // A vertical strip can serve two panes side by side, a horizontal one two stacked panes. In
    // the other combinations the extent is 0 and both panes carry their own strip.
    if (!(sideBySide ? m_stripVertical : m_stripHorizontal) || m_sessions->getFileSessionCount() == 0)
        return 0;
    MainView *const view = m_sessions->getFileSessionByWindowIndex(0)->getGraphView();
    return view ? view->getSharedStripExtent(sideBySide) : 0;
}

void MdiPaneManager::layoutStacked()
{
    const int extent = sharedStripExtent();
    const int width = m_area.width();
    const int gap = m_separator.width;
    // With a height of 606, a strip of 40 and a gap of 6, both panes get 280 for content: the
    // upper one ends at 280, the lower one starts at 286 and is 320 high with its strip.
    const int height = (m_area.height() - extent - gap) / 2;

    // The second pane lies above the first, which carries the strip for both.
    const int upperHeight = m_stripHorizontal ? height : height + extent;
    place(pane(1), QRect(0, 0, width, upperHeight), !m_stripHorizontal, 1);
    place(pane(0), QRect(0, upperHeight + gap, width, height + extent), true, 2);

    // The two lines of one pixel leave gap - 2 for the middle, so the separator must be at least 2
    // wide.
    m_separator.rectangles = {QRect(0, upperHeight, width, 1), QRect(0, upperHeight + 1, width, gap - 2),
                              QRect(0, upperHeight + gap - 1, width, 1)};
}

void MdiPaneManager::layoutSideBySide()
{
    int firstWidth = 0;
    int secondX = 0;
    int secondWidth = 0;
    sideBySideTabWidths(m_area.width(), &firstWidth, &secondX, &secondWidth);
    const int height = m_area.height();
    place(pane(0), QRect(0, 0, firstWidth, height), true, 0);
    place(pane(1), QRect(secondX, 0, secondWidth, height), !m_stripVertical, 0);

    const int gap = m_separator.width;
    m_separator.rectangles = {QRect(firstWidth, 0, 1, height), QRect(firstWidth + 1, 0, gap - 2, height),
                              QRect(firstWidth + gap - 1, 0, 1, height)};
}

bool MdiPaneManager::sideBySideTabWidths(int width, int *firstWidth, int *secondX, int *secondWidth) const
{
    if (m_tilingMode != kSideBySide)
        return false;
    // For a width of 1006, a gap of 6 and a strip of 40, the first pane gets 520 and the second
    // starts at 526 with 480. An odd pixel goes to the second pane, whose width is the remainder.
    const int extent = sharedStripExtent();
    const int available = width - m_separator.width;
    *firstWidth = (available - extent) / 2 + extent;
    *secondX = *firstWidth + m_separator.width;
    *secondWidth = available - *firstWidth;
    return true;
}

// Tiling

bool MdiPaneManager::setTilingMode(int mode)
{
    if (mode == m_tilingMode)
        return false;
    invalidateLayout();
    if (m_tilingMode == kOnePane)
        splitPane();
    else if (mode == kOnePane)
        mergePanes();
    // Set before normalizePanes(), which may take it back: with a single window open, the split
    // leaves pane 0 empty and the mode returns to kOnePane.
    m_tilingMode = mode;
    normalizePanes();
    return true;
}

void MdiPaneManager::splitPane()
{
    const int id = pane(0).currentWindow();
    if (id < 0)
        return;
    pane(0).removeCurrent();
    pane(1).addWindow(id);
    m_activePane = 1;
}

void MdiPaneManager::mergePanes()
{
    // Remembered by id, because the index changes when the lists are joined: with 4 and 7 in pane
    // 0 and 9 active in pane 1, window 9 moves from index 0 to 2.
    const int active = pane(m_activePane).currentWindow();
    PaneRecord &first = pane(0);
    PaneRecord &second = pane(1);
    first.windowIds.insert(first.windowIds.end(), second.windowIds.begin(), second.windowIds.end());
    second.clear();
    m_activePane = 0;
    first.setCurrent(first.indexOf(active));
}

void MdiPaneManager::showSideBySide(int idA, int idB, bool stacked)
{
    m_tilingMode = stacked ? kStacked : kSideBySide;
    m_activePane = 1;
    // Both windows leave the opposite pane first, so that neither ends up in two. idA goes to pane
    // 1, the right or upper one, and idB to pane 0.
    pane(1).removeWindow(idB);
    pane(0).removeWindow(idA);
    pane(1).addWindow(idA);
    pane(0).addWindow(idB);
    invalidateLayout();
    rebuildSessionOrder();
}

void MdiPaneManager::normalizePanes()
{
    if (pane(0).count() == 0 || pane(1).count() == 0) {
        m_activePane = 0;
        m_tilingMode = kOnePane;
        // The remaining windows belong in pane 0, and swapping the whole records takes the current
        // index along.
        if (pane(0).count() == 0 && pane(1).count() > 0)
            std::swap(pane(0), pane(1));
    }
    rebuildSessionOrder();
}

void MdiPaneManager::rebuildSessionOrder()
{
    m_sessionOrder.clear();
    // Pane 1 is the upper one when stacked, so it comes first to follow the order on screen.
    const int first = m_tilingMode == kStacked ? 1 : 0;
    for (const int index : {first, 1 - first}) {
        for (const int id : pane(index).windowIds) {
            if (FileSession *session = m_sessions->findFileSession(id))
                m_sessionOrder.push_back(session);
        }
    }
}

// Windows

void MdiPaneManager::addWindow(int id)
{
    pane(m_activePane).addWindow(id);
    invalidateLayout();
    rebuildSessionOrder();
}

void MdiPaneManager::removeClosedWindows()
{
    for (PaneRecord &record : m_panes) {
        // removeWindow() changes the list, so the loop runs over a copy.
        const std::vector<int> ids = record.windowIds;
        for (const int id : ids) {
            if (!m_sessions->findFileSession(id))
                record.removeWindow(id);
        }
    }
    normalizePanes();
}

bool MdiPaneManager::activateWindow(int id)
{
    int paneIndex = 0;
    int index = 0;
    if (!findWindow(id, &paneIndex, &index))
        return false;
    // The answer of activateTab() is dropped, as a window that is active already counts as
    // success.
    activateTab(paneIndex, index);
    return true;
}

bool MdiPaneManager::activateTab(int paneIndex, int index)
{
    if (paneIndex < 0 || paneIndex >= static_cast<int>(m_panes.size()) ||
        (paneIndex == m_activePane && index == pane(paneIndex).current))
        return false;
    m_activePane = paneIndex;
    pane(paneIndex).setCurrent(index);
    layoutPanes();
    return true;
}

bool MdiPaneManager::activatePaneAt(const QPoint &point)
{
    const int other = 1 - m_activePane;
    if (m_tilingMode == kOnePane || pane(m_activePane).rectangle.contains(point) || pane(other).count() == 0 ||
        !pane(other).rectangle.contains(point))
        return false;
    m_activePane = other;
    return true;
}

int MdiPaneManager::windowAt(const QPoint &point) const
{
    if (m_tilingMode == kOnePane)
        return pane(m_activePane).currentWindow();
    for (const PaneRecord &record : m_panes) {
        if (record.count() > 0 && record.rectangle.contains(point))
            return record.currentWindow();
    }
    return -1;
}

// Writes the outputs only on success; paneOfWindow() relies on that for its answer of -1.
bool MdiPaneManager::findWindow(int id, int *paneIndex, int *index) const
{
    for (int i = 0; i < static_cast<int>(m_panes.size()); ++i) {
        const int found = pane(i).indexOf(id);
        if (found >= 0) {
            *paneIndex = i;
            *index = found;
            return true;
        }
    }
    return false;
}

int MdiPaneManager::paneOfWindow(int id) const
{
    int paneIndex = -1;
    int index = -1;
    findWindow(id, &paneIndex, &index);
    return paneIndex;
}

void MdiPaneManager::syncFromTabs()
{
    if (!m_tabs)
        return;
    invalidateLayout();
    // The tabs decide here: the pane contents are dropped and read again in tab order.
    for (int i = 0; i < static_cast<int>(m_panes.size()); ++i) {
        pane(i).clear();
        const int tabs = m_tabs->tabCount(i);
        for (int tab = 0; tab < tabs; ++tab) {
            const int id = m_tabs->tabWindowId(i, tab);
            if (id >= 0)
                pane(i).addWindow(id);
        }
    }
    normalizePanes();
}

QStringList MdiPaneManager::filePathsInTabOrder() const
{
    QStringList paths;
    for (int i = 0; m_tabs && i < static_cast<int>(m_panes.size()); ++i) {
        const int tabs = m_tabs->tabCount(i);
        for (int tab = 0; tab < tabs; ++tab) {
            if (const FileSession *session = m_sessions->findFileSession(m_tabs->tabWindowId(i, tab)))
                paths.append(session->getFilePathText());
        }
    }
    return paths;
}

// Persistence

void MdiPaneManager::storeLayout(Options::WindowLayout &layout) const
{
    layout.tilingMode = m_tilingMode;
    // applyLayout() cuts the session list at this index: panes of 2 and 3 windows store 2.
    layout.splitPaneIndex = pane(0).count();
    layout.activePaneIndex = m_activePane;
    layout.firstPaneActiveIndex = std::max(0, pane(0).current);
    layout.secondPaneActiveIndex = std::max(0, pane(1).current);
}

void MdiPaneManager::applyLayout(const Options::WindowLayout &layout, bool showsSpectrogram)
{
    resetToSessions();
    invalidateLayout();
    updateStripOrientation(layout, showsSpectrogram);
    std::vector<int> &ids = pane(0).windowIds;
    // The values come from a file.
    const int mode = std::clamp<int>(layout.tilingMode, kOnePane, kSideBySide);
    // The index must leave at least one window for pane 1. With 5 sessions and a split at 2, pane
    // 0 keeps the first two. A split at 0 empties pane 0, which normalizePanes() turns back into
    // one pane.
    if (mode != kOnePane && layout.splitPaneIndex >= 0 && layout.splitPaneIndex < pane(0).count()) {
        const auto split = ids.begin() + layout.splitPaneIndex;
        // Copied before the erase, which invalidates split.
        pane(1).windowIds.assign(split, ids.end());
        ids.erase(split, ids.end());
        pane(0).setCurrent(layout.firstPaneActiveIndex);
        pane(1).setCurrent(layout.secondPaneActiveIndex);
        m_tilingMode = mode;
        m_activePane = std::clamp(layout.activePaneIndex, 0, 1);
    }
    normalizePanes();
}

void MdiPaneManager::resetToSessions()
{
    // Set first, because activateWindow() below can run layoutPanes(), which reads the mode.
    m_tilingMode = kOnePane;
    for (PaneRecord &record : m_panes)
        record.clear();
    for (int i = 0; i < m_sessions->getFileSessionCount(); ++i)
        pane(0).addWindow(m_sessions->getFileSessionByWindowIndex(i)->getId());
    m_activePane = 0;
    if (const FileSession *active = m_sessions->getActiveFileSession())
        activateWindow(active->getId());
    rebuildSessionOrder();
}

void MdiPaneManager::updateStripOrientation(const Options::WindowLayout &layout, bool showsSpectrogram)
{
    // One of the two flags is true and the other false, so sharedStripExtent() can find a strip in
    // just one of the tiled modes.
    m_stripVertical = showsSpectrogram ? layout.spectrogramFrequencyVertical : layout.spectrumFrequencyVertical;
    m_stripHorizontal = !m_stripVertical;
}

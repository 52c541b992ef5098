#pragma once

#include "commands/ToolbarTable.h"
#include "toolbars/ProfileNotice.h"

#include <QPointer>

#include <functional>
#include <vector>

class FrequencyRangeTools;
class QAction;
class QMainWindow;
class QToolBar;

/// The rows of tools above the documents, as the current layout (ToolbarTable) describes them. Controls other than
/// buttons run themselves. GUI thread only.
class Toolbars : public QObject
{
    Q_OBJECT

public:
    /// Null for a command without an action.
    using FindAction = std::function<QAction *(int commandId)>;

    Toolbars(QMainWindow &window, FindAction findAction);

    /// Builds all of them anew; in full screen there are none. May be called from within their own signals.
    void rebuild();
    /// After the window's state was restored, which joins bars that it doesn't know.
    void separateRows();
    /// Brings the controls up to date, and the bars when their icons have another size now.
    void refresh();

signals:
    void refreshed();
    /// The states of all actions are needed.
    void menuAboutToShow();

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    void addRow(const ToolbarTable::ToolbarTableInstance::Row &row);
    void addTool(QToolBar &bar, const ToolbarElement &tool);
    void addCommand(QToolBar &bar, int commandId);
    void addUndoSteps(QToolBar &bar, int commandId);
    void addSliderCount(QToolBar &bar, bool withIcon);
    void addProfileSelector(QToolBar &bar);
    FrequencyRangeTools &frequencyRange(QToolBar &bar);

    QMainWindow &m_window;
    FindAction m_findAction;
    ProfileNotice m_profileNotice;
    std::vector<QPointer<QToolBar>> m_bars;
    QPointer<FrequencyRangeTools> m_frequencyRange; ///< child of the first bar that needs it
    int m_iconSize = 0;
};

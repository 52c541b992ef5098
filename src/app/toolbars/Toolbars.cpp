/*
 * Builds the main window's toolbars from the rows of the current toolbar table and keeps them up
 * to date. The path runs from rebuild through addRow to addTool, which makes either a special
 * control or a button for a command. Controls that need updating are connected to the refreshed
 * signal, which refresh emits as long as the icon size is the same; otherwise it rebuilds all
 * bars. Bars own their controls and menus, so removing a bar ends those connections too. An event
 * filter on the window folds opened bars when its size changes.
 */
#include "toolbars/Toolbars.h"

#include "core/AppEngine.h"
#include "document/OvertoneGraphView.h"
#include "options/SorvaneGraphOptions.h"
#include "system/CDPI.h"
#include "toolbars/DisplayRangeSlider.h"
#include "toolbars/FrequencyRangeTools.h"
#include "toolbars/LevelMeterSlider.h"
#include "toolbars/OutputVolumeSlider.h"
#include "toolbars/ProfileSelector.h"
#include "toolbars/SliderCountEdit.h"
#include "widgets/IconStrip.h"
#include "widgets/ToolbarIconSize.h"
#include "widgets/UndoRedoMenu.h"

#include <QBoxLayout>
#include <QEvent>
#include <QLabel>
#include <QMainWindow>
#include <QToolBar>
#include <QToolButton>

#include <algorithm>

namespace
{
constexpr double kSliderGroupWidth = 160; ///< pixels at 96 dpi
constexpr int kShortestSlider = 70;
constexpr int kToolGap = 3;
constexpr char kSliderIcons[] = ":/res/hiresSliders@2x.png";
constexpr char kCalibrationIcons[] = ":/res/hiresCalibration@2x.png";

/// Menu entries under a heading.
struct MenuSection {
    // Marked with QT_TRANSLATE_NOOP in menuOf and translated in addCommand; the context there has
    // to stay "Toolbars", the class whose tr is used.
    const char *title; ///< null: none
    std::vector<int> commands;
};

/// What hangs at the arrow of a tool button.
std::vector<MenuSection> menuOf(int commandId)
{
    switch (commandId) {
    case ID_TOOLBAR_SNAPTOTEMPERED:
        return {{nullptr, {ID_SNAPOPTIONS_SNAPTOMUSICNOTES, ID_SNAPOPTIONS_SNAPTOSPECTRALPEAKS}}};
    case ID_TOOLBAR_ANALYZER_SPECTROGRAM:
        return {{nullptr, {ID_DISPLAY_SPECTROGRAM, ID_DISPLAY_PITCH}},
                {QT_TRANSLATE_NOOP("Toolbars", "Piano and Staff"), {ID_VIEW_PIANO, ID_VIEW_AMBITUSVIEW}},
                {QT_TRANSLATE_NOOP("Toolbars", "Orientation"),
                 {ID_SCALEVERTICAL_SPECTROGRAM, ID_SCALEHORIZONTAL_SPECTROGRAM}}};
    case ID_TOOLBAR_ANALYZER_SPECTRUM:
        return {
            {QT_TRANSLATE_NOOP("Toolbars", "Content"), {ID_DISPLAY_SPECTRUM, ID_DISPLAY_PITCH_ON_SPECTRUM}},
            {QT_TRANSLATE_NOOP("Toolbars", "Piano and Staff"), {ID_VIEW_SPECTRUM_PIANO, ID_VIEW_SPECTRUM_AMBITUSVIEW}},
            {QT_TRANSLATE_NOOP("Toolbars", "Orientation"), {ID_SCALEVERTICAL_SPECTRUM, ID_SCALEHORIZONTAL_SPECTRUM}}};
    default:
        // An empty list tells addCommand to make a plain button without an arrow.
        return {};
    }
}

/// An icon in place of a caption. It tells what its control does.
class CaptionIcon final : public QLabel
{
public:
    CaptionIcon(const QPixmap &picture, const QWidget *control, QWidget *parent)
        : QLabel(parent)
        , m_control(control)
    {
        setPixmap(picture);
    }

protected:
    bool event(QEvent *event) override
    {
        // The text is fetched at the moment it is needed, because sliders change their tool tips
        // with each value.
        if (event->type() == QEvent::ToolTip)
            setToolTip(m_control->toolTip());
        return QLabel::event(event);
    }

private:
    // Not owned. Both sit in the same group widget and go with it.
    const QWidget *m_control;
};

void addWithIcon(QToolBar &bar, const char *strip, int tile, QWidget *control)
{
    auto *group = new QWidget(&bar);
    auto *layout = new QHBoxLayout(group);
    const int gap = CDPI::getInstance().scaledX(3);
    layout->setContentsMargins(gap, 0, gap, 0);
    layout->setSpacing(gap);
    const QPixmap picture = iconFromTile(loadIconStrip(strip), tile).pixmap(toolbarIconSize());
    layout->addWidget(new CaptionIcon(picture, control, group));
    // The layout makes the group the parent of the control, which addSlider relies on.
    layout->addWidget(control);
    bar.addWidget(group);
}

void addSlider(QToolBar &bar, const char *strip, int tile, QSlider *slider)
{
    addWithIcon(bar, strip, tile, slider);
    // The parent is the group made by addWithIcon, so the limit covers icon and slider together.
    // Before that call the parent was the toolbar itself, which would have been narrowed instead.
    slider->parentWidget()->setMaximumWidth(static_cast<int>(CDPI::getInstance().scaledXF(kSliderGroupWidth)));
    slider->setMinimumWidth(CDPI::getInstance().scaledX(kShortestSlider));
}

/// Shows what does not fit into the bar.
QToolButton *unfoldingArrow(const QToolBar *bar)
{
    // This is the object name Qt gives the button internally. Callers must reckon with null.
    return bar->findChild<QToolButton *>("qt_toolbar_ext_button");
}

/// The part of a bar that its arrow unfolds would open behind the picture of the documents, which is a native window.
void unfoldInFront(QToolBar *bar)
{
    if (const QToolButton *arrow = unfoldingArrow(bar)) {
        QObject::connect(arrow, &QToolButton::clicked, bar, [bar] {
            // Asking for the window id turns the bar into a native window; only then can raise put
            // it above another native one.
            bar->winId();
            bar->raise();
        });
    }
}
} // namespace

Toolbars::Toolbars(QMainWindow &window, FindAction findAction)
    : m_window(window)
    , m_findAction(std::move(findAction))
    , m_profileNotice(window)
{
    // Only the filter is set up here. There are no bars until rebuild is called.
    window.installEventFilter(this);
}

bool Toolbars::eventFilter(QObject *watched, QEvent *event)
{
    // An unfolded bar would keep its arrow when the window has grown wide enough for all of it.
    if (watched == &m_window && event->type() == QEvent::Resize) {
        const bool animated = m_window.isAnimated();
        m_window.setAnimated(false); // A bar in motion doesn't look at its size.
        for (const QToolBar *bar : m_bars) {
            QToolButton *arrow = bar ? unfoldingArrow(bar) : nullptr;
            // Only an unfolded bar has its arrow checked; the click below folds it.
            if (!arrow || !arrow->isChecked())
                continue;
            arrow->click();
            // Lays the folded bar out at its present size right away, so that it is decided anew
            // which tools fit.
            bar->layout()->setGeometry(bar->rect());
        }
        m_window.setAnimated(animated);
    }
    // The event is only observed and still reaches the window.
    return QObject::eventFilter(watched, event);
}

// Removes all bars and makes them again for the current table and icon size. In full screen it
// stops after the removal.
void Toolbars::rebuild()
{
    for (QToolBar *bar : m_bars) {
        if (!bar)
            continue;
        // The keyboard focus must not stay in a control that is about to go.
        if (bar->isAncestorOf(m_window.focusWidget()))
            m_window.setFocus(Qt::OtherFocusReason);
        m_window.removeToolBar(bar);
        // Deleted later because the call may come from a control in this very bar, such as the
        // profile selector, whose method is still running.
        bar->deleteLater();
    }
    m_bars.clear();
    // The object itself goes with its bar. Forgetting it here makes frequencyRange create a new
    // one for the new bars.
    m_frequencyRange.clear();
    // Must be set before the refresh at the end, which would otherwise see a different size and
    // call rebuild again without end.
    m_iconSize = toolbarIconSize();
    m_window.setIconSize(QSize(m_iconSize, m_iconSize));
    if (AppEngine::instance()->getOptions().windowLayout.fullScreen)
        return;
    for (const ToolbarTable::ToolbarTableInstance::Row &row : ToolbarTable::current().rows)
        addRow(row);
    // Possible only now: the editors may be spread over several rows, and the controller takes
    // them all at once.
    if (m_frequencyRange)
        m_frequencyRange->start();
    // All rows get the height of the tallest, so one with buttons only is no lower than one with
    // edit fields.
    int height = 0;
    for (const QToolBar *bar : m_bars)
        height = std::max(height, bar->sizeHint().height());
    for (QToolBar *bar : m_bars)
        bar->setMinimumHeight(height);
    // The new controls have just been connected and take their first state from this.
    refresh();
}

void Toolbars::separateRows()
{
    // Starts at the second bar, since the first needs no break before it. Existing breaks are
    // left, as a second one must not be added.
    for (std::size_t i = 1; i < m_bars.size(); ++i) {
        if (!m_window.toolBarBreak(m_bars[i]))
            m_window.insertToolBarBreak(m_bars[i]);
    }
}

void Toolbars::refresh()
{
    // A changed icon size means new pictures everywhere. The rebuild ends in refresh, which then
    // emits the signal.
    if (m_iconSize != toolbarIconSize())
        rebuild();
    else
        emit refreshed();
}

void Toolbars::addRow(const ToolbarTable::ToolbarTableInstance::Row &row)
{
    if (!m_bars.empty())
        m_window.addToolBarBreak();
    // Counts from ToolBar0. QMainWindow recognises bars by object name when it saves and restores
    // its state, so the names must be the same after each rebuild.
    const QString name = QString("ToolBar%1").arg(m_bars.size());
    QToolBar *bar = m_window.addToolBar(name);
    m_bars.push_back(bar);
    bar->setObjectName(name);
    bar->setMovable(false);
    bar->layout()->setSpacing(CDPI::getInstance().scaledX(kToolGap));
    unfoldInFront(bar);
    for (const ToolbarElement &element : row) {
        if (!element.separator) {
            addTool(*bar, element);
        } else if (element.width > 0) {
            auto *gap = new QWidget(bar);
            gap->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
            // The width is given in icons: 1.5 at an icon size of 24 allows 36 pixels. The gap may
            // shrink below that when the bar is short of room.
            gap->setMaximumWidth(static_cast<int>(element.width * static_cast<float>(m_iconSize)));
            bar->addWidget(gap);
        } else {
            bar->addSeparator();
        }
    }
}

void Toolbars::addTool(QToolBar &bar, const ToolbarElement &tool)
{
    using Range = FrequencyRangeTools;
    switch (tool.commandId) {
    case ID_EDIT_UNDO:
    case ID_EDIT_REDO:
        addUndoSteps(bar, tool.commandId);
        break;
    case ID_MARKER_ADD:
    case ID_MARKER_PREVIOUS:
    case ID_MARKER_NEXT:
    case ID_TOOLS_USE_VIDEO:
        // A row may contain these commands, but they get no tool. Without these cases they would
        // end up in addCommand.
        break;
    case IDC_NOTE_MIN:
        bar.addWidget(frequencyRange(bar).addNote(Range::Lowest, &bar));
        break;
    case IDC_NOTE_MAX:
        bar.addWidget(frequencyRange(bar).addNote(Range::Highest, &bar));
        break;
    case IDC_SCALE_MIN:
    case IDC_SCALE_MAX: {
        NumericEditWidget *frequency =
            frequencyRange(bar).addFrequency(tool.commandId == IDC_SCALE_MIN ? Range::Lowest : Range::Highest, &bar);
        frequency->spinBox()->giveKeyboardBack();
        bar.addWidget(frequency);
        break;
    }
    case IDC_NUMSLIDERS:
        addSliderCount(bar, tool.showIcon);
        break;
    case IDC_INPUTVOLUME: {
        auto *meter = new LevelMeterSlider(&bar);
        // The range is read at this point only, so a change of the option needs another call or a
        // rebuild.
        meter->setDisplayedRange(AppEngine::instance()->getOptions().levelMeterRange);
        addSlider(bar, ":/res/microphone@2x.png", 0, meter);
        break;
    }
    case IDC_MASTERVOLUME:
        addSlider(bar, kSliderIcons, 0, new OutputVolumeSlider(&bar));
        break;
    case IDC_DYNRANGETOP:
        addSlider(bar, kCalibrationIcons, 1, new DisplayRangeSlider(DisplayRangeSlider::Brightness, &bar));
        break;
    case IDC_OUTPUTZOOM:
        addSlider(bar, kCalibrationIcons, 2, new DisplayRangeSlider(DisplayRangeSlider::Contrast, &bar));
        break;
    case ID_TOOLS_SELECTPROFILE:
        addProfileSelector(bar);
        break;
    default:
        addCommand(bar, tool.commandId);
    }
}

void Toolbars::addCommand(QToolBar &bar, int commandId)
{
    QAction *action = m_findAction(commandId);
    // An unknown command leaves a trace in the debug output and is skipped; the rest of the row is
    // still built.
    if (!action) {
        qDebug("no qaction for %s", commandName(commandId).c_str());
        return;
    }
    // Their menu texts say less than the short title behind the status text.
    if (commandId == ID_TOOLBAR_DRAW_TRANSPARENT || commandId == ID_TOOLBAR_DRAWTEMPERED)
        action->setToolTip(action->statusTip().section('\n', 1));
    bar.addAction(action);

    const std::vector<MenuSection> sections = menuOf(commandId);
    if (sections.empty())
        return;
    // Not the action's own menu, which would turn its entries in other menus into submenus.
    auto *menu = new QMenu(&bar);
    for (const MenuSection &section : sections) {
        if (section.title)
            menu->addSection(tr(section.title));
        for (const int entry : section.commands)
            menu->addAction(m_findAction(entry));
    }
    connect(menu, &QMenu::aboutToShow, this, &Toolbars::menuAboutToShow);
    // The button exists only once the action has been added to the bar.
    auto *button = qobject_cast<QToolButton *>(bar.widgetForAction(action));
    button->setMenu(menu);
    // A click on the button runs the command; only the arrow beside it opens the menu.
    button->setPopupMode(QToolButton::MenuButtonPopup);
}

// Puts a separate action into the bar, with a menu of steps. A click is forwarded to the real
// command, while a choice in the menu undoes or redoes that many steps in the active document.
void Toolbars::addUndoSteps(QToolBar &bar, int commandId)
{
    const bool undo = commandId == ID_EDIT_UNDO;
    QAction *command = m_findAction(commandId);
    // The menu can hang at this action directly, unlike in addCommand, because it belongs to this
    // bar alone and appears in no other menu.
    auto *action = new QAction(command->icon(), undo ? tr("Undo") : tr("Redo"), &bar);
    action->setStatusTip(command->statusTip());
    auto *menu = new UndoRedoMenu(&bar);
    menu->setRedoMode(undo ? 0 : 1);
    action->setMenu(menu);
    bar.addAction(action);
    connect(action, &QAction::triggered, command, &QAction::trigger);
    connect(menu, &UndoRedoMenu::doUndoRedo, this, [undo](int steps) {
        if (OvertoneGraphView *document = OvertoneGraphView::active())
            undo ? document->DoUndo(steps) : document->DoRedo(steps);
    });
    // The action is the context of the connection, which therefore ends when the bar is deleted.
    // With no active document there is nothing to undo and the button is disabled.
    connect(this, &Toolbars::refreshed, action, [undo, action] {
        if (OvertoneGraphView *document = OvertoneGraphView::active())
            undo ? document->updateUndoMenu(action) : document->updateRedoMenu(action);
        else
            action->setEnabled(false);
    });
}

void Toolbars::addSliderCount(QToolBar &bar, bool withIcon)
{
    auto *count = new SliderCountEdit(m_findAction(ID_TOOLBAR_FIXSLIDERSONSCREEN), &bar);
    count->spinBox()->giveKeyboardBack();
    // The slider count can change without this field, so it is compared again at each refresh.
    connect(this, &Toolbars::refreshed, count, &SliderCountEdit::refresh);
    if (withIcon)
        addWithIcon(bar, kSliderIcons, 3, count);
    else
        bar.addWidget(count);
}

void Toolbars::addProfileSelector(QToolBar &bar)
{
    // Separators at the end would stand alone before the wide gap. Gaps made from widgets are not
    // separators and stay.
    while (!bar.actions().isEmpty() && bar.actions().last()->isSeparator())
        bar.removeAction(bar.actions().last());
    auto *gap = new QWidget(&bar);
    // Unlike the gaps in addRow this one has no maximum width. It takes all the room left and
    // pushes the selector to the far end.
    gap->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    bar.addWidget(gap);
    auto *selector = new ProfileSelector(&bar);
    bar.addWidget(selector);
    connect(selector, &ProfileSelector::applied, &m_profileNotice, &ProfileNotice::show);
    // The notice outlives the bars. If the profile led to a rebuild while it is shown, the new
    // selector is connected as well and is set back in place of the old one.
    connect(&m_profileNotice, &ProfileNotice::ended, selector, [selector] { selector->setCurrentIndex(0); });
}

// Creates the shared object at the first frequency tool; tools in later rows join it. It belongs
// to the bar that asked first and is deleted with that bar.
FrequencyRangeTools &Toolbars::frequencyRange(QToolBar &bar)
{
    if (!m_frequencyRange) {
        m_frequencyRange = new FrequencyRangeTools(&bar);
        connect(this, &Toolbars::refreshed, m_frequencyRange, &FrequencyRangeTools::refresh);
    }
    return *m_frequencyRange;
}

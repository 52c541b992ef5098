/*
 * Decides which commands appear in menus and builds the title row of context menus. The two
 * functions share no state.
 */
#include "mainwindow/MenuEntries.h"

#include "commands/CommandIds.h"

#include <QLabel>
#include <QMenu>
#include <QWidgetAction>

#include <algorithm>

namespace
{
constexpr int kNotInMenus[] = {
    ID_FILE_OPEN_VIDEOLINK,
    ID_FILE_EXPORTDATA,
    ID_MARKERS_SHOWMARKERSONSPECTROGRAM,
    ID_MARKERS_SHOWMARKERSONTIMELINE,
    ID_VIEW_ANALYSIS,
    ID_VIEW_SHORTTERMAUDIO,
    ID_VIEW_EGG_HISTORY,
    ID_VIEW_VIBRATO,
    ID_VIEW_VIDEO,
    ID_VIEW_MARKERLIST,
    ID_RULER_ADD,
    ID_FILTER_CREATE_LTAS_FILTERS,
    ID_FILTER_SHAPE_RECTANGLES,
    ID_FILTER_SHAPE_FORMANTS,
    ID_FILTER_SHOWRESPONSECURVE,
    ID_HELP_EDIT_TRANSLATION,
    ID_HELP_RELOAD_TRANSLATION,
    ID_MARKER_ADD,
    ID_DISPLAY_AVERAGESPECTRUM,
    ID_AMPLITUDESCALE_NEWRULER,
    ID_AMPLITUDESCALE_DELETERULER,
};
} // namespace

// Works by exclusion: an id that is not in the list counts as shown, so a new command appears in
// the menus unless it is added there.
bool isShownInMenus(int commandId)
{
    return std::find(std::begin(kNotInMenus), std::end(kNotInMenus), commandId) == std::end(kNotInMenus);
}

QLabel *addMenuTitle(QMenu &menu)
{
    constexpr int kMargin = 4;
    auto *label = new QLabel;
    label->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    label->setAlignment(Qt::AlignCenter);
    label->setMargin(kMargin);
    QFont font = label->font();
    font.setBold(true);
    label->setFont(font);
    // A plain action can't hold a label, hence the widget action. It takes ownership of the label
    // and is itself a child of the menu, so the returned pointer is valid no longer than the menu.
    auto *labelAction = new QWidgetAction(&menu);
    labelAction->setDefaultWidget(label);
    menu.addAction(labelAction);
    menu.addSeparator();
    return label;
}

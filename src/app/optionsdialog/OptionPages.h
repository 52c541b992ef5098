#pragma once

#include <vector>

class OptionsPage;
class QWidget;

/// A page of the options dialog. Its name in the list is its window title.
struct OptionsPageRow {
    int id;                ///< by which commands ask for it
    const char *icon;      ///< ":/res/icohd_NAME_512@2x.png", and "…_h@2x.png" for the selected row
    const char *helpTopic; ///< such as "main_navigation.html#settings"
    OptionsPage *(*create)(QWidget *parent);
};

/// In the order of the dialog's list.
const std::vector<OptionsPageRow> &optionsPageRows();

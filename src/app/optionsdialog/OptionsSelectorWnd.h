#pragma once

#include <QListWidget>

/// The list of pages at the left of the options dialog: dark, with an icon and a title for each page.
class OptionsSelectorWnd : public QListWidget
{
    Q_OBJECT

public:
    explicit OptionsSelectorWnd(QWidget *parent);

    void addPage(const QIcon &icon, const QString &title);
    void setTitle(int row, const QString &title);

private:
    void fitToTitles();
};

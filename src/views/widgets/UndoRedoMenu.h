#pragma once

#include <QMenu>

class QLineEdit;
class QListWidget;
class QListWidgetItem;

/// The list of steps behind the undo or the redo button. Pointing at a step marks it and all before it, and a click
/// asks for that many steps.
class UndoRedoMenu : public QMenu
{
    Q_OBJECT

public:
    explicit UndoRedoMenu(QWidget *parent = nullptr);

    /// Not 0: the steps are done again rather than undone.
    void setRedoMode(int mode) { m_redoMode = mode; }
    /// The next step comes first.
    void setItems(const QStringList &names);

signals:
    void doUndoRedo(int steps);

private slots:
    void itemEntered(QListWidgetItem *item);
    void itemClicked(QListWidgetItem *item);
    void onAboutToShow();
    void onAboutToHide();

private:
    int m_redoMode = 0;
    QListWidget *m_steps;
    QLineEdit *m_count;
};

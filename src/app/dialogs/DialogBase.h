#pragma once

#include <QDialog>
#include <QDialogButtonBox>

/// What all dialogs of the program share: they come back where they were left, follow a change of language, and answer
/// the Enter key with Ok, never with whichever button comes first. The help key presses their help button, or opens the
/// page about them.
///
/// A derived dialog sets its widgets up in its constructor, calls retranslateUi at the end, and returns what the user
/// chose: the command that opened it does the work.
class DialogBase : public QDialog
{
    Q_OBJECT

protected:
    /// The name is that of the dialog object and of its group in the settings.
    DialogBase(const QString &name, QWidget *parent, Qt::WindowFlags flags = {});

    /// All texts, in the present language.
    virtual void retranslateUi() = 0;
    /// Connected to accept and reject, and called "buttonBox".
    QDialogButtonBox *createButtons(QDialogButtonBox::StandardButtons buttons);
    /// The Tab key goes through the controls as they were put into the layouts, not as they were made.
    void orderTabStops();

    bool event(QEvent *event) override;
    void changeEvent(QEvent *event) override;
    void showEvent(QShowEvent *event) override;
    void hideEvent(QHideEvent *event) override;
    void enterEvent(QEvent *event) override;

private:
    QString geometryKey() const;
    void keepTitleOnScreen();

    bool m_placed = false;
};

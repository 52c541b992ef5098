#pragma once

#include <QDialog>
#include <QDialogButtonBox>

/// The property of push buttons that are there to be clicked again and again. All others take a double click as one.
constexpr char kStepsWithEachClick[] = "stepsWithEachClick";

/// What all dialogs of the program share: they come back where they were left, follow a change of language, and answer
/// the Enter key with Ok, never with whichever button comes first. The help key presses their help button, or opens the
/// page about them.
///
/// A derived dialog sets its widgets up in its constructor and returns what the user chose: the command that opened it
/// does the work.
class DialogBase : public QDialog
{
    Q_OBJECT

protected:
    /// The name is that of the dialog object and of its group in the settings.
    DialogBase(const QString &name, QWidget *parent, Qt::WindowFlags flags = {});

    /// All texts, in a language that was chosen just now. Only for dialogs during which that can happen.
    virtual void retranslateUi() {}
    /// Also what the field is called for those who hear the screen.
    QWidget *createLabel(const QString &text, QWidget *field);
    /// Connected to accept and reject, and called "buttonBox".
    QDialogButtonBox *createButtons(QDialogButtonBox::StandardButtons buttons);
    /// The Tab key goes through the controls as they were put into the layouts, not as they were made.
    void orderTabStops();
    /// Opens a page of the help.
    QAbstractButton *createHelpButton(const QString &page);

    bool event(QEvent *event) override;
    void changeEvent(QEvent *event) override;
    void showEvent(QShowEvent *event) override;
    void hideEvent(QHideEvent *event) override;
    void enterEvent(QEvent *event) override;

private:
    QString geometryKey() const { return objectName() + "/geometry"; }
    void keepTitleOnScreen();

    bool m_placed = false;
};

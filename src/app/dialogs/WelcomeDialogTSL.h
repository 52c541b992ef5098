#pragma once

#include "dialogs/DialogBase.h"

class QLabel;
class QToolButton;

/// Greets new users and lets them pick a layout of the window, which shows at once behind the dialog. Closing it
/// without a click changes nothing.
class WelcomeDialogTSL : public DialogBase
{
    Q_OBJECT

public:
    explicit WelcomeDialogTSL(QWidget *parent = nullptr);

signals:
    /// Name of a settings profile that comes with the program.
    void layoutChosen(const QString &name);

protected:
    void retranslateUi() override;

private:
    QToolButton *createButton(const char *name, const char *picture, const QString &layout);

    QLabel *m_topLabel;
    QToolButton *m_modernLayoutButton;
    QToolButton *m_classicLayoutButton;
    QLabel *m_modernLabel;
    QLabel *m_classicLabel;
};

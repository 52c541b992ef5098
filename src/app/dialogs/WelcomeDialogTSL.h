#pragma once

#include "dialogs/DialogBase.h"

class QGridLayout;
class QToolButton;

/// Greets new users and lets them pick a layout of the window, which shows at once behind the dialog. "OK" without a
/// click brings back the framed one; closing the dialog otherwise changes nothing.
class WelcomeDialogTSL : public DialogBase
{
    Q_OBJECT

public:
    explicit WelcomeDialogTSL(QWidget *parent = nullptr);

signals:
    /// Name of a settings profile that comes with the program.
    void layoutChosen(const QString &name);

private:
    /// A button with the picture of a layout, and what it brings.
    QToolButton *addLayout(QGridLayout *grid, const char *name, const char *picture, const QString &profile,
                           const QString &title, const QStringList &features);
};

#pragma once

#include "dialogs/DialogBase.h"

class QLabel;
class QPushButton;

/// Tells how the search for a new version goes.
class NewVersionDialog : public DialogBase
{
    Q_OBJECT

public:
    enum Outcome { Checking = 0, UpToDate = 1, Failed = 2 };

    explicit NewVersionDialog(QWidget *parent = nullptr);

    void setResult(int outcome);

protected:
    void retranslateUi() override;

private:
    int m_outcome = Checking;
    QLabel *m_status;
    QLabel *m_downloadLink; ///< only after a failure, and when there is a page
    QPushButton *m_cancelButton;
};

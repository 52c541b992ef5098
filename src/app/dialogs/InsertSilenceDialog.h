#pragma once

#include "dialogs/DialogBase.h"

class FileSession;
class QDateTimeEdit2;
class QLabel;

/// Asks how long the silence at the cursor shall be, and remembers it. The caller inserts it.
class InsertSilenceDialog : public DialogBase
{
    Q_OBJECT

public:
    explicit InsertSilenceDialog(FileSession *session, QWidget *parent = nullptr);

    /// Seconds.
    double duration() const;

public slots:
    void accept() override;

protected:
    void retranslateUi() override;

private:
    FileSession *m_session;
    QLabel *m_label;
    QDateTimeEdit2 *m_durationCtrl;
};

#pragma once

#include "dialogs/DialogBase.h"

class FileSession;
class QDateTimeEdit2;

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

private:
    FileSession *m_session;
    QDateTimeEdit2 *m_durationCtrl;
};

#pragma once

#include <QDialog>

class FileSession;
class QDateTimeEdit2;

/// Asks how long the silence at the cursor shall be, inserts it and remembers the length.
class InsertSilenceDialog : public QDialog
{
    Q_OBJECT

public:
    explicit InsertSilenceDialog(FileSession *session, QWidget *parent = nullptr);

public slots:
    void accept() override;

private:
    FileSession *m_session;
    QDateTimeEdit2 *m_durationCtrl;
};

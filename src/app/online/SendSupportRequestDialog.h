#pragma once

#include "dialogs/DialogBase.h"

#include <QPointer>

class QLineEdit;
class QNetworkReply;
class QPlainTextEdit;

/// Sends a message to the makers, with the log and the user's settings, which can be looked at before; in crash mode
/// the report of a crash goes along. Nothing leaves the computer until "Send" is clicked.
class SendSupportRequestDialog : public DialogBase
{
    Q_OBJECT

public:
    explicit SendSupportRequestDialog(QWidget *parent, bool crashMode = false, const QString &crashReport = {});
    ~SendSupportRequestDialog() override;

    /// While something is being sent, this stops it and leaves the dialog open.
    void reject() override;

private:
    /// With links to all that will be sent.
    QString introduction() const;
    void sendEmail();
    void sendRequest(const QString &name, const QString &email, const QString &message);
    void onReply();
    void sendFinished();
    void sendError(const QString &errorMsg);
    void setSending(bool sending);
    void onClickTextLink(const QString &link);
    void readSettings();
    void writeSettings() const;

    const bool m_crashMode;
    const QString m_crashReport;
    const QString m_userSettings;
    const QString m_log;
    QPointer<QNetworkReply> m_reply;
    QLineEdit *m_nameEdit;
    QLineEdit *m_emailEdit;
    QPlainTextEdit *m_messageEdit;
    QPushButton *m_sendButton;
};

#include "online/SendSupportRequestDialog.h"

#include "dialogs/Messages.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "foundation/Version.h"
#include "online/Downloader.h"
#include "online/MultipartForm.h"
#include "online/OnlineSettings.h"
#include "online/TextViewer.h"
#include "widgets/Named.h"

#include <QFileInfo>
#include <QGridLayout>
#include <QHttpMultiPart>
#include <QJsonDocument>
#include <QJsonObject>
#include <QLabel>
#include <QLineEdit>
#include <QPlainTextEdit>
#include <QPushButton>
#include <QRegularExpression>
#include <QSettings>

#include <utility>

namespace
{
constexpr char kSettingsGroup[] = "SendSupportRequest";
constexpr char kScript[] = "/sendsupportrequest.php";
constexpr int kMinimumWidth = 470;

bool isEmailAddress(const QString &text)
{
    static const QRegularExpression pattern("\\A[A-Z0-9._%+-]+@[A-Z0-9.-]+\\.[A-Z]{2,}\\z",
                                            QRegularExpression::CaseInsensitiveOption);
    return pattern.match(text).hasMatch();
}

QString link(const QString &target, const QString &text)
{
    return QString("<a href=\"%1\">%2</a>").arg(target, text.toHtmlEscaped());
}
} // namespace

SendSupportRequestDialog::SendSupportRequestDialog(QWidget *parent, bool crashMode, const QString &crashReport)
    : DialogBase("SendSupportRequestDialog", parent)
    , m_crashMode(crashMode)
    , m_crashReport(crashReport)
    , m_userSettings(dataFolderPath() + "UserSettings.qn")
    , m_log(QString::fromStdString(Logger::instance().path()))
    , m_nameEdit(named(new QLineEdit(this), "nameEdit"))
    , m_emailEdit(named(new QLineEdit(this), "emailEdit"))
    , m_messageEdit(named(new QPlainTextEdit(this), "messageEdit"))
{
    setWindowTitle(crashMode ? tr("Send crash report") : tr("Send Support Request"));
    auto *text = named(new QLabel(introduction(), this), "textLabel");
    text->setWordWrap(true);
    text->setTextFormat(Qt::RichText);
    connect(text, &QLabel::linkActivated, this, &SendSupportRequestDialog::onClickTextLink);
    m_messageEdit->setTabChangesFocus(true);
    m_messageEdit->setMinimumSize(kMinimumWidth, 3 * m_nameEdit->sizeHint().height());

    QDialogButtonBox *buttons = createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel);
    m_sendButton = buttons->button(QDialogButtonBox::Ok);
    m_sendButton->setText(tr("Send"));
    disconnect(buttons, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(buttons, &QDialogButtonBox::accepted, this, &SendSupportRequestDialog::sendEmail);

    auto *fields = new QGridLayout;
    fields->addWidget(createLabel(tr("Name:"), m_nameEdit), 0, 0, Qt::AlignRight);
    fields->addWidget(m_nameEdit, 0, 1);
    fields->addWidget(createLabel(tr("Email:"), m_emailEdit), 1, 0, Qt::AlignRight);
    fields->addWidget(m_emailEdit, 1, 1);
    auto *layout = new QVBoxLayout(this);
    constexpr int kGap = 8;
    layout->addWidget(text);
    layout->addSpacing(kGap);
    layout->addLayout(fields);
    layout->addSpacing(kGap);
    layout->addWidget(createLabel(tr("Your message (Optional):"), m_messageEdit));
    layout->addWidget(m_messageEdit, 1);
    layout->addSpacing(kGap);
    layout->addWidget(buttons);

    readSettings();
}

SendSupportRequestDialog::~SendSupportRequestDialog()
{
    Downloader::drop(m_reply, this);
}

QString SendSupportRequestDialog::introduction() const
{
    const QString maker = QString("<b>%1</b>").arg(kOrganisationName);
    const QString settings = link("#settings", tr("settings"));
    const QString log = link("#logfile", tr("log file"));
    if (m_crashMode) {
        return "<h3>" + tr("%1 quit unexpectedly").arg(kProductTitle) + "</h3><p>" +
               tr("Please send a report to %1 to help us fix this problem.").arg(maker) + "</p><p>" +
               tr("It consists of the %1, your current %2 and the %3.")
                   .arg(link("#crashreport", tr("crash report")), settings, log) +
               "</p>";
    }
    return "<p>" +
           tr("Send a message to %1 along with your current %2 and %3 of %4 to provide diagnostic information.")
               .arg(maker, settings, log, kProductTitle) +
           "</p><p>" +
           tr("Please enter your name and contact email address, and a description of your problem, suggestion, or "
              "question.") +
           "</p>";
}

void SendSupportRequestDialog::sendEmail()
{
    const auto warn = [](const QString &title, const QString &text) { showMessage(QMessageBox::Warning, title, text); };
    if (!QFileInfo::exists(m_log)) {
        warn(tr("Error"), tr("The %1 log file could not be found. Please run %1 again and try to reproduce the problem "
                             "that you want to report to support. Then run this tool again.")
                              .arg(kProductTitle));
        return;
    }
    const QString name = m_nameEdit->text().trimmed();
    const QString email = m_emailEdit->text().trimmed();
    if (name.isEmpty())
        warn(tr("Invalid Input"), tr("The name field is empty. Please enter your name."));
    else if (email.isEmpty())
        warn(tr("Invalid Input"), tr("The email field is empty. Please enter your email address."));
    else if (!isEmailAddress(email))
        warn(tr("Invalid Input"), tr("The email address you entered is invalid. Please enter a valid email address."));
    else {
        writeSettings();
        sendRequest(name, email, m_messageEdit->toPlainText());
    }
}

void SendSupportRequestDialog::sendRequest(const QString &name, const QString &email, const QString &message)
{
    const OnlineSettings &online = OnlineSettings::current();
    QUrl address = online.supportServer;
    address.setPath(address.path() + kScript);
    QHttpMultiPart *form =
        buildMultipartForm({{"message", message},
                            {"name", name},
                            {"password", online.supportPassword},
                            {"product", kProductTitle},
                            {"sender", email},
                            {"type", m_crashMode ? "crash" : "feedback"},
                            {"version", kProgramVersion}},
                           {{"crashreport", m_crashReport}, {"logfile", m_log}, {"usersettings", m_userSettings}});
    setSending(true);
    m_reply = Downloader::post(Downloader::createRequest(address), form);
    form->setParent(m_reply);
    connect(m_reply, &QNetworkReply::finished, this, &SendSupportRequestDialog::onReply);
}

void SendSupportRequestDialog::onReply()
{
    QNetworkReply *reply = std::exchange(m_reply, nullptr);
    reply->deleteLater();
    setSending(false);
    QString problem = Downloader::problemOf(*reply);
    if (problem.isEmpty())
        problem = QJsonDocument::fromJson(reply->readAll()).object().value("errorMsg").toString();
    if (problem.isEmpty())
        sendFinished();
    else
        sendError(problem);
}

void SendSupportRequestDialog::reject()
{
    if (!m_reply) {
        DialogBase::reject();
        return;
    }
    Downloader::drop(m_reply, this);
    setSending(false);
}

void SendSupportRequestDialog::setSending(bool sending)
{
    setCursor(sending ? Qt::WaitCursor : Qt::ArrowCursor);
    for (QWidget *widget : std::initializer_list<QWidget *>{m_nameEdit, m_emailEdit, m_messageEdit, m_sendButton})
        widget->setEnabled(!sending);
    // It went on to Cancel, which would drop the message with the next press of Enter.
    if (!sending)
        m_sendButton->setFocus();
}

void SendSupportRequestDialog::sendFinished()
{
    showMessage(QMessageBox::Information, tr("Success"), tr("Your support request was successfully sent, thank you."));
    accept();
}

void SendSupportRequestDialog::sendError(const QString &errorMsg)
{
    QString text = tr("There was an error sending the support request. Please check that you are connected to the "
                      "internet and try again.");
    const QString email = OnlineSettings::current().supportEmail.toHtmlEscaped();
    if (!email.isEmpty())
        text += ' ' + tr("If this error persists please email %1.").arg(link("mailto:" + email, email));
    text += "<br/><br/><i>" + tr("Error msg (%1).").arg(errorMsg.toHtmlEscaped()) + "</i>";
    PlainMessageBox box(QMessageBox::Warning, tr("Send Error"), text, QMessageBox::Ok, this);
    // For the link.
    box.setTextFormat(Qt::RichText);
    box.exec();
}

void SendSupportRequestDialog::onClickTextLink(const QString &link)
{
    TextViewer viewer(this);
    viewer.setFile(link == "#settings" ? m_userSettings : link == "#crashreport" ? m_crashReport : m_log);
    viewer.exec();
}

void SendSupportRequestDialog::readSettings()
{
    QSettings settings;
    settings.beginGroup(kSettingsGroup);
    m_nameEdit->setText(settings.value("name").toString());
    m_emailEdit->setText(settings.value("email").toString());
}

void SendSupportRequestDialog::writeSettings() const
{
    QSettings settings;
    settings.beginGroup(kSettingsGroup);
    settings.setValue("name", m_nameEdit->text().trimmed());
    settings.setValue("email", m_emailEdit->text().trimmed());
}

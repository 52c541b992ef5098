/*
 * Drives the support dialog as a user would and checks what reaches the server and what the user
 * gets to read. initTestCase() writes the settings, log and crash report once, and the tests look
 * for their contents in the request or the viewers. send() fills in the fields, presses OK and
 * returns the messages that appeared during the click. Messages about the server's answer come
 * later, so the tests wait for those with a DialogUser of their own.
 */
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "online/DialogUser.h"
#include "online/OnlineSettings.h"
#include "online/OnlineTestMain.h"
#include "online/SendSupportRequestDialog.h"
#include "online/TestHttpsServer.h"

#include <QLabel>
#include <QLineEdit>
#include <QPlainTextEdit>
#include <QPushButton>
#include <QSettings>

Q_DECLARE_METATYPE(TestHttpsServer::Answer)

using Answer = TestHttpsServer::Answer;

class SupportRequestTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        m_identity.trust();
        // Set once for the whole run, since no init() resets the settings between these tests.
        OnlineSettings::current().supportPassword = "the password";
        const QString folder = dataFolderPath();
        QDir().mkpath(folder);
        QFile settings(folder + "UserSettings.qn");
        QVERIFY(settings.open(QIODevice::WriteOnly));
        settings.write("the settings");
        // The folder has to exist by now, and the log must be open before the message that the
        // tests look for.
        Logger::instance().open((folder + "Test.log").toUtf8().constData(), Logger::Message, true);
        logMessage("the log");
        m_crashReport = folder + "crash.txt";
        QFile report(m_crashReport);
        QVERIFY(report.open(QIODevice::WriteOnly));
        // The local files close at the end of this function, so their contents are on disk before
        // the first test reads them.
        report.write("the crash");
    }

    void sends_data()
    {
        QTest::addColumn<bool>("crash");
        QTest::addColumn<Answer>("answer");
        QTest::addColumn<QString>("said");
        QTest::newRow("accepted") << false << Answer{"{}"} << "successfully";
        QTest::newRow("crash report") << true << Answer{"{}"} << "successfully";
        // The status is 200, but the answer carries an error. Its text has to be escaped, as a
        // message box could take <version> for markup and hide it.
        QTest::newRow("refused") << false << Answer{"{\"errorMsg\": \"wrong <version>\"}"} << "wrong &lt;version&gt;";
        QTest::newRow("server error") << false << Answer{"", 500} << "Error msg";
        // The redirection must not be followed, and its status has to appear in the message.
        QTest::newRow("redirected") << false << Answer{"", 302, "/"} << "302";
    }
    void sends()
    {
        QFETCH(bool, crash);
        QFETCH(Answer, answer);
        QFETCH(QString, said);
        TestHttpsServer server(m_identity);
        server.answers = {{"/sendsupportrequest.php", answer}};
        OnlineSettings::current().supportServer = server.address();
        SendSupportRequestDialog dialog(nullptr, crash, crash ? m_crashReport : QString());
        // Complete fields bring no message during the click. The blanks around the name are there
        // to be trimmed, which the search for the part "Ann" checks below.
        QCOMPARE(send(dialog, " Ann ", "ANN@EXAMPLE.ORG"), QStringList());
        DialogUser user;
        QTRY_COMPARE(user.texts.size(), 1);
        QVERIFY2(user.texts.first().contains(said), qPrintable(user.texts.first()));
        // After a failure it can be sent again.
        QTRY_COMPARE(dialog.isVisible(), said != "successfully");
        QVERIFY(dialog.findChild<QLineEdit *>("nameEdit")->isEnabled());
        // The focus has to be back on OK after the fields were disabled and enabled again.
        QVERIFY(dialog.focusWidget() ==
                dialog.findChild<QDialogButtonBox *>("buttonBox")->button(QDialogButtonBox::Ok));

        const QByteArray request = server.requests.first();
        // In a multipart form a blank line comes before each value and a line break after it, so
        // the fourth text matches only the trimmed name.
        for (const char *part : {"the settings", "the log", "the password", "\r\n\r\nAnn\r\n", "ANN@EXAMPLE.ORG"})
            QVERIFY2(request.contains(part), part);
        QCOMPARE(request.contains("the crash"), crash);
        QCOMPARE(request.contains("\r\n\r\ncrash\r\n"), crash);
    }

    void saysThatThereIsNoNetwork()
    {
        {
            // The server gets a free port and gives it up at the end of the block. Nothing listens
            // there afterwards, so the connection is refused.
            const TestHttpsServer gone(m_identity);
            OnlineSettings::current().supportServer = gone.address();
        }
        SendSupportRequestDialog dialog(nullptr);
        send(dialog, "Ann", "ann@example.org");
        DialogUser user;
        QTRY_COMPARE(user.texts.size(), 1);
        QVERIFY(user.texts.first().contains("refused"));
    }

    void cancelStopsOnlyTheSending()
    {
        TestHttpsServer server(m_identity);
        // Announces two bytes and sends one, which keeps the sending unfinished until it is
        // cancelled.
        server.answers = {{"/sendsupportrequest.php", {"{", 200, "", 0, true}}};
        OnlineSettings::current().supportServer = server.address();
        SendSupportRequestDialog dialog(nullptr);
        send(dialog, "Ann", "ann@example.org");
        QTRY_COMPARE(server.requests.size(), 1);
        // While a request is under way, this stops the request and leaves the dialog open for
        // another try. Only the second call closes it.
        dialog.reject();
        QVERIFY(dialog.isVisible());
        QVERIFY(dialog.findChild<QLineEdit *>("nameEdit")->isEnabled());
        dialog.reject();
        QVERIFY(!dialog.isVisible());
    }

    void refusesIncompleteFields_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("email");
        QTest::addColumn<QString>("said");
        // Blanks alone must count as empty, so a check for an empty string isn't enough.
        QTest::newRow("blank name") << "  "
                                    << "ann@example.org"
                                    << "The name field is empty. Please enter your name.";
        QTest::newRow("blank address") << "Ann"
                                       << " "
                                       << "The email field is empty. Please enter your email address.";
        QTest::newRow("no dot") << "Ann"
                                << "ann@example"
                                << "The email address you entered is invalid. Please enter a valid email address.";
    }
    void refusesIncompleteFields()
    {
        QFETCH(QString, name);
        QFETCH(QString, email);
        TestHttpsServer server(m_identity);
        OnlineSettings::current().supportServer = server.address();
        SendSupportRequestDialog dialog(nullptr);
        QFETCH(QString, said);
        // The complaint has to come during the click, before anything is sent, so no waiting is
        // needed.
        QCOMPARE(send(dialog, name, email), QStringList(said));
        QVERIFY(dialog.isVisible() && dialog.findChild<QLineEdit *>("nameEdit")->isEnabled());
    }

    void showsWhatWillBeSent()
    {
        SendSupportRequestDialog dialog(nullptr, true, m_crashReport);
        const auto *label = dialog.findChild<QLabel *>("textLabel");
        for (const auto &[link, content] : {std::pair("#settings", "the settings"), std::pair("#logfile", "the log"),
                                            std::pair("#crashreport", "the crash")}) {
            QVERIFY(label->text().contains(link));
            DialogUser user;
            user.onDialog = [&](QDialog &viewer) {
                user.texts.append(viewer.findChild<QPlainTextEdit *>("textEdit")->toPlainText());
                viewer.reject();
            };
            // Emits the signal in place of a click on the link, which would need its position in
            // the label.
            emit const_cast<QLabel *>(label)->linkActivated(link);
            // value(0) gives an empty text if no viewer opened, so the test fails here where
            // first() would be invalid.
            QVERIFY(user.texts.value(0).contains(content));
        }
    }

private:
    /// Answers what was said at once.
    static QStringList send(SendSupportRequestDialog &dialog, const QString &name, const QString &email)
    {
        // Has to exist before the click. A modal box opened by it would otherwise block the test,
        // as click() returns only after the box is closed.
        DialogUser user;
        dialog.show();
        dialog.findChild<QLineEdit *>("nameEdit")->setText(name);
        dialog.findChild<QLineEdit *>("emailEdit")->setText(email);
        dialog.findChild<QDialogButtonBox *>("buttonBox")->button(QDialogButtonBox::Ok)->click();
        return user.texts;
    }

    const TestIdentity m_identity;
    QString m_crashReport;
};

int main(int argc, char **argv)
{
    return runOnlineTest<SupportRequestTest>(argc, argv);
}

#include "SupportRequestTest.moc"

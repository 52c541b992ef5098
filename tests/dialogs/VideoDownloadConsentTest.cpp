#include "dialogs/InstallVideoDownloadDialog.h"

#include <QCheckBox>
#include <QPushButton>
#include <QtTest>

class VideoDownloadConsentTest : public QObject
{
    Q_OBJECT

private slots:
    /// Nobody gets on without having agreed.
    void okNeedsTheTick();
};

void VideoDownloadConsentTest::okNeedsTheTick()
{
    InstallVideoDownloadDialog dialog;
    const auto *ok = dialog.findChild<QDialogButtonBox *>("buttonBox")->button(QDialogButtonBox::Ok);
    auto *agreed = dialog.findChild<QCheckBox *>("m_checkbox");
    for (const bool ticked : {false, true, false}) {
        if (agreed->isChecked() != ticked)
            agreed->click();
        QCOMPARE(ok->isEnabled(), ticked);
    }
}

QTEST_MAIN(VideoDownloadConsentTest)
#include "VideoDownloadConsentTest.moc"

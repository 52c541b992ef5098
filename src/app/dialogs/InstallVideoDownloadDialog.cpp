#include "dialogs/InstallVideoDownloadDialog.h"

#include "system/CDPI.h"
#include "widgets/Named.h"

#include <QCheckBox>
#include <QCoreApplication>
#include <QPushButton>
#include <QTextBrowser>
#include <QVBoxLayout>

namespace
{
constexpr int kWidth = 550;
constexpr int kHeight = 250;
constexpr char kDownloaderPage[] = "<a href=\"https://github.com/yt-dlp/yt-dlp\">yt-dlp</a>";
constexpr char kSupportedSites[] = "<a href=\"https://github.com/yt-dlp/yt-dlp/blob/master/supportedsites.md\">%1</a>";
} // namespace

InstallVideoDownloadDialog::InstallVideoDownloadDialog(QWidget *parent)
    : DialogBase("InstallVideoDownloadDialog", parent)
    , m_textBrowser(named(new QTextBrowser(this), "m_textBrowser"))
    , m_checkbox(named(new QCheckBox(tr("I understand and agree to these terms."), this), "m_checkbox"))
{
    setWindowTitle(tr("Enable video downloader"));
    m_textBrowser->setOpenExternalLinks(true);
    QDialogButtonBox *buttons = createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel);
    QPushButton *ok = buttons->button(QDialogButtonBox::Ok);
    ok->setEnabled(false);
    connect(m_checkbox, &QCheckBox::toggled, ok, &QPushButton::setEnabled);

    auto *layout = new QVBoxLayout(this);
    layout->addWidget(m_textBrowser);
    layout->addWidget(m_checkbox);
    layout->addWidget(buttons);
    CDPI &scale = CDPI::getInstance();
    setFixedSize(scale.scaledX(kWidth), scale.scaledY(kHeight));

    const QString risks =
        tr("Opening videos from the web installs and uses the external program %1, which its own project provides. It "
           "opens videos from %2. %3 is not affiliated with that project and gives no assurance that the program is "
           "available, works or is safe. By proceeding you accept the risk, including damage to your computer or loss "
           "of data.")
            .arg(kDownloaderPage, QString(kSupportedSites).arg(tr("these sites")),
                 QCoreApplication::organizationName());
    const QString duties = tr("Some video sites forbid downloading in their terms of service. By proceeding you take "
                              "responsibility for complying with the terms of the sites that you use and with the laws "
                              "that apply where you are.");
    m_textBrowser->setHtml(QString("<p align=\"center\" style=\"font-size: 12pt; margin-top: "
                                   "0\"><b>%1</b></p><p>%2</p><p style=\"margin-bottom: 0\">%3</p>")
                               .arg(tr("Disclaimer"), risks, duties));
}

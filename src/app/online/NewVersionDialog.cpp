#include "online/NewVersionDialog.h"

#include "foundation/Version.h"
#include "online/OnlineSettings.h"
#include "widgets/Named.h"

#include <QLabel>
#include <QPushButton>
#include <QVBoxLayout>

namespace
{
constexpr int kMinimumWidth = 334;
}

NewVersionDialog::NewVersionDialog(QWidget *parent)
    : DialogBase("NewVersionDialog", parent)
    , m_status(named(new QLabel(this), "m_status"))
    , m_downloadLink(named(new QLabel(this), "m_downloadLink"))
    , m_cancelButton(named(new QPushButton(this), "cancelButton"))
{
    m_status->setMinimumWidth(kMinimumWidth);
    m_downloadLink->setOpenExternalLinks(true);
    m_downloadLink->hide();
    m_cancelButton->setDefault(true);
    connect(m_cancelButton, &QPushButton::clicked, this, &QDialog::reject);

    auto *layout = new QVBoxLayout(this);
    constexpr int kSpacing = 15;
    layout->setSpacing(kSpacing);
    layout->addWidget(m_status);
    layout->addWidget(m_downloadLink);
    layout->addWidget(m_cancelButton, 0, Qt::AlignHCenter);
    layout->setSizeConstraint(QLayout::SetFixedSize);
    retranslateUi();
}

void NewVersionDialog::setResult(int outcome)
{
    m_outcome = outcome;
    m_downloadLink->setVisible(outcome == Failed && !OnlineSettings::current().downloadPage.isEmpty());
    retranslateUi();
}

void NewVersionDialog::retranslateUi()
{
    setWindowTitle(tr("Check for new version"));
    m_cancelButton->setText(m_outcome == Checking ? tr("Cancel") : tr("Ok"));
    m_downloadLink->setText(
        QString("<qt><a href=\"%1\">%2</a></qt>")
            .arg(OnlineSettings::current().downloadPage.toString(QUrl::FullyEncoded).toHtmlEscaped(),
                 tr("Look for a new version on our web site")));
    switch (m_outcome) {
    case UpToDate:
        m_status->setText(tr("You already have the latest version (%1).").arg(kProgramVersion));
        break;
    case Failed:
        m_status->setText(tr("There was a problem while checking for a new version.\n"
                             "Check your internet connection and try again."));
        break;
    default:
        m_status->setText(tr("<qt>Checking if a new version is available,<br/>please wait...</qt>"));
    }
}

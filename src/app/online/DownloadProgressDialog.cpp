#include "online/DownloadProgressDialog.h"

#include "foundation/Version.h"
#include "widgets/Named.h"

#include <QLabel>
#include <QProgressBar>
#include <QTimer>
#include <QVBoxLayout>

#include <utility>

namespace
{
constexpr int kMinimumWidth = 380;
/// The bar counts in integers.
constexpr qint64 kBytesPerStep = 1024;
} // namespace

DownloadProgressDialog::DownloadProgressDialog(QWidget *parent, std::vector<Download> downloads, const QString &text)
    : DialogBase("DownloadProgressDialog", parent)
    , m_downloads(std::move(downloads))
    , m_bar(named(new QProgressBar(this), "downloadProgressBar"))
{
    setWindowTitle(kProductTitle);
    auto *label = named(new QLabel(text, this), "m_titleLabel");
    m_bar->setMinimumWidth(kMinimumWidth);
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(label);
    layout->addWidget(m_bar);
    layout->addWidget(createButtons(QDialogButtonBox::Cancel));
    layout->setSizeConstraint(QLayout::SetFixedSize);

    connect(&m_downloader, &FileDownloader::updateDownloadProgress, this, &DownloadProgressDialog::onUpdateProgress);
    connect(&m_downloader, &FileDownloader::finished, this, &DownloadProgressDialog::onFinished);
    // Once the dialog's event loop runs.
    QTimer::singleShot(0, this, &DownloadProgressDialog::startNext);
}

void DownloadProgressDialog::startNext()
{
    const Download &next = m_downloads[m_started++];
    m_bar->setRange(0, 0);
    if (!m_downloader.startDownload(next.address, next.path, next.largestSize))
        onFinished();
}

void DownloadProgressDialog::onFinished()
{
    m_problem = m_downloader.problem();
    if (!m_problem.isEmpty())
        reject();
    else if (m_started < m_downloads.size())
        startNext();
    else
        accept();
}

void DownloadProgressDialog::onUpdateProgress(qint64 bytesReceived, qint64 bytesTotal)
{
    // Unknown or nothing at all: the bar only shows that something happens.
    m_bar->setMaximum(static_cast<int>(std::max<qint64>(bytesTotal, 0) / kBytesPerStep));
    m_bar->setValue(static_cast<int>(bytesReceived / kBytesPerStep));
}

void DownloadProgressDialog::done(int result)
{
    m_downloader.cancelDownload();
    DialogBase::done(result);
}

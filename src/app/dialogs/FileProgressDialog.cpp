#include "dialogs/FileProgressDialog.h"

#include "texts/StringTable.h"

#include <QApplication>
#include <QDialogButtonBox>
#include <QFontMetrics>
#include <QLabel>
#include <QProgressBar>
#include <QVBoxLayout>

namespace
{
constexpr int kShowAfterMs = 400;
constexpr int kHandleEventsEveryMs = 25;
constexpr int kWidthInCharacters = 50;

QString catalogueText(StringTable::StringID id)
{
    const StringTable *texts = StringTable::instance();
    return texts ? texts->getString(id) : QString();
}

} // namespace

int FileProgressDialog::s_count = 0;

FileProgressDialog::FileProgressDialog(const QString &title, QWidget *parent)
    : QDialog(parent)
    , m_label(new QLabel(this))
    , m_bar(new QProgressBar(this))
{
    setWindowTitle(title);
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);
    setWindowModality(Qt::ApplicationModal);
    m_label->setTextFormat(Qt::PlainText);
    m_label->setMinimumWidth(fontMetrics().averageCharWidth() * kWidthInCharacters);
    m_bar->setRange(0, 100);
    auto *buttons = new QDialogButtonBox(QDialogButtonBox::Cancel, this);
    connect(buttons, &QDialogButtonBox::rejected, this, &FileProgressDialog::reject);
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(m_label);
    layout->addWidget(m_bar);
    layout->addWidget(buttons);
    m_running.start();
    m_sinceEvents.start();
    ++s_count;
}

FileProgressDialog::~FileProgressDialog()
{
    --s_count;
}

void FileProgressDialog::reject()
{
    // The work ends at its next report.
    m_cancelled = true;
}

void FileProgressDialog::setActionTextById(int textId)
{
    setActionText(catalogueText(static_cast<StringTable::StringID>(textId)), false);
}

void FileProgressDialog::setActionText(const QString &text, bool indeterminate)
{
    m_label->setText(fontMetrics().elidedText(text, Qt::ElideMiddle, m_label->minimumWidth()));
    m_bar->setRange(0, indeterminate ? 0 : 100);
    handleEvents();
}

bool FileProgressDialog::reportProgress(int percent)
{
    m_bar->setValue(percent);
    handleEvents();
    return !m_cancelled;
}

bool FileProgressDialog::isCancelled()
{
    handleEvents();
    return m_cancelled;
}

void FileProgressDialog::completed(bool success)
{
    // What follows, like the first picture of a new sound, takes a moment too.
    handleEventsNow();
    done(success ? Accepted : Rejected);
}

void FileProgressDialog::handleEvents()
{
    if (m_sinceEvents.elapsed() >= kHandleEventsEveryMs)
        handleEventsNow();
}

void FileProgressDialog::handleEventsNow()
{
    if (isHidden() && m_running.elapsed() >= kShowAfterMs)
        show();
    QApplication::processEvents(isHidden() ? QEventLoop::ExcludeUserInputEvents : QEventLoop::AllEvents);
    m_sinceEvents.restart();
}

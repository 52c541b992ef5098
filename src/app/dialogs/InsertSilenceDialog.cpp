#include "dialogs/InsertSilenceDialog.h"

#include "filemanager/RecordingDestination.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "widgets/Named.h"
#include "widgets/QDateTimeEdit2.h"

#include <QHBoxLayout>

#include <limits>

InsertSilenceDialog::InsertSilenceDialog(FileSession *session, QWidget *parent)
    : DialogBase("InsertSilenceDialog", parent)
    , m_session(session)
    , m_durationCtrl(named(new QDateTimeEdit2(this), "m_durationCtrl"))
{
    setWindowTitle(tr("Insert Silence"));
    // A frame number must still hold the new end.
    const double room = std::numeric_limits<int>::max() - 1.0 - session->getRecordingDestination()->getNumFrames();
    m_durationCtrl->setMaximumSeconds(room * session->getSecondsPerFrame());
    // A length such as 1.001 s is stored slightly too low.
    m_durationCtrl->setMilliseconds(static_cast<qint64>(session->getOptions()->insertSilenceLength * 1000 + 1e-6));

    auto *row = new QHBoxLayout;
    row->addWidget(createLabel(tr("Duration:"), m_durationCtrl));
    row->addWidget(m_durationCtrl);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(row);
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
}

double InsertSilenceDialog::duration() const
{
    return m_durationCtrl->seconds();
}

void InsertSilenceDialog::accept()
{
    m_durationCtrl->readText();
    m_session->getOptions()->insertSilenceLength = duration();
    DialogBase::accept();
}

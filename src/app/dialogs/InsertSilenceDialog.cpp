#include "dialogs/InsertSilenceDialog.h"

#include "filemanager/RecordingDestination.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "widgets/QDateTimeEdit2.h"

#include <QHBoxLayout>
#include <QLabel>

#include <limits>

InsertSilenceDialog::InsertSilenceDialog(FileSession *session, QWidget *parent)
    : DialogBase("InsertSilenceDialog", parent)
    , m_session(session)
    , m_label(new QLabel(this))
    , m_durationCtrl(new QDateTimeEdit2(this))
{
    m_label->setObjectName("label");
    m_durationCtrl->setObjectName("m_durationCtrl");
    // A frame number must still hold the new end.
    const double room = std::numeric_limits<int>::max() - 1.0 - session->getRecordingDestination()->getNumFrames();
    m_durationCtrl->setMaximumSeconds(room * session->getSecondsPerFrame());
    // A length such as 1.001 s is stored slightly too low.
    m_durationCtrl->setMilliseconds(static_cast<qint64>(session->getOptions()->insertSilenceLength * 1000 + 1e-6));

    m_label->setBuddy(m_durationCtrl);
    auto *row = new QHBoxLayout;
    row->addWidget(m_label);
    row->addWidget(m_durationCtrl);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(row);
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    retranslateUi();
}

void InsertSilenceDialog::retranslateUi()
{
    setWindowTitle(tr("Insert Silence"));
    m_label->setText(tr("Duration:"));
}

double InsertSilenceDialog::duration() const
{
    return m_durationCtrl->seconds();
}

void InsertSilenceDialog::accept()
{
    m_session->getOptions()->insertSilenceLength = duration();
    DialogBase::accept();
}

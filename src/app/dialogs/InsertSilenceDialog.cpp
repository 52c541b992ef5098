#include "dialogs/InsertSilenceDialog.h"

#include "filemanager/RecordingDestination.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "widgets/QDateTimeEdit2.h"

#include <QDialogButtonBox>
#include <QHBoxLayout>
#include <QLabel>

#include <limits>

InsertSilenceDialog::InsertSilenceDialog(FileSession *session, QWidget *parent)
    : QDialog(parent)
    , m_session(session)
    , m_durationCtrl(new QDateTimeEdit2(this))
{
    setWindowTitle(tr("Insert Silence"));
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);
    m_durationCtrl->setObjectName("m_durationCtrl");
    // A frame number must still hold the new end.
    const double room = std::numeric_limits<int>::max() - 1.0 - session->getRecordingDestination()->getNumFrames();
    m_durationCtrl->setMaximumSeconds(room * session->getSecondsPerFrame());
    // A length such as 1.001 s is stored slightly too low.
    m_durationCtrl->setMilliseconds(static_cast<qint64>(session->getOptions()->insertSilenceLength * 1000 + 1e-6));

    auto *label = new QLabel(tr("Duration:"), this);
    label->setBuddy(m_durationCtrl);
    auto *buttons = new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel, this);
    connect(buttons, &QDialogButtonBox::accepted, this, &InsertSilenceDialog::accept);
    connect(buttons, &QDialogButtonBox::rejected, this, &InsertSilenceDialog::reject);

    auto *row = new QHBoxLayout;
    row->addWidget(label);
    row->addWidget(m_durationCtrl);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(row);
    layout->addWidget(buttons);
}

void InsertSilenceDialog::accept()
{
    QDialog::accept();
    const double seconds = m_durationCtrl->seconds();
    m_session->getOptions()->insertSilenceLength = seconds;
    m_session->insertSilence(seconds);
}

#include "dialogs/NormalizeDialog.h"

#include "options/SorvaneGraphOptions.h"
#include "ranges/FrameNumberFormatter.h"
#include "session/FileSession.h"

#include <QComboBox>
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>

#include <cmath>
#include <set>

namespace
{
constexpr int kDecimals = 3;
constexpr double kOfferedLevels[] = {0.0, -0.1, -0.5, -1.0, -2.0, -3.0};
constexpr char kUnit[] = " dB";

/// With a point in every language, so that it can be read again.
QString levelText(double decibels)
{
    return QString::number(decibels, 'f', 1) + kUnit;
}
} // namespace

NormalizeDialog::NormalizeDialog(FileSession *session, QWidget *parent)
    : DialogBase("NormalizeDialog", parent)
    , m_session(session)
    , m_editRange(session->getEditRange())
    , m_targetLevel(session->getOptions()->normalizeToDB)
    , m_rangeLabel(new QLabel(this))
    , m_currentLabel(new QLabel(this))
    , m_newLabel(new QLabel(this))
    , m_newAmplitudeCtrl(new QComboBox(this))
{
    m_rangeLabel->setObjectName("m_timeRangeLabel");
    m_currentLabel->setObjectName("label_2");
    m_newLabel->setObjectName("label_3");
    m_newAmplitudeCtrl->setObjectName("m_newAmplitudeCtrl");
    const double peak = static_cast<double>(session->measurePeak(m_editRange));
    if (peak < 0)
        m_editRange = {};
    auto *current = new QLineEdit(levelText(20 * std::log10(peak)), this);
    current->setObjectName("m_currentAmplitudeCtrl");
    current->setReadOnly(true);
    fillLevels();

    auto *grid = new QGridLayout;
    grid->addWidget(m_currentLabel, 0, 0);
    grid->addWidget(current, 0, 1);
    grid->addWidget(m_newLabel, 1, 0);
    grid->addWidget(m_newAmplitudeCtrl, 1, 1);
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(m_rangeLabel);
    layout->addLayout(grid);
    layout->addStretch();
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    retranslateUi();
}

void NormalizeDialog::retranslateUi()
{
    setWindowTitle(tr("Normalize"));
    m_rangeLabel->setText(describeRange());
    m_currentLabel->setText(tr("Current maximum:"));
    m_newLabel->setText(tr("Normalize maximum amplitude to:"));
}

QString NormalizeDialog::describeRange() const
{
    const FrameNumberFormatter &formatter = *m_session->getFrameNumberFormatter();
    const double secondsPerFrame = m_session->getSecondsPerFrame();
    char from[80];
    char to[80];
    formatter.format(from, sizeof from, kDecimals, false, m_editRange.start * secondsPerFrame);
    formatter.format(to, sizeof to, kDecimals, true, m_editRange.end * secondsPerFrame);
    return tr("Normalizing time range %1 to %2.").arg(from, to);
}

void NormalizeDialog::fillLevels()
{
    std::set<QString> levels = {levelText(m_targetLevel)};
    for (const double level : kOfferedLevels)
        levels.insert(levelText(level));
    for (const QString &level : levels)
        m_newAmplitudeCtrl->addItem(level);
    m_newAmplitudeCtrl->setCurrentText(levelText(m_targetLevel));
}

void NormalizeDialog::accept()
{
    QString level = m_newAmplitudeCtrl->currentText();
    level.chop(int(qstrlen(kUnit)));
    m_targetLevel = static_cast<double>(level.toFloat());
    m_session->getOptions()->normalizeToDB = m_targetLevel;
    DialogBase::accept();
}

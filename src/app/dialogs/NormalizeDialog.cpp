#include "dialogs/NormalizeDialog.h"

#include "foundation/NumberText.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/FrameNumberFormatter.h"
#include "session/FileSession.h"
#include "widgets/Named.h"

#include <QComboBox>
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>

#include <cmath>
#include <map>

namespace
{
constexpr int kDecimals = 3;
constexpr double kOfferedLevels[] = {0.0, -0.1, -0.5, -1.0, -2.0, -3.0};

QString levelText(double decibels)
{
    return numberText(decibels, 1) + " dB";
}
} // namespace

NormalizeDialog::NormalizeDialog(FileSession *session, QWidget *parent)
    : DialogBase("NormalizeDialog", parent)
    , m_session(session)
    , m_editRange(session->getEditRange())
    , m_targetLevel(session->getOptions()->normalizeToDB)
    , m_newAmplitudeCtrl(named(new QComboBox(this), "m_newAmplitudeCtrl"))
{
    setWindowTitle(tr("Normalize"));
    const double peak = static_cast<double>(session->measurePeak(m_editRange));
    if (peak < 0)
        m_editRange = {};
    auto *current = named(new QLineEdit(levelText(20 * std::log10(peak)), this), "m_currentAmplitudeCtrl");
    current->setReadOnly(true);
    fillLevels();

    auto *grid = new QGridLayout;
    grid->addWidget(createLabel(tr("Current maximum:"), current), 0, 0);
    grid->addWidget(current, 0, 1);
    grid->addWidget(createLabel(tr("Normalize maximum amplitude to:"), m_newAmplitudeCtrl), 1, 0);
    grid->addWidget(m_newAmplitudeCtrl, 1, 1);
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(new QLabel(describeRange(), this));
    layout->addLayout(grid);
    layout->addStretch();
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
}

QString NormalizeDialog::describeRange() const
{
    const FrameNumberFormatter &formatter = *m_session->getFrameNumberFormatter();
    const double secondsPerFrame = m_session->getSecondsPerFrame();
    return tr("Normalizing time range %1 to %2.")
        .arg(formatter.toText(kDecimals, false, m_editRange.start * secondsPerFrame),
             formatter.toText(kDecimals, true, m_editRange.end * secondsPerFrame));
}

void NormalizeDialog::fillLevels()
{
    std::map<QString, double> levels = {{levelText(m_targetLevel), m_targetLevel}};
    for (const double level : kOfferedLevels)
        levels[levelText(level)] = level;
    for (const auto &[text, level] : levels)
        m_newAmplitudeCtrl->addItem(text, level);
    m_newAmplitudeCtrl->setCurrentText(levelText(m_targetLevel));
}

void NormalizeDialog::accept()
{
    m_targetLevel = m_newAmplitudeCtrl->currentData().toDouble();
    m_session->getOptions()->normalizeToDB = m_targetLevel;
    DialogBase::accept();
}

#include "exports/ExportMp3OptionsDialog.h"

#include <QComboBox>
#include <QFormLayout>
#include <QLabel>

ExportMp3OptionsDialog::ExportMp3OptionsDialog(QWidget *parent)
    : DialogBase("ExportMp3OptionsDialog", parent)
    , m_label(new QLabel(this))
    , m_bitrate(new QComboBox(this))
{
    m_label->setObjectName("label");
    m_label->setBuddy(m_bitrate);
    m_bitrate->setObjectName("m_bitrate");
    // The averages of the encoder's quality levels, the best one first.
    for (const int kilobits : {320, 245, 225, 190, 175, 165, 130, 115, 100, 85, 65})
        m_bitrate->addItem(QString::number(kilobits), m_bitrate->count());

    auto *layout = new QFormLayout(this);
    layout->addRow(m_label, m_bitrate);
    layout->addRow(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    retranslateUi();
}

void ExportMp3OptionsDialog::retranslateUi()
{
    setWindowTitle(tr("Mp3 Export Options"));
    m_label->setText(tr("Bitrate (kbit/s):"));
    m_bitrate->setToolTip(tr("Specify the average bitrate in kbit/s.\nA higher value means better quality,\nbut will "
                             "also result in a larger file."));
}

int ExportMp3OptionsDialog::bitrate() const
{
    return m_bitrate->currentText().toInt();
}

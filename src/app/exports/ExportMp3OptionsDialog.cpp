#include "exports/ExportMp3OptionsDialog.h"

#include "widgets/Named.h"

#include <QComboBox>
#include <QFormLayout>

ExportMp3OptionsDialog::ExportMp3OptionsDialog(QWidget *parent)
    : DialogBase("ExportMp3OptionsDialog", parent)
    , m_bitrate(named(new QComboBox(this), "m_bitrate"))
{
    setWindowTitle(tr("Mp3 Export Options"));
    m_bitrate->setToolTip(tr("Specify the average bitrate in kbit/s.\nA higher value means better quality,\nbut will "
                             "also result in a larger file."));
    // The averages of the encoder's quality levels, the best one first.
    for (const int kilobits : {320, 245, 225, 190, 175, 165, 130, 115, 100, 85, 65})
        m_bitrate->addItem(QString::number(kilobits), m_bitrate->count());

    auto *layout = new QFormLayout(this);
    layout->addRow(createLabel(tr("Bitrate (kbit/s):"), m_bitrate), m_bitrate);
    layout->addRow(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
}

int ExportMp3OptionsDialog::bitrate() const
{
    return m_bitrate->currentText().toInt();
}

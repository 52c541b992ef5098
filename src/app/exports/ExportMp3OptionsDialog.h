#pragma once

#include "dialogs/DialogBase.h"

class QComboBox;
class QLabel;

/// Asks for the average bitrate of an MP3 file.
class ExportMp3OptionsDialog : public DialogBase
{
    Q_OBJECT

public:
    explicit ExportMp3OptionsDialog(QWidget *parent = nullptr);

    /// kbit/s.
    int bitrate() const;

protected:
    void retranslateUi() override;

private:
    QLabel *m_label;
    QComboBox *m_bitrate;
};

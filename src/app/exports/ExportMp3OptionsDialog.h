#pragma once

#include "dialogs/DialogBase.h"

class QComboBox;

/// Asks for the average bitrate of an MP3 file.
class ExportMp3OptionsDialog : public DialogBase
{
    Q_OBJECT

public:
    explicit ExportMp3OptionsDialog(QWidget *parent = nullptr);

    /// kbit/s.
    int bitrate() const;

private:
    QComboBox *m_bitrate;
};

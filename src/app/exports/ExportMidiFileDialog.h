#pragma once

#include "dialogs/DialogBase.h"

class QCheckBox;
class QComboBox;
class QLineEdit;

/// Asks where the overtone sliders shall go as a MIDI file, and what of them. The chooser of files opens by itself;
/// cancelling it ends the dialog. The caller writes the file.
class ExportMidiFileDialog : public DialogBase
{
    Q_OBJECT

public:
    /// The proposed path may be empty.
    explicit ExportMidiFileDialog(const QString &proposedPath, QWidget *parent = nullptr);

    /// With slashes.
    QString fileName() const;

public slots:
    void accept() override;

protected:
    void showEvent(QShowEvent *event) override;

private:
    void chooseFile();

    QString m_proposedPath;
    QLineEdit *m_fileNameEdit;
    QComboBox *m_optionsList;
    QCheckBox *m_roundToPianoNotesButton;
};

#pragma once

#include "dialogs/DialogBase.h"
#include "ranges/FrameRange.h"

class FileSession;
class QComboBox;

/// Shows the loudest level of the selection, or of the whole sound, and asks for the level that it shall get. The
/// caller changes the sound.
class NormalizeDialog : public DialogBase
{
    Q_OBJECT

public:
    explicit NormalizeDialog(FileSession *session, QWidget *parent = nullptr);

    /// Empty when there is no sound, or when the user cancelled the search for the loudest level.
    const FrameRange &editRange() const { return m_editRange; }
    /// In dB; the user's choice once the dialog was accepted.
    double targetLevel() const { return m_targetLevel; }

public slots:
    void accept() override;

private:
    QString describeRange() const;
    void fillLevels();

    FileSession *m_session;
    FrameRange m_editRange;
    double m_targetLevel;
    QComboBox *m_newAmplitudeCtrl;
};

#pragma once

#include "ranges/FrameRange.h"

#include <QDialog>

class FileSession;
class QComboBox;

/// Shows the loudest level of the selection, or of the whole sound, and asks for the level that it shall get. The
/// caller changes the sound.
class NormalizeDialog : public QDialog
{
    Q_OBJECT

public:
    explicit NormalizeDialog(FileSession *session, QWidget *parent = nullptr);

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

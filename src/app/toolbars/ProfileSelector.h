#pragma once

#include "schemaeditor/FontStyleComboBox.h"

/// A menu of the settings profiles that looks like a chooser: it applies the one that is chosen. The list is always up
/// to date.
class ProfileSelector : public FontStyleComboBox
{
    Q_OBJECT

public:
    explicit ProfileSelector(QWidget *parent);

    void showPopup() override;

signals:
    /// The profile is in force. The toolbars, and this object with them, may be on their way out.
    void applied(const QString &profile);

protected:
    void wheelEvent(QWheelEvent *event) override;
    void keyPressEvent(QKeyEvent *event) override;

private:
    void fill();
    void applyChosen();
};

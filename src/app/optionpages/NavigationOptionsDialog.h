#pragma once

#include "optionframe/OptionsPage.h"

class QCheckBox;

/// What the pointer does in the views, and the keys that change it.
class NavigationOptionsDialog : public OptionsPage
{
    Q_OBJECT

public:
    explicit NavigationOptionsDialog(QWidget *parent);

    void OnOK() override;

protected:
    void retranslateUi() override;

private:
    struct Modifier {
        QLabel *key;
        QLabel *effect;
    };

    Modifier addModifier(QFormLayout *form);

    QGroupBox *m_pointerModeGroup;
    QCheckBox *m_lockSelection;
    QLabel *m_lockSelectionLabel;
    QCheckBox *m_enableHover;
    QLabel *m_enableHoverLabel;
    QGroupBox *m_keyModifiersGroup;
    Modifier m_control;
    Modifier m_shift;
    Modifier m_alt;
};

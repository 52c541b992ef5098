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
    void addModifier(QFormLayout *form, const char *key, const char *effect);

    QCheckBox *m_lockSelection;
    QCheckBox *m_enableHover;
};

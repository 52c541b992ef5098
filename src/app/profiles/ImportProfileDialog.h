#pragma once

#include "dialogs/DialogBase.h"

class Profile;
class QFormLayout;
class QLineEdit;

/// Shows what a profile file holds before it is imported. Name and description may be changed.
class ImportProfileDialog : public DialogBase
{
    Q_OBJECT

public:
    ImportProfileDialog(const QString &path, const Profile &profile, QWidget *parent);

    QString profileName() const;
    QString description() const;

private:
    QLineEdit *addRow(QFormLayout *form, const QString &label, const char *name, const QString &text);

    QString m_storedDescription;
    QLineEdit *m_profileName;
    QLineEdit *m_description;
};

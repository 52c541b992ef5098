#pragma once

#include "dialogs/DialogBase.h"

class Profile;
class QFormLayout;
class QLabel;
class QLineEdit;

/// Shows what a profile file holds before it is imported. Name and description may be changed.
class ImportProfileDialog : public DialogBase
{
    Q_OBJECT

public:
    ImportProfileDialog(const QString &path, const Profile &profile, QWidget *parent);

    QString profileName() const;
    QString description() const;

protected:
    void retranslateUi() override;

private:
    QLineEdit *addRow(QFormLayout *form, QLabel *&label, const char *name, const QString &text);

    QString m_storedDescription;
    QLabel *m_filenameLabel;
    QLabel *m_profileTypeLabel;
    QLabel *m_profileNameLabel;
    QLabel *m_descriptionLabel;
    QLineEdit *m_profileName;
    QLineEdit *m_description;
};

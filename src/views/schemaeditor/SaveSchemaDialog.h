#pragma once

#include <QDialog>

#include <string>

class LoadableFromXML;
class QCheckBox;
class QFormLayout;
class QLineEdit;
class QRadioButton;

/// Asks for the name of a schema that is about to be stored. It stores nothing itself: after it was accepted, the
/// caller reads the choice.
class SaveSchemaDialog : public QDialog
{
    Q_OBJECT

public:
    enum SaveAction { Rename = 1, Copy = 2 };

    /// What is asked. Texts are UTF-8.
    struct Request {
        std::string name;
        std::string description;
        std::string category;
        bool offersOverwrite = false;
        /// Otherwise the schema can only be copied, and there is no choice.
        bool allowsRename = false;
        bool showsDescription = false; ///< and the category
        /// Can be written to a file from here; null: nothing.
        const LoadableFromXML *exportObject = nullptr;
    };

    SaveSchemaDialog(const Request &request, QWidget *parent);

    void setCreatingNew(bool isNew) { setWindowTitle(isNew ? tr("Create New Profile") : tr("Rename / Copy Profile")); }

    QString schemaName() const;
    QString schemaDescription() const;
    QString category() const;
    bool overwriteExisting() const;
    SaveAction saveAction() const;

    /// For file dialogs.
    static QString settingsFileFilter();

private slots:
    void OnBnClickedExportToFile();

private:
    QLineEdit *addField(QFormLayout *form, const QString &label, const char *name, const std::string &text);

    QLineEdit *m_schemaName;
    QLineEdit *m_schemaDescription = nullptr;
    QLineEdit *m_category = nullptr;
    QCheckBox *m_overwriteExistingControl = nullptr;
    QRadioButton *m_renameAction = nullptr;
    const LoadableFromXML *m_exportObject;
};

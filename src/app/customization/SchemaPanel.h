#pragma once

#include "dialogs/TranslatedPage.h"

class FontStyleComboBox;
class QCheckBox;
class QPushButton;
class QVBoxLayout;

/// Beside the tree of an options page: chooses the schema to edit, and stores, deletes and protects it.
class SchemaPanel : public TranslatedPage
{
    Q_OBJECT

public:
    explicit SchemaPanel(QWidget *parent);

    /// Below what was added before.
    void addWidget(QWidget *widget);
    void addSeparator();

    FontStyleComboBox *schemeListCombo;
    QPushButton *renameCopyButton;
    QPushButton *deleteButton;
    QCheckBox *isReadOnlyCheckBox;

private:
    QVBoxLayout *m_layout;
};

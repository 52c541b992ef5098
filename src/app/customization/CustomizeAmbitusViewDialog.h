#pragma once

#include "customization/CustomizeAmbitusDataCtrl.h"
#include "customization/SchemaTreePage.h"

class QLabel;

using AmbitusDataPage = SchemaTreePage<Options::AmbitusData, CustomizeAmbitusDataCtrl, AmbitusDataSchemaManager>;

/// The options page of the voice ranges that the staff view shows. Its list also offers the categories, so that they
/// can be hidden as a whole.
class CustomizeAmbitusViewDialog : public AmbitusDataPage
{
    Q_OBJECT

public:
    explicit CustomizeAmbitusViewDialog(QWidget *parent);

protected:
    void retranslateUi() override;
    void onSchemeChosen() override;
    void applySchema(const Options::AmbitusData &schema) override;
    void onEdited(int id) override;
    void commit(const Options::AmbitusData &schema) override;

private:
    void addRange();
    void removeRange();
    /// By one place; -1 is up.
    void moveRange(int offset);
    void storeRanges(const Options::AmbitusData &schema);
    void showInList(bool visible);
    void showCategory(bool isCategory);
    void updateButtons();
    /// The stored name of the chosen schema, or the category.
    std::string chosenName() const;
    bool isCategoryChosen() const { return m_combo->currentData(FontStyleComboBox::CategoryRole).toBool(); }

    QLabel *m_hideCategoryLabel;
    QCheckBox *m_isVisibleCheckBox;
    QPushButton *m_addButton;
    QPushButton *m_removeButton;
    QPushButton *m_moveUpButton;
    QPushButton *m_moveDownButton;
};

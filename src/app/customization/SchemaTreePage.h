#pragma once

#include "customization/SchemaPanel.h"
#include "customization/TreeFolding.h"
#include "optionframe/OptionsPage.h"
#include "propertytree/PropertyTree.h"
#include "schemaeditor/SchemaEditorBase.h"

#include <QBoxLayout>
#include <QCheckBox>
#include <QPushButton>

/// An options page that edits the schemas of one of the program's collections in a tree of properties.
///
/// The derived page calls setUp once its panel is complete; its retranslateUi, called at the end of the constructor,
/// ends with showSchemas. Each edit changes one value of a copy of the current schema, which storeEditedScheme takes.
template <typename T, typename Tree, typename Manager = SchemaManager<T>>
class SchemaTreePage : public OptionsPage, public SchemaEditorBase<T, FontStyleComboBox, Manager>
{
public:
    void OnOK() override
    {
        m_live = this->schemas();
        if (m_live.current())
            commit(*m_live.current());
    }
    bool OnKillActive() override
    {
        saveFolding(*m_propertyControl, m_name);
        return true;
    }

protected:
    /// The name is that of the page in the stored state of the trees.
    SchemaTreePage(QWidget *parent, Manager &live, const char *name)
        : OptionsPage(parent)
        , SchemaEditorBase<T, FontStyleComboBox, Manager>(live)
        , m_live(live)
        , m_panel(new SchemaPanel(this))
        , m_propertyControl(create<Tree>("m_propertyControl"))
        , m_name(name)
    {
        this->setSchemeCombo(m_panel->schemeListCombo);
        this->m_saveButton = m_panel->renameCopyButton;
        this->m_deleteButton = m_panel->deleteButton;
        this->m_readOnlyCheckBox = m_panel->isReadOnlyCheckBox;
        connect(m_panel->renameCopyButton, &QPushButton::clicked, this, [this] { this->onSaveScheme(); });
        connect(m_panel->deleteButton, &QPushButton::clicked, this, [this] { this->onDeleteScheme(); });
        connect(m_panel->isReadOnlyCheckBox, &QCheckBox::clicked, this, [this] { this->onReadOnlyToggled(); });
        connect(m_panel->schemeListCombo, qOverload<int>(&QComboBox::currentIndexChanged), this,
                [this] { onSchemeChosen(); });
    }

    void setUp(QWidget *besideTree = nullptr)
    {
        constexpr int kSpacing = 12;
        auto *content = new QWidget(this);
        auto *layout = new QHBoxLayout(content);
        layout->setContentsMargins(0, 0, 0, 0);
        layout->setSpacing(kSpacing);
        layout->addWidget(m_propertyControl, 1);
        if (besideTree)
            layout->addWidget(besideTree, 1);
        layout->addWidget(m_panel);
        addWidget(content, 1);
        connect(m_propertyControl, &PropertyTree::edited, this, [this](int id) { onEdited(id); });
    }

    /// Lists the schemas and shows the current one, all in the present language.
    void showSchemas()
    {
        this->m_manager.retranslate(m_live);
        const bool first = m_propertyControl->topLevelItemCount() == 0;
        this->fillSchemeCombo(false);
        showSchema();
        if (first)
            restoreFolding(*m_propertyControl, m_name);
    }
    void showSchema()
    {
        if (this->schemas().current()) {
            const T schema = *this->schemas().current();
            applySchema(schema);
        }
    }
    /// For changes made in the tree, whose items are in use until then.
    void showSchemaLater()
    {
        if (!std::exchange(m_showPending, true))
            QMetaObject::invokeMethod(
                this,
                [this] {
                    m_showPending = false;
                    showSchema();
                },
                Qt::QueuedConnection);
    }

    /// The user has changed a value in the tree.
    virtual void onEdited(int id) = 0;
    /// The program takes over the schema, which has just become or stayed current in the live collection.
    virtual void commit(const T &schema) = 0;
    virtual void onSchemeChosen() { this->onComboSelectionChanged(false); }

    void notifySchemaChanged() override { SetModified(); }
    void applySchema(const T &schema) override { m_propertyControl->build(schema); }

    void resizeEvent(QResizeEvent *event) override
    {
        constexpr double kPanelShare = 0.2;
        OptionsPage::resizeEvent(event);
        m_panel->setFixedWidth(std::max(int(width() * kPanelShare), m_panel->minimumSizeHint().width()));
    }

    Manager &m_live;
    SchemaPanel *m_panel;
    Tree *m_propertyControl;

private:
    std::string m_name;
    bool m_showPending = false;
};

#pragma once

#include "schemaeditor/DeletionQuestion.h"
#include "schemaeditor/FontStyleComboBox.h"
#include "schemaeditor/SaveSchemaDialog.h"
#include "schemas/SchemaManager.h"

#include <QAbstractButton>
#include <QPointer>
#include <QSignalBlocker>

#include <algorithm>

/// Mixed into a window that lets the user choose and edit the schemas of one collection.
///
/// It works on a copy of the collection; the owner assigns schemas() to the live one when it commits. Shipped and
/// read-only schemas never change: the first edit makes a copy. Schemas are handed out as copies or for the length of a
/// call only, since whoever is notified may change the collection.
template <typename T, typename Combo = FontStyleComboBox, typename Manager = SchemaManager<T>>
class SchemaEditorBase
{
public:
    virtual ~SchemaEditorBase() = default;
    SchemaEditorBase(const SchemaEditorBase &) = delete;
    SchemaEditorBase &operator=(const SchemaEditorBase &) = delete;

    const Manager &schemas() const { return m_manager; }

    /// Puts edited content into the current schema and notifies. A protected schema is copied before: the copy becomes
    /// current, the combo shows it, and the answer is true. The owner, whose controls show the content already, need
    /// not apply it.
    bool storeEditedScheme(const T &edited);

protected:
    /// The combo may also come later, and go earlier than the editor.
    explicit SchemaEditorBase(const Manager &live, Combo *combo = nullptr)
        : m_manager(live)
        , m_combo(combo)
    {
    }

    void setSchemeCombo(Combo *combo) { m_combo = combo; }

    /// Lists the schemas anew. Without apply the current schema is only selected.
    virtual void fillSchemeCombo(bool apply);
    /// For the combo's currentIndexChanged. With force a schema is applied that is current already.
    void onComboSelectionChanged(bool force);

    // For the owner's buttons.
    void onSaveScheme();
    /// Asks first. False: it is still there.
    bool onDeleteScheme(bool allowLast = false);
    void onReadOnlyToggled();

    /// The content of the current schema, or its protection, has changed.
    virtual void notifySchemaChanged() = 0;
    /// The schema is current now: take it over. It lives during the call only.
    virtual void applySchema(const T &schema) = 0;
    virtual void onNoSchemaSelected() {}
    virtual std::string comboItemText(const std::string &displayName, const T &)
    {
        return Manager::kIsCategorized ? "  " + displayName : displayName;
    }
    /// To add data to an item.
    virtual void onSchemaItemAdded(int index, const std::string &name, const T &schema);
    virtual void updateSchemeControls(bool anySelected, bool canDelete, bool canChangeReadOnly, bool readOnly);

    Manager m_manager; ///< the working copy
    QPointer<Combo> m_combo;
    // Controls of the owner; each may be null.
    QPointer<QWidget> m_deleteButton;
    QPointer<QWidget> m_saveButton;
    QPointer<QAbstractButton> m_readOnlyCheckBox;
    bool m_categoryHeadingsSelectable = false;
    /// Otherwise the schemas and categories that the user has hidden are left out.
    bool m_showHiddenSchemas = true;

private:
    using Names = std::vector<std::string>;

    bool isListed(const std::string &name) const { return m_showHiddenSchemas || !m_manager.isHidden(name); }
    void addCategory(const std::string &category, const Names &names);
    void addSchemas(Names names);
    void addSchemaItem(const std::string &name);
    void skipHeading();
    void showCurrentState();

    bool m_applyPending = true; ///< the next selection applies the schema even if it stays the same
};

template <typename T, typename Combo, typename Manager>
bool SchemaEditorBase<T, Combo, Manager>::storeEditedScheme(const T &edited)
{
    const bool copied = m_manager.storeEditedCurrent(edited);
    if (copied)
        fillSchemeCombo(false);
    notifySchemaChanged();
    return copied;
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::fillSchemeCombo(bool apply)
{
    if (!m_combo)
        return;
    {
        const QSignalBlocker blocker(m_combo);
        m_combo->clear();
        if constexpr (Manager::kIsCategorized) {
            std::map<std::string, Names> categories;
            for (const auto &[name, schema] : m_manager.schemas())
                categories[m_manager.schemaCategoryOrDefault(schema)].push_back(name);
            for (const std::string &category : m_manager.categoryOrder()) {
                const auto found = categories.find(category);
                if (found == categories.end())
                    continue;
                addCategory(category, found->second);
                categories.erase(found);
            }
            for (const auto &[category, names] : categories)
                addCategory(category, names);
        } else {
            Names names;
            for (const auto &entry : m_manager.schemas())
                names.push_back(entry.first);
            addSchemas(names);
        }
        const int current =
            m_combo->findData(QString::fromStdString(m_manager.currentName()), FontStyleComboBox::NameRole);
        // A hidden schema stays in use until another is chosen: the combo names it without listing it.
        const bool isHidden = current < 0 && !apply && m_manager.current();
        m_combo->setPlaceholderText(isHidden ? QString::fromStdString(m_manager.displayName(m_manager.currentName()))
                                             : QString());
        m_combo->setCurrentIndex(isHidden || m_combo->count() == 0 ? -1 : std::max(0, current));
    }
    if (apply)
        onComboSelectionChanged(true);
    else
        showCurrentState();
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::addCategory(const std::string &category, const Names &names)
{
    if (!isListed(category) ||
        std::none_of(names.begin(), names.end(), [this](const std::string &name) { return isListed(name); }))
        return;
    const int index = m_combo->count();
    m_combo->addItem(QString::fromStdString(category));
    QFont italic = m_combo->font();
    italic.setItalic(true);
    m_combo->setItemData(index, italic, Qt::FontRole);
    m_combo->setItemData(index, true, FontStyleComboBox::CategoryRole);
    if (!m_categoryHeadingsSelectable)
        m_combo->setItemData(index, true, FontStyleComboBox::HeadingRole);
    addSchemas(names);
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::addSchemas(Names names)
{
    std::stable_sort(names.begin(), names.end(), [this](const std::string &a, const std::string &b) {
        return m_manager.displayName(a) < m_manager.displayName(b);
    });
    for (const std::string &name : names) {
        if (!Manager::kIsCategorized || isListed(name))
            addSchemaItem(name);
    }
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::addSchemaItem(const std::string &name)
{
    const T &schema = *m_manager.find(name);
    const int index = m_combo->count();
    m_combo->addItem(QString::fromStdString(comboItemText(m_manager.displayName(name), schema)));
    m_combo->setItemData(index, QString::fromStdString(name), FontStyleComboBox::NameRole);
    if (schema.readOnly) {
        QFont bold = m_combo->font();
        bold.setBold(true);
        m_combo->setItemData(index, bold, Qt::FontRole);
    }
    onSchemaItemAdded(index, name, schema);
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::onSchemaItemAdded(int index, const std::string &, const T &schema)
{
    if constexpr (Manager::kIsCategorized) {
        const std::string firstLine = schema.description.substr(0, schema.description.find_first_of("\t\n\r"));
        if (!firstLine.empty())
            m_combo->setItemData(index, QString::fromStdString(firstLine), FontStyleComboBox::DescriptionRole);
    }
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::updateSchemeControls(bool anySelected, bool canDelete, bool canChangeReadOnly,
                                                               bool readOnly)
{
    if (m_saveButton)
        m_saveButton->setEnabled(anySelected);
    if (m_deleteButton)
        m_deleteButton->setEnabled(canDelete);
    if (m_readOnlyCheckBox) {
        const QSignalBlocker blocker(m_readOnlyCheckBox);
        m_readOnlyCheckBox->setEnabled(canChangeReadOnly);
        m_readOnlyCheckBox->setChecked(readOnly);
    }
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::showCurrentState()
{
    if (const T *schema = m_manager.current())
        updateSchemeControls(true, !schema->readOnly && !schema->isDefault && m_manager.schemas().size() > 1,
                             !schema->isDefault, schema->readOnly || schema->isDefault);
    else
        updateSchemeControls(false, false, false, false);
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::skipHeading()
{
    const int index = m_combo->currentIndex();
    const auto isHeading = [this](int row) { return m_combo->itemData(row, FontStyleComboBox::HeadingRole).toBool(); };
    if (index < 0 || !isHeading(index))
        return;
    int row = index;
    while (row < m_combo->count() && isHeading(row))
        ++row;
    const QSignalBlocker blocker(m_combo);
    m_combo->setCurrentIndex(row < m_combo->count() ? row : -1);
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::onComboSelectionChanged(bool force)
{
    if (m_combo)
        skipHeading();
    if (!m_combo || m_combo->currentIndex() < 0 || m_manager.isEmpty()) {
        updateSchemeControls(false, false, false, false);
        onNoSchemaSelected();
        return;
    }
    const bool changed =
        m_manager.setCurrent(m_combo->currentData(FontStyleComboBox::NameRole).toString().toStdString());
    showCurrentState();
    if (!m_manager.current() || (!changed && !force && !m_applyPending))
        return;
    m_applyPending = false;
    // The owner may change the collection while it takes over the schema.
    const T schema = *m_manager.current();
    applySchema(schema);
    notifySchemaChanged();
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::onSaveScheme()
{
    if (!m_manager.current())
        return;
    const std::string name = m_manager.currentName();
    const T schema = *m_manager.current();
    SaveSchemaDialog::Request request;
    request.name = m_manager.displayName(name);
    request.allowsRename = !schema.readOnly && !schema.isDefault;
    if constexpr (Manager::kIsCategorized) {
        request.showsDescription = true;
        request.description = schema.description;
        request.category = m_manager.schemaCategoryOrDefault(schema);
    }
    SaveSchemaDialog dialog(request, m_combo ? m_combo->window() : nullptr);
    dialog.setCreatingNew(false);
    if (dialog.exec() != QDialog::Accepted)
        return;

    // The dialog ran the event loop.
    m_manager.setCurrent(name);
    std::string newName = dialog.schemaName().toStdString();
    const bool stored = dialog.saveAction() == SaveSchemaDialog::Copy ? m_manager.storeSchema(newName, schema, false)
                                                                      : m_manager.renameCurrent(newName);
    if (!stored)
        return;
    if constexpr (Manager::kIsCategorized) {
        m_manager.current()->description = dialog.schemaDescription().toStdString();
        // A text that nobody touched may stand for an automatic category, which follows the content and the language.
        const std::string category = dialog.category().trimmed().toStdString();
        if (category != request.category)
            m_manager.current()->category = category;
    }
    fillSchemeCombo(true);
}

template <typename T, typename Combo, typename Manager>
bool SchemaEditorBase<T, Combo, Manager>::onDeleteScheme(bool allowLast)
{
    const T *schema = m_manager.current();
    const std::string name = m_manager.currentName();
    if (!schema || schema->readOnly || schema->isDefault ||
        !mayDelete(QString::fromStdString(m_manager.displayName(name)), m_combo ? m_combo->window() : nullptr))
        return false;
    // The question ran the event loop.
    if (m_manager.currentName() != name || !m_manager.removeCurrent(allowLast))
        return false;
    fillSchemeCombo(true);
    return true;
}

template <typename T, typename Combo, typename Manager>
void SchemaEditorBase<T, Combo, Manager>::onReadOnlyToggled()
{
    T *const schema = m_manager.current();
    if (!schema || !m_readOnlyCheckBox)
        return;
    schema->readOnly = m_readOnlyCheckBox->isChecked() || schema->isDefault;
    fillSchemeCombo(true);
}

#include "colours/ColorGradientModel.h"
#include "profiles/ProfileList.h"
#include "schemaeditor/SchemaEditorBase.h"
#include "schemas/AmbitusData.h"

#include <QAbstractItemView>
#include <QApplication>
#include <QCheckBox>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QRadioButton>
#include <QTimer>
#include <QtTest>

namespace
{
constexpr char kRanges[] = "<AmbitusDataTable current='Alto'>"
                           "<AmbitusData name='Alto' category='B' isDefault='true' readOnly='true'/>"
                           "<AmbitusData name='zeta' category='B' isDefault='true' readOnly='true'/>"
                           "<AmbitusData name='Mine' category='A' description='First&#10;Second' isDefault='false' "
                           "readOnly='false'/>"
                           "<AmbitusData name='Loose' isDefault='false' readOnly='false'/>"
                           "<Hidden a='zeta'/><CategoryOrder a='B'/></AmbitusDataTable>";

class RangeEditor : public SchemaEditorBase<Options::AmbitusData, FontStyleComboBox, AmbitusDataSchemaManager>
{
public:
    explicit RangeEditor(const AmbitusDataSchemaManager &live)
        : SchemaEditorBase(live)
    {
        setSchemeCombo(&combo);
        m_saveButton = &save;
        m_deleteButton = &remove;
        m_readOnlyCheckBox = &readOnly;
        QObject::connect(&combo, qOverload<int>(&QComboBox::currentIndexChanged),
                         [this] { onComboSelectionChanged(false); });
        fillSchemeCombo(true);
    }

    void applySchema(const Options::AmbitusData &schema) override
    {
        // As the staff view does: the live collection comes back while a schema is applied.
        const AmbitusDataSchemaManager live = m_manager;
        m_manager = live;
        applied << schema.numTracks;
    }
    void notifySchemaChanged() override { ++notices; }

    using SchemaEditorBase::fillSchemeCombo;
    using SchemaEditorBase::m_showHiddenSchemas;
    using SchemaEditorBase::onDeleteScheme;
    using SchemaEditorBase::onReadOnlyToggled;
    using SchemaEditorBase::onSaveScheme;

    QStringList items() const
    {
        QStringList result;
        for (int i = 0; i < combo.count(); ++i)
            result << combo.itemText(i);
        return result;
    }
    void choose(const QString &name) { combo.setCurrentIndex(combo.findData(name, FontStyleComboBox::NameRole)); }

    FontStyleComboBox combo;
    QPushButton save, remove;
    QCheckBox readOnly;
    QList<int> applied;
    int notices = 0;
};

/// Answers the dialog that the call opens.
template <typename Answer>
void answering(Answer answer)
{
    QTimer::singleShot(0, [answer] {
        auto *dialog = qobject_cast<SaveSchemaDialog *>(QApplication::activeModalWidget());
        QVERIFY(dialog);
        answer(*dialog);
        dialog->accept();
    });
}

void answerQuestion(QMessageBox::StandardButton answer)
{
    QTimer::singleShot(0, [answer] {
        auto *box = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
        QVERIFY(box && box->text().contains("Mine1"));
        box->button(answer)->click();
    });
}

std::string textOf(const LoadableFromXML &object)
{
    std::string text;
    object.saveToString(text);
    return text;
}
} // namespace

class SchemaEditorTest : public QObject
{
    Q_OBJECT

private slots:
    void init() { m_live.loadFromString(kRanges); }
    void listsSchemasByCategory();
    void firstEditCopiesAShippedSchema();
    void savesRenamesAndDeletes();
    void saveDialogOffersWhatIsPossible();
    void popupShowsHeadingsWithoutHighlight();
    void profileListNamesTheLiveProfile();

private:
    AmbitusDataSchemaManager m_live;
};

void SchemaEditorTest::listsSchemasByCategory()
{
    RangeEditor editor(m_live);
    QCOMPARE(editor.items(), QStringList({"B", "  Alto", "  zeta", "A", "  Mine", "uncategorized", "  Loose"}));
    QCOMPARE(editor.combo.itemData(4, FontStyleComboBox::DescriptionRole).toString(), QString("First"));
    QVERIFY(!editor.remove.isEnabled() && editor.readOnly.isChecked() && !editor.readOnly.isEnabled());
    QCOMPARE(editor.applied.size(), 1);

    // A heading gives way to the schema below it, which is applied once.
    editor.combo.setCurrentIndex(3);
    QCOMPARE(editor.combo.currentText(), QString("  Mine"));
    QCOMPARE(editor.applied.size(), 2);
    QVERIFY(editor.remove.isEnabled());

    editor.m_showHiddenSchemas = false;
    editor.fillSchemeCombo(false);
    QCOMPARE(editor.items().size(), 6);
    QCOMPARE(editor.applied.size(), 2);

    // One that is in use stays so when it is hidden.
    m_live = editor.schemas();
    m_live.setVisible("Mine", false);
    RangeEditor other(m_live);
    other.m_showHiddenSchemas = false;
    other.fillSchemeCombo(false);
    QVERIFY(!other.items().contains("  Mine"));
    QCOMPARE(other.combo.currentIndex(), -1);
    QCOMPARE(other.combo.placeholderText(), QString("Mine"));
    QCOMPARE(other.schemas().currentName(), std::string("Mine"));
}

void SchemaEditorTest::firstEditCopiesAShippedSchema()
{
    const std::string before = textOf(*m_live.find("Alto"));
    RangeEditor editor(m_live);
    Options::AmbitusData edited = *editor.schemas().current();
    edited.numTracks = 7;
    QVERIFY(editor.storeEditedScheme(edited));
    QCOMPARE(editor.combo.currentText(), QString("  Alto1"));
    QVERIFY(editor.remove.isEnabled());
    edited.numTracks = 8;
    QVERIFY(!editor.storeEditedScheme(edited));
    QCOMPARE(editor.notices, 3);

    m_live = editor.schemas();
    QCOMPARE(textOf(*m_live.find("Alto")), before);
    QCOMPARE(m_live.current()->numTracks, 8);
}

void SchemaEditorTest::savesRenamesAndDeletes()
{
    RangeEditor editor(m_live);
    answering([](SaveSchemaDialog &dialog) {
        QVERIFY(!dialog.findChild<QRadioButton *>("m_renameAction"));
        dialog.findChild<QLineEdit *>("m_category")->setText("New");
    });
    editor.onSaveScheme();
    QCOMPARE(editor.schemas().currentName(), std::string("Alto1"));
    QVERIFY(editor.items().contains("New"));

    answering([](SaveSchemaDialog &dialog) { dialog.findChild<QLineEdit *>("m_schemaName")->setText("Mine"); });
    editor.onSaveScheme();
    QCOMPARE(editor.schemas().currentName(), std::string("Mine1"));
    QVERIFY(!editor.schemas().find("Alto1"));

    editor.readOnly.click();
    editor.onReadOnlyToggled();
    QVERIFY(!editor.remove.isEnabled());
    editor.onDeleteScheme();
    QVERIFY(editor.schemas().find("Mine1"));
    editor.readOnly.click();
    editor.onReadOnlyToggled();
    answerQuestion(QMessageBox::No);
    editor.onDeleteScheme();
    QVERIFY(editor.schemas().find("Mine1"));
    answerQuestion(QMessageBox::Yes);
    editor.onDeleteScheme();
    QVERIFY(!editor.schemas().find("Mine1"));
    QCOMPARE(editor.combo.currentText(), QString("  Mine"));
}

void SchemaEditorTest::saveDialogOffersWhatIsPossible()
{
    SaveSchemaDialog::Request request;
    request.name = "Name";
    SaveSchemaDialog copying(request, nullptr);
    QCOMPARE(copying.saveAction(), SaveSchemaDialog::Copy);
    QVERIFY(!copying.overwriteExisting());
    QVERIFY(copying.category().isEmpty());

    request.allowsRename = request.offersOverwrite = true;
    SaveSchemaDialog renaming(request, nullptr);
    QCOMPARE(renaming.saveAction(), SaveSchemaDialog::Rename);
    QVERIFY(renaming.overwriteExisting());
    renaming.findChild<QRadioButton *>("m_copyAction")->click();
    QCOMPARE(renaming.saveAction(), SaveSchemaDialog::Copy);
}

void SchemaEditorTest::popupShowsHeadingsWithoutHighlight()
{
    struct Combo : FontStyleComboBox {
        void onItemHighlighted(int row) override { highlighted = row; }
        int highlighted = -1;
    } combo;
    combo.addItem("Heading");
    combo.setItemData(0, true, FontStyleComboBox::HeadingRole);
    combo.addItem("Item");
    combo.setItemData(1, QString(60, 'x'), FontStyleComboBox::DescriptionRole);
    combo.show();
    combo.showPopup();
    QVERIFY(combo.view()->width() > 60 * combo.fontMetrics().horizontalAdvance('x'));
    combo.view()->grab();
    QCOMPARE(combo.highlighted, -1);
    combo.view()->setCurrentIndex(combo.model()->index(1, 0));
    combo.view()->grab();
    QCOMPARE(combo.highlighted, 1);
}

void SchemaEditorTest::profileListNamesTheLiveProfile()
{
    FontStyleComboBox combo;
    settingsSchemas().loadFromString("<SettingsSchemaTable/>");
    const ProfileList empty(&combo);
    QCOMPARE(combo.count(), 1);
    QVERIFY(!ProfileList::schemaAtCurrentIndex(&combo));

    std::string name = "Lesson";
    settingsSchemas().storeSchema(name, SettingsSchema(), false);
    const ProfileList filled(&combo);
    QCOMPARE(combo.itemText(0), QString("Settings Profiles"));
    combo.setCurrentIndex(2);
    QCOMPARE(ProfileList::schemaAtCurrentIndex(&combo), settingsSchemas().find("Lesson"));
    combo.setCurrentIndex(1);
    QVERIFY(!ProfileList::schemaAtCurrentIndex(&combo));
}

QTEST_MAIN(SchemaEditorTest)
#include "SchemaEditorTest.moc"

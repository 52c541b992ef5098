/*
 * Runs the whole program with its main window and checks the toolbars through real commands,
 * widgets and key presses. The tests share one window and one document and run in the order of
 * their declaration, so several of them put back what they changed. Toolbars are destroyed and
 * built anew when options or the full screen state change; therefore widgets are looked up again
 * rather than kept across a rebuild.
 */
#include "support/TestProgram.h"

#include "commands/CommandIds.h"
#include "devices/DeviceOptionsManager.h"
#include "history/CommandHistory.h"
#include "notes/LinLogConverter.h"
#include "schemas/SchemaManager.h"
#include "schemas/SettingsSchema.h"
#include "sliders/SliderData.h"
#include "toolbars/DisplayRangeSlider.h"
#include "toolbars/FrequencyRangeTools.h"
#include "toolbars/LevelMeterSlider.h"
#include "toolbars/ProfileSelector.h"
#include "toolbars/SliderCountEdit.h"
#include "widgets/UndoRedoMenu.h"

#include <QListWidget>
#include <QToolBar>
#include <QToolButton>

namespace
{
// Filled in by runProgramTest(), which gets it from main(); null before that.
TestProgram *program = nullptr;

/// Without those that are about to be deleted.
QList<QToolBar *> bars()
{
    // deleteLater() only posts an event, and until that is handled findChildren() still finds the
    // old toolbars. Sending the events here makes the counts exact.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    return program->window->findChildren<QToolBar *>();
}

template <typename Control>
Control *control()
{
    // The first widget of this type, or null if there is none, for instance while the toolbars are
    // gone.
    return program->window->findChild<Control *>();
}
} // namespace

class ToolbarsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void cleanupTestCase() { program->close(); }

    void rowsStayApartAfterOtherToolbars();
    void widerWindowNeedsNoArrow();
    void fullScreenLeavesTheKeyboardToTheDocuments();
    void brightnessKeepsWhatItCannotShow();
    void countFixesTheSliders();
    void refreshLeavesTypedTextAlone();
    void undoListsTheSteps();
    void volumeCommandsStopAtTheEnds();
    void meterShowsTheChosenRange();
    void rebuildLeavesNothingBehind();
    void profileEndsFullScreen();

private:
    QTemporaryDir m_folder;
};

void ToolbarsTest::initTestCase()
{
    // The state of a bare main window knows none of the program's toolbars. It is stored before
    // show() so that the window can meet it at its start.
    QSettings().setValue("mainwindow/savestate", QMainWindow().saveState());
    program->show();
    const QString sound = m_folder.filePath("a.wav");
    writeSine(sound, 1, 440);
    QVERIFY(program->window->openDocument(sound));
}

void ToolbarsTest::rowsStayApartAfterOtherToolbars()
{
    QCOMPARE(bars().size(), 2);
    // The layout settles only after events are processed, hence the waiting.
    QTRY_VERIFY(bars()[1]->y() > bars()[0]->y());
}

void ToolbarsTest::widerWindowNeedsNoArrow()
{
    QWidget &window = *program->window;
    // A maximized or full screen window would not take the new size.
    window.showNormal();
    window.resize(700, 600);
    // The name Qt gives to the arrow of a toolbar that has too little room.
    auto *arrow = bars()[1]->findChild<QToolButton *>("qt_toolbar_ext_button");
    QTRY_VERIFY(arrow->isVisible());
    arrow->click();
    QTRY_VERIFY(bars()[1]->height() > bars()[0]->height());
    window.resize(1500, 600);
    // The row was opened by the click above; with enough width the arrow must disappear even so.
    QTRY_VERIFY(!arrow->isVisible());
}

void ToolbarsTest::fullScreenLeavesTheKeyboardToTheDocuments()
{
    program->trigger(ID_VIEW_VOWELCHART); // has fields that would take it
    control<SliderCountEdit>()->spinBox()->setFocus();
    program->trigger(ID_VIEW_FULLSCREEN);
    QTRY_VERIFY(program->window->isFullScreen());
    // findChildren() also lists hidden widgets, so 0 means the toolbars are gone and not just
    // hidden.
    QCOMPARE(bars().size(), 0);
    // The field that had the focus went with its toolbar. The focus must not pass on to a field of
    // the vowel chart, where keys would be taken as text.
    QCOMPARE(program->window->focusWidget(), program->window.get());
    program->trigger(ID_VIEW_FULLSCREEN);
    QTRY_VERIFY(!program->window->isFullScreen());
    // Toggles the chart back for the tests that follow.
    program->trigger(ID_VIEW_VOWELCHART);
}

void ToolbarsTest::brightnessKeepsWhatItCannotShow()
{
    Options::SorvaneGraphOptions &options = program->engine.getOptions();
    auto *brightness = control<DisplayRangeSlider>();
    options.analyzerData.setColorMapTop(-20.5);
    options.notifyOutputZoomChanged();
    // The slider has whole steps and the opposite sign. Showing -20.5 as 20 must not write the
    // rounded value back to the options; only a change made by the user may do that.
    QCOMPARE(brightness->value(), 20);
    QCOMPARE(options.analyzerData.colorMapTop, -20.5);
    brightness->setValue(30);
    QCOMPARE(options.analyzerData.colorMapTop, -30.0);
    QVERIFY(brightness->toolTip().contains("-30 dB"));
}

void ToolbarsTest::countFixesTheSliders()
{
    program->session().setTemporalSliders(false, false);
    program->window->updateActions();
    // Changing the count also fixes the sliders, and both belong to one step: a single undo makes
    // them temporal again.
    control<SliderCountEdit>()->spinBox()->setValue(3);
    const SliderData &sliders = program->engine.getCurrentSliderData();
    QVERIFY(!sliders.isTemporal());
    QCOMPARE(sliders.numSliders(), 3);
    QVERIFY(program->window->action(ID_TOOLBAR_FIXSLIDERSONSCREEN)->isChecked());
    program->trigger(ID_EDIT_UNDO);
    QVERIFY(sliders.isTemporal());
    program->trigger(ID_EDIT_REDO);

    program->session().setClean();
    control<SliderCountEdit>()->spinBox()->setValue(2);
    QVERIFY(!program->session().isClean()); // Else it couldn't be saved.

    // The field still has the keyboard.
    QVERIFY(program->activate());
    control<SliderCountEdit>()->spinBox()->setFocus();
    // A text field has an undo of its own for Ctrl+Z. Here the keys must reach the program's undo,
    // which takes back the count of 2.
    QTest::keyClick(control<SliderCountEdit>()->spinBox(), Qt::Key_Z, Qt::ControlModifier);
    QVERIFY(sliders.numSliders() != 2);
}

void ToolbarsTest::refreshLeavesTypedTextAlone()
{
    const LinLogConverter &scale = program->engine.getFrequencyScale();
    QDoubleSpinBox *field = nullptr;
    for (auto *spin : program->window->findChildren<NumericEditSpinBox *>()) {
        // Several fields show Hz; a value below 1000 picks the lower end of the range.
        if (spin->suffix().contains("Hz") && spin->value() < 1000)
            field = spin;
    }
    QVERIFY(field);
    QVERIFY(program->activate());
    field->setFocus();
    field->selectAll();
    QTest::keyClicks(field, "150");
    // A refresh while the user types. If it wrote the old value into the field, Return would
    // commit that instead of 150.
    program->window->updateActions();
    QTest::keyClick(field, Qt::Key_Return);
    QCOMPARE(scale.requiredMin, 150.0);
    // The keys belong to the documents again.
    QVERIFY(!field->hasFocus());
    field->setFocus();
    field->selectAll();
    QTest::keyClicks(field, "90");
    QTest::keyClick(field, Qt::Key_Escape);
    QVERIFY(!field->hasFocus());
    // Escape drops the typed 90, shows the value in force again and leaves the scale alone.
    QCOMPARE(field->text(), QString("150 Hz"));
    QCOMPARE(scale.requiredMin, 150.0);
}

void ToolbarsTest::undoListsTheSteps()
{
    auto *menu = control<UndoRedoMenu>();
    const QAction *undo = menu->menuAction();
    // Steps of earlier tests would otherwise be listed too.
    program->session().getCommandHistory()->clear();
    const int length = program->length();
    program->trigger(ID_EDIT_SELECT_ALL);
    program->trigger(ID_EDIT_CUT);
    QVERIFY(undo->isEnabled());
    auto *steps = menu->findChild<QListWidget *>();
    // Selecting is no step of its own, so only the cut is listed.
    QCOMPARE(steps->count(), 1);
    // A long step is not cut.
    steps->addItem(QString(60, 'm'));
    // Emitted by hand to make the list adapt its width without opening the menu.
    emit menu->aboutToShow();
    QVERIFY(steps->width() > steps->sizeHintForColumn(0));
    emit steps->itemClicked(steps->item(0));
    // Clicking the step undid the cut, so later tests have the full sound again.
    QCOMPARE(program->length(), length);
    QVERIFY(!undo->isEnabled());
}

void ToolbarsTest::volumeCommandsStopAtTheEnds()
{
    const float &volume = program->engine.getDeviceOptionsManager().playbackVolume;
    program->engine.setPlaybackVolume(0.98f);
    program->trigger(ID_VOLUME_INCREASEOUTPUT);
    // 0.98 plus a step of 0.05 would be 1.03, so the volume stops at 1.
    QCOMPARE(volume, 1.0f);
    program->trigger(ID_VOLUME_DECREASEOUTPUT);
    // The step down starts from 1 and not from an overshot value.
    QCOMPARE(volume, 0.95f);
}

void ToolbarsTest::meterShowsTheChosenRange()
{
    auto *meter = control<LevelMeterSlider>();
    meter->setEnabled(false); // without a handle that would cover the level
    Options::SorvaneGraphOptions &options = program->engine.getOptions();
    const auto isLit = [&](int rangeDb) {
        options.levelMeterRange = rangeDb;
        options.notifyOptionsChanged();
        // A level of 0.1 is -20 dB. With a range of 60 dB the bar fills 40 / 60 of the width and
        // covers the pixel at one third; with 25 dB it fills just 5 / 25 and does not.
        meter->inputLevelChanged(0.1f, 0.1f);
        const QColor color = meter->grab().toImage().pixelColor(meter->width() / 3, meter->height() / 2);
        return color.green() > color.red() + 20;
    };
    QVERIFY(isLit(60));
    QVERIFY(!isLit(25));
    // Back to the first range, which shows that the meter follows changes in both directions.
    QVERIFY(isLit(60));
}

void ToolbarsTest::rebuildLeavesNothingBehind()
{
    const int rows = bars().size();
    QCOMPARE(rows, 2);
    const int height = bars().first()->height();
    program->engine.getOptions().toolbarIconSize = 4;
    program->window->updateActions();
    QCOMPARE(bars().size(), rows);
    QTRY_VERIFY(bars().first()->height() > height);
    // bars() has already removed the old toolbars above, so a second meter would be one that the
    // rebuild left behind.
    QCOMPARE(program->window->findChildren<LevelMeterSlider *>().size(), 1);
    QTRY_VERIFY(bars()[1]->y() != bars()[0]->y());
    program->engine.getOptions().toolbarIconSize = 2;
    program->window->updateActions();
}

/// The profile was stored in a window: the menus must not stay hidden.
void ToolbarsTest::profileEndsFullScreen()
{
    SettingsSchema profile;
    // One bit for each part of the settings, at the position of its enumerator.
    profile.included = 1 << SettingsSchema::InnerWindowLayout | 1 << SettingsSchema::Toolbars;
    program->application.storeSettingsInSchema(profile);
    std::string name = "Mine";
    settingsSchemas().storeSchema(name, profile, true);
    program->trigger(ID_VIEW_FULLSCREEN);
    QTRY_VERIFY(program->window->isFullScreen());
    QVERIFY(bars().isEmpty());

    program->application.applySettingsSchema(*settingsSchemas().find("Mine"));
    QTRY_VERIFY(!program->window->isFullScreen());
    QCOMPARE(bars().size(), 2);
    auto *selector = control<ProfileSelector>();
    // Place 0 belongs to an entry that is not this profile.
    QVERIFY(selector->findText("Mine", Qt::MatchContains) > 0);
    // Chosen there, it rebuilds the toolbars, and the selector with them.
    selector->setCurrentIndex(selector->findText("Mine", Qt::MatchContains));
    // setCurrentIndex() does not emit activated(), which Qt reserves for a choice by the user. The
    // slot rebuilds the toolbars, so the selector pointer must not be used after this line.
    emit selector->activated(selector->currentIndex());
    QCOMPARE(bars().size(), 2);
    // Looked up anew; the new selector starts at its first entry.
    QCOMPARE(control<ProfileSelector>()->currentIndex(), 0);
}

int main(int argc, char *argv[])
{
    return runProgramTest<ToolbarsTest>(argc, argv, program);
}

#include "ToolbarsTest.moc"

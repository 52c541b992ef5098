/*
 * Drives the options dialog of a running program through its own widgets and checks what reaches
 * the options, devices, note tables and sliders. A test typically builds an OptionsSheet at a page
 * number, finds a control by object name, operates it and compares the live data, after the page
 * has applied the edit by itself or after the sheet was closed. Program and settings are shared by
 * the tests, which Qt Test runs in the order of declaration, so what one leaves behind is where
 * the next begins. Modal boxes are answered by timers started before the call that opens the box.
 */
#include "optionsdialog/OptionsSheet.h"

#include "colours/FontAndColorSchema.h"
#include "devices/DeviceOptionsManager.h"
#include "foundation/Paths.h"
#include "history/CommandHistory.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "optionframe/OptionsPage.h"
#include "optionpages/MidiInstrumentCombo.h"
#include "options/OptionListeners.h"
#include "optionsdialog/OptionsSelectorWnd.h"
#include "schemas/SchemaManager.h"
#include "sliders/SliderData.h"
#include "support/TestProgram.h"
#include "texts/LanguageManager.h"

#include <QCheckBox>
#include <QColorDialog>
#include <QDoubleSpinBox>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QScrollArea>
#include <QScrollBar>
#include <QStackedWidget>
#include <QWheelEvent>

namespace
{
// Null until main hands it to runProgramTest. UpdateCounter, storedOptions() and the tests
// dereference it without a check, so they need that call to have begun.
TestProgram *program;

// Registers itself for as long as it lives. The listener list gets the bare this pointer, so the
// destructor has to take it out again before the object goes.
struct UpdateCounter : Options::OptionsChangeListener {
    UpdateCounter() { program->engine.getOptions().optionsChangeListeners.add(this); }
    ~UpdateCounter() { program->engine.getOptions().optionsChangeListeners.remove(this); }
    void onOptionsChanged() override { ++count; }
    int count = 0;
};

// Joins both records, so that a single comparison notices a difference in the options or in the
// devices.
std::string storedOptions()
{
    std::string options;
    std::string devices;
    program->engine.getOptions().saveToString(options);
    program->engine.getDeviceOptionsManager().saveToString(devices);
    return options + devices;
}

// Searches the whole tree below the sheet, so it also reaches controls on pages that aren't
// current. It returns null when name or type doesn't match, and the tests use the result
// unchecked: a control renamed in the dialog must be renamed here too.
template <class Control>
Control *find(const OptionsSheet &sheet, const char *name)
{
    return sheet.findChild<Control *>(name);
}
} // namespace

class OptionsDialogTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void lookingChangesNothing();
    void changeActsWhileOpen();
    void everyWayOfClosingApplies_data();
    void everyWayOfClosingApplies();
    void halfTypedFolderIsNotTaken();
    void missingFolderKeepsDialogOpen();
    void resetAsksFirst();
    void refillKeepsWaitingChoice();
    void resolutionsFollowSampleRate();
    void pitchBufferIsTheDetectors();
    void instrumentList_data();
    void instrumentList();
    void viewsFollowAtOnce();
    void sharedPianoIsTickedForBothViews();
    void colorGoesToItsPage();
    void sliderLayoutAndCount();
    void sliderChoicesOutlastBlankDocument();
    void programOptionsLeaveFileClean();
    void snapping_data();
    void snapping();
    void noteNaming();
    void concertPitchKeepsRange();
    void changeFromElsewhereIsShown();
    void pitchBufferIsTheOneInUse();
    void fitsSmallScreens();
    void wheelChangesNothingOnLongPages();
    void longerTextsCutNoPages();
    void tabKeyGoesDownwards();
    void takeGoesOn();

private:
    // Holds voice.wav, which a later test opens a second time, and also serves as a recording
    // folder that exists. The directory is deleted together with the test object.
    QTemporaryDir m_folder;
};

void OptionsDialogTest::initTestCase()
{
    program->show();
    const QString path = m_folder.filePath("voice.wav");
    // 8000 is the sample rate. The resolutions and pitch buffer sizes expected further down are
    // calculated from it, so another rate here would change those numbers.
    writeSine(path, 3, 220, 8000);
    QVERIFY(program->window->openDocument(path));
    QTRY_VERIFY(program->length() > 0);
    // The dialog finishes the search for devices.
    program->engine.waitForDevices();
}

void OptionsDialogTest::lookingChangesNothing()
{
    // The sheet opens at page 0 and the walk through the list ends at row 0. With 0 stored before
    // the snapshot, remembering the last page can't show up as a difference.
    program->engine.getOptions().lastOptionsPage = 0;
    // Lets events that are already queued run first, so that their effects aren't blamed on the
    // dialog.
    QTest::qWait(0);
    const std::string before = storedOptions();
    UpdateCounter updates;
    {
        OptionsSheet sheet(program->window.get(), 0);
        sheet.show();
        QVERIFY(QTest::qWaitForWindowExposed(&sheet));
        auto *selector = sheet.findChild<OptionsSelectorWnd *>();
        // Goes backwards through the list so that row 0 is the last one selected. Each page gets
        // its turn as the current page, because filling or showing it could already count as an
        // edit.
        for (int row = selector->count() - 1; row >= 0; --row) {
            selector->setCurrentRow(row);
            QCoreApplication::processEvents();
        }
        for (const OptionsPage *page : sheet.findChildren<OptionsPage *>())
            QVERIFY2(!page->isModified(), page->metaObject()->className());
        QVERIFY(sheet.close());
    }
    // The sheet is destroyed by now. Changes it may have queued get their chance to arrive before
    // the options are compared and the updates counted.
    QCoreApplication::processEvents();
    QCOMPARE(storedOptions(), before);
    QCOMPARE(updates.count, 0);
    QVERIFY(program->session().isClean());
}

void OptionsDialogTest::changeActsWhileOpen()
{
    // A reference into the live options, so the comparisons below see the moment at which the page
    // writes the value.
    bool &hover = program->engine.getOptions().enableHoverCursor;
    OptionsSheet sheet(nullptr, 13);
    const bool before = hover;
    find<QCheckBox>(sheet, "m_enableHover")->click();
    // Directly after the click the option still has its old value. The page applies the edit a
    // little later from the event loop, which QTRY_COMPARE keeps running, and the sheet stays open
    // all the while.
    QCOMPARE(hover, before);
    QTRY_COMPARE(hover, !before);
    QVERIFY(!sheet.currentPage()->isModified());
}

void OptionsDialogTest::everyWayOfClosingApplies_data()
{
    QTest::addColumn<bool>("withEscape");
    QTest::newRow("window button") << false;
    QTest::newRow("Escape") << true;
}

/// Edits younger than the delay, and a number that is still being typed.
void OptionsDialogTest::everyWayOfClosingApplies()
{
    QFETCH(bool, withEscape);
    const Options::AnalyzerData &live = program->engine.getOptions().analyzerData;
    // The rows need different numbers: with the same one, the second row would find the value that
    // the first had stored and the check before closing would fail.
    const double wanted = withEscape ? 80 : 90;
    OptionsSheet sheet(nullptr, 3);
    sheet.show();
    // Keyboard focus needs an active window, so being exposed isn't enough here.
    QVERIFY(QTest::qWaitForWindowActive(&sheet));
    auto *box = find<QWidget>(sheet, "m_lowestFrequency")->findChild<QDoubleSpinBox *>();
    box->setFocus();
    box->selectAll();
    QTest::keyClicks(box, QString::number(wanted));
    // Makes sure that the number is still waiting. Otherwise the test would pass without closing
    // having applied anything.
    QVERIFY(live.lowestFrequency != wanted);
    if (withEscape)
        QTest::keyClick(&sheet, Qt::Key_Escape);
    else
        sheet.close();
    QVERIFY(!sheet.isVisible());
    QCOMPARE(live.lowestFrequency, wanted);
}

void OptionsDialogTest::halfTypedFolderIsNotTaken()
{
    const std::string &folder = program->engine.getDeviceOptionsManager().recordingTempFolder;
    const std::string before = folder;
    OptionsSheet sheet(nullptr, 1);
    auto *edit = find<QLineEdit>(sheet, "m_tempFolderControl");
    // The page is taken to be two levels above the edit field. If the layout gets another
    // container in between, the cast gives null and the next line reports it.
    OptionsPage *const page = qobject_cast<OptionsPage *>(edit->parentWidget()->parentWidget());
    QVERIFY(page);
    edit->setText(m_folder.path() + "/not yet");
    // The page stops being modified once it has dealt with the waiting edit, whether it took the
    // folder or not. That is why the folder is compared separately: this path doesn't exist, so
    // the old one stays.
    QTRY_VERIFY(!page->isModified());
    QCOMPARE(folder, before);
    edit->setText(m_folder.path());
    QTRY_VERIFY(!page->isModified());
    // The stored path ends with a slash although the typed one didn't.
    QCOMPARE(folder, m_folder.path().toStdString() + "/");
    // Not beside the program.
    QVERIFY(QDir::home().mkdir("takes"));
    // A relative name is resolved against the home directory. The folder must exist to be
    // accepted, and mkdir returns false for one that is already there, so the home directory must
    // not contain "takes" beforehand.
    edit->setText("takes");
    QTRY_VERIFY(!page->isModified());
    QCOMPARE(folder, QDir::home().filePath("takes/").toStdString());
    edit->clear();
    // clear() changes the text without ending the edit, so the signal is sent by hand. The empty
    // field then shows the lasting default folder.
    emit edit->editingFinished();
    QCOMPARE(edit->text().toStdString(), lastingTempFolderPath());
}

void OptionsDialogTest::missingFolderKeepsDialogOpen()
{
    // Opens at another page than the one with the folder, so that the jump to "Recording" after a
    // refusal can be seen.
    OptionsSheet sheet(nullptr, 13);
    sheet.show();
    const QString missing = m_folder.path() + "/a/b";
    const std::string &folder = program->engine.getDeviceOptionsManager().recordingTempFolder;
    auto *edit = find<QLineEdit>(sheet, "m_tempFolderControl");
    edit->setText(missing);
    const auto closeAndAnswer = [&](QMessageBox::StandardButton answer) {
        // The question blocks inside close(), so the answer has to be queued first. The timer
        // fires in the event loop of the message box, finds the box as the active modal widget and
        // presses the button.
        QTimer::singleShot(0, this, [answer] {
            auto *box = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
            QVERIFY(box);
            box->button(answer)->click();
        });
        return sheet.close();
    };
    // No makes close() return false: the sheet stays visible, the folder isn't created, and the
    // field returns to the folder in force. The missing path therefore has to be entered again
    // before Yes is tried.
    QVERIFY(!closeAndAnswer(QMessageBox::No));
    QVERIFY(sheet.isVisible());
    QCOMPARE(sheet.currentPage()->windowTitle(), QString("Recording"));
    QVERIFY(!QFileInfo::exists(missing));
    QCOMPARE(edit->text().toStdString(), folder);
    edit->setText(missing);
    QVERIFY(closeAndAnswer(QMessageBox::Yes));
    QCOMPARE(folder, missing.toStdString() + "/");
}

void OptionsDialogTest::resetAsksFirst()
{
    Options::AnalyzerData &data = program->engine.getOptions().analyzerData;
    // exchange() stores 70 and hands back the old value for the end of the test. 70 serves as a
    // mark that a reset is expected to replace.
    const double before = std::exchange(data.lowestFrequency, 70);
    // No comes first, because it leaves the 70 in place that the round with Yes needs.
    for (const auto answer : {QMessageBox::No, QMessageBox::Yes}) {
        OptionsSheet sheet(nullptr, 3);
        QTimer::singleShot(0, this, [answer] {
            auto *box = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
            QVERIFY(box);
            box->button(answer)->click();
        });
        find<QAbstractButton>(sheet, "m_defaultSettingsButton")->click();
        sheet.close();
        // One comparison covers both rounds: after No the value is still 70 and both sides are
        // true, after Yes it has changed and both are false.
        QCOMPARE(data.lowestFrequency == 70, answer == QMessageBox::No);
    }
    data.lowestFrequency = before;
}

/// Devices that come and go must not undo what the user has just chosen.
void OptionsDialogTest::refillKeepsWaitingChoice()
{
    DeviceOptionsManager &devices = program->engine.getDeviceOptionsManager();
    OptionsSheet sheet(nullptr, 1);
    auto *rates = find<QComboBox>(sheet, "m_inputSamplingRate");
    const int index = rates->findText("48000");
    // The index must differ from the current one, or nothing would be waiting when the lists are
    // refilled.
    QVERIFY(index >= 0 && index != rates->currentIndex());
    rates->setCurrentIndex(index);
    devices.inputDevices.push_back(std::make_unique<DeviceInfo>());
    devices.inputDevices.back()->name = "New microphone";
    // Has the lists filled again while the new rate is still waiting. The invented device must
    // appear after the first entry, and the rate must keep its index.
    sheet.deviceChanged();
    QVERIFY(find<QComboBox>(sheet, "m_inputSources")->findText("New microphone") > 0);
    QCOMPARE(rates->currentIndex(), index);
    // The invented device goes before the event loop runs again, so the page applies the rate to
    // the real list of devices.
    devices.inputDevices.pop_back();
    QTRY_COMPARE(devices.inputSamplingRate2, 48000);
}

void OptionsDialogTest::resolutionsFollowSampleRate()
{
    OptionsSheet sheet(nullptr, 3);
    auto *coarse = find<QComboBox>(sheet, "m_frequencyResolution");
    auto *fine = find<QComboBox>(sheet, "m_frequencyResolutionHD");
    // The open file has 8000 Hz.
    QCOMPARE(coarse->itemText(coarse->findData(8192)), QString("0.98 Hz"));
    // The resolution is the sample rate divided by the number of points, shown with two
    // significant digits: 8000 / 4096 = 1.953 gives "2.0 Hz", and 8000 / 8192 = 0.977 gives "0.98
    // Hz".
    QCOMPARE(coarse->itemText(coarse->findData(4096)), QString("2.0 Hz"));
    coarse->setCurrentIndex(coarse->findData(1024));
    // 512 is accepted although the coarse list has 1024. It is the next change of the coarse list,
    // to 2048, that takes the fine one along, and closing stores that 2048.
    fine->setCurrentIndex(fine->findData(512));
    QCOMPARE(fine->currentData().toInt(), 512);
    coarse->setCurrentIndex(coarse->findData(2048));
    QCOMPARE(fine->currentData().toInt(), 2048);
    QVERIFY(sheet.close());
    QCOMPARE(program->engine.getOptions().analyzerData.numPointsPerHDTransform, 2048);
}

/// Few updates a second would take a longer buffer than the analyzer reads. At 8000 Hz it reads 672 samples.
void OptionsDialogTest::pitchBufferIsTheDetectors()
{
    OptionsSheet sheet(nullptr, 3);
    auto *updates = find<QWidget>(sheet, "m_pitchUpdatesPerSecondCtrl")->findChild<QDoubleSpinBox *>();
    const double before = updates->value();
    // 10 updates a second leave 8000 / 10 = 800 samples for each, more than the 672 that are read.
    // The label has to name 512, the largest power of two within 672.
    updates->setValue(10);
    const QString text = find<QLabel>(sheet, "m_pitchSamplesPerBuffer")->text();
    QVERIFY2(text.contains("512"), qPrintable(text));
    updates->setValue(before);
}

void OptionsDialogTest::instrumentList_data()
{
    QTest::addColumn<int>("program");
    QTest::addColumn<QString>("name");
    // -1 stands for the sine wave, which isn't a MIDI program. 0 and 127 are the ends of the MIDI
    // range, and 8 begins the second family, where a heading counted wrongly would shift the name.
    QTest::newRow("sine") << -1 << "Pure Sine Wave";
    QTest::newRow("first") << 0 << "Acoustic Grand Piano";
    QTest::newRow("first of a family") << 8 << "Celesta";
    QTest::newRow("last") << 127 << "Gunshot";
}

void OptionsDialogTest::instrumentList()
{
    // This local number hides the global program pointer within the test.
    QFETCH(int, program);
    QFETCH(QString, name);
    MidiInstrumentCombo combo(nullptr);
    combo.fill(program);
    QCOMPARE(combo.currentText(), name);
    QCOMPARE(combo.currentProgram(), program);
    // A heading gives the first instrument of its family.
    combo.setCurrentText("Organs");
    QCOMPARE(combo.currentText(), QString("Drawbar Organ"));
}

/// They depend on each other, and the page shows what came of a click. A choice that waits to be applied stays.
void OptionsDialogTest::viewsFollowAtOnce()
{
    Options::SorvaneGraphOptions &options = program->engine.getOptions();
    // Begins with the spectrogram as the only pane, so that the click on its tick below takes away
    // the last visible view.
    options.setAnalyzerDisplayMode(Options::SpectrogramPane);
    options.windowLayout.setSpectrogramFrequencyVertical(true);
    options.windowLayout.setSpectrumFrequencyVertical(true);
    options.analyzerDisplayType.spectrumType2 = 4;
    OptionsSheet sheet(nullptr, 4);
    // This choice waits. The clicks that follow act at once and refresh the page, yet
    // spectrumType2 has to stay 4 until closing turns it into 1.
    find<QAbstractButton>(sheet, "m_spectrum_monochrome_fill")->click();
    auto *longTerm = find<QCheckBox>(sheet, "m_longTermViewButton");
    auto *shortTerm = find<QCheckBox>(sheet, "m_secondarySpectrumButton");
    longTerm->click();
    // One view has to remain: switching off the spectrogram brings in the spectrum, and the two
    // ticks change places.
    QCOMPARE(options.displayPanes, int(Options::SpectrumPane));
    QVERIFY(!longTerm->isChecked() && shortTerm->isChecked());
    find<QAbstractButton>(sheet, "m_horizontalSpectrogramFrequency")->click();
    QVERIFY(find<QAbstractButton>(sheet, "m_horizontalSpectrumFrequency")->isChecked());
    QCOMPARE(options.analyzerDisplayType.spectrumType2, 4);
    QVERIFY(sheet.close());
    QCOMPARE(options.analyzerDisplayType.spectrumType2, 1);
    options.windowLayout.setSpectrogramFrequencyVertical(true);
    options.setAnalyzerDisplayMode(Options::BothPanes);
}

/// A click on the second tick hides the piano that both views share.
void OptionsDialogTest::sharedPianoIsTickedForBothViews()
{
    Options::SorvaneGraphOptions &options = program->engine.getOptions();
    options.setAnalyzerDisplayMode(Options::BothPanes);
    for (const bool shared : {true, false}) {
        // Set before the sheet is built, which then shows the ticks for this layout.
        options.windowLayout.setSpectrumFrequencyVertical(shared);
        OptionsSheet sheet(nullptr, 4);
        auto *first = find<QCheckBox>(sheet, "m_pianoOnSpectrogram");
        auto *second = find<QCheckBox>(sheet, "m_pianoOnSpectrum");
        const bool before = first->isChecked();
        QCOMPARE(second->isChecked(), shared && before);
        second->click();
        // With a shared piano the second tick switches the first as well: true becomes false and
        // false becomes true. Without sharing the first keeps its state, so the expression gives
        // true for true and false for false.
        QCOMPARE(first->isChecked(), shared != before);
        second->click();
        QCOMPARE(first->isChecked(), before);
    }
    options.windowLayout.setSpectrumFrequencyVertical(true);
}

/// The page of fonts and colours stores it: an edit of its own must not bring the old colour back.
void OptionsDialogTest::colorGoesToItsPage()
{
    OptionsSheet sheet(nullptr, 4);
    sheet.show();
    // The colour dialog blocks inside the mouse click, so the lambda that fills it in and accepts
    // it must be queued beforehand.
    QTimer::singleShot(0, this, [] {
        auto *dialog = qobject_cast<QColorDialog *>(QApplication::activeModalWidget());
        QVERIFY(dialog);
        dialog->setCurrentColor(QColor(1, 2, 3));
        dialog->accept();
    });
    QTest::mouseClick(find<QWidget>(sheet, "m_spectrumLineColor"), Qt::LeftButton);
    // Red is in the lowest byte: QColor(1, 2, 3) becomes 0x030201. The mask drops the top byte,
    // which isn't part of the comparison. The live table has the colour at once, the schema is
    // checked after closing.
    QCOMPARE(ColorTable::getColor(ColorTable::SpectrumLine) & 0xFFFFFF, 0x030201u);
    QVERIFY(sheet.close());
    QCOMPARE(fontAndColorSchemas().current()->colors.color(ColorTable::SpectrumLine) & 0xFFFFFF, 0x030201u);
}

/// Sliders bound to the recording have no count to choose; with the layout the count comes back.
void OptionsDialogTest::sliderLayoutAndCount()
{
    SliderData &sliders = program->engine.getCurrentSliderData();
    // The page needs a count to begin with, so it is set before the sheet is built.
    sliders.setNumSliders(3);
    OptionsSheet sheet(nullptr, 7);
    auto *fixed = find<QCheckBox>(sheet, "m_slidersSpatial");
    auto *count = find<QWidget>(sheet, "m_editSpinNumSliders")->findChild<QDoubleSpinBox *>();
    fixed->click();
    QVERIFY(!count->isEnabled());
    QTRY_VERIFY(sliders.isTemporal());
    fixed->click();
    // The tick and the count wait together and are applied together, so once the sliders are no
    // longer temporal the count can be compared without another wait.
    count->setValue(5);
    QTRY_VERIFY(!sliders.isTemporal());
    QCOMPARE(sliders.numSliders(), 5);
    QVERIFY(!program->session().isClean());
    sliders.setNumSliders(0);
}

/// They are how the next document begins, and nobody is asked to save the silent one.
void OptionsDialogTest::sliderChoicesOutlastBlankDocument()
{
    const char *const boxes[] = {"m_showSliders",          "m_slidersSpatial",          "m_hideMiddleLabels",
                                 "m_onlyUndertoneOctaves", "m_highlightNoteBoundaries", "m_playbackPlaySliders",
                                 "m_playTopLabels",        "m_playBottomLabels"};
    // Builds a new sheet for each call, so the returned states come from the stored choices and
    // not from widgets that were clicked earlier. Without toggling it just reads them.
    const auto toggled = [&](bool toggle) {
        OptionsSheet sheet(nullptr, 7);
        std::vector<bool> checked;
        for (const char *name : boxes) {
            auto *box = find<QCheckBox>(sheet, name);
            if (toggle)
                box->click();
            checked.push_back(box->isChecked());
        }
        sheet.close();
        return checked;
    };
    program->window->newDocument();
    const std::vector<bool> before = toggled(false);
    const std::vector<bool> chosen = toggled(true);
    QVERIFY(chosen != before);
    // The choices were applied, yet the blank document stays clean, and so closeView() can return
    // true without a question. The second blank document must then begin with the same choices.
    QVERIFY(program->session().isClean());
    QVERIFY(program->view()->closeView());
    program->window->newDocument();
    QCOMPARE(toggled(false), chosen);
    // Toggling once more brings back the choices from before the test.
    QCOMPARE(toggled(true), before);
    QVERIFY(program->view()->closeView());
}

/// Nobody is asked to save a file for what it doesn't hold.
void OptionsDialogTest::programOptionsLeaveFileClean()
{
    // Earlier tests have changed the session, so it is declared clean before the options are tried
    // one by one.
    program->session().setClean();
    const auto toggle = [](const char *name) {
        OptionsSheet sheet(nullptr, 7);
        find<QAbstractButton>(sheet, name)->click();
        sheet.close();
    };
    for (const char *name :
         {"m_snapModePeak", "m_snapModeNone", "m_transparentSliders", "m_playStereo", "m_remoteControlSingleSlider"}) {
        toggle(name);
        QVERIFY2(program->session().isClean(), name);
    }
    // The counterpart: this option belongs to the file. It shows that a click in this helper does
    // reach the session, without which the loop above would prove nothing. The last call puts the
    // option back.
    toggle("m_hideMiddleLabels");
    QVERIFY(!program->session().isClean());
    toggle("m_hideMiddleLabels");
}

void OptionsDialogTest::snapping_data()
{
    QTest::addColumn<int>("before");
    QTest::addColumn<QString>("button");
    QTest::addColumn<int>("after");
    // Both kinds of "off" are shown by the same button, but the mode remembers what was switched
    // off: notes lead to NotesOff, peaks to PeaksOff.
    QTest::newRow("notes off") << int(Options::SnapToNotes) << "m_snapModeNone" << int(Options::NotesOff);
    QTest::newRow("peaks off") << int(Options::SnapToPeaks) << "m_snapModeNone" << int(Options::PeaksOff);
    QTest::newRow("off stays") << int(Options::NotesOff) << "m_snapModeNone" << int(Options::NotesOff);
    QTest::newRow("peaks on") << int(Options::NotesOff) << "m_snapModePeak" << int(Options::SnapToPeaks);
}

void OptionsDialogTest::snapping()
{
    QFETCH(int, before);
    QFETCH(QString, button);
    QFETCH(int, after);
    int &mode = program->engine.getOptions().snapMode;
    mode = before;
    OptionsSheet sheet(nullptr, 7);
    auto *choice = sheet.findChild<QAbstractButton *>(button);
    const bool wasChosen = choice->isChecked();
    choice->click();
    // Clicking the button that is already chosen is no edit. In the row "off stays" wasChosen is
    // true, so the page must not be modified and NotesOff isn't replaced.
    QCOMPARE(sheet.currentPage()->isModified(), !wasChosen);
    QVERIFY(sheet.close());
    QCOMPARE(mode, after);
}

/// Pitch and notation count at once, the range of the scale when it is applied.
void OptionsDialogTest::noteNaming()
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    LinLogConverter &scale = program->engine.getFrequencyScale();
    const LinLogConverter scaleBefore = scale;
    OptionsSheet sheet(nullptr, 6);
    find<QWidget>(sheet, "m_editSpinConcertPitch")->findChild<QDoubleSpinBox *>()->setValue(442.3);
    // The pitch passes through a float on its way, so the expected value has to be rounded in the
    // same way: 442.3 alone would differ in the last digits.
    QCOMPARE(notes.a1Freq, double(442.3f));
    auto *lowest = find<QComboBox>(sheet, "m_minNoteCombo");
    lowest->setCurrentIndex(lowest->findText("A2"));
    find<QComboBox>(sheet, "m_pitchNotationList")->setCurrentIndex(FrequencyConverter::PianoKeys);
    // The new notation renames the entries but keeps the selected note: A2 is the 25th key of the
    // piano.
    QCOMPARE(lowest->currentText(), QString("A25"));
    QCOMPARE(scale.requiredMin, scaleBefore.requiredMin);
    auto *colors = find<QComboBox>(sheet, "m_pitchFrequencyColormap");
    colors->setCurrentText("Cherry");
    QVERIFY(sheet.close());
    // A2 lies two octaves below the concert pitch: 442.3 / 4 = 110.575 Hz, stored as 111. Until
    // the sheet was closed the scale kept its old limit.
    QCOMPARE(scale.requiredMin, 111.0);
    QCOMPARE(program->engine.getOptions().analyzerDisplayType.pitchFrequencyColorMap, std::string("Cherry"));
    // The converter is a single shared instance, so pitch and notation have to be put back for
    // later tests, followed by the tables calculated from them.
    notes.a1Freq = 440;
    notes.setNotation(FrequencyConverter::Scientific);
    notes.rebuildTables();
    scale = scaleBefore;
}

/// The axis still begins with a whole key, and is the same again at the old pitch.
void OptionsDialogTest::concertPitchKeepsRange()
{
    LinLogConverter &scale = program->engine.getFrequencyScale();
    const LinLogConverter scaleBefore = scale;
    scale.setRange(65.4, 6272, true);
    const double lowestBorder = scale.reference;
    OptionsSheet sheet(nullptr, 6);
    auto *pitch = find<QWidget>(sheet, "m_editSpinConcertPitch")->findChild<QDoubleSpinBox *>();
    // The pitch goes up and comes back. At 442 the lowest border must move by 442 / 440, at 440 it
    // must be where it was, so repeated changes add up no error. The requested 65.4 stays
    // untouched. This relies on a pitch of 440 at the start.
    for (const double hz : {442.0, 440.0}) {
        pitch->setValue(hz);
        sheet.currentPage()->OnOK();
        QCOMPARE(scale.requiredMin, 65.4);
        QVERIFY(std::abs(scale.reference - lowestBorder * hz / 440) < 0.001);
    }
    sheet.close();
    // Put back after closing, because closing may apply the page to the scale again.
    scale = scaleBefore;
}

void OptionsDialogTest::changeFromElsewhereIsShown()
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    Options::AnalyzerDisplayType &display = program->engine.getOptions().analyzerDisplayType;
    OptionsSheet sheet(nullptr, 6);
    notes.useSharpAccidental = false;
    notes.rebuildTables();
    display.spectrumType2 = 3;
    // The values were changed behind the back of the open sheet, which learns of them through this
    // call. The controls checked next aren't confined to the current page.
    CustomUIListener::notifyAll();
    QVERIFY(find<QAbstractButton>(sheet, "m_flatButton")->isChecked());
    QVERIFY(find<QAbstractButton>(sheet, "m_spectrum_fill_only")->isChecked());
    // Setting the controls from outside must not look like edits by the user, or the pages would
    // write them back later.
    for (const OptionsPage *page : sheet.findChildren<OptionsPage *>())
        QVERIFY2(!page->isModified(), page->metaObject()->className());
    notes.useSharpAccidental = true;
    notes.rebuildTables();
}

/// Another resolution must not cut a take, and what would cut it can't be changed.
/// The detector takes fewer samples than the updates would allow.
void OptionsDialogTest::pitchBufferIsTheOneInUse()
{
    // The slider tests have worked with blank documents, so the file is opened again to have its
    // 8000 Hz in force.
    QVERIFY(program->window->openDocument(m_folder.filePath("voice.wav")));
    OptionsSheet sheet(nullptr, 3);
    find<QWidget>(sheet, "m_pitchUpdatesPerSecondCtrl")->findChild<QDoubleSpinBox *>()->setValue(10);
    const QList<QLabel *> labels = sheet.currentPage()->findChildren<QLabel *>();
    QVERIFY(std::any_of(labels.begin(), labels.end(),
                        [](const QLabel *label) { return label->text().contains("512 samples"); }));
}

/// With the frame of a window it must lie within 1024 x 700 pixels, in every language.
void OptionsDialogTest::fitsSmallScreens()
{
    for (const int language :
         {LanguageManager::German, LanguageManager::Polish, LanguageManager::Chinese, LanguageManager::English}) {
        // Chosen before the sheet is built, so the sizes are those of the translated texts.
        // English comes last because later tests should run with it.
        program->application.chooseLanguage(language);
        OptionsSheet sheet(nullptr, 1);
        const QSize stack = sheet.findChild<QStackedWidget *>()->minimumSizeHint();
        const QSize size(sheet.findChild<OptionsSelectorWnd *>()->minimumWidth() + stack.width(), stack.height());
        QString pages;
        for (const OptionsPage *page : sheet.findChildren<OptionsPage *>())
            pages += QString("%1 %2 x %3\n")
                         .arg(page->windowTitle())
                         .arg(page->minimumSizeHint().width())
                         .arg(page->minimumSizeHint().height());
        // The limits leave 1024 - 1014 = 10 and 700 - 631 = 69 pixels for the surroundings. A
        // failure lists the size of each page, which shows the one that is too large.
        QVERIFY2(size.width() <= 1014 && size.height() <= 631,
                 qPrintable(QString("%1 x %2\n").arg(size.width()).arg(size.height()) + pages));
    }
}

/// The notes of all views would get other names when the list of notations comes under the mouse.
void OptionsDialogTest::wheelChangesNothingOnLongPages()
{
    OptionsSheet sheet(nullptr, 6);
    sheet.show();
    QVERIFY(QTest::qWaitForWindowExposed(&sheet));
    const QSize size = sheet.size();
    // At half its height the page no longer fits and has to scroll.
    sheet.resize(size.width(), size.height() / 2);
    QCoreApplication::processEvents();
    const QScrollBar &position = *sheet.findChild<QScrollArea *>()->verticalScrollBar();
    for (QWidget *field : sheet.currentPage()->findChildren<QWidget *>()) {
        // One notch of the wheel, 120 units, downwards, sent to each widget on the page in turn.
        QWheelEvent down({5, 5}, field->mapToGlobal({5, 5}), {}, {0, -120}, {}, {}, Qt::NoScrollPhase, false);
        // Only events from the desktop reach what lies around a widget.
        QSpontaneKeyEvent::setSpontaneous(&down);
        qApp->notify(field, &down);
    }
    QVERIFY(!sheet.currentPage()->isModified());
    // Without a range to scroll, the comparison below would be 0 with 0 and say nothing.
    QVERIFY(position.maximum() > 0);
    QCOMPARE(position.value(), position.maximum());
    sheet.resize(size);
}

/// When the user chooses their language in the dialog.
void OptionsDialogTest::longerTextsCutNoPages()
{
    OptionsSheet sheet(nullptr, 1);
    sheet.show();
    QVERIFY(QTest::qWaitForWindowExposed(&sheet));
    const auto *pages = sheet.findChild<QStackedWidget *>();
    // The narrowest width at which the pages still fit: what surrounds them plus their minimum.
    // With a sheet of 900, pages of 700 and a minimum of 600 that is 800. Longer texts then force
    // the sheet to grow.
    const int width = sheet.width() - pages->width() + pages->minimumSizeHint().width();
    sheet.resize(width, sheet.height());
    program->application.chooseLanguage(LanguageManager::Polish);
    QTRY_VERIFY(sheet.width() > width && pages->width() <= pages->parentWidget()->width());
    program->application.chooseLanguage(LanguageManager::English);
}

void OptionsDialogTest::tabKeyGoesDownwards()
{
    OptionsSheet sheet(nullptr, 3);
    sheet.show();
    QVERIFY(QTest::qWaitForWindowActive(&sheet));
    find<QWidget>(sheet, "m_frequencyResolution")->setFocus();
    int controls = 0;
    // Follows the Tab key until the focus leaves the page. Since each control must lie strictly
    // lower than the one before, a chain that runs in a circle fails instead of looping forever.
    for (int top = 0; sheet.currentPage()->isAncestorOf(sheet.focusWidget()); ++controls) {
        // Controls can have different parents, so their positions are compared in the coordinates
        // of the sheet.
        const int next = sheet.focusWidget()->mapTo(&sheet, QPoint()).y();
        QVERIFY2(next > top, qPrintable(sheet.focusWidget()->objectName()));
        top = next;
        QTest::keyClick(sheet.focusWidget(), Qt::Key_Tab);
    }
    // Catches controls that the Tab key skips, which the order alone wouldn't reveal.
    QCOMPARE(controls, 11);
}

void OptionsDialogTest::takeGoesOn()
{
    AppEngine &engine = program->engine;
    engine.startRecording();
    QTRY_VERIFY(engine.getCurrentState()->isRecording());
    {
        OptionsSheet sheet(nullptr, 3);
        for (const char *name : {"m_inputSources", "m_inputSamplingRate", "m_channels", "m_waveOutputDevice"})
            QVERIFY2(!find<QWidget>(sheet, name)->isEnabled(), name);
        // The resolution may change during a take. The page applies it while the recording
        // continues, whereas the choice of devices is locked.
        find<QComboBox>(sheet, "m_frequencyResolution")->setCurrentIndex(5);
        QTRY_VERIFY(!sheet.currentPage()->isModified());
        QVERIFY(engine.getCurrentState()->isRecording());
        // The sheet is still open and has to unlock the devices by itself when the take ends.
        engine.stop(true, false);
        QTRY_VERIFY(find<QWidget>(sheet, "m_inputSources")->isEnabled());
    }
    // The whole take must be a single step in the undo history, in spite of the resolution changed
    // in between.
    QCOMPARE(program->session().getCommandHistory()->getUndoNames().size(), 1);
}

int main(int argc, char *argv[])
{
    // Passes the global pointer along, so that it is set before the first test runs.
    return runProgramTest<OptionsDialogTest>(argc, argv, program);
}

#include "OptionsDialogTest.moc"

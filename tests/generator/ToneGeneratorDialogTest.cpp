/*
 * Operates the tone generator dialog of a running program as a user would, and checks the
 * settings, profiles, rulers and sounds that come of it. main() starts one program for the whole
 * run; before each test the shared settings are reset and the dialog is opened, and afterwards it
 * is closed. Tests find controls by object name, change them and read the engine's settings back.
 * Modal questions block the click that raises them, so their answer has to be queued beforehand.
 * Documents and stored profiles outlast a single test.
 */
#include "generator/ToneGeneratorDialog.h"

#include "commands/CommandIds.h"
#include "devices/DeviceOptionsManager.h"
#include "generator/FundamentalPage.h"
#include "generator/ModulationPage.h"
#include "livetones/LiveToneGenerator.h"
#include "notes/FrequencyConverter.h"
#include "notes/ToneSelectionOwner.h"
#include "schemaeditor/FontStyleComboBox.h"
#include "schemas/SchemaManager.h"
#include "session/FileSessionImplementation.h"
#include "sliders/SliderData.h"
#include "support/TestProgram.h"
#include "synthesis/SoundGenerator.h"
#include "synthesis/ToneMeasure.h"
#include "tones/ToneGeneratorOptions.h"
#include "valueeditors/NumericEditWidget.h"

#include <QCheckBox>
#include <QComboBox>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QRadioButton>
#include <QScreen>
#include <QToolButton>
#include <QTreeWidget>

using Options::ToneGeneratorOptions;

namespace
{
// Points to a local of main(), set before the first test runs.
TestProgram *program;

// The engine's own object, not a copy. A test that writes to it directly reopens the dialog or
// sends a notification before it expects the controls to show the new values.
ToneGeneratorOptions &settings()
{
    return program->engine.getToneGeneratorOptions();
}

// The saved form stands for the whole object, so one comparison notices a change in whatever is
// saved.
std::string textOf(const ToneGeneratorOptions &options)
{
    std::string text;
    options.saveToString(text);
    return text;
}

/// Pages share some names: the first page has precedence.
template <class Control>
Control *find(const char *name)
{
    // Needs an open dialog. The result is null if neither the first page nor the rest of the
    // dialog has a control of that name and type.
    ToneGeneratorDialog *const dialog = ToneGeneratorDialog::current();
    auto *control = dialog->findChild<FundamentalPage *>()->findChild<Control *>(name);
    return control ? control : dialog->findChild<Control *>(name);
}

/// As the user enters a number.
void enter(const char *edit, double value)
{
    find<NumericEditWidget>(edit)->spinBox()->setValue(value);
}

// Follows child indexes down from the invisible root: {0, 1} is the sine wave of the pitch, and
// {0, 1, 0, 0} the gradient of that wave's frequency. Each index but the last must exist, since
// the next step goes through the item it found.
QTreeWidgetItem *modifier(const std::vector<int> &path)
{
    QTreeWidgetItem *item = find<QTreeWidget>("m_noiseTarget")->invisibleRootItem();
    for (const int child : path)
        item = item->child(child);
    return item;
}

struct Modulation {
    double extent = 0; ///< largest distance from the middle, in cents or decibels
    double rate = 0;   ///< of the fastest wave, Hz
};

/// Measured in a sine wave with the modifiers of the settings.
Modulation measureModulation(bool ofVolume, double duration)
{
    constexpr int kRate = 8000;
    constexpr double kHz = 2000;
    constexpr double kStep = 0.005;
    // A copy, so the simplifications below do not reach the dialog's settings.
    ToneGeneratorOptions sound = settings();
    sound.duration = duration;
    // Constant pitch and a single harmonic: what then moves in the measured tone comes from the
    // modifiers.
    sound.fundamentalFrom = sound.fundamentalTo = kHz;
    sound.numHarmonics = 1;
    sound.magnitudeType = ToneGeneratorOptions::KeepLevel;
    SoundGenerator generator(sound, kRate, 1);
    std::vector<double> samples;
    while (generator.position() < generator.frameCount()) {
        const std::vector<double> &block = generator.render([] { return true; });
        samples.insert(samples.end(), block.begin(), block.end());
    }

    Modulation result;
    double before = 0;
    double lastRise = 0;
    // Without the fades.
    for (double seconds = 0.2; seconds < duration - 0.2; seconds += kStep) {
        const MeasuredTone tone = measureTone(samples, kRate, seconds, kHz, kStep);
        // Cents from the unmodified pitch: 2058.6 Hz against 2000 Hz gives 1200 * log2(1.0293),
        // about 50. Decibels are taken as they are, so the unmodified level counts as 0.
        const double value = ofVolume ? tone.db : 1200 * std::log2(tone.hz / kHz);
        result.extent = std::max(result.extent, std::abs(value));
        // A wave is timed from one upward zero crossing to the next. The first one has no
        // predecessor, which lastRise == 0 marks; real crossings come after 0.2 seconds.
        if (before < 0 && value >= 0) {
            // Interpolates between two steps, which is finer than the 5 ms grid: with -1 at 0.200
            // and 3 at 0.205, the crossing lies at 0.205 - 0.005 * 3 / 4 = 0.20125.
            const double rise = seconds - kStep * value / (value - before);
            if (lastRise > 0)
                result.rate = std::max(result.rate, 1 / (rise - lastRise));
            lastRise = rise;
        }
        before = value;
    }
    return result;
}

/// Answers the next modal dialog.
void answer(const std::function<void(QWidget &)> &act)
{
    // Call this before the click that opens the dialog: the timer fires in the dialog's own event
    // loop while the click is still blocked. If no modal dialog is up yet, it queues itself again
    // until there is one, so an answer nobody asks for would go to a later dialog. The function is
    // captured by value because the caller's object may be gone by then.
    QTimer::singleShot(0, qApp, [act] {
        QWidget *const dialog = QApplication::activeModalWidget();
        if (dialog)
            act(*dialog);
        else
            answer(act);
    });
}

void saveProfile(const QString &name, bool overwrite = true)
{
    answer([name, overwrite](QWidget &dialog) {
        dialog.findChild<QLineEdit *>("m_schemaName")->setText(name);
        // The box is optional: without it there is nothing to tick and the name alone decides.
        if (auto *box = dialog.findChild<QCheckBox *>("m_overwriteExistingControl"))
            box->setChecked(overwrite);
        static_cast<QDialog &>(dialog).accept();
    });
    // Returns only after the queued answer has closed the dialog, so callers can look at the
    // stored profiles at once.
    find<QPushButton>("renameCopyButton")->click();
}

void chooseProfile(const QString &name)
{
    auto *combo = find<FontStyleComboBox>("schemeListCombo");
    // Searched by the name role rather than the displayed text. An unknown name gives -1, which
    // the check below refuses along with the first entry.
    combo->setCurrentIndex(combo->findData(name, FontStyleComboBox::NameRole));
    QVERIFY(combo->currentIndex() > 0);
    // Setting the index from code does not emit this signal, which Qt keeps for a choice by the
    // user.
    emit combo->activated(combo->currentIndex());
}
} // namespace

// Qt Test runs the slots in the order of declaration, and init() and cleanup() around every data
// row as well. What a test changes outside the generator's settings, such as rulers, concert pitch
// or loop mode, it has to put back itself.
class ToneGeneratorDialogTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void init();
    void cleanup();
    void lookingChangesNothing();
    void controlsShowTheirSettings_data();
    void controlsShowTheirSettings();
    void otherChoicesKeepTheirValues();
    void intervalsLeaveOtherPatternsAlone();
    void fitsOnTheScreen();
    void modifiers();
    void modifiersDoWhatTheySay_data();
    void modifiersDoWhatTheySay();
    void lookingAtModifiersKeepsThem();
    void volumeGradientInDecibels();
    void newGradientShowsWhatItDoes();
    void nodeSelectionKeepsResonances();
    void numberOfResonances();
    void resonancesBecomeRulers();
    void pitchFollowsTheSelectedTone();
    void noteFollowsTheConcertPitch();
    void profiles();
    void profileWithResonances_data();
    void profileWithResonances();
    void enterInANumberGeneratesNothing();
    void generates();
    void refusesAnImpossibleLength();
    void playsLive();
    void otherSoundGoesOn();
};

void ToneGeneratorDialogTest::initTestCase()
{
    program->show();
    program->engine.waitForDevices();
    // The commands are connected a little later.
    QTRY_VERIFY((program->trigger(ID_EDIT_GENERATESOUND), ToneGeneratorDialog::current()));
    // Closes the dialog that the probe above opened, so that init() begins without one.
    cleanup();
}

void ToneGeneratorDialogTest::init()
{
    // Reset before the command, so that the new dialog fills its controls from the defaults.
    settings() = ToneGeneratorOptions();
    program->trigger(ID_EDIT_GENERATESOUND);
    QVERIFY(ToneGeneratorDialog::current());
}

void ToneGeneratorDialogTest::cleanup()
{
    if (ToneGeneratorDialog *dialog = ToneGeneratorDialog::current())
        dialog->close();
    // Keeps the event loop running until the dialog is really gone; otherwise the next command
    // could meet the old one.
    QTRY_VERIFY(!ToneGeneratorDialog::current());
}

void ToneGeneratorDialogTest::lookingChangesNothing()
{
    ToneGeneratorDialog *const dialog = ToneGeneratorDialog::current();
    program->trigger(ID_EDIT_GENERATESOUND);
    // Asking for the dialog while it is open must give the same one, not a second.
    QCOMPARE(ToneGeneratorDialog::current(), dialog);
    dialog->close();
    QTRY_VERIFY(!ToneGeneratorDialog::current());

    // Values that the controls round stay as they are until something is changed.
    settings() = ToneGeneratorOptions();
    settings().fundamentalFrom = 123.456;
    settings().defaultNode.filters = {{true, 523.4, 51.2}, {false, 1200, 60}, {true, 2500, 100}};
    settings().applyFormantFilter = true;
    // Taken before the dialog opens, so that writes during its construction are noticed too.
    const std::string before = textOf(settings());
    program->trigger(ID_EDIT_GENERATESOUND);
    auto *tabs = find<QTabWidget>("m_tabWidget");
    for (int tab = 0; tab < 3; ++tab)
        tabs->setCurrentIndex(tab);
    QCOMPARE(textOf(settings()), before);
}

void ToneGeneratorDialogTest::controlsShowTheirSettings_data()
{
    // Index in the combo box; the other two columns tell whether the transition and the end value
    // are shown for it.
    QTest::addColumn<int>("pattern");
    QTest::addColumn<bool>("smoothness");
    QTest::addColumn<bool>("to");
    QTest::newRow("constant") << 0 << false << false;
    QTest::newRow("single step") << 1 << true << true;
    QTest::newRow("linear sweep") << 8 << false << true;
}

void ToneGeneratorDialogTest::controlsShowTheirSettings()
{
    QFETCH(int, pattern);
    QFETCH(bool, smoothness);
    QFETCH(bool, to);
    find<QComboBox>("m_fundamentalTypeCombo")->setCurrentIndex(pattern);
    // Not isVisible(), which is also false for a control on a tab that is not in front.
    const auto isShown = [](const char *name) { return !find<QWidget>(name)->isHidden(); };
    QCOMPARE(isShown("m_editSpinScaleTransition"), smoothness);
    QCOMPARE(isShown("m_editSpinScaleMax"), to);
    find<QComboBox>("m_waveformTypeCombo")->setCurrentIndex(1);
    // The other waveform hides the whole range, whatever pattern was chosen before.
    QVERIFY(!isShown("m_scaleRange_groupBox"));
    QCOMPARE(settings().waveformType, 1);
}

void ToneGeneratorDialogTest::otherChoicesKeepTheirValues()
{
    // One number field serves both the count of overtones and their highest frequency. Entering
    // 3000 as a frequency must leave the count at 12 when the choice goes back.
    auto *number = find<QComboBox>("m_overtoneNumberCombo");
    number->setCurrentIndex(2);
    QCOMPARE(find<NumericEditWidget>("m_editSpinNumHarmonics")->value(), 24000.0);
    enter("m_editSpinNumHarmonics", 3000);
    number->setCurrentIndex(0);
    QCOMPARE(settings().numHarmonics, 12);
    QCOMPARE(settings().maxHarmonicFrequency, 3000);
    enter("m_editSpinNumHarmonics", 1);
    QVERIFY(!find<QComboBox>("m_overtoneSpacingCombo")->isEnabled());
    // Two overtones make the spacing selectable again. The factor field is shared as well: with
    // spacing 3 it writes addFactor, and lacunarity keeps its 2.0.
    enter("m_editSpinNumHarmonics", 2);
    find<QComboBox>("m_overtoneSpacingCombo")->setCurrentIndex(3);
    enter("m_editSpinLacunarity", 1.5);
    QCOMPARE(settings().addFactor, 1.5);
    QCOMPARE(settings().lacunarity, 2.0);
}

void ToneGeneratorDialogTest::intervalsLeaveOtherPatternsAlone()
{
    auto *pattern = find<QComboBox>("m_fundamentalTypeCombo");
    pattern->setCurrentIndex(7);
    // The position in the list is not the stored type: entry 7 stands for type 9.
    QCOMPARE(settings().fundamentalType, 9);
    QVERIFY(!find<QCheckBox>("m_octavesOnly")->isEnabled());
    // The octave limit was only disabled for the pattern before, not cleared, so it is back with a
    // pattern that uses it.
    pattern->setCurrentIndex(3);
    QVERIFY(find<QCheckBox>("m_octavesOnly")->isChecked());
    QVERIFY(!settings().returnToStart && settings().limitToOneOctave);
}

void ToneGeneratorDialogTest::fitsOnTheScreen()
{
    // The dialog has to be built anew to take up the large font.
    cleanup();
    const QFont usual = QApplication::font();
    QFont large = usual;
    large.setPointSizeF(3 * usual.pointSizeF());
    QApplication::setFont(large);
    program->trigger(ID_EDIT_GENERATESOUND);
    const ToneGeneratorDialog *const dialog = ToneGeneratorDialog::current();
    const QRect screen = dialog->screen()->availableGeometry();
    const QRect place = dialog->geometry();
    // Restored before the check, because a failed QVERIFY2 leaves the function at once and later
    // tests would inherit the font.
    QApplication::setFont(usual);
    QVERIFY2(screen.contains(place), qPrintable(QString("%1 pixels high").arg(place.height())));
}

void ToneGeneratorDialogTest::modifiers()
{
    // Pitch / Sine Wave / Frequency / Gradient
    modifier({0, 1, 0, 0})->setCheckState(0, Qt::Checked);
    // Checking a nested modifier also switches on the one it acts on, and selects the nested one.
    QVERIFY(settings().isModifierEnabled(4) && settings().isModifierEnabled(2));
    QCOMPARE(modifier({0, 1})->checkState(0), Qt::Checked);
    QCOMPARE(settings().selectedModifier, 4);
    // Switching the parent off leaves the child's own mark alone, so the combination returns with
    // the parent.
    modifier({0, 1})->setCheckState(0, Qt::Unchecked);
    QVERIFY(settings().isModifierEnabled(4));

    // The number fields write to the current item, which need not be checked for that.
    find<QTreeWidget>("m_noiseTarget")->setCurrentItem(modifier({0, 0}));
    enter("m_editSpinNoiseFrequency", 7);
    QCOMPARE(settings().noiseParams[Options::Pitch].frequency, 7.0);
    // Clears nested marks too, even below a parent that is already off.
    QTest::mouseClick(find<QWidget>("m_uncheckAll"), Qt::LeftButton);
    QVERIFY(!settings().isModifierEnabled(4));
    QCOMPARE(modifier({0, 1, 0, 0})->checkState(0), Qt::Unchecked);

    // They have no signal of their own kind.
    enter("m_targetMagnitude", -12);
    QCOMPARE(settings().fromMagnitude, -12.0);
}

void ToneGeneratorDialogTest::modifiersDoWhatTheySay_data()
{
    // Each row names a modifier by its tree path, then the number typed for it, the largest
    // deviation expected from that, and the expected rate of the fastest wave.
    QTest::addColumn<std::vector<int>>("path");
    QTest::addColumn<double>("number");
    QTest::addColumn<double>("extent");
    QTest::addColumn<double>("rate"); // 0 for any
    using Path = std::vector<int>;
    QTest::newRow("pitch, irregularity") << Path{0, 0} << 50.0 << 50.0 << 0.0;
    QTest::newRow("pitch, sine wave") << Path{0, 1} << 50.0 << 50.0 << 10.0;
    QTest::newRow("volume, irregularity") << Path{1, 1} << 6.0 << 6.0 << 0.0;
    QTest::newRow("volume, sine wave") << Path{1, 2} << 12.0 << 12.0 << 10.0;
    // Of a sine wave with 10 Hz and 20 cents or decibels.
    for (const bool ofVolume : {false, true}) {
        // Volume has a gradient of its own as its first child, so its sine wave is child 2 where
        // that of the pitch is child 1. The next index picks rate (0) or amplitude (1), the last
        // one the kind of modifier.
        const auto row = [ofVolume](const char *name, int group, int child, double number, double extent, double rate) {
            QTest::addRow("%s, %s", ofVolume ? "tremolo" : "vibrato", name)
                << Path{int(ofVolume), 1 + int(ofVolume), group, child} << number << extent << rate;
        };
        // Gradients are in percent: 150 turns 10 Hz into 15 Hz and leaves the extent at 20.
        row("gradient of the rate", 0, 0, 150, 20, 15);
        // Rates are bent in cents: 600 is half an octave, a factor of 2^(600 / 1200), so 10 Hz
        // reaches about 14.14 Hz.
        row("irregular rate", 0, 1, 600, 20, 10 * std::sqrt(2));
        row("sine wave on the rate", 0, 2, 600, 20, 10 * std::sqrt(2));
        // 150 percent of an amplitude of 20.
        row("gradient of the amplitude", 1, 0, 150, 30, 10);
        // Here the number is a deviation in percent: 20 swings up by half of itself, to 30.
        row("irregular amplitude", 1, 1, 50, 30, 10);
        row("sine wave on the amplitude", 1, 2, 50, 30, 10);
    }
}

void ToneGeneratorDialogTest::modifiersDoWhatTheySay()
{
    QFETCH(std::vector<int>, path);
    QFETCH(double, number);
    QFETCH(double, extent);
    QFETCH(double, rate);
    // Searches the modulation page alone, since find() would prefer a field of the same name on
    // the first page.
    const auto enterModifier = [](const char *edit, double value) {
        auto *const page = ToneGeneratorDialog::current()->findChild<ModulationPage *>();
        page->findChild<NumericEditWidget *>(edit)->spinBox()->setValue(value);
    };
    const auto enterSine = [&](double hz, double amplitude) {
        enterModifier("m_editSpinSineFrequency", hz);
        enterModifier("m_editSpinSineAmplitude", amplitude);
    };
    const bool isNested = path.size() > 2;
    double duration = 20;
    if (isNested) {
        // The outer wave gets the 10 Hz and 20 units that the expected numbers of the nested rows
        // start from.
        modifier({path[0], path[1]})->setCheckState(0, Qt::Checked);
        enterSine(10, 20);
    }
    // Checking also selects the modifier, so the fields filled below belong to it and no longer to
    // the outer wave.
    modifier(path)->setCheckState(0, Qt::Checked);
    switch (Options::modifierTreeNode(settings().selectedModifier).kind) {
    case Options::Gradient:
        enterModifier("m_editSpinScaleMax", number);
        break;
    case Options::Irregularity:
        // Long enough for the rare extremes.
        duration = 400;
        enterModifier("m_editSpinNoiseFrequency", 1);
        enterModifier("m_editSpinNoiseAmplitude", number);
        break;
    default:
        // A nested wave is slow, 0.5 Hz against 10 Hz, so that some of the fast waves fall close
        // to its peak and show the full effect.
        enterSine(isNested ? 0.5 : 10, number);
    }
    const Modulation measured = measureModulation(path[0] == 1, duration);
    // Two percent either way: an expected 20 passes between 19.6 and 20.4. An expected rate of 0
    // skips the second check.
    QVERIFY2(std::abs(measured.extent / extent - 1) < 0.02, qPrintable(QString::number(measured.extent)));
    QVERIFY2(rate == 0 || std::abs(measured.rate / rate - 1) < 0.02, qPrintable(QString::number(measured.rate)));
}

/// Profiles hold numbers that their fields round, or cannot show at all.
void ToneGeneratorDialogTest::lookingAtModifiersKeepsThem()
{
    settings().fromMagnitude = -3.333;
    settings().magnitudeType = ToneGeneratorOptions::KeepLevel;
    for (const Options::ModifierTreeNode &node : Options::modifierTree)
        settings().setModifierEnabled(node.index, true);
    // Bound by reference, so the entries of the settings themselves are changed.
    for (auto &[target, noise] : settings().noiseParams) {
        noise.frequency = 3.333;
        noise.amplitude = 1000 / 3.0;
        noise.dbDelta = -40;
    }
    for (auto &[target, sine] : settings().sineWaveParams)
        sine.frequency = sine.amplitude = 33.333;
    for (auto &[target, gradient] : settings().gradientParams) {
        gradient.from = 0.333;
        gradient.isLog = true;
    }
    ToneGeneratorOptions before = settings();
    // The dialog from init() still shows the defaults; a new one has to load these numbers.
    cleanup();
    program->trigger(ID_EDIT_GENERATESOUND);
    auto *const tree = find<QTreeWidget>("m_noiseTarget");
    // Making an item current loads its numbers into the fields, which is where rounding could
    // write back.
    for (QTreeWidgetItemIterator item(tree); *item; ++item)
        tree->setCurrentItem(*item);
    // The walk moves the selection, the one difference that is allowed.
    before.selectedModifier = settings().selectedModifier;
    QCOMPARE(textOf(settings()), textOf(before));

    // Nor does a change of one number touch the others.
    tree->setCurrentItem(modifier({1, 1}));
    enter("m_editSpinNoiseFrequency", 4);
    tree->setCurrentItem(modifier({1, 2}));
    enter("m_editSpinSineFrequency", 4);
    // The same two edits are made in the copy, so an unintended write to another field shows up in
    // the text.
    before.noiseParams[Options::Volume].frequency = before.sineWaveParams[Options::Volume].frequency = 4;
    before.selectedModifier = settings().selectedModifier;
    QCOMPARE(textOf(settings()), textOf(before));
}

void ToneGeneratorDialogTest::volumeGradientInDecibels()
{
    modifier({1, 0})->setCheckState(0, Qt::Checked);
    // A reference: the checks below read what the page has written in the meantime.
    const Options::GradientParam &gradient = settings().gradientParams[Options::Volume];
    // The fundamental page has fields of the same names, so the search starts at the gradient
    // page.
    QWidget &page = *find<QWidget>("m_gradientPage");
    auto *from = page.findChild<NumericEditWidget *>("m_editSpinScaleMin");
    auto *to = page.findChild<NumericEditWidget *>("m_editSpinScaleMax");
    page.findChild<QRadioButton *>("m_logButton")->click();
    // The settings keep percent even while decibels are shown. -150 dB is stored as plain 0, and
    // -6 dB as 100 * 10^(-6 / 20), about 50.12.
    from->spinBox()->setValue(-150);
    to->spinBox()->setValue(-6);
    QCOMPARE(gradient.from, 0.0);
    QVERIFY(std::abs(gradient.to - 50.12) < 0.01);
    page.findChild<QRadioButton *>("m_linButton")->click();
    // The field rounds the stored 50.12 for display.
    QCOMPARE(to->value(), 50.0);
    page.findChild<QToolButton *>("m_swapFromToButton")->click();
    QCOMPARE(from->value(), 50.0);
    QCOMPARE(gradient.to, 0.0);
}

void ToneGeneratorDialogTest::newGradientShowsWhatItDoes()
{
    modifier({0, 1, 0, 0})->setCheckState(0, Qt::Checked);
    const Options::GradientParam &gradient = settings().gradientParams[Options::PitchSineFrequency];
    QVERIFY(gradient.enabled);
    // One that ended near zero would take the vibrato away.
    QCOMPARE(gradient.to, 100.0);
    QWidget &page = *find<QWidget>("m_gradientPage");
    // For a rate, unlike a volume, the logarithmic scale converts nothing: both buttons must show
    // the stored numbers.
    for (const char *scale : {"m_linButton", "m_logButton"}) {
        page.findChild<QRadioButton *>(scale)->click();
        QCOMPARE(page.findChild<NumericEditWidget *>("m_editSpinScaleMin")->value(), gradient.from);
        QCOMPARE(page.findChild<NumericEditWidget *>("m_editSpinScaleMax")->value(), gradient.to);
    }
}

/// A fault here writes the resonances of one node into the other.
void ToneGeneratorDialogTest::nodeSelectionKeepsResonances()
{
    FormantPathNode first;
    // The nodes differ in frequencies, in number and in a switched-off resonance, so that a mix-up
    // shows in at least one of them.
    first.filters = {{true, 300, 50}, {false, 900, 60}, {true, 2500, 100}};
    first.smoothness = 33.3;
    FormantPathNode last;
    last.timeFraction = 0.5;
    last.filters = {{true, 700, 50}, {true, 1100, 60}};
    settings().defaultNode = first;
    settings().nodes = {first, last};
    settings().selectedNodeIndex = 0;
    // The settings were changed behind the open dialog; this makes it read them again.
    program->engine.notifyRulersChanged(nullptr, AppEngine::Resonances::Apart);
    auto *timeline = find<QWidget>("m_formantPathTimeline");
    find<QTabWidget>("m_tabWidget")->setCurrentIndex(2);
    // The second node lies at time fraction 0.5, hence the click at half the width.
    QTest::mouseClick(timeline, Qt::LeftButton, {}, {timeline->width() / 2, timeline->height() / 3});
    QCOMPARE(settings().selectedNodeIndex, 1);
    QCOMPARE(find<NumericEditWidget>("m_editSpinF1")->value(), 700.0);
    // The last node has no successor to pass over to.
    QVERIFY(!find<QWidget>("m_editSpinTransitionSmoothness")->isEnabled());
    enter("m_editSpinF2", 1200);
    // An edit goes to the selected node and to defaultNode alike; the other node keeps its
    // frequencies, its switches and its smoothness.
    QCOMPARE(settings().nodes[1].filters[1].frequency, 1200.0);
    QCOMPARE(settings().defaultNode.filters[1].frequency, 1200.0);
    QCOMPARE(settings().nodes[0].filters[0].frequency, 300.0);
    QVERIFY(!settings().nodes[0].filters[1].enabled);
    QCOMPARE(settings().nodes[0].smoothness, 33.3);
}

void ToneGeneratorDialogTest::numberOfResonances()
{
    // One digit for each filter in the list, 1 if it is enabled: three out of seven give 1110000.
    const auto enabled = [] {
        std::string result;
        for (const ResonanceFilter &filter : settings().defaultNode.filters)
            result += filter.enabled ? '1' : '0';
        return result;
    };
    enter("m_editSpinNumResonances", 7);
    QCOMPARE(enabled(), std::string("1111111"));
    // A new one leaves the vowel as it was.
    QVERIFY(settings().defaultNode.filters[6].frequency > settings().defaultNode.filters[4].frequency);
    enter("m_editSpinNumResonances", 3);
    // Lowering the number switches filters off but keeps them in the list.
    QCOMPARE(enabled(), std::string("1110000"));
    QVERIFY(find<QWidget>("m_editSpinF4")->isHidden());
    enter("m_editSpinF1", 500);
    find<QPushButton>("m_setDefaultBandwith")->click();
    QCOMPARE(settings().defaultNode.filters[0].bandwidth, 51.0);
}

void ToneGeneratorDialogTest::resonancesBecomeRulers()
{
    RulerData &rulers = program->session().getSliderData()->rulers;
    // Starts from none, so that the count below comes from the button alone.
    rulers.clear();
    find<QPushButton>("m_showAllRulers")->click();
    QCOMPARE(static_cast<int>(rulers.lines().size()), 5);
    QCOMPARE(rulers.lines()[4].frequency, 2900.0f);
    // Moved there, it is moved here.
    rulers.lines()[0].frequency = 640;
    // A direct write to a line tells nobody; this call makes the dialog take over the ruler's
    // frequency.
    program->engine.notifyRulersChanged(nullptr, AppEngine::Resonances::FollowRulers);
    QCOMPARE(find<NumericEditWidget>("m_editSpinF1")->value(), 640.0);
    enter("m_editSpinF1", 660);
    QCOMPARE(rulers.lines()[0].frequency, 660.0f);
    // The edit in the dialog is a step of the document's undo history, so the ruler returns to 640
    // and not to its first place.
    program->session().undo();
    QCOMPARE(rulers.lines()[0].frequency, 640.0f);
    rulers.clear();
}

void ToneGeneratorDialogTest::pitchFollowsTheSelectedTone()
{
    ToneDispatcher &tones = program->engine.getToneDispatcher();
    ToneSelectionOwner &owner = *program->session().getImplementation();
    // The session in front owns the selection that the dialog follows.
    QCOMPARE(tones.getOwner(), &owner);
    TonePlayer::Tone tone;
    tone.setNote(60, 60);
    tones.addTone(nullptr, ToneDispatcher::KeyboardTones, tone, true);
    // Note 60 lies three semitones above note 57 at 440 Hz: 440 * 2^(3 / 12) = 523.25. The end of
    // the range is set an octave higher.
    QVERIFY(std::abs(settings().fundamentalFrom - 523.25) < 0.01);
    QVERIFY(std::abs(settings().fundamentalTo - 1046.5) < 0.01);
    enter("m_editSpinScaleMin", 440);
    const TonePlayer::ToneGroup &selected = owner.toneGroups[ToneDispatcher::KeyboardTones];
    QCOMPARE(static_cast<int>(selected.size()), 1);
    // The other direction: entering 440 moves the selected tone to note 57 instead of adding a
    // second one.
    QCOMPARE(selected[0].id, 57);
    QCOMPARE(settings().fundamentalFrom, 440.0);
    // "Generate" may bring another document to the front.
    ToneSelectionOwner other;
    // While another owner is current, closing the dialog must still clear the selection in the
    // owner it was working with. The real owner is put back before the local one goes out of
    // scope.
    tones.setOwner(&other);
    cleanup();
    tones.setOwner(&owner);
    QVERIFY(selected.empty());
}

void ToneGeneratorDialogTest::noteFollowsTheConcertPitch()
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    const auto noteAt = [&](float concertPitch) {
        // The tables are rebuilt before the listeners are told, so that they find the new notes.
        // The converter is shared by the program; the second call below leaves it at 440 for later
        // tests.
        notes.a1Freq = concertPitch;
        notes.rebuildTables();
        CustomUIListener::notifyAll();
        return find<FontStyleComboBox>("m_minNoteCombo")->currentText();
    };
    enter("m_editSpinScaleMin", 220);
    // At 415 Hz, A3 is 207.5 Hz and the semitone above it about 219.8 Hz, so the entered 220 Hz
    // counts as A♯3.
    QCOMPARE(noteAt(415), QString::fromUtf8("A♯3"));
    QCOMPARE(noteAt(440), QString("A3"));
}

void ToneGeneratorDialogTest::profiles()
{
    // Looks in the store, not in the dialog's settings, and gives null for a name that is not
    // there.
    const auto stored = [](const char *name) { return toneGeneratorSchemas().find(name); };
    // A built-in profile is never written to.
    chooseProfile("Pure Tone");
    QCOMPARE(settings().numHarmonics, 1);
    enter("m_editSpinBreathiness", 7);
    // Characters that rich text would interpret must be kept as part of the name.
    saveProfile("<b>Mine</b>");
    QVERIFY(stored("<b>Mine</b>"));
    QCOMPARE(stored("Pure Tone")->breathiness, 0.0);
    QCOMPARE(stored("<b>Mine</b>")->breathiness, 7.0);
    QVERIFY(!stored("<b>Mine</b>")->readOnly && !stored("<b>Mine</b>")->isDefault);

    // In place, and beside it.
    enter("m_editSpinBreathiness", 8);
    // The same name with overwriting allowed replaces the profile; a new name leaves the old one
    // as it was.
    saveProfile("<b>Mine</b>");
    QCOMPARE(stored("<b>Mine</b>")->breathiness, 8.0);
    enter("m_editSpinBreathiness", 9);
    saveProfile("Other");
    QCOMPARE(stored("<b>Mine</b>")->breathiness, 8.0);
    QCOMPARE(stored("Other")->breathiness, 9.0);

    // A read-only mark keeps unsaved edits.
    enter("m_editSpinBreathiness", 10);
    // The 10 was entered but not saved. Toggling the mark must not reload the stored 9 over it.
    find<QCheckBox>("isReadOnlyCheckBox")->click();
    QCOMPARE(settings().breathiness, 10.0);
    QVERIFY(!find<QPushButton>("deleteButton")->isEnabled());
    // Takes the mark off again, as a read-only profile cannot be deleted.
    find<QCheckBox>("isReadOnlyCheckBox")->click();
    // Nothing else needs to be saved for it.
    answer([](QWidget &question) { static_cast<QMessageBox &>(question).button(QMessageBox::Yes)->click(); });
    find<QPushButton>("deleteButton")->click();
    QVERIFY(!stored("Other"));
    // Saving after the deletion must not bring the deleted profile back.
    saveProfile("Third");
    QVERIFY(!stored("Other") && stored("Third"));

    // What the next start reads.
    std::string text;
    toneGeneratorSchemas().saveToString(text);
    // A separate manager, so the names found can only come from the text.
    ToneGeneratorSchemaManager read;
    read.loadFromString(text.c_str());
    QVERIFY(read.find("<b>Mine</b>") && read.find("Third") && !read.find("Other"));
}

void ToneGeneratorDialogTest::profileWithResonances_data()
{
    QTest::addColumn<QString>("button");
    QTest::addColumn<bool>("isApplied");
    QTest::addColumn<bool>("loadsResonances");
    QTest::newRow("keep") << "Keep current" << true << false;
    QTest::newRow("load") << "Load from profile" << true << true;
    QTest::newRow("cancel") << "Cancel" << false << false;
}

void ToneGeneratorDialogTest::profileWithResonances()
{
    QFETCH(QString, button);
    QFETCH(bool, isApplied);
    QFETCH(bool, loadsResonances);
    find<QCheckBox>("m_applyFormantFilter")->click();
    // Makes the resonances differ from the profile's, with the filter on, so that choosing a
    // profile raises the question.
    enter("m_editSpinF1", 444);
    answer([button](QWidget &box) {
        for (QAbstractButton *candidate : box.findChildren<QAbstractButton *>()) {
            // Compared without the ampersand that marks a shortcut key. text() returns a copy, so
            // the button keeps its label.
            if (candidate->text().remove('&') == button)
                candidate->click();
        }
    });
    chooseProfile("Vowel a");
    // Type 1 comes with the profile, so it tells whether the profile was applied at all; the 444
    // tells whether its resonances came along.
    QCOMPARE(settings().overtoneNumberType == 1, isApplied);
    QCOMPARE(settings().defaultNode.filters[0].frequency != 444.0, loadsResonances);
    // After a cancel the list must not go on naming a profile that was not loaded.
    QCOMPARE(find<QComboBox>("schemeListCombo")->currentIndex() > 0, isApplied);
}

void ToneGeneratorDialogTest::enterInANumberGeneratesNothing()
{
    ToneGeneratorDialog *const dialog = ToneGeneratorDialog::current();
    // Key focus needs an active window.
    QVERIFY(QTest::qWaitForWindowActive(dialog));
    find<QTabWidget>("m_tabWidget")->setCurrentIndex(0);
    const int length = program->length();
    QWidget *const box = find<NumericEditWidget>("m_editSpinScaleMin")->spinBox();
    box->setFocus();
    QTest::keyClicks(box, "3");
    // Return in a dialog usually presses its default button; here it may only end the entry.
    QTest::keyClick(box, Qt::Key_Return);
    QCOMPARE(program->length(), length);
    // Proves that the typed digit arrived; otherwise an unchanged length would mean nothing.
    QVERIFY(settings().fundamentalFrom != 110);
}

void ToneGeneratorDialogTest::generates()
{
    DeviceOptionsManager &devices = program->engine.getDeviceOptionsManager();
    // Generating has to respect this choice without altering it. It is put back as soon as that is
    // checked, for the tests that follow.
    const int before = devices.inputChannelFormat3;
    devices.inputChannelFormat3 = 1;
    settings().duration = 1;
    // Reopened so that the dialog starts from the duration of one second.
    cleanup();
    program->trigger(ID_EDIT_GENERATESOUND);
    find<QPushButton>("m_generateButton")->click();
    QCOMPARE(devices.inputChannelFormat3, 1);
    devices.inputChannelFormat3 = before;
    FileSession &session = program->session();
    QCOMPARE(session.getFileManager()->getNumChannels(), 1);
    // One second of sound has as many frames as the sample rate says.
    const int length = session.getFileManager()->getSampleRate();
    QCOMPARE(program->length(), length);
    QVERIFY(!session.isClean());
    program->engine.stop(true, true);
    // The space bar, which plays now, still belongs to a control that was reached with the Tab key.
    auto *box = find<QCheckBox>("m_enableTransparency");
    // Presses the space bar on the box and tells whether it changed. Playback is stopped in either
    // case, since the key may have started it.
    const auto spaceToggles = [box] {
        const bool checked = box->isChecked();
        QTest::keyClick(box, Qt::Key_Space);
        program->engine.stop(true, true);
        return box->isChecked() != checked;
    };
    QVERIFY(QTest::qWaitForWindowActive(ToneGeneratorDialog::current()));
    find<QPushButton>("renameCopyButton")->setFocus();
    QTest::keyClick(find<QPushButton>("renameCopyButton"), Qt::Key_Tab);
    // The window may lose the keyboard once more to the one behind it, and gets it back.
    QTRY_VERIFY(box->hasFocus());
    QVERIFY(spaceToggles());
    // Focus now comes from the mouse instead of the Tab key, and the space bar belongs to playback
    // again. The click lands near the left edge, on the box itself.
    QTest::keyClick(box, Qt::Key_Tab);
    QTest::mouseClick(box, Qt::LeftButton, {}, {8, box->height() / 2});
    QVERIFY(!spaceToggles());
    // A double click and a held key ask for one sound each.
    auto *button = find<QPushButton>("m_generateButton");
    QTest::mouseClick(button, Qt::LeftButton);
    QTest::mouseDClick(button, Qt::LeftButton);
    QTest::mouseRelease(button, Qt::LeftButton);
    // The double click adds one second, not two: from one length to two.
    QCOMPARE(program->length(), 2 * length);
    // One real key press and two automatic repeats, as a held key sends them; only the first may
    // add a sound.
    for (const bool repeats : {false, true, true}) {
        QKeyEvent press(QEvent::KeyPress, Qt::Key_Return, {}, {}, repeats);
        QCoreApplication::sendEvent(button, &press);
    }
    QCOMPARE(program->length(), 3 * length);
    // Each generated sound is one undo step: three lengths go to two, then one, then none, and
    // redo brings the first back.
    session.undo();
    program->engine.stop(true, true);
    session.undo();
    QCOMPARE(program->length(), length);
    session.undo();
    QCOMPARE(program->length(), 0);
    session.redo();
    QCOMPARE(program->length(), length);
}

/// Out of a foreign profile. A fault here does nothing at all, without a word.
void ToneGeneratorDialogTest::refusesAnImpossibleLength()
{
    cleanup();
    // No frame count can hold this many seconds. It is set while the dialog is closed, so that the
    // new one loads it.
    settings().duration = 1e300;
    program->trigger(ID_EDIT_GENERATESOUND);
    const int length = program->length();
    bool isTold = false;
    answer([&isTold](QWidget &box) {
        // The cast gives null for another kind of dialog, so only a message box counts as being
        // told.
        isTold = qobject_cast<QMessageBox *>(&box);
        box.close();
    });
    find<QPushButton>("m_generateButton")->click();
    QTRY_VERIFY(isTold);
    QCOMPARE(program->length(), length);
}

void ToneGeneratorDialogTest::playsLive()
{
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
    settings().duration = 1;
    find<QPushButton>("m_listenButton")->click();
    program->engine.toggleToneGeneratorRecording();
    const int before = program->length();
    // Live recording grows with time, so the length is polled rather than compared once.
    QTRY_VERIFY(program->length() > before);
    program->trigger(ID_SOUNDGENERATOR_STOP);
    // Stopping the live tone ends its recording as well.
    QVERIFY(!program->engine.isRecordingToneGenerator());

    // The generated sound is played alone.
    find<QPushButton>("m_listenButton")->click();
    QVERIFY(program->engine.isSoundGeneratorStarted());
    find<QPushButton>("m_generateButton")->click();
    // Generating silences the live tone, and the engine leaves its waiting state to play the
    // result. Listening again does the reverse.
    QVERIFY(!program->engine.isSoundGeneratorStarted());
    QVERIFY(!program->engine.getCurrentState()->isWaiting());
    find<QPushButton>("m_listenButton")->click();
    QVERIFY(program->engine.isSoundGeneratorStarted());
    QVERIFY(program->engine.getCurrentState()->isWaiting());
    program->trigger(ID_SOUNDGENERATOR_STOP);
}

/// What the user looks at and listens to is not the generator's.
void ToneGeneratorDialogTest::otherSoundGoesOn()
{
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
    settings().duration = 5;
    cleanup();
    const QTemporaryDir folder;
    const QString path = folder.filePath("song.wav");
    // Long enough to be still playing when the later checks look.
    writeSine(path, 20, 440);
    QVERIFY(program->window->openDocument(path));
    // Kept only to compare identities: opening the dialog must leave the song in front, while
    // generating brings up another document.
    const FileSession *const song = &program->session();
    const auto plays = [] { return !program->engine.getCurrentState()->isWaiting(); };
    program->engine.startPlayback(0);
    program->trigger(ID_EDIT_GENERATESOUND);
    QCOMPARE(&program->session(), song);
    find<QPushButton>("m_listenButton")->click();
    QVERIFY(plays());
    // Closing ends the live tone but not the song, which the dialog did not start.
    cleanup();
    QVERIFY(plays());

    program->trigger(ID_EDIT_GENERATESOUND);
    find<QPushButton>("m_generateButton")->click();
    QVERIFY(plays());
    QVERIFY(&program->session() != song);
    cleanup();
    // This time the generator's own sound is playing, and that does end with the dialog.
    QVERIFY(!plays());

    // Nor is a take.
    program->engine.setLoopPlayback(true, true);
    program->engine.startRecording();
    const int before = program->length();
    QTRY_VERIFY(program->length() > before);
    program->engine.stop(true, true);
    program->trigger(ID_EDIT_GENERATESOUND);
    find<QPushButton>("m_generateButton")->click();
    // Replaces the generated sound with the take, so closing the dialog must now leave playback
    // alone.
    program->trigger(ID_REPLAYLASTTAKE);
    cleanup();
    QVERIFY(plays());
    program->engine.setLoopPlayback(false, true);
    // A running recording is not interrupted by generating either. Loop mode is switched off
    // first, which also restores it for later tests.
    program->engine.startRecording();
    program->trigger(ID_EDIT_GENERATESOUND);
    find<QPushButton>("m_generateButton")->click();
    QVERIFY(program->engine.getCurrentState()->isRecording());
    program->engine.stop(true, true);
}

int main(int argc, char *argv[])
{
    // Created before the program and therefore destroyed after it.
    const PrivateHome home;
    // Installed before the program object is built.
    LiveToneGenerator::install();
    TestProgram instance(argc, argv);
    // The tests reach the program through this pointer, so it is set before qExec().
    program = &instance;
    ToneGeneratorDialogTest test;
    const int result = QTest::qExec(&test, argc, argv);
    program->close();
    return result;
}

#include "ToneGeneratorDialogTest.moc"

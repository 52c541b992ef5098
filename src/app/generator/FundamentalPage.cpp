/*
 * Edits the settings of a tone made of a fundamental and its overtones, and keeps its pitch in
 * step with the tone selected on the keyboard. Settings reach the controls through showSettings
 * and go back through saveData; in between, a changed choice runs its onChange method, which shows
 * or refills the dependent fields, and then notifyChange. Some fields serve more than one setting,
 * so the choice beside them decides which one is read or written. m_isChangingTones breaks the
 * circle between the pitch range and the tone selection. The destructor withdraws the tone that
 * the page selected.
 */
#include "generator/FundamentalPage.h"

#include "core/AppEngine.h"
#include "notes/FrequencyConverter.h"
#include "notes/ToneDispatcher.h"
#include "schemaeditor/FontStyleComboBox.h"
#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"
#include "tones/ToneGeneratorOptions.h"
#include "valueeditors/FreqRangeWidgetController.h"
#include "valueeditors/NoteCombo.h"
#include "valueeditors/NumericEditWidget.h"
#include "widgets/LayoutUtilities.h"

#include <QCheckBox>
#include <QGridLayout>
#include <QGroupBox>
#include <QLabel>
#include <QScopedValueRollback>
#include <QToolButton>

namespace
{
using Tone = Options::ToneGeneratorOptions;

/// In the order of the list.
constexpr int kPitchPatterns[] = {Tone::ConstantPitch, Tone::SingleStep,       Tone::MajorTriad,     Tone::MajorScale,
                                  Tone::MinorTriad,    Tone::MinorScale,       Tone::FifthAndFourth, Tone::Intervals,
                                  Tone::LinearSweep,   Tone::LogarithmicSweep, Tone::Semitones};
} // namespace

FundamentalPage::FundamentalPage(QWidget *parent, Options::ToneGeneratorOptions &settings)
    : GeneratorPage(parent, settings)
    , MidiInputSource(&AppEngine::instance()->getToneDispatcher(), nullptr)
{
    auto *soundGroup = new QGroupBox(this);
    createSoundRows(soundGroup);
    createPitchGroup();
    createOvertoneGroup();
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(soundGroup);
    layout->addWidget(m_scaleRange_groupBox);
    layout->addWidget(m_groupBox_Overtones);
    layout->addStretch();
    // Needs the controls of all three groups, and runs before the connections below, so that a
    // combo box that selects its first entry while its list is filled calls no handler.
    updateTexts();

    // In Qt 5 the signal also exists with a text argument, so the variant with the index has to be
    // named.
    constexpr auto indexChanged = qOverload<int>(&QComboBox::currentIndexChanged);
    const auto connectChoice = [this](QComboBox *combo, void (FundamentalPage::*showControls)()) {
        connect(combo, indexChanged, this, [this, showControls] {
            (this->*showControls)();
            // Follows showControls, so that a listener that saves at once reads fields that
            // already hold the value for the new choice. Otherwise 10 overtones would be stored as
            // a limit of 10 Hz on a switch to "Up to frequency:".
            notifyChange();
        });
    };
    connectChoice(m_waveformTypeCombo, &FundamentalPage::onChangeWaveformType);
    connectChoice(m_fundamentalTypeCombo, &FundamentalPage::onChangeFundamentalType);
    connectChoice(m_overtoneNumberCombo, &FundamentalPage::onChangeOvertoneNumberType);
    connectChoice(m_overtoneSpacingCombo, &FundamentalPage::onChangeOvertoneSpacingType);
    connectChoice(m_overtoneAmplitudeCombo, &FundamentalPage::onChangeOvertoneAmplitudeType);
    connect(m_editSpinNumHarmonics, &NumericEditWidget::valueChanged, this, &FundamentalPage::validateOvertoneNumber);
    for (NumericEditWidget *edit : {m_editSpinBreathiness, m_editSpinScaleTransition, m_editSpinNumHarmonics,
                                    m_editSpinLacunarity, m_editSpinAmplitudeDBDelta})
        connect(edit, &NumericEditWidget::valueChanged, this, [this] { notifyChange(); });
    // clicked rather than toggled: onChangeFundamentalType sets both boxes by itself, and that
    // must not count as a change by the user.
    for (QCheckBox *box : {m_returnToStart, m_octavesOnly})
        connect(box, &QCheckBox::clicked, this, [this] { notifyChange(); });
    connect(m_range, &FreqRangeWidgetController::hasChanged, this, &FundamentalPage::onChangeFundamentalRange);
}

FundamentalPage::~FundamentalPage()
{
    // Stays set to the end, so that a selection reported while the tones are withdrawn no longer
    // touches the range controls.
    m_isChangingTones = true;
    // A page that never selected a tone leaves the selection of others alone.
    if (!m_hasSelectedTone || !toneDispatcher())
        return;
    // "Generate" may have brought another document to the front. A chord is one that the user has chosen.
    AppEngine::instance()->forEachFileSession([](FileSession &session) {
        TonePlayer::ToneGroup &keys = session.getImplementation()->toneGroups[ToneDispatcher::KeyboardTones];
        if (keys.size() == 1)
            keys.clear();
    });
    toneDispatcher()->resetOwnerGroups(true);
}

void FundamentalPage::createSoundRows(QWidget *host)
{
    m_waveformTypeCombo = create<QComboBox>("m_waveformTypeCombo");
    m_editSpinBreathiness = create<NumericEditWidget>("m_editSpinBreathiness");
    m_editSpinBreathiness->setup(NumericEditSpinBox::Percent, 2, false, 0, 100, settings().breathiness, 1);

    QGridLayout *grid = createGrid(host);
    // QT_TR_NOOP marks the text for translation but passes it on untranslated, so the label is
    // created with the source text.
    addRow(grid, QT_TR_NOOP("Fundamental:"), {m_waveformTypeCombo});
    // The label is kept because onChangeWaveformType has to hide it together with its field.
    m_whiteNoiseLabel = addRow(grid, QT_TR_NOOP("White Noise (Breathiness):"), {m_editSpinBreathiness});
}

void FundamentalPage::createPitchGroup()
{
    m_scaleRange_groupBox = create<QGroupBox>("m_scaleRange_groupBox", QT_TR_NOOP("Pitch"));
    m_fundamentalTypeCombo = create<QComboBox>("m_fundamentalTypeCombo");
    // Shows the eleven patterns without scrolling; a Qt combo box shows ten by default.
    m_fundamentalTypeCombo->setMaxVisibleItems(static_cast<int>(std::size(kPitchPatterns)));
    m_editSpinScaleTransition = create<NumericEditWidget>("m_editSpinScaleTransition");
    m_editSpinScaleTransition->setup(NumericEditSpinBox::Percent, 0, false, 0, 100, settings().transitionFraction, 1);
    m_returnToStart = create<QCheckBox>("m_returnToStart", QT_TR_NOOP("return to start"));
    m_minNoteCombo = create<FontStyleComboBox>("m_minNoteCombo");
    m_maxNoteCombo = create<FontStyleComboBox>("m_maxNoteCombo");
    m_editSpinScaleMin = create<NumericEditWidget>("m_editSpinScaleMin");
    m_editSpinScaleMax = create<NumericEditWidget>("m_editSpinScaleMax");
    m_swapFromToButton = create<QToolButton>("m_swapFromToButton");
    m_swapFromToButton->setIcon(QIcon(":/res/swap@2x.png"));
    m_octavesOnly = create<QCheckBox>("m_octavesOnly", QT_TR_NOOP("one octave"));
    // Created after the controls it is given. From here on the page reads the pitch from lower()
    // and upper() and not from the single fields.
    m_range = new FreqRangeWidgetController(this, m_minNoteCombo, m_maxNoteCombo, m_editSpinScaleMin->spinBox(),
                                            m_editSpinScaleMin->button(), m_editSpinScaleMax->spinBox(),
                                            m_editSpinScaleMax->button(), m_octavesOnly, m_swapFromToButton);
    m_range->initControls(settings().fundamentalFrom, settings().fundamentalTo);

    QGridLayout *grid = createGrid(m_scaleRange_groupBox);
    addRow(grid, QT_TR_NOOP("Type:"), {m_fundamentalTypeCombo});
    m_smoothnessLabel = addRow(grid, QT_TR_NOOP("Smoothness:"), {m_editSpinScaleTransition, m_returnToStart});
    // The labels are placed by hand in row 2, after rows 0 and 1 from addRow. The next addRow
    // continues at rowCount(), so notes go to row 3, frequencies to row 4, and row 5 is left for
    // the button and the box.
    m_fromLabel = addLabel(grid, 2, 1, QT_TR_NOOP("from:"));
    m_toLabel = addLabel(grid, 2, 2, QT_TR_NOOP("to:"));
    addRow(grid, QT_TR_NOOP("Note:"), {m_minNoteCombo, m_maxNoteCombo});
    addRow(grid, QT_TR_NOOP("Frequency:"), {m_editSpinScaleMin, m_editSpinScaleMax});
    grid->addWidget(m_swapFromToButton, 5, 1, Qt::AlignLeft);
    grid->addWidget(m_octavesOnly, 5, 2);
}

void FundamentalPage::createOvertoneGroup()
{
    m_groupBox_Overtones = create<QGroupBox>("m_groupBox_Overtones", QT_TR_NOOP("Overtones"));
    m_overtoneNumberCombo = create<QComboBox>("m_overtoneNumberCombo");
    // Gets its unit and range in onChangeOvertoneNumberType, since they depend on the choice; the
    // same goes for m_editSpinLacunarity and the method for the spacing.
    m_editSpinNumHarmonics = create<NumericEditWidget>("m_editSpinNumHarmonics");
    m_overtoneSpacingCombo = create<QComboBox>("m_overtoneSpacingCombo");
    m_editSpinLacunarity = create<NumericEditWidget>("m_editSpinLacunarity");
    m_overtoneAmplitudeCombo = create<QComboBox>("m_overtoneAmplitudeCombo");
    m_editSpinAmplitudeDBDelta = create<NumericEditWidget>("m_editSpinAmplitudeDBDelta");
    m_editSpinAmplitudeDBDelta->setup(NumericEditSpinBox::Decibels, 2, false, -32, 32,
                                      settings().harmonicAmplitudeDelta, 0.1);
    // These three come and go with the choice beside them; keeping their space stops the rows from
    // shifting.
    for (NumericEditWidget *edit : {m_editSpinNumHarmonics, m_editSpinLacunarity, m_editSpinAmplitudeDBDelta})
        setRetainSizeWhenHidden(edit, true);

    QGridLayout *grid = createGrid(m_groupBox_Overtones);
    addRow(grid, QT_TR_NOOP("Number:"), {m_overtoneNumberCombo, m_editSpinNumHarmonics});
    addRow(grid, QT_TR_NOOP("Spacing:"), {m_overtoneSpacingCombo, m_editSpinLacunarity});
    addRow(grid, QT_TR_NOOP("Amplitude:"), {m_overtoneAmplitudeCombo, m_editSpinAmplitudeDBDelta});
}

void FundamentalPage::retranslateUi()
{
    // The index is stored as the waveform type, so the order of these texts must match the values
    // of Tone. This holds for the three overtone lists below as well.
    setItems(m_waveformTypeCombo, {tr("Sine Wave"), tr("White Noise")});
    setTip(m_waveformTypeCombo, tr("Select the fundamental waveform out of which this sound is composed by adding "
                                   "multiple waveforms of this type together."));
    setTip(m_editSpinBreathiness, tr("Set the amount of white noise in the generated sound. This can simulate "
                                     "breathiness in a voice, or background noise of a recording."));

    // Must have the order and length of kPitchPatterns, which translates the index in both
    // directions: "Sweep (linear)" is entry 8, as is Tone::LinearSweep in the table.
    setItems(m_fundamentalTypeCombo, {tr("Constant Pitch"), tr("Single Step"), tr("Major triad"), tr("Major scale"),
                                      tr("Minor triad"), tr("Minor scale"), tr("Fifth + Fourth"), tr("Intervals"),
                                      tr("Sweep (linear)"), tr("Sweep (log)"), tr("Semitone steps")});
    setTip(m_fundamentalTypeCombo,
           tr("Select the movement of the pitch between the <b>from</b> and the <b>to</b> note."));
    setTip(m_editSpinScaleTransition,
           tr("The <b>Smoothness</b> determines how gradually the pitch changes from one note to the next."));
    setTip(m_returnToStart, tr("If checked, the pitch will move back to the <b>from</b> note after reaching the "
                               "<b>to</b> note."));
    // The note lists hold names too, so they are filled again along with the other texts.
    onCustomUIChanged();
    setTip(m_minNoteCombo, tr("Set note from which the pitch movement starts."));
    setTip(m_maxNoteCombo, tr("Set the note where the pitch movement ends."));
    setTip(m_editSpinScaleMin, tr("Set the frequency where the pitch movement starts."));
    setTip(m_editSpinScaleMax, tr("Set the frequency where the pitch movement ends."));
    m_swapFromToButton->setToolTip(tr("Swap from and to"));
    setTip(m_octavesOnly, tr("If checked, the pitch movement will always span exactly one octave."));

    setItems(m_overtoneNumberCombo, {tr("Specify amount:"), tr("Up to maximum"), tr("Up to frequency:")});
    setTip(m_overtoneNumberCombo, tr("Specify the amount of overtones, which can range from 1 (just the fundamental), "
                                     "to all that fall below the maximum frequency."));
    setItems(m_overtoneSpacingCombo,
             {tr("Harmonic Series"), tr("Octaves"), tr("Multiply by:"), tr("Fundamental factor:")});
    setTip(m_overtoneSpacingCombo, tr("The spacing of the overtones determines the distance or the ratio between "
                                      "successive overtones."));
    setItems(m_overtoneAmplitudeCombo, {tr("Tilt (dB/Octave):"), tr("dB/Overtone:"), tr("Half intensity/Octave")});
    setTip(
        m_overtoneAmplitudeCombo,
        tr("Set the amplitude, or intensity, of successive overtones. The values are measured in decibel (dB). A "
           "value of -6 dB corresponds to a reduction of the intensity by half. If the dropoff by octave or overtone "
           "is zero, all overtones will have the same intensity. If it is negative, higher overtones will be quieter "
           "than the lower ones."));
    setTip(m_editSpinAmplitudeDBDelta, tr("Specify the change of intensity (in dB) of successive overtones."));
    // The tips of these two fields depend on the choice, so the handlers write them. They come
    // last because the one for the number copies the tip that its combo box has just received.
    // Both also put the stored values back into their fields.
    onChangeOvertoneNumberType();
    onChangeOvertoneSpacingType();
}

void FundamentalPage::onCustomUIChanged()
{
    // The entry is found from the frequency and not from the former index, because the same
    // frequency may stand elsewhere in a changed list.
    fillNoteCombo(m_minNoteCombo, FrequencyConverter::instance().noteListPosition(m_range->lower()));
    fillNoteCombo(m_maxNoteCombo, FrequencyConverter::instance().noteListPosition(m_range->upper()));
}

// Settings

void FundamentalPage::showSettings()
{
    // A type beyond the two in the list selects nothing, as -1 clears the selection.
    m_waveformTypeCombo->setCurrentIndex(settings().waveformType <= Tone::WhiteNoise ? settings().waveformType : -1);
    // The list has its own order, so the type is searched for and its position in the table
    // becomes the index. A type that is not in the table leaves the selection as it was.
    const int *const pattern =
        std::find(std::begin(kPitchPatterns), std::end(kPitchPatterns), settings().fundamentalType);
    if (pattern != std::end(kPitchPatterns))
        m_fundamentalTypeCombo->setCurrentIndex(static_cast<int>(pattern - kPitchPatterns));
    m_editSpinScaleTransition->setValue(settings().transitionFraction);
    m_range->setFrequencies(settings().fundamentalFrom, settings().fundamentalTo);
    m_editSpinBreathiness->setValue(settings().breathiness);
    m_overtoneNumberCombo->setCurrentIndex(settings().overtoneNumberType);
    m_overtoneSpacingCombo->setCurrentIndex(settings().overtoneSpacingType);
    m_overtoneAmplitudeCombo->setCurrentIndex(settings().overtoneAmplitudeType);
    // Called directly because setCurrentIndex emits nothing when the index stays the same. The
    // number, spacing and decibel fields and both check boxes get their values only in these
    // methods, so they would otherwise show those of the settings loaded before.
    onChangeWaveformType();
    onChangeFundamentalType();
    onChangeOvertoneNumberType();
    onChangeOvertoneSpacingType();
    onChangeOvertoneAmplitudeType();
}

void FundamentalPage::saveData()
{
    Options::ToneGeneratorOptions &target = settings();
    target.setWaveformType(m_waveformTypeCombo->currentIndex());
    // Without a selection the index is -1, which max turns into 0, the constant pitch.
    target.setFundamentalType(kPitchPatterns[std::max(0, m_fundamentalTypeCombo->currentIndex())]);
    target.transitionFraction = m_editSpinScaleTransition->value();
    // For intervals the boxes show fixed states and not the user's choice. Skipping them keeps
    // that choice: with returnToStart false, the box is checked for intervals, and is unchecked
    // again when a scale follows.
    if (target.fundamentalType != Tone::Intervals) {
        target.returnToStart = m_returnToStart->isChecked();
        target.limitToOneOctave = m_octavesOnly->isChecked();
    }
    target.setFundamentalFrom(m_range->lower());
    target.setFundamentalTo(m_range->upper());
    target.breathiness = m_editSpinBreathiness->value();

    // Fields of the other choices keep their values.
    target.setOvertoneNumberType(m_overtoneNumberCombo->currentIndex());
    // One field holds either a count or a frequency. The type has just been stored, so it tells
    // which setting the number belongs to; with "Up to maximum" the field is hidden and neither is
    // written.
    if (target.overtoneNumberType == Tone::FixedNumber)
        target.numHarmonics = static_cast<int>(m_editSpinNumHarmonics->value());
    else if (target.overtoneNumberType == Tone::UpToFrequency)
        target.maxHarmonicFrequency = static_cast<int>(m_editSpinNumHarmonics->value());
    target.setOvertoneSpacingType(m_overtoneSpacingCombo->currentIndex());
    // The same sharing as above: harmonic series and octaves need no factor and leave both values
    // untouched.
    if (target.overtoneSpacingType == Tone::TimesLacunarity)
        target.lacunarity = m_editSpinLacunarity->value();
    else if (target.overtoneSpacingType == Tone::PlusAddFactor)
        target.addFactor = m_editSpinLacunarity->value();
    target.setOvertoneAmplitudeType(m_overtoneAmplitudeCombo->currentIndex());
    // Both decibel choices come before HalfIntensityPerOctave and share one setting; the
    // comparison depends on that order.
    if (target.overtoneAmplitudeType < Tone::HalfIntensityPerOctave)
        target.harmonicAmplitudeDelta = m_editSpinAmplitudeDBDelta->value();
}

// Choices

void FundamentalPage::onChangeWaveformType()
{
    const bool isNoise = m_waveformTypeCombo->currentIndex() == Tone::WhiteNoise;
    // Noise has no pitch and no partials, so only the choice of the waveform remains. The element
    // type is spelled out because pointers to different widget classes do not let the compiler
    // deduce a common one.
    for (QWidget *widget : std::initializer_list<QWidget *>{m_whiteNoiseLabel, m_editSpinBreathiness,
                                                            m_scaleRange_groupBox, m_groupBox_Overtones})
        widget->setVisible(!isNoise);
}

void FundamentalPage::onChangeFundamentalType()
{
    // Read from the list and not from the settings, which may still hold the former type when the
    // user has just chosen another.
    const int pattern = kPitchPatterns[std::max(0, m_fundamentalTypeCombo->currentIndex())];
    const bool moves = pattern != Tone::ConstantPitch;
    // Sweeps glide without separate notes, so there is nothing to smooth. The return box in the
    // same row stays visible for them, as it depends on moves alone.
    const bool hasSteps = moves && pattern != Tone::LinearSweep && pattern != Tone::LogarithmicSweep;
    m_smoothnessLabel->setVisible(hasSteps);
    m_editSpinScaleTransition->setVisible(hasSteps);
    // With a constant pitch only the first note and its frequency remain, and they need no "from:"
    // above them.
    for (QWidget *widget : std::initializer_list<QWidget *>{m_returnToStart, m_fromLabel, m_toLabel, m_maxNoteCombo,
                                                            m_editSpinScaleMax, m_swapFromToButton, m_octavesOnly})
        widget->setVisible(moves);

    const bool isFixed = pattern == Tone::Intervals;
    m_returnToStart->setEnabled(!isFixed);
    // Intervals are shown as returning and not limited to an octave, with both boxes locked. Any
    // other pattern brings back the stored choice, which saveData has left alone in the meantime.
    m_returnToStart->setChecked(isFixed || settings().returnToStart);
    m_octavesOnly->setEnabled(!isFixed);
    m_octavesOnly->setChecked(!isFixed && settings().limitToOneOctave);
}

void FundamentalPage::onChangeOvertoneNumberType()
{
    const int type = m_overtoneNumberCombo->currentIndex();
    m_editSpinNumHarmonics->setVisible(type != Tone::UpToHalfSampleRate);
    // The same field changes its meaning, so unit, range and value are replaced together: up to
    // 24000 Hz for a frequency, up to 100 for a count. The value comes from the setting that fits
    // the choice, never from the number shown before.
    if (type == Tone::UpToFrequency) {
        m_editSpinNumHarmonics->setup(NumericEditSpinBox::Hertz, 0, true, 1, 24000, settings().maxHarmonicFrequency, 1);
        setTip(m_editSpinNumHarmonics,
               tr("Add overtones up to this frequency (or half the sampling rate, whichever is lower)."));
    } else {
        m_editSpinNumHarmonics->setup(NumericEditSpinBox::NoUnit, 0, false, 1, 100, settings().numHarmonics, 1);
        m_editSpinNumHarmonics->setToolTip(m_overtoneNumberCombo->toolTip());
    }
    // Has to follow setup, because it judges the new choice together with the value that the field
    // now holds.
    validateOvertoneNumber();
}

void FundamentalPage::onChangeOvertoneSpacingType()
{
    const int type = m_overtoneSpacingCombo->currentIndex();
    const bool isFactor = type == Tone::PlusAddFactor;
    m_editSpinLacunarity->setVisible(isFactor || type == Tone::TimesLacunarity);
    // The value comes from addFactor or lacunarity, the same distinction that saveData makes when
    // it writes the field back.
    m_editSpinLacunarity->setup(NumericEditSpinBox::NoUnit, 2, false, 0, 5,
                                isFactor ? settings().addFactor : settings().lacunarity, 0.01);
    // With a fundamental of 100 Hz and a factor of 2, the first formula gives 3*2*100 = 600 Hz for
    // n = 3, while the second doubles from one to the next: 100, 200, 400. The fixed spaces keep
    // the formula on one line.
    const QString formula =
        isFactor ? "frequency(n)&nbsp;=&nbsp;n*factor*fundamental" : "frequency(n)&nbsp;=&nbsp;factor*frequency(n-1)";
    const QString words =
        isFactor
            ? tr("Each overtone will have the frequency of the fundamental, multiplied by a factor and by the number "
                 "of the overtone. If the factor is 1.0, this will generate the harmonic series. In other words, "
                 "the factor sets the distance between consecutive overtones.")
            : tr("Each overtone will have the frequency of its predecessor multiplied by the entered factor. If the "
                 "factor is 2.0, this is the same as selecting Octaves.");
    // setTip puts the whole text into one paragraph, so the tags in the middle end that paragraph
    // and begin a second one.
    setTip(m_editSpinLacunarity,
           words + "</p><p>" + tr("In mathematical terms:") + "<br/><code>" + formula + "</code>");
}

void FundamentalPage::onChangeOvertoneAmplitudeType()
{
    m_editSpinAmplitudeDBDelta->setVisible(m_overtoneAmplitudeCombo->currentIndex() < Tone::HalfIntensityPerOctave);
    // Set even when the field is hidden, so the stored value is there when a decibel choice
    // returns.
    m_editSpinAmplitudeDBDelta->setValue(settings().harmonicAmplitudeDelta);
}

void FundamentalPage::validateOvertoneNumber()
{
    // The count includes the fundamental, so a fixed number of 1 leaves no overtone to space or to
    // weaken. The value matters for the fixed number only: a limit of 1 Hz keeps the controls
    // enabled.
    const bool hasOvertones =
        m_overtoneNumberCombo->currentIndex() != Tone::FixedNumber || m_editSpinNumHarmonics->value() > 1;
    for (QWidget *widget : std::initializer_list<QWidget *>{m_overtoneSpacingCombo, m_editSpinLacunarity,
                                                            m_overtoneAmplitudeCombo, m_editSpinAmplitudeDBDelta})
        widget->setEnabled(hasOvertones);
}

// Selected tones

void FundamentalPage::onChangeFundamentalRange()
{
    // Selecting the tone may report back to onToneSelectionChanged, which returns while the flag
    // is set. The flag also skips this step when the range changes because a tone from elsewhere
    // is being taken over.
    if (!m_isChangingTones) {
        const QScopedValueRollback<bool> guard(m_isChangingTones, true);
        selectOnly(FrequencyConverter::instance().semitoneIndex(m_range->lower()));
    }
    // Emitted in both cases, so that listeners also learn of a pitch that came from the keyboard.
    emit hasChangedFundamentalFrequency();
}

void FundamentalPage::selectOnly(int semitone)
{
    // Without a positive semitone, a dispatcher and an owner of tones there is nothing to select,
    // and m_hasSelectedTone stays as it is.
    if (semitone <= 0 || !toneDispatcher() || !toneDispatcher()->getOwner())
        return;
    TonePlayer::Tone tone;
    tone.setNote(semitone, semitone);
    toneDispatcher()->setTone(nullptr, ToneDispatcher::KeyboardTones, tone, true, true);
    // Tells the destructor that there is a tone to withdraw.
    m_hasSelectedTone = true;
}

void FundamentalPage::onToneSelectionChanged(ToneSelectionOwner *, int group)
{
    // Ignores what this page has caused itself, and groups other than the keyboard's.
    if (m_isChangingTones || group != ToneDispatcher::KeyboardTones)
        return;
    const TonePlayer::ToneGroup &tones = toneDispatcher()->tonesOf(nullptr, group);
    // The page shows one fundamental, so a chord or an empty selection leaves the pitch as it is.
    if (tones.size() != 1)
        return;
    const QScopedValueRollback<bool> guard(m_isChangingTones, true);
    // A copy, because the steps below may change the group that the reference stands for.
    const TonePlayer::Tone tone = tones.front();
    m_range->setBoundFrequency(true, static_cast<double>(tone.frequency));
    // Makes the tone count as selected by this page too, so that it is withdrawn with it. The flag
    // set above keeps this from calling the method again in a circle.
    selectOnly(tone.semitoneIndex);
}

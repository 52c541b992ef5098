/*
 * Edits the analysis settings in a copy, m_data, which OnOK writes to the engine's options. An
 * edit changes its member of the copy and calls SetModified; for numbers and resolutions
 * showMeaning also recomputes the texts that depend on the sampling rate. The other way, showData
 * brings the copy into the controls, after a change of language and after a reset. The numeric
 * fields are driven by one table that holds their units, limits and scaling. The combo boxes are
 * filled with their signals blocked, or filling them would overwrite the copy.
 */
#include "optionpages/AnalyzerInputOptionsDialog.h"

#include "core/AppEngine.h"
#include "devices/AudioStreamFormat.h"
#include "dialogs/Messages.h"
#include "foundation/NumberText.h"
#include "options/SorvaneGraphOptions.h"
#include "pitch/NsdfDetector.h"
#include "schemaeditor/FontStyleComboBox.h"
#include "texts/StringTable.h"
#include "valueeditors/NumericEditWidget.h"

#include <QCheckBox>
#include <QFormLayout>
#include <QLabel>
#include <QPushButton>
#include <QSignalBlocker>

namespace
{
using Options::AnalyzerData;

// Ties a numeric control to its member of AnalyzerData. The stored value times shownFactor is what
// the user sees, and an edit is divided by it again: an ltasDuration of 0.25 is shown as 250 ms,
// and 500 entered is stored as 0.5.
struct NumberField {
    const char *name;
    double AnalyzerData::*value;
    double shownFactor;
    NumericEditSpinBox::Unit unit;
    int decimals;
    bool logarithmic;
    // Limits are in the shown unit, not the stored one: 0 to 2000 ms stands for a stored 0 to 2.
    double min;
    double max;
};

/// By AnalyzerInputOptionsDialog::Number.
constexpr NumberField kNumbers[] = {
    {"m_updatesPerSecondCtrl", &AnalyzerData::updatesPerSecond, 1, NumericEditSpinBox::NoUnit, 2, true, 0.01, 1000},
    {"m_avgSpectrumPitchDuration", &AnalyzerData::ltasDuration, 1000, NumericEditSpinBox::Milliseconds, 0, true, 0,
     2000},
    {"m_pitchUpdatesPerSecondCtrl", &AnalyzerData::pitchUpdatesPerSecond, 1, NumericEditSpinBox::NoUnit, 2, true, 0.01,
     1000},
    {"m_lowestFrequency", &AnalyzerData::lowestFrequency, 1, NumericEditSpinBox::Hertz, 0, true, 0, 200},
    {"m_minimumClarity", &AnalyzerData::minimumClarity, 100, NumericEditSpinBox::Percent, 1, false, 0, 100},
    {"m_minimumIntensity", &AnalyzerData::minimumIntensity, 1, NumericEditSpinBox::Decibels, 1, false, -100, 0},
};

// Gives the order in the combo box. The stored function is the item's data, so rows can be moved
// without changing what saved settings mean.
constexpr struct {
    int function;
    StringTable::StringID name;
} kWindowFunctions[] = {
    {AnalyzerData::Rectangle, StringTable::WindowRectangle},
    {AnalyzerData::Bartlett, StringTable::WindowBartlett},
    {AnalyzerData::Hamming, StringTable::WindowHamming},
    {AnalyzerData::Hann, StringTable::WindowHann},
    {AnalyzerData::Blackman, StringTable::WindowBlackman},
    {AnalyzerData::Nuttall, StringTable::WindowNuttall},
    {AnalyzerData::BlackmanNuttall, StringTable::WindowBlackmanNuttall},
};

/// Of the open file; without sound, of the next recording.
int currentSampleRate()
{
    return AppEngine::instance()->getAudioFormat(false)->sampleRate;
}

// Expresses a buffer as its duration in milliseconds and its sample count: 441 samples at a rate
// of 44100 give 10 ms. The factor 1000.0 also keeps the division from being one of integers.
QString updateRateText(int rate, int samples)
{
    std::string text;
    StringTable::instance()->formatString(StringTable::UpdateRateUnit, text, 1000.0 * samples / rate, samples);
    return QString::fromStdString(text);
}
} // namespace

AnalyzerInputOptionsDialog::AnalyzerInputOptionsDialog(QWidget *parent)
    : OptionsPage(parent)
    , m_data(AppEngine::instance()->getOptions().analyzerData)
{
    // The widgets are made before the forms, which then place them by their Number.
    for (int i = 0; i < NumberCount; ++i) {
        const NumberField &field = kNumbers[i];
        m_numbers[i] = create<NumericEditWidget>(field.name);
        m_numbers[i]->setup(field.unit, field.decimals, field.logarithmic, field.min, field.max, field.min, 1);
        // The lambda outlives the loop, but field refers to a row of the static table and so stays
        // valid. Connecting after setup keeps whatever setup may emit away from m_data.
        connect(m_numbers[i], &NumericEditWidget::valueChanged, this, [this, &field](double value) {
            m_data.*field.value = value / field.shownFactor;
            showMeaning();
            SetModified();
        });
    }

    QFormLayout *form = addGroup(QT_TR_NOOP("Spectrum"));
    m_samplingRate = new QLabel(this);
    addRow(form, QT_TR_NOOP("Sampling Rate:"), m_samplingRate);
    m_frequencyResolution = create<FontStyleComboBox>("m_frequencyResolution");
    m_pointsPerTransform = new QLabel(this);
    addCompactRow(form, QT_TR_NOOP("Spectrogram Resolution:"), m_frequencyResolution, m_pointsPerTransform);
    m_frequencyResolutionHD = create<FontStyleComboBox>("m_frequencyResolutionHD");
    m_pointsPerTransformHD = new QLabel(this);
    addCompactRow(form, QT_TR_NOOP("Spectrum Resolution:"), m_frequencyResolutionHD, m_pointsPerTransformHD);
    m_samplesPerBuffer = new QLabel(this);
    addCompactRow(form, QT_TR_NOOP("Spectrum Time Resolution:"), m_numbers[Updates], m_samplesPerBuffer);
    addCompactRow(form, QT_TR_NOOP("Average Duration for Spectrum and Pitch:"), m_numbers[Average]);
    m_windowFunction = create<QComboBox>("m_windowFunction");
    addRow(form, QT_TR_NOOP("FFT-Window Function:"), m_windowFunction);

    form = addGroup(QT_TR_NOOP("Pitch Detection"));
    m_pitchSamplesPerBuffer = create<QLabel>("m_pitchSamplesPerBuffer");
    addCompactRow(form, QT_TR_NOOP("Pitch Detection Time Resolution:"), m_numbers[PitchUpdates],
                  m_pitchSamplesPerBuffer);
    addCompactRow(form, QT_TR_NOOP("Lowest Frequency to detect:"), m_numbers[LowestFrequency]);
    addCompactRow(form, QT_TR_NOOP("Minimum Clarity:"), m_numbers[Clarity]);
    addCompactRow(form, QT_TR_NOOP("Minimum Intensity:"), m_numbers[Intensity]);
    m_preferHarmonicFundamental =
        create<QCheckBox>("m_preferHarmonicFundamental", QT_TR_NOOP("prefer harmonic fundamental"));
    addCheckBox(form, m_preferHarmonicFundamental);

    m_defaultSettingsButton = create<QPushButton>("m_defaultSettingsButton", QT_TR_NOOP("Reset to defaults"));
    // In a dialog, a push button is otherwise auto-default, and Enter could start the reset.
    m_defaultSettingsButton->setAutoDefault(false);
    addWidget(m_defaultSettingsButton, 0, Qt::AlignRight);
    // The texts need every control above, since retranslateUi and the functions it calls touch
    // them all.
    updateTexts();

    constexpr auto indexChanged = qOverload<int>(&QComboBox::currentIndexChanged);
    // showMeaning refills this very box while its signal is handled, and the other one too,
    // because the choice here decides which entries there are grey. The blocker in
    // fillResolutionCombo keeps this from running in a circle.
    connect(m_frequencyResolution, indexChanged, this, [this] {
        m_data.setNumPointsPerTransform(m_frequencyResolution->currentData().toInt());
        showMeaning();
        SetModified();
    });
    connect(m_frequencyResolutionHD, indexChanged, this, [this] {
        m_data.setNumPointsPerHDTransform(m_frequencyResolutionHD->currentData().toInt());
        showMeaning();
        SetModified();
    });
    connect(m_windowFunction, indexChanged, this, [this] {
        m_data.windowFunction = m_windowFunction->currentData().toInt();
        SetModified();
    });
    connect(m_preferHarmonicFundamental, &QCheckBox::toggled, this, [this](bool prefer) {
        m_data.preferHarmonicFundamental = prefer;
        SetModified();
    });
    connect(m_defaultSettingsButton, &QPushButton::clicked, this, &AnalyzerInputOptionsDialog::resetToDefaults);
}

// The window functions have translated names, so their list is built anew. That loses the
// selection; showData, called last, restores it from m_data.
void AnalyzerInputOptionsDialog::retranslateUi()
{
    setTitle(tr("Analyzer Settings"));
    m_frequencyResolution->setToolTip(
        tr("<b>Frequency Resolution = Analyzer Accuracy</b><br/>Difference in Hertz between two frequencies that the "
           "analyzer can distinguish.<br/><font color=\"red\"><b>Caution:</b></font> High accuracy requires more "
           "processing power and can slow down your computer."));
    m_frequencyResolutionHD->setToolTip(
        tr("<b>Spectrum Frequency Resolution</b><br/>The spectrum on the short-term view can use a higher frequency "
           "resolution<br/>than the spectrogram to enable very high precision measurements without<br/>slowing down "
           "the computer too much."));
    m_windowFunction->setToolTip(tr("The window function is applied to each buffer to reduce frequency leakage.<br/>"
                                    "Refer to the documentation for more details."));
    m_defaultSettingsButton->setToolTip(tr("Reset all options on this dialog to the factory settings."));

    // Unblocked, clear() would report an index without data, and the slot would store toInt() of
    // nothing, which is 0, as the window function. The first item added would then become current
    // and be stored too.
    const QSignalBlocker blocker(m_windowFunction);
    m_windowFunction->clear();
    for (const auto &window : kWindowFunctions)
        m_windowFunction->addItem(StringTable::instance()->getString(window.name), window.function);
    showData();
}

// Brings m_data into the controls. The two resolution boxes are left to showMeaning, because their
// entries depend on the sampling rate as well.
void AnalyzerInputOptionsDialog::showData()
{
    for (int i = 0; i < NumberCount; ++i)
        m_numbers[i]->setValue(m_data.*kNumbers[i].value * kNumbers[i].shownFactor);
    const QSignalBlocker windowBlocker(m_windowFunction);
    // A function missing from the list gives index -1 and an empty box; as the signal is blocked,
    // m_data keeps its value.
    m_windowFunction->setCurrentIndex(m_windowFunction->findData(m_data.windowFunction));
    const QSignalBlocker preferBlocker(m_preferHarmonicFundamental);
    m_preferHarmonicFundamental->setChecked(m_data.preferHarmonicFundamental);
    showMeaning();
}

// Sampling rate and copy are read afresh on each call, so this serves after an edit as well as
// after a change of the recording format. It changes texts and lists, not m_data.
void AnalyzerInputOptionsDialog::showMeaning()
{
    const int rate = currentSampleRate();
    m_samplingRate->setText(tr("%1 samples per second").arg(rate));
    fillResolutionCombo(m_frequencyResolution, m_pointsPerTransform, m_data.numPointsPerTransform, 0);
    fillResolutionCombo(m_frequencyResolutionHD, m_pointsPerTransformHD, m_data.numPointsPerHDTransform,
                        m_data.numPointsPerTransform);
    m_samplesPerBuffer->setText(updateRateText(rate, m_data.framesPerBuffer(rate)));
    m_pitchSamplesPerBuffer->setText(updateRateText(rate, pitch::NsdfDetector::bufferSizeFor(rate, m_data)));
}

// Offers each transform size as a power of two, shown as its resolution in Hertz with the number
// of points as item data. Sizes below firstUsefulSize turn grey but can still be chosen; 0 greys
// none. For the spectrum the limit is the spectrogram's size: with 8192 there, 4096 is grey here
// and 8192 is not.
void AnalyzerInputOptionsDialog::fillResolutionCombo(FontStyleComboBox *combo, QLabel *remark, int size,
                                                     int firstUsefulSize)
{
    // Without this, clear() and the first addItem would run the box's slot, which writes to m_data
    // and calls showMeaning again.
    const QSignalBlocker blocker(combo);
    combo->clear();
    int smallest = 0;
    int largest = 0;
    m_data.transformSizeExponentRange(smallest, largest);
    for (int exponent = smallest; exponent <= largest; ++exponent) {
        const int points = 1 << exponent;
        // A rate of 44100 with 4096 points gives about 10.8 Hz. With 65536 points it is about 0.67
        // Hz, and numberText gets 2 instead of 1.
        const double hertz = double(currentSampleRate()) / points;
        combo->addItem(tr("%1 Hz").arg(numberText(hertz, hertz > 1 ? 1 : 2)), points);
        if (points < firstUsefulSize)
            combo->setItemData(combo->count() - 1, QColor(Qt::gray), Qt::ForegroundRole);
    }
    // A size that is not offered gives -1 and so selects the first entry, the smallest size. The
    // remark is taken from the selected entry and thus agrees with the box.
    combo->setCurrentIndex(std::max(combo->findData(size), 0));
    remark->setText(tr("(%1 points per transform)").arg(combo->currentData().toInt()));
}

// The reset changes the copy; the engine gets it through OnOK like an edit. "No" is the
// preselected answer.
void AnalyzerInputOptionsDialog::resetToDefaults()
{
    // The options have no "Cancel".
    if (showMessage(QMessageBox::Question, windowTitle(), tr("Do you want to reset all options on this page?"),
                    QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return;
    m_data.resetDefaults();
    showData();
    // Needed here, because showData blocks the signals of the boxes that would otherwise report
    // the change.
    SetModified();
}

// Writes the copy to the live options member by member, so that whatever else AnalyzerData holds
// there stays as it is. The transform sizes go through their setters, as they do when edited. The
// engine is called after the last write, so the analyzers start with the complete new settings.
void AnalyzerInputOptionsDialog::OnOK()
{
    AppEngine &engine = *AppEngine::instance();
    AnalyzerData &live = engine.getOptions().analyzerData;
    live.setNumPointsPerTransform(m_data.numPointsPerTransform);
    live.setNumPointsPerHDTransform(m_data.numPointsPerHDTransform);
    for (const NumberField &field : kNumbers)
        live.*field.value = m_data.*field.value;
    live.windowFunction = m_data.windowFunction;
    live.preferHarmonicFundamental = m_data.preferHarmonicFundamental;
    // A running take goes on.
    engine.initializeAnalyzers();
    engine.commitScaleChange();
}

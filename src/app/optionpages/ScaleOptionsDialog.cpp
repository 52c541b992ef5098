/*
 * Lets the user set the range and mode of the frequency axis, the naming of notes and the colours
 * by frequency. Range and mode are edited in m_scale, a copy of the engine's scale that OnOK()
 * writes back. Concert pitch and notation go straight into the shared FrequencyConverter, whose
 * tables must be rebuilt before the controller shows the range again. Slider labels also act at
 * once, through commitLabels(), while accidental, colour map and the remaining boxes wait for
 * OnOK(). The constructor connects the signals last, so that setting up the widgets does not pass
 * for a change by the user.
 */
#include "optionpages/ScaleOptionsDialog.h"

#include "colourmaps/ColorSchemeCombo.h"
#include "core/AppEngine.h"
#include "notes/FrequencyConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSessionOperations.h"
#include "sliders/SliderData.h"
#include "texts/StringTable.h"
#include "valueeditors/MusicSymbolLabel.h"
#include "valueeditors/NoteCombo.h"
#include "valueeditors/NumericEditWidget.h"
#include "valueeditors/ScaleWidgetController.h"
#include "widgets/IconStrip.h"
#include "widgets/Named.h"

#include <QCheckBox>
#include <QFormLayout>
#include <QRadioButton>
#include <QSignalBlocker>

namespace
{
constexpr double kLowestConcertPitch = 340; ///< Hz
constexpr double kHighestConcertPitch = 540;
constexpr double kConcertPitchStep = 0.1;
// Tiles are positions in the icon strip that addMusicalNotes() loads.
constexpr int kNoteNameTile = 4;
constexpr int kFrequencyTile = 5;
constexpr int kTemperedTile = 8;
// In the music font.
constexpr ushort kSharp = 0xF023;
constexpr ushort kFlat = 0xF062;
} // namespace

ScaleOptionsDialog::ScaleOptionsDialog(QWidget *parent)
    : OptionsPage(parent)
    , m_scale(AppEngine::instance()->getFrequencyScale())
{
    QFormLayout *form = addGroup(QT_TR_NOOP("Scale Range"));
    m_min = addBound(form, QT_TR_NOOP("from:"), "m_minNoteCombo", "m_editSpinScaleMin");
    m_max = addBound(form, QT_TR_NOOP("to:"), "m_maxNoteCombo", "m_editSpinScaleMax");
    // Needs the widgets of both bounds, so it comes after the two addBound() calls.
    m_scaleController =
        new ScaleWidgetController(this, m_min.note, m_max.note, m_min.frequency->spinBox(), m_min.frequency->button(),
                                  m_max.frequency->spinBox(), m_max.frequency->button());
    // The controller works on the page's copy, so a range that is tried out here leaves the
    // engine's scale alone until OnOK().
    m_scaleController->setConverter(&m_scale);
    m_scaleController->connectWidgets();

    form = addGroup(QT_TR_NOOP("Frequency Display"));
    m_scaleLinearButton = create<QRadioButton>("m_scaleLinearButton", QT_TR_NOOP("linear"));
    m_scaleLogButton = create<QRadioButton>("m_scaleLogButton", QT_TR_NOOP("logarithmic"));
    addCheckBox(form, m_scaleLinearButton, m_scaleLogButton);
    (m_scale.scaleMode == LinLogConverter::Linear ? m_scaleLinearButton : m_scaleLogButton)->setChecked(true);

    addMusicalNotes();
    addColorMap();
    updateTexts();
    connectControls();
}

// Note combo and frequency edit are two views of the same end of the range, so they share a row
// and are returned together.
ScaleOptionsDialog::Bound ScaleOptionsDialog::addBound(QFormLayout *form, const char *label, const char *noteName,
                                                       const char *frequencyName)
{
    const Bound bound{create<FontStyleComboBox>(noteName), create<NumericEditWidget>(frequencyName)};
    addCompactRow(form, label, bound.note, bound.frequency);
    return bound;
}

void ScaleOptionsDialog::addMusicalNotes()
{
    const QPixmap icons = loadIconStrip(":/res/hiresSliders@2x.png");
    QFormLayout *const form = addGroup(QT_TR_NOOP("Musical Notes"));
    const auto createBox = [&](const char *name, int tile, const char *text) {
        auto *box = create<QCheckBox>(name, text);
        box->setIcon(iconFromTile(icons, tile));
        addCheckBox(form, box);
        return box;
    };
    m_concertPitch = create<NumericEditWidget>("m_editSpinConcertPitch");
    // Starts from the pitch in force. One step up from 440 Hz gives 440.1 Hz, and the limits are
    // 340 and 540 Hz.
    m_concertPitch->setup(NumericEditSpinBox::Hertz, 1, false, kLowestConcertPitch, kHighestConcertPitch,
                          FrequencyConverter::instance().a1Freq, kConcertPitchStep);
    addCompactRow(form, QT_TR_NOOP("Concert Pitch A:"), m_concertPitch);
    m_pitchNotationList = create<QComboBox>("m_pitchNotationList");
    addRow(form, QT_TR_NOOP("Notation System:"), m_pitchNotationList);

    // Radio buttons with the same parent exclude each other. A parent of their own keeps sharp and
    // flat from switching off the choice between linear and logarithmic.
    m_accidental = new QWidget(this);
    auto *row = new QHBoxLayout(m_accidental);
    row->setContentsMargins(0, 0, 0, 0);
    const auto addAccidental = [&](const char *name, ushort symbol) {
        auto *button = named(new QRadioButton(m_accidental), name);
        auto *label = new MusicSymbolLabel(m_accidental);
        label->setText(QChar(symbol));
        row->addWidget(button);
        row->addWidget(label);
        // Widens the gap after each symbol, so that it reads as belonging to the button on its
        // left.
        row->addSpacing(row->spacing());
        return button;
    };
    m_sharpButton = addAccidental("m_sharpButton", kSharp);
    m_flatButton = addAccidental("m_flatButton", kFlat);
    row->addStretch();
    addRow(form, QT_TR_NOOP("Accidental:"), m_accidental);

    m_displayNote = createBox("m_displayNote", kNoteNameTile, QT_TR_NOOP("show note name"));
    m_displayFrequency = createBox("m_displayFrequency", kFrequencyTile, QT_TR_NOOP("show frequency"));
    m_drawTemperedButton = createBox("m_drawTemperedButton", kTemperedTile,
                                     QT_TR_NOOP("draw note frequencies on analyzer view background"));
    m_drawTemperedButton->setChecked(AppEngine::instance()->getOptions().drawTempered);
}

void ScaleOptionsDialog::addColorMap()
{
    const Options::AnalyzerDisplayType &display = AppEngine::instance()->getOptions().analyzerDisplayType;
    QFormLayout *const form = addGroup(QT_TR_NOOP("Color by Frequency"));
    m_pitchFrequencyColormap = create<ColorSchemeCombo>("m_pitchFrequencyColormap");
    addRow(form, QT_TR_NOOP("Frequency Colormap:"), m_pitchFrequencyColormap);
    m_frequencyColormapModel.attachCombo(m_pitchFrequencyColormap, display.pitchFrequencyColorMap);
    m_colorPitchByFrequency = create<QCheckBox>("m_colorPitchByFrequency", QT_TR_NOOP("Pitch Line"));
    m_colorPitchByFrequency->setChecked(display.colorPitchByFrequency);
    addCheckBox(form, m_colorPitchByFrequency);
}

void ScaleOptionsDialog::connectControls()
{
    // The controller has the new range in m_scale, so marking the page is enough.
    connect(m_scaleController, &ScaleWidgetController::commitScaleChange, this, &OptionsPage::SetModified);
    // One button of the pair will do: linear toggles whichever of the two is chosen, and
    // connecting both would run setScaleMode() twice for each change.
    connect(m_scaleLinearButton, &QRadioButton::toggled, this, &ScaleOptionsDialog::setScaleMode);
    connect(m_concertPitch, &NumericEditWidget::valueChanged, this, &ScaleOptionsDialog::setConcertPitch);
    connect(m_pitchNotationList, qOverload<int>(&QComboBox::currentIndexChanged), this,
            &ScaleOptionsDialog::setNotation);
    connectChoice(m_sharpButton);
    connectChoice(m_flatButton);
    for (QCheckBox *box : {m_drawTemperedButton, m_colorPitchByFrequency})
        connect(box, &QCheckBox::toggled, this, &OptionsPage::SetModified);
    // These two skip SetModified(), since commitLabels() applies them right away and leaves
    // nothing for OnOK().
    for (QCheckBox *box : {m_displayNote, m_displayFrequency})
        connect(box, &QCheckBox::toggled, this, &ScaleOptionsDialog::commitLabels);
    // Not the model's signal: it is silent when the map stays that replaces a deleted one.
    connect(m_pitchFrequencyColormap, qOverload<int>(&QComboBox::currentIndexChanged), this, [this] {
        // Tells a choice by the user from a selection that the page made itself. showColorMap()
        // and OnOK() both depend on it.
        m_colorMapChosen = true;
        SetModified();
    });
}

void ScaleOptionsDialog::retranslateUi()
{
    setTitle(tr("Frequency Scale"));
    m_min.note->setToolTip(tr("Set lowest displayed note."));
    m_max.note->setToolTip(tr("Set highest displayed note."));
    m_min.frequency->setToolTip(tr("Lowest displayed frequency"));
    m_max.frequency->setToolTip(tr("Highest displayed frequency"));

    m_scaleLinearButton->setToolTip(tr("Use the linear scale for frequencies and notes.<br/>All harmonics will have "
                                       "the same distance to each other."));
    m_scaleLogButton->setToolTip(
        tr("Use the log scale for frequencies and notes.<br/>All keys on the piano will have the same size."));

    m_concertPitch->setToolTip(tr("Set the concert pitch that is used to calculate all note frequencies."));
    m_pitchNotationList->setToolTip(tr("Select the notation system for the piano keys and note names."));
    m_sharpButton->setToolTip(tr("Use the sharp symbol as accidental."));
    m_flatButton->setToolTip(tr("Use the flat symbol as accidental."));
    m_drawTemperedButton->setToolTip(tr("Display lines that correspond to each well-tempered tone."));

    {
        // Without the blocker, clear() would report index -1 and the first new entry index 0, and
        // setNotation() would take both for choices by the user.
        const QSignalBlocker blocker(m_pitchNotationList);
        m_pitchNotationList->clear();
        // The position of an entry is the notation number that setNotation() receives and
        // showNoteNaming() selects, so the order here must match the numbers in
        // FrequencyConverter.
        for (const StringTable::StringID name :
             {StringTable::NotationHelmholtz, StringTable::NotationScientific, StringTable::NotationPianoKeys})
            m_pitchNotationList->addItem(StringTable::instance()->getString(name));
    }
    // Needed after the refill, which has lost the selected notation.
    showNoteNaming();
    showColorMap();
}

void ScaleOptionsDialog::showColorMap()
{
    m_frequencyColormapModel.retranslate();
    // Where the map was deleted or renamed, the pitch line has none.
    if (!m_colorMapChosen && m_frequencyColormapModel.chosenName() !=
                                 AppEngine::instance()->getOptions().analyzerDisplayType.pitchFrequencyColorMap) {
        // Index -1 must not reach the handler, which would set m_colorMapChosen and mark the page
        // as modified.
        const QSignalBlocker blocker(m_pitchFrequencyColormap);
        m_pitchFrequencyColormap->setCurrentIndex(-1);
    }
}

// Reads back what is in force. Notation and labels act at once, so the shared state is always
// current for them. The accidental waits for OnOK(), so on a modified page the button that the
// user chose is left alone.
void ScaleOptionsDialog::showNoteNaming()
{
    const FrequencyConverter &notes = FrequencyConverter::instance();
    const QSignalBlocker blocker(m_pitchNotationList);
    m_pitchNotationList->setCurrentIndex(notes.notation);
    const SliderDisplayOptions &labels = AppEngine::instance()->getGlobalSliderData().options;
    check(m_displayNote, labels.showNoteName);
    check(m_displayFrequency, labels.showFrequency);
    if (!isModified())
        check(notes.useSharpAccidental ? m_sharpButton : m_flatButton, true);
}

// The note names may have changed, so both note combos are filled again, with the keys that
// m_scale holds selected.
void ScaleOptionsDialog::onCustomUIChanged()
{
    showNoteNaming();
    // The numbers stay: the user may be typing one.
    fillNoteCombo(m_min.note, m_scale.minNoteIndex());
    fillNoteCombo(m_max.note, m_scale.maxNoteIndex());
}

// Runs whichever way the linear button toggles, so it reads the button instead of taking an
// argument. The mode goes into m_scale first, because the controller works on that object.
void ScaleOptionsDialog::setScaleMode()
{
    m_scale.setScaleMode(m_scaleLinearButton->isChecked() ? LinLogConverter::Linear : LinLogConverter::Logarithmic,
                         true);
    m_scaleController->applyScale(true);
    SetModified();
}

// Tables come before the range, and the range before the controller, as each step builds on the
// one before. Going from 440 to 442 Hz moves the A an octave higher from 880 to 884 Hz, so key
// positions worked out earlier no longer fit.
void ScaleOptionsDialog::setConcertPitch(double hz)
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    notes.a1Freq = static_cast<float>(hz);
    notes.rebuildTables();
    // The keys at its ends have moved, the range that the user chose has not.
    m_scale.setRange(m_scale.requiredMin, m_scale.requiredMax, m_scale.adjustPianoKeys);
    m_scaleController->initScaleMinMax();
    SetModified();
}

void ScaleOptionsDialog::setNotation(int notation)
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    // The notation in force needs no new tables and must not mark the page as modified.
    if (notation == notes.notation)
        return;
    notes.setNotation(notation);
    notes.rebuildTables();
    // Comes after rebuildTables(), so that the controller shows the range with the new note names.
    m_scaleController->initScaleMinMax();
    SetModified();
}

/// What slider labels tell is no part of the documents: it changes for all of them at once.
void ScaleOptionsDialog::commitLabels()
{
    AppEngine &engine = *AppEngine::instance();
    SliderData &sliders = engine.getGlobalSliderData();
    sliders.options.showNoteName = m_displayNote->isChecked();
    sliders.options.showFrequency = m_displayFrequency->isChecked();
    // The functor gets the address of the global data, so both flags must be written before it
    // goes through the sessions. Listeners hear of the change last.
    FileSessionOperations::CommitSliderChange commit(&sliders);
    engine.forEachFileSession(commit);
    engine.getOptions().notifyOptionsChanged();
}

void ScaleOptionsDialog::OnOK()
{
    AppEngine &engine = *AppEngine::instance();
    Options::SorvaneGraphOptions &options = engine.getOptions();
    engine.getFrequencyScale().assignKeepingSteps(m_scale);
    options.drawTempered = m_drawTemperedButton->isChecked();
    FrequencyConverter &notes = FrequencyConverter::instance();
    notes.useSharpAccidental = m_sharpButton->isChecked();
    // The tables must be rebuilt once the accidental is set, and before the update requested at
    // the end.
    notes.rebuildTables();
    // Reads the flag and clears it in one step. If the user chose no map, the stored name stays,
    // even where that map is gone and the combo shows nothing.
    if (std::exchange(m_colorMapChosen, false))
        options.analyzerDisplayType.pitchFrequencyColorMap = m_frequencyColormapModel.chosenName();
    options.analyzerDisplayType.colorPitchByFrequency = m_colorPitchByFrequency->isChecked();
    // Comes last, so that the views are restyled with all the options above in place.
    engine.requestUpdate(AppEngine::RestyleAgain);
}

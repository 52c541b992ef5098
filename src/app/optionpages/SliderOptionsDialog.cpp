/*
 * Builds the options page for overtone sliders, fills it from the open document and the program
 * options, and writes it back when it is applied. A table ties each plain check box to the one
 * bool it edits, so showData and applyBoxes loop over the same rows in opposite directions. The
 * layout, the slider count, the transparency and the snap mode need more than a bool and have
 * their own steps. OnOK applies the layout first, then the count, then the boxes, because the
 * count belongs to the layout that is in force.
 */
#include "optionpages/SliderOptionsDialog.h"

#include "core/AppEngine.h"
#include "document/OvertoneGraphView.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "valueeditors/NumericEditWidget.h"
#include "widgets/IconStrip.h"

#include <QCheckBox>
#include <QFormLayout>
#include <QGridLayout>
#include <QRadioButton>

namespace
{
// Both limits go to the transparency field in showData.
constexpr int kLowestTransparency = 20; ///< percent
constexpr int kHighestTransparency = 90;
// Positions in the slider icon strip, as iconFromTile takes them.
constexpr int kFixedTile = 2;
constexpr int kTransparentTile = 7;

/// What a check box edits: one of the two members.
struct BoxRow {
    const char *name;
    // Being set here also tells applyBoxes that the value belongs to the document, so that a
    // change of it marks the document as modified.
    bool SliderDisplayOptions::*ofDocument;
    bool Options::OptionValues::*ofProgram;

    // Gives a reference, so that one call serves for reading and writing. For a program option the
    // argument plays no part: current and global sliders both lead to the same bool.
    bool &value(SliderData &sliders) const
    {
        return ofDocument ? sliders.options.*ofDocument : AppEngine::instance()->getOptions().*ofProgram;
    }
};

/// By SliderOptionsDialog::Box.
constexpr BoxRow kBoxes[] = {
    {"m_showSliders", &SliderDisplayOptions::showSliders, nullptr},
    {"m_hideMiddleLabels", &SliderDisplayOptions::hideMiddleLabels, nullptr},
    {"m_onlyUndertoneOctaves", &SliderDisplayOptions::drawOnlyUndertoneOctaves, nullptr},
    {"m_transparentSliders", nullptr, &Options::OptionValues::drawTransparentSliders},
    {"m_highlightNoteBoundaries", &SliderDisplayOptions::highlightNoteBoundaries, nullptr},
    {"m_playbackPlaySliders", &SliderDisplayOptions::playbackPlay, nullptr},
    {"m_playTopLabels", &SliderDisplayOptions::playTopLabels, nullptr},
    {"m_playBottomLabels", &SliderDisplayOptions::playBottomLabels, nullptr},
    {"m_playStereo", nullptr, &Options::OptionValues::playSlidersInStereo},
    {"m_remoteControlSingleSlider", nullptr, &Options::OptionValues::remoteControlSingleSlider},
};
/// By SliderOptionsDialog::Snap.
constexpr const char *kSnapNames[] = {"m_snapModeNone", "m_snapModeTempered", "m_snapModePeak"};
} // namespace

// Creates the widgets group by group, moves most groups into a grid, fills them, and connects the
// change signals last.
SliderOptionsDialog::SliderOptionsDialog(QWidget *parent)
    : OptionsPage(parent)
{
    // The boxes are made before the groups, which pick them by Box value and not in table order. A
    // row of kBoxes must therefore stand at the index of its enumerator: Transparent is 3, and row
    // 3 edits drawTransparentSliders.
    for (int i = 0; i < BoxCount; ++i)
        m_boxes[i] = create<QCheckBox>(kBoxes[i].name);
    const QPixmap icons = loadIconStrip(":/res/hiresSliders@2x.png");

    QFormLayout *const sliders = addGroup(QT_TR_NOOP("Sliders"));
    m_count = create<NumericEditWidget>("m_editSpinNumSliders");
    addCompactRow(sliders, QT_TR_NOOP("Number of overtone sliders:"), m_count);
    addCheckBox(sliders, m_boxes[ShowSliders]);
    m_fixed = create<QCheckBox>("m_slidersSpatial");
    m_fixed->setIcon(iconFromTile(icons, kFixedTile));
    addCheckBox(sliders, m_fixed);

    QFormLayout *const labels = addGroup(QT_TR_NOOP("Overtone Slider Labels"));
    addCheckBox(labels, m_boxes[HideMiddleLabels]);
    addCheckBox(labels, m_boxes[UndertoneOctaves]);
    m_transparency = create<NumericEditWidget>("m_editSpinSliderTransparency");
    m_boxes[Transparent]->setIcon(iconFromTile(icons, kTransparentTile));
    // The percentage is passed along with its check box, as the two make up one setting.
    addCheckBox(labels, m_boxes[Transparent], m_transparency);

    QFormLayout *const snapping = addGroup(QT_TR_NOOP("Snapping"));
    for (int i = 0; i < SnapCount; ++i) {
        m_snap[i] = create<QRadioButton>(kSnapNames[i]);
        addCheckBox(snapping, m_snap[i]);
        // The radio buttons get their connection here; the loop over toggled at the end covers
        // only m_boxes.
        connectChoice(m_snap[i]);
    }

    QFormLayout *const playback = addGroup(QT_TR_NOOP("Playback"));
    for (const Box box : {PlayWithSound, PlayTopLabels, PlayBottomLabels, PlayStereo})
        addCheckBox(playback, m_boxes[box]);
    QFormLayout *const editing = addGroup(QT_TR_NOOP("Editing"));
    addCheckBox(editing, m_boxes[NoteBoundaries]);
    QFormLayout *const practice = addGroup(QT_TR_NOOP("Practice"));
    addCheckBox(practice, m_boxes[SingleSlider]);

    // In two columns, so that the page fits on small screens.
    auto *columns = new QWidget(this);
    auto *grid = new QGridLayout(columns);
    grid->setContentsMargins(0, 0, 0, 0);
    grid->setSpacing(layout()->spacing());
    // The variables hold the form layouts inside the groups, so the grid takes their parent
    // widgets. The first group, with the count and the fixed box, is not moved into the grid.
    grid->addWidget(labels->parentWidget(), 0, 0);
    grid->addWidget(snapping->parentWidget(), 0, 1);
    grid->addWidget(playback->parentWidget(), 1, 0);
    grid->addWidget(editing->parentWidget(), 1, 1);
    // Its text is long in some languages.
    grid->addWidget(practice->parentWidget(), 2, 0, 1, 2);
    addWidget(columns);

    // Values and texts are set before the connections below exist, so this first filling cannot
    // reach SetModified through them.
    showData();
    updateTexts();

    for (QCheckBox *box : m_boxes)
        connect(box, &QCheckBox::toggled, this, &OptionsPage::SetModified);
    connect(m_transparency, &NumericEditWidget::valueChanged, this, &OptionsPage::SetModified);
    // Editing the number has to be told apart from merely showing it, because OnOK changes the
    // number of sliders only when this flag is set.
    connect(m_count, &NumericEditWidget::valueChanged, this, [this] {
        m_countChosen = true;
        SetModified();
    });
    // The number can be edited only for fixed sliders. showCount applies the same rule from the
    // stored state; this handler follows the box before anything is stored.
    connect(m_fixed, &QCheckBox::toggled, this, [this](bool fixed) {
        m_count->setEnabled(fixed);
        SetModified();
    });
}

void SliderOptionsDialog::retranslateUi()
{
    setTitle(tr("Overtone Sliders"));

    m_count->setToolTip(tr("Number of overtone sliders"));
    // Sets the text as a property, since check boxes and radio buttons both arrive as QWidget,
    // which has no setText().
    const auto setTexts = [](QWidget *widget, const QString &text, const QString &toolTip) {
        widget->setProperty("text", text);
        widget->setToolTip(toolTip);
    };
    setTexts(m_boxes[ShowSliders], tr("show sliders"),
             tr("If checked, sliders will be shown on top of the spectrogram and spectrum.<br/>If unchecked, the "
                "sliders still exist, but won't be displayed."));
    setTexts(m_fixed, tr("fixate sliders on screen"),
             tr("If enabled, sliders will be fixated on the screen, even while the recording is scrolled.<br/>If "
                "disabled, sliders will be placed at specific times in the recording."));
    setTexts(m_boxes[HideMiddleLabels], tr("hide middle labels"),
             tr("If checked, only the fundamental and highest harmonic of a slider will be shown with notename and "
                "frequency.<br/>The other harmonics will only have their number shown."));
    const QString transparency =
        tr("If set, the sliders in the analyzer view will be made transparent so that the spectrogram underneath can "
           "shine through.<br/><font color=\"red\"><b>Caution:</b> this can be slow on older computers.</font>");
    // The box and its number field get the same tool tip, so it appears wherever the mouse rests
    // in the row.
    setTexts(m_boxes[Transparent], tr("Transparency:"), transparency);
    m_transparency->setToolTip(transparency);
    setTexts(m_boxes[UndertoneOctaves], tr("undertone octaves only"),
             tr("When set, show only those undertones that are an octave of the fundamental."));
    setTexts(m_snap[NoSnap], tr("no snapping"), tr("Disable all snapping when moving sliders."));
    setTexts(m_snap[SnapToNote], tr("snap to nearest musical note"),
             tr("If set, sliders can only be moved on well-tempered tones.<br/>Hold ALT while moving sliders to "
                "reverse snapping behavior temporarily."));
    setTexts(m_snap[SnapToPeak], tr("snap to nearest peak in spectrum"),
             tr("When moving sliders, snap to the nearest spectral peak in the current recording at the current "
                "cursor pos."));
    setTexts(m_boxes[NoteBoundaries], tr("highlight note borders"),
             tr("Draw the borders between notes in a brighter color for better visibility during editing."));
    setTexts(m_boxes[PlayWithSound], tr("play sliders during playback"),
             tr("<b>Slider Playback</b><br/>Play sliders during playback of the recording.<br/>This only works for "
                "sliders that are bound to the recording, and not for sliders that are fixated on the "
                "screen.<br/><br/>Select top labels (highest overtone) and fundamental label to be played with the "
                "checkboxes below."));
    setTexts(m_boxes[PlayTopLabels], tr("play top labels"),
             tr("If enabled, when clicking on the fundamental tone of an overtone slider, the highest tone will be "
                "played together with the fundmental."));
    setTexts(m_boxes[PlayBottomLabels], tr("play bottom labels"),
             tr("If enabled, play the slider of the first harmonic (the fundamental) during slider playback."));
    setTexts(m_boxes[PlayStereo], tr("play multiple sliders in stereo"),
             tr("If enabled, play multiple slider in stereo. For example, if there are four sliders, the left two "
                "sliders will be played by the left channel, and the right two sliders will be played by the right "
                "channel.<br/>\nIf not enabled, all sliders will be played together in mono."));
    setTexts(m_boxes[SingleSlider], tr("set single slider when playing tones in other view"),
             tr("This allows to practice single tones taken from a longer piece.<br/> When two views are active, and "
                "one view has only a single slider, clicking on a slider in the other view, or on the piano, will set "
                "the fundamental for the single slider."));
}

void SliderOptionsDialog::onDevicesChanged()
{
    // Edits that are not applied yet would be lost, because showData overwrites every field with
    // the stored values.
    if (!isModified())
        showData();
}

// Reads from two places: the sliders of the current document, and the options of the program. The
// constructor and onDevicesChanged both come here.
void SliderOptionsDialog::showData()
{
    AppEngine &engine = *AppEngine::instance();
    SliderData &sliders = engine.getCurrentSliderData();
    const Options::SorvaneGraphOptions &options = engine.getOptions();
    for (int i = 0; i < BoxCount; ++i)
        check(m_boxes[i], kBoxes[i].value(sliders));
    // The bounds are followed by the present value, here the stored percentage, and a final 1;
    // showCount passes its numbers in the same order.
    m_transparency->setup(NumericEditSpinBox::Percent, 0, false, kLowestTransparency, kHighestTransparency,
                          options.sliderTransparencyValue, 1);
    // Two stored modes mean no snapping, and both select the same button. The page does not show
    // which of them was stored.
    switch (options.snapMode) {
    case Options::PeaksOff:
    case Options::NotesOff:
        check(m_snap[NoSnap], true);
        break;
    case Options::SnapToNotes:
        check(m_snap[SnapToNote], true);
        break;
    case Options::SnapToPeaks:
        check(m_snap[SnapToPeak], true);
        break;
    }
    // The box is the inverse of the stored flag: temporal sliders belong to times in the
    // recording, fixed ones to the screen.
    check(m_fixed, !sliders.isTemporal());
    showCount(sliders);
}

// Shows the number and the limit for the layout now in force. OnOK calls it again after
// applyLayout, when both may be different.
void SliderOptionsDialog::showCount(const SliderData &sliders)
{
    m_count->setup(NumericEditSpinBox::NoUnit, 0, false, 0, sliders.maximumSliders(), sliders.numSliders(), 1);
    m_count->setEnabled(!sliders.isTemporal());
    // Cleared after setup(), so that a valueChanged sent while the field is being filled is not
    // taken for the user's choice.
    m_countChosen = false;
}

// Switches the open document, and the data new documents start from, between fixed and temporal
// sliders.
void SliderOptionsDialog::applyLayout(bool fixed)
{
    AppEngine &engine = *AppEngine::instance();
    // The flags are opposites, so equality here means that nothing changes: with temporal sliders
    // and fixed false, the test is true == true and the method returns without touching the
    // sliders.
    if (engine.getCurrentSliderData().isTemporal() == !fixed)
        return;
    // With no active session, only the data for new documents is changed below.
    if (FileSession *session = engine.getActiveFileSession())
        session->setTemporalSliders(false, fixed);
    // New documents begin with that layout, but not with sliders that became notes.
    SliderData &initial = engine.getGlobalSliderData();
    // The number is set to 0 on both sides of the switch because each layout has its own: the
    // first call empties the layout being left, the second the one being entered.
    initial.setNumSliders(0);
    initial.setTemporal(!fixed);
    initial.setNumSliders(0);
}

/// What the user changes here is also how new documents begin; what else the open one has is its own. Answers whether
/// that changed.
bool SliderOptionsDialog::applyBoxes()
{
    AppEngine &engine = *AppEngine::instance();
    bool documentChanged = false;
    for (int i = 0; i < BoxCount; ++i) {
        // Refers to the stored bool itself, so the assignment below reaches the document or the
        // options directly.
        bool &value = kBoxes[i].value(engine.getCurrentSliderData());
        const bool checked = m_boxes[i]->isChecked();
        // Skipping equal values protects the global data where the document merely differs from
        // it. If the document shows sliders, the global data does not, and the box stays checked,
        // nothing is written and new documents still begin without them.
        if (value == checked)
            continue;
        // Writes the global data first and then the current one. For a program option both are the
        // same bool, which simply gets the same value twice.
        value = kBoxes[i].value(engine.getGlobalSliderData()) = checked;
        // Rows of program options do not count: checking only the transparent box leaves the
        // result false.
        documentChanged |= kBoxes[i].ofDocument != nullptr;
    }
    return documentChanged;
}

void SliderOptionsDialog::OnOK()
{
    AppEngine &engine = *AppEngine::instance();
    // This reference is used again after applyLayout, so the current slider data must stay the
    // same object while the layout changes.
    SliderData &sliders = engine.getCurrentSliderData();
    // Sliders are stored with the sound: without one nothing is lost.
    const bool wasBlank = engine.isActiveFileSessionBlank();
    // Comes before the count, so that setSliderCount acts on the layout the user chose.
    applyLayout(m_fixed->isChecked());
    // An untouched number is not applied, because it may belong to the other layout: when the user
    // has just changed from temporal to fixed, the field still shows how many temporal sliders
    // there were.
    if (m_countChosen && m_fixed->isChecked())
        engine.setSliderCount(static_cast<int>(m_count->value()));
    // Fixed and bound sliders are numbered apart.
    showCount(sliders);
    Options::SorvaneGraphOptions &options = engine.getOptions();
    // Read before applyBoxes, which overwrites this option through its row in the table.
    const bool wasStereo = options.playSlidersInStereo;
    const bool documentChanged = applyBoxes();
    // The player takes it only when it is opened.
    if (options.playSlidersInStereo != wasStereo)
        engine.refreshMidi();
    // Stored on every apply, edited or not. It is a program option and has no influence on
    // documentChanged.
    options.sliderTransparencyValue = static_cast<int>(m_transparency->value());
    // No snapping has two stored forms, so no mode is assigned here and normalizeSnapMode() is
    // called instead. The other two buttons each stand for exactly one mode.
    if (m_snap[NoSnap]->isChecked())
        options.normalizeSnapMode();
    else if (m_snap[SnapToNote]->isChecked())
        options.snapMode = Options::SnapToNotes;
    else if (m_snap[SnapToPeak]->isChecked())
        options.snapMode = Options::SnapToPeaks;
    // Not tied to documentChanged, since program options such as the transparency alter how
    // sliders are drawn too.
    sliders.markAllChanged();
    // Needs an active view, a changed document member, and a document that was not blank when OnOK
    // began.
    if (OvertoneGraphView *view = OvertoneGraphView::active(); view && documentChanged && !wasBlank)
        view->setModified();
    engine.requestUpdate(AppEngine::RestyleAgain);
}

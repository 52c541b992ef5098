/*
 * Offers settings that reach the engine in two ways. The boxes for views and their parts, the
 * frequency axes and normalization change the live options at once and request an update
 * themselves. Spectrum type and cursor texts wait in their buttons until the page's delay is over
 * and OnOK stores them. showViews brings the options into the first kind of control, showDrawing
 * into the second, both without starting an edit. Tables tie the controls to their options by
 * index, so a table and its enum or stored value must change together.
 */
#include "optionpages/AnalyzerOutputOptionsDialog.h"

#include "colourmaps/ColorPanelButton.h"
#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "system/CDPI.h"
#include "widgets/IconStrip.h"
#include "widgets/Named.h"

#include <QCheckBox>
#include <QFormLayout>
#include <QGridLayout>
#include <QGroupBox>
#include <QRadioButton>
#include <QSignalBlocker>
#include <QToolButton>

namespace
{
using Settings = Options::SorvaneGraphOptions;
using Options::AnalyzerDisplayType;

constexpr int kTypeIconSize = 32;
constexpr int kOrientationGap = 6;
constexpr int kTextGap = 24; ///< between check boxes in a row
// The two tiles are indices into the icon strip that addView loads.
constexpr int kVerticalTile = 2;
constexpr int kHorizontalTile = 3;

// Describes one check box of a view. toggle flips the option instead of setting it to the box's
// state, so the box must agree with the option before each click; showViews sees to that through
// isShown.
struct PartRow {
    const char *name;
    void (*toggle)(Settings &);
    bool (*isShown)(const Settings &);
};

/// As the menus show it: panes of the same orientation share their piano and staff.
template <bool (AnalyzerDisplayMode::*isVisible)(const Options::WindowLayout &) const>
bool showsView(const Settings &options)
{
    // The member function is a template argument, so each instance is a plain function that fits
    // the pointer in PartRow.
    return (options.analyzerDisplayMode().*isVisible)(options.windowLayout);
}

template <void (AnalyzerDisplayMode::*toggle)(Options::WindowLayout &) const>
void toggleView(Settings &options)
{
    (options.analyzerDisplayMode().*toggle)(options.windowLayout);
}

/// By AnalyzerOutputOptionsDialog::Part.
constexpr PartRow kParts[] = {
    {"m_longTermViewButton", [](Settings &options) { options.toggleSpectrogramView(); },
     [](const Settings &options) { return (options.displayPanes & Options::SpectrogramPane) != 0; }},
    {"m_analyzerSpectrogramButton", [](Settings &options) { options.toggleDisplaySpectrogram(); },
     [](const Settings &options) { return options.analyzerDisplayType.displaySpectrogram; }},
    {"m_displayPitchOnSpectrogramButton", [](Settings &options) { options.togglePitchDisplay(); },
     [](const Settings &options) { return options.analyzerDisplayType.displayPitchInSpectrogram(); }},
    {"m_pianoOnSpectrogram", toggleView<&AnalyzerDisplayMode::toggleKeyboard>,
     showsView<&AnalyzerDisplayMode::isKeyboardVisible>},
    {"m_staffViewOnSpectrogram", toggleView<&AnalyzerDisplayMode::toggleAmbitus>,
     showsView<&AnalyzerDisplayMode::isAmbitusVisible>},
    {"m_secondarySpectrumButton", [](Settings &options) { options.toggleSpectrumView(); },
     [](const Settings &options) { return (options.displayPanes & Options::SpectrumPane) != 0; }},
    {"m_analyzerSpectrumButton", [](Settings &options) { options.toggleDisplaySpectrum(); },
     [](const Settings &options) { return options.analyzerDisplayType.displaySpectrum; }},
    {"m_displayPitchOnSpectrumButton", [](Settings &options) { options.togglePitchInSpectrum(); },
     [](const Settings &options) { return options.analyzerDisplayType.displayPitchInSpectrum(); }},
    {"m_pianoOnSpectrum", toggleView<&AnalyzerDisplayMode::toggleSecondKeyboard>,
     showsView<&AnalyzerDisplayMode::isSecondKeyboardVisible>},
    {"m_staffViewOnSpectrum", toggleView<&AnalyzerDisplayMode::toggleSecondAmbitus>,
     showsView<&AnalyzerDisplayMode::isSecondAmbitusVisible>},
};

/// By the stored type.
constexpr struct {
    const char *name;
    const char *icon;
} kSpectrumTypeRows[] = {
    {"m_spectrum_outline_only", "outline_no_fill"},
    {"m_spectrum_monochrome_fill", "monochrome_fill"},
    {"m_spectrum_outline_monochrome_fill", "outline_and_monochrome_fill"},
    {"m_spectrum_fill_only", "fill_no_outline"},
    {"m_spectrum_outline_fill", "outline_and_fill"},
};

/// By AnalyzerOutputOptionsDialog::CursorText.
constexpr struct {
    const char *name;
    // Through this member pointer showDrawing reads the option and OnOK writes it, so a new text
    // needs no code of its own in either.
    bool AnalyzerDisplayType::*shown;
} kCursorTexts[] = {
    {"m_trackPitchOn2ndSpectrumButton", &AnalyzerDisplayType::trackPitchOn2ndSpectrum},
    {"m_trackFreqOn2ndSpectrum", &AnalyzerDisplayType::showFreqOn2ndSpectrum},
    {"m_trackIntensityOn2ndSpectrum", &AnalyzerDisplayType::showIntensityOn2ndSpectrum},
    {"m_trackPitchNoteDisplay", &AnalyzerDisplayType::trackPitchNoteDispatch},
};

// Gives the engine's own settings, not a copy: what is written through this reference is live at
// once.
Settings &options()
{
    return AppEngine::instance()->getOptions();
}
} // namespace

// The order matters: the controls are made, filled from the options and given their texts, and
// only then connected. Filling them thus cannot toggle an option.
AnalyzerOutputOptionsDialog::AnalyzerOutputOptionsDialog(QWidget *parent)
    : OptionsPage(parent)
{
    auto *views = new QWidget(this);
    auto *row = new QHBoxLayout(views);
    row->setContentsMargins(0, 0, 0, 0);
    // The two views stand as far apart as the groups below each other.
    row->setSpacing(layout()->spacing());
    m_longTerm = addView(views, LongTermView, "m_verticalSpectrogramFrequency", "m_horizontalSpectrogramFrequency");
    m_shortTerm = addView(views, ShortTermView, "m_verticalSpectrumFrequency", "m_horizontalSpectrumFrequency");
    addWidget(views);
    addSpectrumTypes();
    addCursorTexts();
    showViews();
    showDrawing();
    updateTexts();

    // part is captured by value, as the loop goes on changing it.
    for (int part = 0; part < PartCount; ++part)
        connect(m_parts[part], &QCheckBox::toggled, this, [this, part] { toggle(static_cast<Part>(part)); });
    // The radio buttons of a view exclude each other, so the vertical one toggles at each change
    // in either direction. Connecting the horizontal one too would handle each change twice. The
    // captured pointer is the address of the member itself, which setOrientation compares.
    for (const ViewBox *view : {&m_longTerm, &m_shortTerm})
        connect(view->vertical, &QRadioButton::toggled, this, [this, view] { setOrientation(*view); });
    connect(m_normalizeSpectrumButton, &QCheckBox::toggled, this, &AnalyzerOutputOptionsDialog::toggleNormalized);
    // From here on the controls just mark the page as modified; their state is read in OnOK.
    for (QToolButton *button : m_spectrumTypeButtons)
        connectChoice(button);
    for (QCheckBox *box : m_cursorTexts)
        connect(box, &QCheckBox::toggled, this, &OptionsPage::SetModified);
}

// Builds the box of one view from five successive parts, starting with the view's own. Column 0
// holds the check boxes, column 1 the colours, and column 2 takes the spare width. The result is
// kept by the constructor for the orientation.
AnalyzerOutputOptionsDialog::ViewBox
AnalyzerOutputOptionsDialog::addView(QWidget *parent, Part first, const char *verticalName, const char *horizontalName)
{
    // The grid later moves the radio buttons into the group. Each pair then has a parent of its
    // own, so choosing an axis in one view leaves the other view alone.
    const ViewBox view{new QGroupBox(parent), new QRadioButton(parent), new QRadioButton(parent)};
    parent->layout()->addWidget(view.group);
    auto *grid = new QGridLayout(view.group);
    grid->setColumnStretch(2, 1);
    for (int row = 0; row < PartCount / 2; ++row) {
        // Parts are numbered through both views: row 2 is part 2 in the long-term view and part 7
        // in the short-term view.
        const int part = first + row;
        m_parts[part] = named(new QCheckBox(view.group), kParts[part].name);
        // The colours stand beside the parts, whatever the width of the view's own name.
        grid->addWidget(m_parts[part], row, 0, 1, row == 0 ? -1 : 1);
    }
    QFont bold = m_parts[first]->font();
    bold.setBold(true);
    m_parts[first]->setFont(bold);
    if (first == LongTermView) {
        // Here the part's number is also its row, since this view starts at 0; the other view has
        // to subtract its first part.
        addColor(grid, PitchOnSpectrogram, "m_pitchOnSpectrogramColor", ColorTable::PitchLine);
    } else {
        addColor(grid, Spectrum - first, "m_spectrumLineColor", ColorTable::SpectrumLine);
        addColor(grid, PitchOnSpectrum - first, "m_pitchOnSpectrumColor", ColorTable::PitchLine);
    }

    // rowCount() is the index of the next free row. After five parts the gap becomes row 5, and
    // the radio buttons follow in rows 6 and 7.
    grid->setRowMinimumHeight(grid->rowCount(), kOrientationGap);
    const QPixmap icons = loadIconStrip(":/res/hiresScale@2x.png");
    view.vertical->setObjectName(verticalName);
    view.vertical->setIcon(iconFromTile(icons, kVerticalTile));
    grid->addWidget(view.vertical, grid->rowCount(), 0);
    view.horizontal->setObjectName(horizontalName);
    view.horizontal->setIcon(iconFromTile(icons, kHorizontalTile));
    grid->addWidget(view.horizontal, grid->rowCount(), 0);
    return view;
}

// The button is only placed and remembered here. It gets its colour id in retranslateUi and its
// store in setColorButtonClient, both by way of m_colors.
void AnalyzerOutputOptionsDialog::addColor(QGridLayout *grid, int row, const char *name, int entry)
{
    auto *button = create<ColorPanelButton>(name);
    grid->addWidget(button, row, 1);
    m_colors.emplace_back(button, entry);
}

void AnalyzerOutputOptionsDialog::addSpectrumTypes()
{
    QFormLayout *const form = addGroup(QT_TR_NOOP("Spectrum Type"));
    auto *row = new QHBoxLayout;
    for (int type = 0; type < kSpectrumTypes; ++type) {
        // All the type buttons get the group box as parent, because auto-exclusive buttons exclude
        // just those with the same parent.
        auto *button = named(new QToolButton(form->parentWidget()), kSpectrumTypeRows[type].name);
        button->setIcon(QIcon(QString(":/res/spectrum_%1@2x.png").arg(kSpectrumTypeRows[type].icon)));
        const int size = CDPI::getInstance().scaledX(kTypeIconSize);
        button->setIconSize({size, size});
        button->setCheckable(true);
        button->setAutoExclusive(true);
        row->addWidget(button);
        m_spectrumTypeButtons[type] = button;
    }
    row->addStretch();
    form->addRow(row);
    m_normalizeSpectrumButton = create<QCheckBox>("m_normalizeSpectrumButton");
    form->addRow(m_normalizeSpectrumButton);
}

void AnalyzerOutputOptionsDialog::addCursorTexts()
{
    QFormLayout *const form = addGroup(QT_TR_NOOP("Pitch and Cursor Text Display"));
    for (int i = 0; i < CursorTextCount; ++i)
        m_cursorTexts[i] = create<QCheckBox>(kCursorTexts[i].name);
    auto *row = createRow({m_cursorTexts[NoteName], m_cursorTexts[Frequency], m_cursorTexts[Intensity]});
    // Replaces the narrower spacing set by createRow, so that each text is seen to belong to its
    // own box.
    row->setSpacing(kTextGap);
    form->addRow(row);
    form->addRow(m_cursorTexts[CurrentNote]);
}

// The constructor sets no store, so whoever makes the page passes it in here for all colour
// buttons.
void AnalyzerOutputOptionsDialog::setColorButtonClient(const ColorStore &store)
{
    for (const auto &color : m_colors)
        color.first->setStore(store);
}

void AnalyzerOutputOptionsDialog::retranslateUi()
{
    // setTitle would also show a heading; without it the heading stays hidden.
    setWindowTitle(tr("Acoustic"));
    // QWidget has no setText, so the text is set as a property, which serves check boxes and radio
    // buttons alike. A call without a tool tip clears the old one.
    const auto setTexts = [](QWidget *widget, const QString &text, const QString &toolTip = {}) {
        widget->setProperty("text", text);
        widget->setToolTip(toolTip);
    };
    setTexts(m_parts[LongTermView], tr("Long-term view"),
             tr("<b>Long-term view</b><br/>Display the long-term view, which may contain the spectrogram and the "
                "fundamental pitch."));
    setTexts(m_parts[Spectrogram], tr("Spectrogram"),
             tr("The spectrogram shows how the frequency intensities change over time."));
    setTexts(m_parts[PitchOnSpectrogram], tr("Pitch"),
             tr("If enabled, the frequency of the fundamental pitch will be marked on top of the spectrogram."));
    setTexts(m_parts[ShortTermView], tr("Short-term view"),
             tr("<b>Short-term view</b><br/>Display the short-term view, which may contain the spectrum and the "
                "pitch."));
    setTexts(m_parts[Spectrum], tr("Spectrum"),
             tr("The spectrum displays the intensities of each frequency at the current time position."));
    setTexts(m_parts[PitchOnSpectrum], tr("Pitch"), tr("Show the current fundamental pitch on top of the spectrum."));
    for (const Part piano : {PianoOnSpectrogram, PianoOnSpectrum})
        setTexts(m_parts[piano], tr("Piano"));
    for (const Part staff : {StaffOnSpectrogram, StaffOnSpectrum})
        setTexts(m_parts[staff], tr("Staff View"));
    setTexts(m_longTerm.vertical, tr("vertical"),
             tr("Spectrogram has vertical frequency axis, and horizontal time axis."));
    setTexts(m_longTerm.horizontal, tr("horizontal"),
             tr("Spectrogram has horizontal frequency axis, and vertical time axis."));
    setTexts(m_shortTerm.vertical, tr("vertical"),
             tr("Spectrum has vertical frequency axis, and horizontal intensity axis."));
    setTexts(m_shortTerm.horizontal, tr("horizontal"),
             tr("Spectrum has horizontal frequency axis, and vertical intensity axis."));

    for (const auto &[color, entry] : m_colors)
        color->setColorId(entry);

    // In the order of the stored type, like kSpectrumTypeRows, and with one entry for each button.
    const QString types[] = {tr("Outline only"), tr("Monochrome Fill"), tr("Outline and Monochrome Fill"),
                             tr("Colored Fill"), tr("Outline and Colored Fill")};
    for (int type = 0; type < kSpectrumTypes; ++type)
        m_spectrumTypeButtons[type]->setToolTip(types[type]);
    setTexts(m_normalizeSpectrumButton, tr("Normalize Spectrum to loudest intensity"),
             tr("Normalize the spectrum so that the loudest point has 0dB, and all other points are scaled relative to "
                "that."));

    setTexts(m_cursorTexts[NoteName], tr("Note name"),
             tr("If enabled, the note name of the pitch under the current cursor pos will be printed on the secondary "
                "spectrum.<br/>Hence, the note name will only be visible if the secondary spectrum is enabled."));
    setTexts(m_cursorTexts[Frequency], tr("Frequency"),
             tr("Display the frequency of the current pitch on the secondary spectrum."));
    setTexts(m_cursorTexts[Intensity], tr("Intensity"));
    setTexts(m_cursorTexts[CurrentNote], tr("Show current note on piano and staff view"),
             tr("If enabled, the note of the current cursor pos will be highlighted as pressed key on the piano, and "
                "as musical note on the staff view."));
}

// Reads all view settings again, because one change can alter several boxes: panes of the same
// orientation share their piano and staff. The signals are blocked, or each box set here would
// toggle its option back.
void AnalyzerOutputOptionsDialog::showViews()
{
    const Settings &live = options();
    for (int part = 0; part < PartCount; ++part)
        check(m_parts[part], kParts[part].isShown(live));
    const Options::WindowLayout &layout = live.windowLayout;
    const auto showOrientation = [](const ViewBox &view, bool vertical) {
        // Blocking the vertical button is enough, as it is the connected one. It also changes when
        // the horizontal button is checked and pushes it out.
        const QSignalBlocker blocker(view.vertical);
        (vertical ? view.vertical : view.horizontal)->setChecked(true);
    };
    showOrientation(m_longTerm, layout.spectrogramFrequencyVertical);
    showOrientation(m_shortTerm, layout.spectrumFrequencyVertical);
    check(m_normalizeSpectrumButton, live.analyzerDisplayType.normalizeSpectrum);

    const QPixmap icons = loadIconStrip(":/res/hiresMainframe@2x.png");
    // The icon shows the orientation: tile 0 or 14 for the long-term view, 1 or 15 for the
    // short-term view, the first of each for a vertical frequency axis.
    m_parts[LongTermView]->setIcon(iconFromTile(icons, layout.spectrogramFrequencyVertical ? 0 : 14));
    m_parts[ShortTermView]->setIcon(iconFromTile(icons, layout.spectrumFrequencyVertical ? 1 : 15));
}

void AnalyzerOutputOptionsDialog::showDrawing()
{
    const AnalyzerDisplayType &display = options().analyzerDisplayType;
    // The settings may hold a type without a button.
    for (int type = 0; type < kSpectrumTypes; ++type) {
        // Comparing instead of indexing keeps an unknown type from reaching past the array; the
        // buttons then stay as they were.
        if (type == display.spectrumType2)
            check(m_spectrumTypeButtons[type], true);
    }
    for (int i = 0; i < CursorTextCount; ++i)
        check(m_cursorTexts[i], display.*kCursorTexts[i].shown);
}

// Brings the page in line with the options when these were changed elsewhere. The views can always
// be read again, since their boxes hold nothing that is not stored yet.
void AnalyzerOutputOptionsDialog::onCustomUIChanged()
{
    showViews();
    // An edit that still waits for OnOK exists in the buttons alone. Reading the options now would
    // put the old type back, and OnOK would then store that.
    if (!isModified())
        showDrawing();
    update();
}

// Flips the part in the live options, then shows all parts again before the new layout is
// requested.
void AnalyzerOutputOptionsDialog::toggle(Part part)
{
    kParts[part].toggle(options());
    showViews();
    AppEngine::instance()->requestUpdate(AppEngine::LayOutAgain);
}

// Serves both views and tells them apart by address, so it must be given the member itself, not a
// copy.
void AnalyzerOutputOptionsDialog::setOrientation(const ViewBox &view)
{
    Options::WindowLayout &layout = options().windowLayout;
    if (&view == &m_longTerm)
        layout.setSpectrogramFrequencyVertical(view.vertical->isChecked());
    else
        layout.setSpectrumFrequencyVertical(view.vertical->isChecked());
    // The view icons depend on the axis, and so may the shared piano and staff.
    showViews();
    AppEngine::instance()->requestUpdate(AppEngine::LayOutAgain);
}

// Acts at once like the views, but asks for a new analysis where they ask for a new layout.
void AnalyzerOutputOptionsDialog::toggleNormalized(bool on)
{
    options().analyzerDisplayType.normalizeSpectrum = on;
    options().notifyOutputZoomChanged();
    AppEngine::instance()->requestUpdate(AppEngine::AnalyseAgain);
}

// Stores the settings that waited in the buttons. If no type button is checked, the stored type is
// kept, so one without a button survives a change of the cursor texts.
void AnalyzerOutputOptionsDialog::OnOK()
{
    AnalyzerDisplayType &display = options().analyzerDisplayType;
    for (int type = 0; type < kSpectrumTypes; ++type) {
        if (m_spectrumTypeButtons[type]->isChecked())
            display.spectrumType2 = type;
    }
    for (int i = 0; i < CursorTextCount; ++i)
        display.*kCursorTexts[i].shown = m_cursorTexts[i]->isChecked();
    // One request, after all values are written, covers the type and the texts together.
    AppEngine::instance()->requestUpdate(AppEngine::RestyleAgain);
}

/*
 * Connects two sets of controls to two different stores. The levels live in the program's options:
 * setTop and setRange write them there, notify the listeners and emit levelsChanged, while
 * onOutputZoomChanged brings in changes made elsewhere. The other controls change the colour map
 * that the owner passed by reference and emit mapEdited, so that the owner can store it; showMap
 * goes the opposite way, from map to controls. The map must therefore outlive the page. Since both
 * directions meet in the same widgets, signals are blocked or chosen so that showing a value isn't
 * taken for an edit.
 */
#include "colourmaps/ColorSchemeSettingsPage.h"

#include "colours/ColorGradientModel.h"
#include "colours/ColorLookupTable.h"
#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "texts/TranslateText.h"
#include "valueeditors/NumericEditWidget.h"
#include "widgets/IconStrip.h"

#include <QCheckBox>
#include <QComboBox>
#include <QFormLayout>
#include <QLabel>
#include <QPushButton>
#include <QSignalBlocker>

namespace
{
// Positions in the icon strip, as createRowTitle passes them to iconFromTile.
enum Tile { BrightnessTile = 1, ContrastTile = 2 };
// Lower limit of the brightness field, and also the level up to which currentPeak regards a
// recording as silent.
constexpr double kLowestTop = -100;
constexpr double kSmallestRange = 5;
constexpr double kLargestRange = 200;
// Turning a generated map into an editable one samples it at kFunctionSamples places and reduces
// those to kPointsOfFunction control points.
constexpr int kPointsOfFunction = 16;
constexpr int kFunctionSamples = 1024;

Options::SorvaneGraphOptions &options()
{
    return AppEngine::instance()->getOptions();
}

/// Of the open recording in dB; 0 without sound.
double currentPeak()
{
    AppEngine &engine = *AppEngine::instance();
    if (!engine.hasActiveFileSession())
        return 0;
    const double peak = engine.getActiveFileSession()->getCurrentPeakDb();
    // Keeps the result within the limits of the brightness field: -12.5 stays -12.5 and +3 becomes
    // 0. A peak of -100 or less gives 0 too, not -100, so that silence doesn't push the top to the
    // bottom of the scale.
    return peak > kLowestTop ? std::min(peak, 0.0) : 0;
}

/// Icon and name of a row.
QWidget *createRowTitle(Tile tile, QLabel *text)
{
    auto *title = new QWidget(text->parentWidget());
    auto *icon = new QLabel(title);
    // The icon is as high as the text beside it, whatever the font.
    const int size = text->fontMetrics().height();
    // The handle may still be null while the page is being built, which QIcon accepts.
    icon->setPixmap(iconFromTile(loadIconStrip(":/res/hiresCalibration@2x.png"), tile)
                        .pixmap(text->window()->windowHandle(), QSize(size, size)));
    auto *layout = new QHBoxLayout(title);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addWidget(icon);
    // The layout makes the label a child of the new title widget.
    layout->addWidget(text, 1);
    return title;
}
} // namespace

// m_savedTop starts with the top from the options, so that unticking the peak box has a value to
// return to even if it was never ticked on this page.
ColorSchemeSettingsPage::ColorSchemeSettingsPage(ColorGradientModel &map, QWidget *parent)
    : OptionsPage(parent)
    , m_map(map)
    , m_savedTop(options().analyzerData.colorMapTop)
{
    createLevelGroup();
    createControlPointGroup();
    createGeneratorGroup();
    updateTexts();
    // Comes last because onOutputZoomChanged reads the controls, which have to exist by then.
    options().outputZoomListeners.add(this);
}

ColorSchemeSettingsPage::~ColorSchemeSettingsPage()
{
    // The list holds a plain pointer to this page and would otherwise call it after its
    // destruction.
    options().outputZoomListeners.remove(this);
}

void ColorSchemeSettingsPage::createLevelGroup()
{
    const Options::AnalyzerData &analyzer = options().analyzerData;
    QFormLayout *form = addGroup(QT_TR_NOOP("Displayed Dynamic Range"));
    m_labelMax = create<QLabel>("m_labelMax", QT_TR_NOOP("Brightness:"));
    m_colorMapTop = create<NumericEditWidget>("m_colorMapTop");
    m_colorMapTop->setup(NumericEditSpinBox::Decibels, 0, false, kLowestTop, 0, analyzer.colorMapTop, 1);
    m_useCurrentPeak = create<QCheckBox>("m_useCurrentPeak", QT_TR_NOOP("use current peak"));
    m_useCurrentPeak->setChecked(options().useCurrentPeakAsColorMapTop);
    // While the peak decides the top, the field only displays it.
    m_colorMapTop->setEnabled(!m_useCurrentPeak->isChecked());
    form->addRow(createRowTitle(BrightnessTile, m_labelMax), createRow({m_colorMapTop, m_useCurrentPeak}));

    m_labelRange = create<QLabel>("m_labelRange", QT_TR_NOOP("Contrast:"));
    m_colorMapRange = create<NumericEditWidget>("m_colorMapRange");
    m_colorMapRange->setup(NumericEditSpinBox::Decibels, 0, false, kSmallestRange, kLargestRange,
                           analyzer.colorMapRange, 1);
    // Both fields take the width of the wider one, so that they line up.
    const int width = std::max(m_colorMapTop->sizeHint().width(), m_colorMapRange->sizeHint().width());
    m_colorMapTop->setFixedWidth(width);
    m_colorMapRange->setFixedWidth(width);
    form->addRow(createRowTitle(ContrastTile, m_labelRange), createRow({m_colorMapRange}));

    // Connected after the fields and the box have got their values, so that filling them doesn't
    // write the options or notify the listeners.
    connect(m_colorMapTop, &NumericEditWidget::valueChanged, this, &ColorSchemeSettingsPage::setTop);
    connect(m_colorMapRange, &NumericEditWidget::valueChanged, this, &ColorSchemeSettingsPage::setRange);
    connect(m_useCurrentPeak, &QCheckBox::toggled, this, &ColorSchemeSettingsPage::useCurrentPeak);
}

void ColorSchemeSettingsPage::createControlPointGroup()
{
    QFormLayout *form = addGroup(QT_TR_NOOP("Control Points"));
    // The box around the form, kept so that showMap can disable the whole group at once.
    m_controlPointsGroup = form->parentWidget();
    m_interpolationMethod = create<QComboBox>("m_interpolationMethod");
    addCompactRow(form, QT_TR_NOOP("Interpolation:"), m_interpolationMethod);
    m_spaceEvenlyButton = create<QPushButton>("m_spaceEvenlyButton", QT_TR_NOOP("Space Evenly"));
    m_reverseOrderButton = create<QPushButton>("m_reverseOrderButton", QT_TR_NOOP("Reverse Order"));
    for (QPushButton *button : {m_spaceEvenlyButton, m_reverseOrderButton})
        button->setAutoDefault(false);
    // Puts the buttons in the field column of a new row that has no label.
    form->setLayout(form->rowCount(), QFormLayout::FieldRole, createRow({m_spaceEvenlyButton, m_reverseOrderButton}));

    connect(m_interpolationMethod, qOverload<int>(&QComboBox::currentIndexChanged), this, [this](int mode) {
        // The index of the combo is the interpolation mode itself, so the order of the items in
        // retranslateUi must match the modes of the map.
        m_map.setInterpolation(mode);
        emit mapEdited();
    });
    connect(m_spaceEvenlyButton, &QPushButton::clicked, this, [this] {
        m_map.spaceEvenly();
        emit mapEdited();
    });
    connect(m_reverseOrderButton, &QPushButton::clicked, this, [this] {
        m_map.reverseColors();
        emit mapEdited();
    });
}

void ColorSchemeSettingsPage::createGeneratorGroup()
{
    QFormLayout *form = addGroup(QT_TR_NOOP("Generate"));
    m_useFunction = create<QCheckBox>("m_useFunction", QT_TR_NOOP("Use Function:"));
    m_generatorFunction = create<QComboBox>("m_generatorFunction");
    m_generatorFunction->setSizeAdjustPolicy(QComboBox::AdjustToContents);
    // Only a place for the name, which retranslateUi writes into item 0.
    m_generatorFunction->addItem(QString());
    form->addRow(m_useFunction, createRow({m_generatorFunction}));
    m_gammaEdit = createGeneratorEdit(form, QT_TR_NOOP("Gamma:"), "m_gammaEdit", &ColorGradientModel::gamma, 0, 3);
    m_offsetEdit = createGeneratorEdit(form, QT_TR_NOOP("Offset:"), "m_offsetEdit", &ColorGradientModel::offset, 0, 1);
    m_rangeEdit = createGeneratorEdit(form, QT_TR_NOOP("Range:"), "m_rangeEdit", &ColorGradientModel::range, -1, 1);
    // Has to be clicked, not toggled: showMap sets this box for each map it displays, and toggled
    // would then convert the map.
    connect(m_useFunction, &QCheckBox::clicked, this, &ColorSchemeSettingsPage::useGenerator);
}

// The pointer to member says which number of the map the field edits, so one function serves
// gamma, offset and range. It gives the initial value and is captured by the handler that writes
// the edited one.
NumericEditWidget *ColorSchemeSettingsPage::createGeneratorEdit(QFormLayout *form, const char *label, const char *name,
                                                                double ColorGradientModel::*value, double min,
                                                                double max)
{
    auto *edit = create<NumericEditWidget>(name);
    edit->setup(NumericEditSpinBox::NoUnit, 2, false, min, max, m_map.*value, 0.01);
    addCompactRow(form, label, edit);
    connect(edit, &NumericEditWidget::valueChanged, this, [this, value](double edited) {
        m_map.*value = edited;
        emit mapEdited();
    });
    return edit;
}

void ColorSchemeSettingsPage::retranslateUi()
{
    setWindowTitle(tr("Settings"));
    m_colorMapTop->spinBox()->setToolTip(
        tr("<b>Dynamic Range Top (Brightness)</b><br/>Determines the saturation point of the colormap.<br/>All "
           "intensities above this value will be displayed as maximum intensity."));
    m_useCurrentPeak->setToolTip(
        tr("If set, the loudest part in the current recording will be used as dynamic range top."));
    m_colorMapRange->spinBox()->setToolTip(
        tr("<b>Displayed Dynamic Range (Contrast)</b><br/>With a large dynamic range, both very loud and very quiet "
           "parts will be displayed at the same time.<br/>With a narrow dynamic range, only the louder parts will be "
           "shown.<br/>This reduces detail but adds clarity."));

    {
        // Clearing sets the index to -1 and refilling sets it to 0. Unblocked, both would be
        // stored as the interpolation of the map.
        const QSignalBlocker blocker(m_interpolationMethod);
        m_interpolationMethod->clear();
        m_interpolationMethod->addItems({tr("None"), tr("Linear"), tr("Smooth")});
    }
    m_spaceEvenlyButton->setToolTip(tr("Click to arrange all control points so they are spaced evenly."));
    m_reverseOrderButton->setToolTip(tr("Click to reverse the order of the control points."));

    m_generatorFunction->setItemText(0, QString::fromStdString(translateText("Sinebow")));
    // Selects the interpolation of the map again, which the refilled combo has lost.
    showMap();
}

void ColorSchemeSettingsPage::showMap()
{
    // Choosing a map in the list would otherwise count as an edit of its interpolation.
    const QSignalBlocker blocker(m_interpolationMethod);
    m_interpolationMethod->setCurrentIndex(m_map.interpolation());
    m_useFunction->setChecked(m_map.useGenerator);
    m_gammaEdit->setValue(m_map.gamma);
    m_offsetEdit->setValue(m_map.offset);
    m_rangeEdit->setValue(m_map.range);
    // Control points and generator exclude each other: one group of controls is enabled exactly
    // when the other isn't.
    m_controlPointsGroup->setEnabled(!m_map.useGenerator);
    for (QWidget *control :
         std::initializer_list<QWidget *>{m_generatorFunction, m_gammaEdit, m_offsetEdit, m_rangeEdit})
        control->setEnabled(m_map.useGenerator);
}

// Levels

double ColorSchemeSettingsPage::top() const
{
    return m_colorMapTop->value();
}

double ColorSchemeSettingsPage::range() const
{
    return m_colorMapRange->value();
}

/// The views' scales and sliders change the levels too, as does a louder recording.
void ColorSchemeSettingsPage::onOutputZoomChanged()
{
    const Options::AnalyzerData &analyzer = options().analyzerData;
    const bool usesPeak = options().useCurrentPeakAsColorMapTop;
    // The page's own changes come back here as well, since it is among the listeners it notifies.
    // When the options hold what is already shown, nothing is left to do and levelsChanged isn't
    // emitted again.
    if (top() == analyzer.colorMapTop && range() == analyzer.colorMapRange && usesPeak == m_useCurrentPeak->isChecked())
        return;
    // Without the blockers, copying the values into the controls would call setTop, setRange and
    // useCurrentPeak, which write the options and notify once more.
    const QSignalBlocker blockers[] = {QSignalBlocker(m_colorMapTop), QSignalBlocker(m_colorMapRange),
                                       QSignalBlocker(m_useCurrentPeak)};
    m_colorMapTop->setValue(analyzer.colorMapTop);
    m_colorMapRange->setValue(analyzer.colorMapRange);
    m_useCurrentPeak->setChecked(usesPeak);
    m_colorMapTop->setEnabled(!usesPeak);
    // The blocked controls report nothing, so the owner is told here.
    emit levelsChanged();
}

void ColorSchemeSettingsPage::setTop(double top)
{
    // The options have to hold the new value before the listeners are called, as
    // onOutputZoomChanged reads it from there. setRange keeps the same order.
    options().analyzerData.setColorMapTop(top);
    options().notifyOutputZoomChanged();
    emit levelsChanged();
}

void ColorSchemeSettingsPage::setRange(double range)
{
    options().analyzerData.setColorMapRange(range);
    options().notifyOutputZoomChanged();
    emit levelsChanged();
}

void ColorSchemeSettingsPage::useCurrentPeak(bool on)
{
    // Set before any notification, because onOutputZoomChanged compares it with the box, which has
    // changed already.
    options().useCurrentPeakAsColorMapTop = on;
    // Must happen before the field is overwritten. With a top of -20 and a peak of -6, ticking the
    // box saves -20 and shows -6; unticking it brings back -20.
    if (on)
        m_savedTop = top();
    m_colorMapTop->setEnabled(!on);
    m_colorMapTop->setValue(on ? currentPeak() : m_savedTop);
    // Called directly so that the listeners learn of the changed flag even when the top keeps its
    // value.
    setTop(top());
}

// Generated maps

void ColorSchemeSettingsPage::useGenerator(bool on)
{
    if (on) {
        m_map.clearSliders();
        m_map.useGenerator = true;
    } else {
        // The generated colours become a map that can be edited.
        ColorLookupTable table(kFunctionSamples);
        // Rendered while the generator is still on, so that the table receives the generated
        // colours. Only then is the flag cleared and the table reduced to control points.
        m_map.renderColorTable(table, 0, 0);
        m_map.useGenerator = false;
        m_map.slidersFromTable(table, kPointsOfFunction);
        // They contain it already.
        m_map.gamma = 1;
    }
    // Shows the new state, including the gamma that was reset and the group that is now enabled,
    // before the owner stores the map.
    showMap();
    emit mapEdited();
}

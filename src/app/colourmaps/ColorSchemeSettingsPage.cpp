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
#include <QGroupBox>
#include <QLabel>
#include <QPushButton>
#include <QSignalBlocker>

namespace
{
enum Tile { BrightnessTile = 1, ContrastTile = 2 };
constexpr double kLowestTop = -100;
constexpr double kSmallestRange = 5;
constexpr double kLargestRange = 200;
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
    return peak > kLowestTop ? std::min(peak, 0.0) : 0;
}

/// Icon and name of a row.
QWidget *createRowTitle(Tile tile, QLabel *text)
{
    auto *title = new QWidget(text->parentWidget());
    auto *icon = new QLabel(title);
    const int size = text->fontMetrics().height();
    icon->setPixmap(iconFromTile(loadIconStrip(":/res/hiresCalibration@2x.png"), tile)
                        .pixmap(text->window()->windowHandle(), QSize(size, size)));
    auto *layout = new QHBoxLayout(title);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addWidget(icon);
    layout->addWidget(text, 1);
    return title;
}
} // namespace

ColorSchemeSettingsPage::ColorSchemeSettingsPage(ColorGradientModel &map, QWidget *parent)
    : OptionsPage(parent)
    , m_map(map)
    , m_savedTop(options().analyzerData.colorMapTop)
{
    createLevelGroup();
    createControlPointGroup();
    createGeneratorGroup();
    retranslateUi();
}

void ColorSchemeSettingsPage::createLevelGroup()
{
    const Options::AnalyzerData &analyzer = options().analyzerData;
    QFormLayout *form = addGroup(m_levelGroup);
    m_labelMax = new QLabel(this);
    m_colorMapTop = new NumericEditWidget(this);
    m_colorMapTop->setObjectName("m_colorMapTop");
    m_colorMapTop->setup(NumericEditSpinBox::Decibels, 0, false, kLowestTop, 0, analyzer.colorMapTop, 1);
    m_useCurrentPeak = new QCheckBox(this);
    m_useCurrentPeak->setObjectName("m_useCurrentPeak");
    m_useCurrentPeak->setChecked(options().useCurrentPeakAsColorMapTop);
    m_colorMapTop->setEnabled(!m_useCurrentPeak->isChecked());
    auto *top = new QHBoxLayout;
    top->setSpacing(form->horizontalSpacing());
    top->addWidget(m_colorMapTop);
    top->addWidget(m_useCurrentPeak);
    top->addStretch();
    form->addRow(createRowTitle(BrightnessTile, m_labelMax), top);

    m_labelRange = new QLabel(this);
    m_colorMapRange = new NumericEditWidget(this);
    m_colorMapRange->setObjectName("m_colorMapRange");
    m_colorMapRange->setup(NumericEditSpinBox::Decibels, 0, false, kSmallestRange, kLargestRange,
                           analyzer.colorMapRange, 1);
    const int width = std::max(m_colorMapTop->sizeHint().width(), m_colorMapRange->sizeHint().width());
    m_colorMapTop->setFixedWidth(width);
    m_colorMapRange->setFixedWidth(width);
    auto *range = new QHBoxLayout;
    range->addWidget(m_colorMapRange);
    range->addStretch();
    form->addRow(createRowTitle(ContrastTile, m_labelRange), range);

    connect(m_colorMapTop, &NumericEditWidget::valueChanged, this, &ColorSchemeSettingsPage::setTop);
    connect(m_colorMapRange, &NumericEditWidget::valueChanged, this, &ColorSchemeSettingsPage::setRange);
    connect(m_useCurrentPeak, &QCheckBox::toggled, this, &ColorSchemeSettingsPage::useCurrentPeak);
}

void ColorSchemeSettingsPage::createControlPointGroup()
{
    QFormLayout *form = addGroup(m_controlPointsGroup);
    m_interpolationMethod = new QComboBox(this);
    m_interpolationMethod->setObjectName("m_interpolationMethod");
    addCompactRow(form, m_interpolationMethod);
    m_spaceEvenlyButton = new QPushButton(this);
    m_spaceEvenlyButton->setObjectName("m_spaceEvenlyButton");
    m_reverseOrderButton = new QPushButton(this);
    m_reverseOrderButton->setObjectName("m_reverseOrderButton");
    auto *buttons = new QHBoxLayout;
    buttons->setSpacing(form->verticalSpacing());
    for (QPushButton *button : {m_spaceEvenlyButton, m_reverseOrderButton}) {
        button->setAutoDefault(false);
        buttons->addWidget(button);
    }
    buttons->addStretch();
    form->setLayout(form->rowCount(), QFormLayout::FieldRole, buttons);

    connect(m_interpolationMethod, qOverload<int>(&QComboBox::currentIndexChanged), this, [this](int mode) {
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
    QFormLayout *form = addGroup(m_generatorGroup);
    m_useFunction = new QCheckBox(this);
    m_useFunction->setObjectName("m_useFunction");
    m_generatorFunction = new QComboBox(this);
    m_generatorFunction->setObjectName("m_generatorFunction");
    m_generatorFunction->setSizeAdjustPolicy(QComboBox::AdjustToContents);
    m_generatorFunction->addItem(QString());
    auto *function = new QHBoxLayout;
    function->addWidget(m_generatorFunction);
    function->addStretch();
    form->addRow(m_useFunction, function);
    m_gammaEdit = createGeneratorEdit(form, "m_gammaEdit", &ColorGradientModel::gamma, 0, 3);
    m_offsetEdit = createGeneratorEdit(form, "m_offsetEdit", &ColorGradientModel::offset, 0, 1);
    m_rangeEdit = createGeneratorEdit(form, "m_rangeEdit", &ColorGradientModel::range, -1, 1);
    connect(m_useFunction, &QCheckBox::clicked, this, &ColorSchemeSettingsPage::useGenerator);
}

NumericEditWidget *ColorSchemeSettingsPage::createGeneratorEdit(QFormLayout *form, const char *name,
                                                                double ColorGradientModel::*value, double min,
                                                                double max)
{
    auto *edit = new NumericEditWidget(this);
    edit->setObjectName(name);
    edit->setup(NumericEditSpinBox::NoUnit, 2, false, min, max, m_map.*value, 0.01);
    addCompactRow(form, edit);
    connect(edit, &NumericEditWidget::valueChanged, this, [this, value](double edited) {
        m_map.*value = edited;
        emit mapEdited();
    });
    return edit;
}

void ColorSchemeSettingsPage::retranslateUi()
{
    setWindowTitle(tr("Settings"));
    m_levelGroup->setTitle(tr("Displayed Dynamic Range"));
    m_labelMax->setText(tr("Brightness:"));
    m_colorMapTop->spinBox()->setToolTip(
        tr("<b>Dynamic Range Top (Brightness)</b><br/>Determines the saturation point of the colormap.<br/>All "
           "intensities above this value will be displayed as maximum intensity."));
    m_useCurrentPeak->setText(tr("use current peak"));
    m_useCurrentPeak->setToolTip(
        tr("If set, the loudest part in the current recording will be used as dynamic range top."));
    m_labelRange->setText(tr("Contrast:"));
    m_colorMapRange->spinBox()->setToolTip(
        tr("<b>Displayed Dynamic Range (Contrast)</b><br/>With a large dynamic range, both very loud and very quiet "
           "parts will be displayed at the same time.<br/>With a narrow dynamic range, only the louder parts will be "
           "shown.<br/>This reduces detail but adds clarity."));

    m_controlPointsGroup->setTitle(tr("Control Points"));
    setLabel(m_interpolationMethod, tr("Interpolation:"));
    {
        const QSignalBlocker blocker(m_interpolationMethod);
        m_interpolationMethod->clear();
        m_interpolationMethod->addItems({tr("None"), tr("Linear"), tr("Smooth")});
    }
    m_spaceEvenlyButton->setText(tr("Space Evenly"));
    m_spaceEvenlyButton->setToolTip(tr("Click to arrange all control points so they are spaced evenly."));
    m_reverseOrderButton->setText(tr("Reverse Order"));
    m_reverseOrderButton->setToolTip(tr("Click to reverse the order of the control points."));

    m_generatorGroup->setTitle(tr("Generate"));
    m_useFunction->setText(tr("Use Function:"));
    m_generatorFunction->setItemText(0, QString::fromStdString(translateText("Sinebow")));
    setLabel(m_gammaEdit, tr("Gamma:"));
    setLabel(m_offsetEdit, tr("Offset:"));
    setLabel(m_rangeEdit, tr("Range:"));
    showMap();
}

void ColorSchemeSettingsPage::showMap()
{
    const QSignalBlocker blocker(m_interpolationMethod);
    m_interpolationMethod->setCurrentIndex(m_map.interpolation());
    m_useFunction->setChecked(m_map.useGenerator);
    m_gammaEdit->setValue(m_map.gamma);
    m_offsetEdit->setValue(m_map.offset);
    m_rangeEdit->setValue(m_map.range);
    enableControls();
}

void ColorSchemeSettingsPage::enableControls()
{
    m_controlPointsGroup->setEnabled(!m_map.useGenerator);
    for (QWidget *control : {static_cast<QWidget *>(m_generatorFunction), static_cast<QWidget *>(m_gammaEdit),
                             static_cast<QWidget *>(m_offsetEdit), static_cast<QWidget *>(m_rangeEdit)})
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

void ColorSchemeSettingsPage::setTop(double top)
{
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
    options().useCurrentPeakAsColorMapTop = on;
    if (on)
        m_savedTop = top();
    m_colorMapTop->setEnabled(!on);
    m_colorMapTop->setValue(on ? currentPeak() : m_savedTop);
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
        m_map.renderColorTable(table, 0, 0);
        m_map.useGenerator = false;
        m_map.slidersFromTable(table, kPointsOfFunction);
        // They contain it already.
        m_map.gamma = 1;
    }
    showMap();
    emit mapEdited();
}

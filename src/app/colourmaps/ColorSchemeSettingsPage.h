#pragma once

#include "optionframe/OptionsPage.h"
#include "options/OptionListeners.h"

class ColorGradientModel;
class NumericEditWidget;
class QCheckBox;
class QComboBox;
class QPushButton;

/// The tab of the colour map page with all that isn't done on the bar itself. Brightness and contrast act at once.
class ColorSchemeSettingsPage : public OptionsPage, private Options::OutputZoomListener
{
    Q_OBJECT

public:
    /// The map is edited in place.
    ColorSchemeSettingsPage(ColorGradientModel &map, QWidget *parent);
    ~ColorSchemeSettingsPage() override;

    /// The map was changed elsewhere.
    void showMap();
    double top() const;
    double range() const;

signals:
    void mapEdited();
    void levelsChanged();

protected:
    void retranslateUi() override;

private:
    void onOutputZoomChanged() override;
    void createLevelGroup();
    void createControlPointGroup();
    void createGeneratorGroup();
    NumericEditWidget *createGeneratorEdit(QFormLayout *form, const char *label, const char *name,
                                           double ColorGradientModel::*value, double min, double max);
    void useCurrentPeak(bool on);
    void setTop(double top);
    void setRange(double range);
    void useGenerator(bool on);

    ColorGradientModel &m_map;

    QLabel *m_labelMax;
    NumericEditWidget *m_colorMapTop;
    QCheckBox *m_useCurrentPeak;
    QLabel *m_labelRange;
    NumericEditWidget *m_colorMapRange;
    double m_savedTop; ///< before the peak was used

    QWidget *m_controlPointsGroup;
    QComboBox *m_interpolationMethod;
    QPushButton *m_spaceEvenlyButton;
    QPushButton *m_reverseOrderButton;

    QCheckBox *m_useFunction;
    QComboBox *m_generatorFunction;
    NumericEditWidget *m_gammaEdit;
    NumericEditWidget *m_offsetEdit;
    NumericEditWidget *m_rangeEdit;
};

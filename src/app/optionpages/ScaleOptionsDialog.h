/*
 * Declares the options page for the frequency axis and its note names. Edits of range and mode
 * collect in m_scale, to which the controller ties the widgets of both bounds, and OnOK() hands
 * them to the engine. As a CustomUIListener the page also refreshes its note names when the
 * interface settings change.
 */
#pragma once

#include "colourmaps/ColorSchemeComboModel.h"
#include "colours/CustomUIListener.h"
#include "notes/LinLogConverter.h"
#include "optionframe/OptionsPage.h"

class ColorSchemeCombo;
class FontStyleComboBox;
class NumericEditWidget;
class QCheckBox;
class QComboBox;
class QRadioButton;
class ScaleWidgetController;

/// The frequency axis and the names of its notes. Concert pitch and notation count at once for the whole program.
class ScaleOptionsDialog : public OptionsPage, public CustomUIListener
{
    Q_OBJECT

public:
    explicit ScaleOptionsDialog(QWidget *parent);

    void OnOK() override;
    void onCustomUIChanged() override;

protected:
    void retranslateUi() override;

private:
    // The two widgets that show one end of the range, as a note and in Hz.
    struct Bound {
        FontStyleComboBox *note;
        NumericEditWidget *frequency;
    };

    Bound addBound(QFormLayout *form, const char *label, const char *noteName, const char *frequencyName);
    void addMusicalNotes();
    void addColorMap();
    void connectControls();
    void showColorMap();
    void showNoteNaming();
    void setConcertPitch(double hz);
    // Takes the index in m_pitchNotationList, which doubles as the notation number.
    void setNotation(int notation);
    void setScaleMode();
    void commitLabels();

    LinLogConverter m_scale; ///< what the page shows
    // Set when the user picks a map, cleared by OnOK(). While false, the stored map name is left
    // alone.
    bool m_colorMapChosen = false;

    Bound m_min;
    Bound m_max;
    ScaleWidgetController *m_scaleController;
    QRadioButton *m_scaleLinearButton;
    QRadioButton *m_scaleLogButton;
    NumericEditWidget *m_concertPitch;
    QComboBox *m_pitchNotationList;
    QWidget *m_accidental;
    QRadioButton *m_sharpButton;
    QRadioButton *m_flatButton;
    QCheckBox *m_displayNote;
    QCheckBox *m_displayFrequency;
    QCheckBox *m_drawTemperedButton;
    ColorSchemeCombo *m_pitchFrequencyColormap;
    ColorSchemeComboModel m_frequencyColormapModel;
    QCheckBox *m_colorPitchByFrequency;
};

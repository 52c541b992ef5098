#pragma once

#include "colours/CustomUIListener.h"
#include "optionframe/OptionsPage.h"

#include <functional>

class ColorPanelButton;
class QCheckBox;
class QGridLayout;
class QGroupBox;
class QRadioButton;
class QToolButton;

/// What the long-term view (spectrogram) and the short-term view (spectrum) show. The parts of the views are shown and
/// hidden at once, and the page then shows what came of it, since they depend on each other.
class AnalyzerOutputOptionsDialog : public OptionsPage, public CustomUIListener
{
    Q_OBJECT

public:
    /// Stores an entry of the colour table.
    using ColorStore = std::function<void(int entry, quint32 packed)>;

    explicit AnalyzerOutputOptionsDialog(QWidget *parent);

    /// Colours chosen here are stored through the page that edits them all.
    void setColorButtonClient(const ColorStore &store);

    void OnOK() override;
    void onCustomUIChanged() override;

protected:
    void retranslateUi() override;

private:
    enum Part {
        LongTermView,
        Spectrogram,
        PitchOnSpectrogram,
        PianoOnSpectrogram,
        StaffOnSpectrogram,
        ShortTermView,
        Spectrum,
        PitchOnSpectrum,
        PianoOnSpectrum,
        StaffOnSpectrum,
        PartCount
    };
    enum CursorText { NoteName, Frequency, Intensity, CurrentNote, CursorTextCount };
    static constexpr int kSpectrumTypes = 5;

    /// One of the two views side by side.
    struct ViewBox {
        QGroupBox *group;
        QRadioButton *vertical;
        QRadioButton *horizontal;
    };

    ViewBox addView(QWidget *parent, Part first, const char *verticalName, const char *horizontalName);
    void addColor(QGridLayout *grid, int row, const char *name, int entry);
    void addSpectrumTypes();
    void addCursorTexts();
    void toggle(Part part);
    void setOrientation(const ViewBox &view);
    void toggleNormalized(bool on);
    void showViews();
    void showDrawing();

    QCheckBox *m_parts[PartCount];
    ViewBox m_longTerm;
    ViewBox m_shortTerm;
    std::vector<std::pair<ColorPanelButton *, int>> m_colors; ///< with their entries of the colour table
    QToolButton *m_spectrumTypeButtons[kSpectrumTypes];
    QCheckBox *m_normalizeSpectrumButton;
    QCheckBox *m_cursorTexts[CursorTextCount];
};

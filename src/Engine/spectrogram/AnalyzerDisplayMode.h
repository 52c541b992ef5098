#pragma once

#include "options/OptionValues.h"
#include "options/WindowVisibility.h"

class FreqViewModelInput;
class FreqViewModelSpectrum;
class LinLogConverter;

namespace Options
{
class WindowLayout;
}

/// A question for the level and the spectral peak under the cursor, with its answer.
struct PeakReadoutRequest {
    enum State { Idle = 0, Refine = 2 };

    bool enabled = true;
    int column = 0;         ///< pixel along the frequency axis
    double frequency = 0.0; ///< Hz
    FreqViewModelSpectrum *spectrum = nullptr;
    const LinLogConverter *scale = nullptr; ///< of the view; may be null
    double lowestLevel = -150.0;            ///< dB that the view shows

    bool hasFoundPoint = false;
    int foundColumn = 0;
    double foundFrequency = 0.0;
    float foundLevel = 0.0f; ///< dB
    bool readoutShown = false;
    bool cursorShown = false;
    bool markerShown = false;
    int state = Idle;
};

/// Everything that depends on what the analysis area shows. One shared object without state per type.
/// The operations on an input belong to the GUI thread.
class AnalyzerDisplayMode
{
public:
    virtual int getDisplayType() const = 0;
    virtual bool showsSpectrogram() const { return false; }
    virtual bool showsAnalysis() const { return true; }
    virtual bool hasSpectrogramPanel() const { return showsSpectrogram(); }
    virtual bool isEmpty() const { return false; }
    virtual bool hasTimeWindow() const { return true; }
    /// Whether an averaged spectrum can be shown.
    bool averages() const { return showsSpectrumPanel(); }

    /// Frames that the view spans.
    virtual int framesForColumns(const FreqViewModelInput &input) const;
    /// Nothing has been shown yet.
    virtual bool isWaitingForData(const FreqViewModelInput &) const { return false; }
    virtual void requestFrames(FreqViewModelInput &input, int startFrame, int endFrame) const;
    virtual void fitFramesToColumns(const FreqViewModelInput &input, int frames, int &shownFrames,
                                    int &framesPerColumn) const;
    virtual void keepRequestedTimeRange(FreqViewModelInput &input) const;
    virtual void fitTimeRange(FreqViewModelInput &input) const;
    virtual void fitColumnLayout(FreqViewModelInput &input) const;
    /// The number of columns has changed.
    virtual void onColumnCountChanged(FreqViewModelInput &input) const;
    /// The input switches to this mode. With scroll set the frame is the position to show.
    virtual void applyTimeRange(FreqViewModelInput &input, const AnalyzerDisplayMode &previous, bool scroll,
                                int frame) const;
    void updateAveraging(FreqViewModelInput &input) const;
    /// Keeps the frame visible, moving the range only when it must.
    virtual void showFrame(FreqViewModelInput &input, int frame) const;
    /// Scrolls along with the frame.
    virtual void followFrame(FreqViewModelInput &input, int frame) const;

    bool isKeyboardVisible(const Options::WindowLayout &layout) const;
    bool isAmbitusVisible(const Options::WindowLayout &layout) const;
    bool isSecondKeyboardVisible(const Options::WindowLayout &layout) const;
    bool isSecondAmbitusVisible(const Options::WindowLayout &layout) const;
    void toggleKeyboard(Options::WindowLayout &layout) const;
    void toggleAmbitus(Options::WindowLayout &layout) const;
    void toggleSecondKeyboard(Options::WindowLayout &layout) const;
    void toggleSecondAmbitus(Options::WindowLayout &layout) const;

    virtual void updatePeakReadout(PeakReadoutRequest &request) const;
    virtual bool refinePeakReadout(PeakReadoutRequest &) const { return false; }
    /// The frequency of the spectral peak nearest on screen that reaches above the lowest level (dB), or the given one.
    /// For snapping.
    virtual double findPeak(const FreqViewModelSpectrum *spectrum, int column, double frequency,
                            double lowestLevel) const;

    virtual bool showsSpectrumOnly() const { return false; }
    bool usesSpectrogramLayout() const { return !isSpectrumType(); }
    virtual bool isSpectrumType() const { return false; }
    virtual bool canZoomTime() const { return true; }
    virtual bool hasTimeAxis() const { return true; }
    virtual bool showsSpectrumPanel() const { return false; }
    virtual bool showsTwoPanels() const { return false; }
    virtual bool hasWaveform() const { return true; }
    virtual bool hasSpectrogramImage() const { return showsSpectrogram(); }

protected:
    ~AnalyzerDisplayMode() = default;

private:
    /// Whether the first or second keyboard and staff follow the bits of the second ones.
    virtual bool usesSecondBits(const Options::WindowLayout &, bool second) const { return second; }
    Options::WindowVisibility::Bit keyboardBit(const Options::WindowLayout &layout, bool second) const;
    Options::WindowVisibility::Bit ambitusBit(const Options::WindowLayout &layout, bool second) const;
};

namespace AnalyzerDisplayModes
{

/// Takes Options::Panes; any other value is no analyzer.
const AnalyzerDisplayMode &getDisplayMode(int type);

class DisplayNoAnalyzer final : public AnalyzerDisplayMode
{
public:
    int getDisplayType() const override { return Options::NoPane; }
    bool showsAnalysis() const override { return false; }
    bool isEmpty() const override { return true; }
    void updatePeakReadout(PeakReadoutRequest &request) const override;
    double findPeak(const FreqViewModelSpectrum *, int, double frequency, double) const override { return frequency; }
};

/// A single column at the cursor.
class DisplaySpectrum final : public AnalyzerDisplayMode
{
public:
    int getDisplayType() const override { return Options::SpectrumPane; }
    bool hasTimeWindow() const override { return false; }
    int framesForColumns(const FreqViewModelInput &input) const override;
    bool isWaitingForData(const FreqViewModelInput &input) const override;
    void requestFrames(FreqViewModelInput &input, int startFrame, int endFrame) const override;
    void fitFramesToColumns(const FreqViewModelInput &input, int frames, int &shownFrames,
                            int &framesPerColumn) const override;
    void keepRequestedTimeRange(FreqViewModelInput &input) const override;
    void fitTimeRange(FreqViewModelInput &input) const override;
    void fitColumnLayout(FreqViewModelInput &input) const override;
    void onColumnCountChanged(FreqViewModelInput &input) const override { requestFrames(input, 0, 0); }
    void applyTimeRange(FreqViewModelInput &input, const AnalyzerDisplayMode &previous, bool scroll,
                        int frame) const override;
    void showFrame(FreqViewModelInput &input, int frame) const override;
    void followFrame(FreqViewModelInput &input, int frame) const override;
    void updatePeakReadout(PeakReadoutRequest &request) const override;
    bool refinePeakReadout(PeakReadoutRequest &request) const override;
    bool showsSpectrumOnly() const override { return true; }
    bool isSpectrumType() const override { return true; }
    bool canZoomTime() const override { return false; }
    bool hasTimeAxis() const override { return false; }
    bool showsSpectrumPanel() const override { return true; }
    bool hasWaveform() const override { return false; }

private:
    bool usesSecondBits(const Options::WindowLayout &, bool) const override { return true; }
};

class DisplaySpectrogram : public AnalyzerDisplayMode
{
public:
    int getDisplayType() const override { return Options::SpectrogramPane; }
    bool showsSpectrogram() const override { return true; }

private:
    bool usesSecondBits(const Options::WindowLayout &, bool) const override { return false; }
};

/// The spectrum has a keyboard and staff of its own only where its frequency axis runs the other way.
class DisplaySpectrogramAndSpectrum final : public DisplaySpectrogram
{
public:
    int getDisplayType() const override { return Options::BothPanes; }
    bool showsSpectrumPanel() const override { return true; }
    bool showsTwoPanels() const override { return true; }

private:
    bool usesSecondBits(const Options::WindowLayout &layout, bool second) const override;
};

} // namespace AnalyzerDisplayModes

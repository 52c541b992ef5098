#pragma once

#include "notes/TonePlayer.h"
#include "rulers/Line.h"
#include "sliders/SliderDataSnapshot.h"
#include "sliders/SliderDisplayOptions.h"
#include "sliders/SliderHit.h"
#include "sliders/SliderLabelLayout.h"
#include "xml/XmlElement.h"

#include <QPoint>
#include <QRect>
#include <QSize>

#include <array>
#include <optional>
#include <vector>

class DeviceContext;
struct LinearMapping;

/// One overtone slider: a fundamental with overtones and undertones over a span of time.
/// A partial is named by its line id: 0 fundamental, n > 0 at (n + 1) times its frequency, -n at 1/(n + 1) of it.
///
/// The lines are made when the slider is drawn. Whatever depends on partials only (frequencies, tones, selection) works
/// without them. A plain value, GUI thread only.
class SliderRecord : public SliderRecordState
{
public:
    static constexpr int kMostPartials = 32767;
    static constexpr float kLowestFrequency = 1; ///< Hz
    /// More lines than any screen can show apart are not drawn.
    static constexpr int kMostLines = 2048;

    enum DragState { Idle = 0, Moving = 3, DragLeftEdge = 4, DragRightEdge = 5 };
    enum HandleFlag { OvertoneHandleActive = 0x8, UndertoneHandleActive = 0x10, GripActive = 0x20 };
    enum Handle { OvertoneHandle, UndertoneHandle, Grip };

    // Partials
    bool hasLine(int id) const { return id >= -numUndertones && id <= numOvertones; }
    /// Hz; also of partials that the slider does not have.
    float lineFrequency(int id) const;
    float topFrequency() const { return lineFrequency(numOvertones); }
    float bottomFrequency() const { return lineFrequency(-numUndertones); }
    float lowestFrequency() const { return bottomFrequency(); }

    /// With snap the frequency moves to the nearest semitone of the present tuning. Never below 1 Hz.
    void setFundamental(bool snap, float hz) { setLineFrequency(0, snap, hz); }
    /// The fundamental follows, so that the partial lies at the frequency.
    void setLineFrequency(int id, bool snap, float hz);
    void setNumOvertones(int count);
    void setNumUndertones(int count);
    void clearOvertones() { setNumOvertones(0); }
    void clearUndertones() { setNumUndertones(0); }
    /// As many overtones or undertones as lie within the frequency.
    void setTopFrequency(float hz);
    void setBottomFrequency(float hz);
    /// The highest overtone becomes the fundamental with undertones down to the old one, or the other way round.
    void invert();

    // Selected partials
    bool isLineSelected(int id) const;
    void setLineSelected(int id, bool on);
    void toggleLineSelection(int id) { setLineSelected(id, !isLineSelected(id)); }
    void clearSelection();

    /// The partial as a tone. Its id tells the slider too. In stereo a slider sounds on the side of the view where it
    /// stands, one that sounds alone on both.
    TonePlayer::Tone tone(int sliderIndex, int id, bool isAlone = false) const;
    void collectSelectedTones(int sliderIndex, bool isAlone, std::vector<TonePlayer::Tone> &tones) const;

    // Time. The mapping leads from the range's unit to fractions of the view.
    void rangeToSpan(const LinearMapping &mapping);
    void spanToRange(const LinearMapping &mapping);
    /// These keep the width of the span and leave the range alone.
    void centreAt(float fraction) { moveLeftTo(fraction - (viewRight - viewLeft) / 2); }
    void moveLeftTo(float fraction);
    float spanCentre() const { return viewLeft + (viewRight - viewLeft) / 2; }
    /// Catches the edge near a pixel along the time axis, if any.
    void hitTestEdges(const DeviceContext &context, int timePixel);
    /// Moves the edge caught. When it passes the other one, the mouse goes on with that.
    void dragEdge(float fraction, const LinearMapping &mapping);

    // Lines
    /// Up to the highest frequency (Hz). Selection and matching marks stay.
    void generateLines(const SliderLabelFormat &format, float highestFrequency);
    /// Null when the slider has no such line, or none was made yet.
    Line *findLine(int id) { return const_cast<Line *>(static_cast<const SliderRecord *>(this)->findLine(id)); }
    const Line *findLine(int id) const;
    /// Undertones from the highest down, then the others upward.
    template <typename Function>
    void forEachLine(const Function &function)
    {
        for (std::vector<Line> *list : {&undertoneLines, &lines}) {
            for (Line &line : *list)
                function(line);
        }
    }
    void clearMatchMarks()
    {
        forEachLine([](Line &line) { line.matching = false; });
    }
    void clearPlayMarks()
    {
        forEachLine([](Line &line) { line.playMark = 0; });
    }
    void collectLines(std::vector<Line *> &out)
    {
        forEachLine([&out](Line &line) { out.push_back(&line); });
    }

    void lockLabelFormat(const SliderLabelFormat &format);
    void unlockLabelFormat();

    // Drawing. Everything stores where it is, for the context's view.
    /// Measures the labels when the lines are new, and puts lines and labels in their places.
    void layOutLines(const DeviceContext &context, std::optional<int> focusLineId);
    /// After layOutLines.
    void drawLabels(DeviceContext &context);
    void drawHandles(const DeviceContext &context);
    /// What lies at a point. After layOutLines.
    SliderHit hitTest(const DeviceContext &context, float timeFraction, const QPoint &pixel, int sliderIndex);

    void capture(SliderRecordState &state) const { state = *this; }
    void restore(const SliderRecordState &state);

    /// Missing times are left negative.
    void readXml(const AdvXMLParser::Element &element);
    void writeXml(AdvXMLParser::Element &element, bool omitEnd) const;

    std::vector<Line> lines;          ///< fundamental and overtones
    std::vector<Line> undertoneLines; ///< downward
    float viewLeft = 0;               ///< fractions of the view's time axis
    float viewRight = 0;
    int dragState = Idle;
    int handleFlags = 0;
    bool selected = false;
    bool changed = true; ///< the lines are out of date

    /// By view index and Handle, as last drawn.
    std::array<std::array<QRect, 3>, 2> handleRects;

private:
    void changeFundamental(float hz);
    void dropLostSelection();
    Line makeLine(int id, quint32 labelColor, const SliderLabelFormat &format, bool isLabelled) const;
    void measureLabels(const DeviceContext &context);
    QString labelText(const Line &line) const;

    SliderLabelLayout::Sizes m_labelSizes;
    std::vector<FrequencyLabelParts> m_labelForms; ///< of all parts, and shorter ones
    std::size_t m_labelForm = 0;                   ///< for which there is room in the view laid out last
    SliderLabelFormat m_format;                    ///< of the present lines
    bool m_uprightLabels = false;                  ///< in that view
    bool m_measured = false;
};

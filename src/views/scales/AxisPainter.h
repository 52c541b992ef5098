#pragma once

#include "painters/TextWidths.h"
#include "scales/AxisTicks.h"

#include <QColor>
#include <QRectF>

#include <cmath>
#include <functional>
#include <vector>

class LinLogConverter;
class QPainter;
class QSize;
struct LinearMapping;

/// Draws the ticks, labels and title of a value axis. No label covers another one or leaves the axis; where there is
/// little room, there are fewer of them. GUI thread only.
class AxisPainter
{
public:
    /// Numbers of the kinds, by which option pages and editors choose them.
    enum Type {
        TimeSeconds,
        TimeMinutes,
        TimeHours,
        Frequency,
        Intensity,
        Decibels,
        Amplitude,
        FirstResonance,
        SecondResonance,
        TimeMilliseconds,
        ContactQuotient,
        IntraCycleTime,
        VibratoRate,
        VibratoExtent,
        TypeCount
    };
    /// Whether the title names what is measured, as in "Frequency (Hz)", or only the unit.
    enum class Title { Full, Unit };

    /// The scale turns values into pixels. Only distances count, in either direction. It must outlive the painter and
    /// is read at each drawing.
    explicit AxisPainter(const LinearMapping &scale);
    /// May be logarithmic.
    explicit AxisPainter(const LinLogConverter &scale);

    void setAxisType(int type) { m_type = type; }
    /// Labels of upright axes read from bottom to top.
    void setTurnedLabels(bool on) { m_turnedLabels = on; }
    /// How the title is written where one is asked for.
    void setTitle(Title title) { m_title = title; }
    /// To be called after every change of the font and colour tables.
    void updateStyle();

    /// Pixels beside an upright axis that ticks and labels of a type need.
    int labelExtent(int type) const;
    /// The same with the title.
    int titledExtent(int type) const;
    /// Pixels that ticks and labels need above or below a lying axis.
    int lyingExtent() const { return m_tickLength + m_gap + static_cast<int>(m_textHeight + m_descent) + 1; }

    /// The bottom value lies at `bottom`. The ticks stand at the right or left edge of the strip. Right and bottom are
    /// exclusive.
    void drawVerticalAxis(QPainter &painter, int left, int right, int top, int bottom, double bottomValue,
                          double topValue, bool ticksAtRight, bool title) const;
    /// The first value lies at `left`. Ticks and labels stand above or below the row y.
    void drawHorizontalAxis(QPainter &painter, int left, int right, int y, bool labelsAbove, double from, double to,
                            bool title = false) const;

    /// The value of a reference line, beside the place where the line crosses a scale of a size. Left out
    /// where it would touch another one. An axis drawn afterwards leaves out the labels that would touch it.
    void drawRulerLabel(QPainter &painter, const QSize &scale, bool vertical, int position, const QString &text);

    /// Takes the titles from the present language; with false in English.
    static void reloadAxisTexts(bool translated);
    static QString titleText(int type, Title title);

    /// The values with a long tick.
    std::vector<double> labelledValues(double from, double to, bool lying) const;

    /// A text where it stands on an axis, in pixels of the painter. Turned texts have the rectangle that they cover.
    struct PlacedText {
        QRectF place;
        QString text;
        bool turned = false;
        bool isTitle = false;
    };
    /// The texts that the two operations above draw.
    std::vector<PlacedText> verticalTexts(int left, int right, int top, int bottom, double bottomValue, double topValue,
                                          bool ticksAtRight, bool title) const;
    std::vector<PlacedText> horizontalTexts(int left, int right, int y, bool labelsAbove, double from, double to,
                                            bool title) const;

private:
    std::vector<PlacedText> verticalTexts(const std::vector<AxisTicks::Label> &labels, int left, int right, int top,
                                          int bottom, double bottomValue, bool ticksAtRight, bool title) const;
    std::vector<PlacedText> horizontalTexts(const std::vector<AxisTicks::Label> &labels, int left, int right, int y,
                                            bool labelsAbove, double from, bool title) const;
    AxisTicks ticks(double from, double to, bool alongText) const;
    double distance(double from, double to) const { return std::abs(m_toPixel(to) - m_toPixel(from)); }
    double textWidth(const QString &text) const;
    void drawTexts(QPainter &painter, const std::vector<PlacedText> &texts) const;
    bool touchesRulerLabel(const QRectF &place) const;
    /// Adds a label unless it would touch another text.
    void addLabel(std::vector<PlacedText> &texts, const PlacedText &label, double gap) const;

    std::function<double(double)> m_toPixel;
    std::function<bool()> m_isLogarithmic;
    int m_type = TimeSeconds;
    bool m_turnedLabels = false;
    Title m_title = Title::Full;
    struct RulerLabel {
        QRectF place;
        int position; ///< of its line
    };
    std::vector<RulerLabel> m_rulerLabels;
    TextWidths m_widths;
    QColor m_textColour;
    QColor m_tickColour;
    double m_textHeight = 0; ///< of digits and capitals
    double m_descent = 0;
    int m_tickLength = 0;
    int m_shortTickLength = 0;
    int m_gap = 0; ///< between tick and text, and at the strip's edge
};

#pragma once

#include "music/MusicView.h"

/// A piano keyboard along the frequencies.
class KeyboardView final : public MusicView
{
    Q_OBJECT

public:
    using MusicView::MusicView;

    int semitoneAt(const QPoint &point) const override;
    /// Of the part that is not covered by black keys, as far as it is visible. Null for a key that is not drawn.
    QRectF keyRect(int semitone) const;

protected:
    void paintBitmap(QImage &image) override;

private:
    /// Length across the axis.
    int keyLength() const { return isUpright() ? width() : height(); }
    double blackKeyLength() const;
    QColor keyColour(int semitone, int colourId) const;
    void drawName(QPainter &painter, int semitone, const QRectF &key) const;
};

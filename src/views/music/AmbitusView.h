#pragma once

#include "music/MusicView.h"
#include "music/StaffPainter.h"
#include "schemas/AmbitusData.h"

#include <memory>

class AmbitusSchemaChooser;

/// The staff view: ranges of voices and the notes that sound, on two staves whose lines run into the piano keys.
class AmbitusView final : public MusicView
{
    Q_OBJECT

public:
    AmbitusView(FileSession *session, MultiOpenGLWindow *page, int id, int axis);
    ~AmbitusView() override;

    int semitoneAt(const QPoint &point) const override { return keyAt(axisPixel(point) + 0.5, true); }
    /// At the edge to the frequency view.
    bool isResizable(const QPoint &point) const override;
    void resizeTo(const QPoint &point) override;
    void finishResizing() override;
    void hover() override;
    void endHover() override;

protected:
    void paintBitmap(QImage &image) override;
    void contextMenuEvent(QContextMenuEvent *event) override;

private:
    /// Length across the axis.
    int staffWidth() const { return isUpright() ? width() : height(); }
    /// From low to high, as pixels of an upright staff, for a frequency in Hz.
    double frequencyPlace(double hz) const;
    double stepPlace(double step) const;

    int rangeColumns() const;
    double rangesWidth() const;
    void drawRanges(QPainter &painter, double left);
    void drawRange(QPainter &painter, const Options::AmbitusData::Range &range, double octaveFactor,
                   const QRectF &column);
    void drawRangeNames(QPainter &painter, double left);
    /// Of a name, along the notes' axis.
    double nameLength(int semitone) const;
    /// Whether names between the notes of both staves would meet.
    bool isCrowdedBetween(const std::vector<StaffNotation::Chord> &chords, double headHeight) const;
    /// Whether the names of notes that sound together stay apart.
    bool hasRoomForNames(const StaffNotation::Chord &chord) const;
    /// Notes outside the view have none, nor stem and name.
    bool isHeadVisible(int semitone, bool onStaff) const;
    /// On an upright staff.
    struct NamePlaces {
        QPointF head;
        double besideHead; ///< distance from it
        double right;      ///< where a name beside the head has to end
        /// Else it goes away from the head, from the first of these heights on that is visible.
        std::vector<double> beyond;
    };
    void drawNoteName(QPainter &painter, int semitone, const NamePlaces &places);
    QRectF rangeColumn(std::size_t index, double left) const;

    std::unique_ptr<AmbitusSchemaChooser> m_chooser; ///< from the first time the mouse is here
};

#pragma once

#include "xml/LoadableFromXML.h"

#include <QString>

#include <vector>

namespace Options
{

/// A set of frequency ranges that the staff view draws, with the view's display options. Starts as the built-in one.
class AmbitusData : public LoadableFromXML
{
public:
    enum DisplayMode {
        InnerAndOuterEnd, ///< the four borders as stored
        SingleFrequency,  ///< centre +- centRadius
        PeriodPlusOctave
    };
    enum ColorMode { OvertoneColor, VoiceColor, CustomColor, Gradient, Transparent };

    static constexpr int kAutomatic = -1;

    /// Some display modes compute them.
    struct RangeValues {
        double outerStart = 0, innerStart = 0, innerEnd = 0, outerEnd = 0; ///< Hz
        double center = 0;                                                 ///< Hz
        quint32 customColor = 0;                                           ///< packed; also where a gradient starts
    };

    struct Range : RangeValues, LoadableFromXML {
        Range();
        Range(const std::string &rangeName, quint32 color, int rangeTrack, double outerFrom, double innerFrom,
              double innerTo, double outerTo);

        /// Packed 0x00BBGGRR; the staff view draws gradient and transparent ranges itself.
        quint32 color() const;
        void setCentRadius(double cents);
        void updateFromPeriod(double cents);
        void setTranslatedName(const std::string &text);
        /// A name by the user, in no other language.
        void rename(const std::string &text);

        void visitAttributes(const StoredAttributes &stored) override;
        void loadFromElement(const AdvXMLParser::Element &element) override;
        void saveToElement(AdvXMLParser::Element &element) const override;

        std::string name; ///< as stored
        std::string translatedName;
        QString displayName;
        int colorMode = CustomColor;
        quint32 endColor = 0;
        double lightFrequency = 0; ///< centre moved by octaves into visible light, Hz
        double period = 0;
        int octave = 0;
        int track = kAutomatic; ///< column in the staff view; automatic: by its place in the list
        RangeValues chosen;     ///< by the user, in the modes that let him; these are stored
        int place = -1;         ///< in the list as he ordered it; -1: behind the others
    };

    AmbitusData() { setBuiltInDefaults(); }

    /// Leaves rangeBorder, category and description alone.
    void setBuiltInDefaults();
    /// Computes the borders again, and in mode PeriodPlusOctave the order of the ranges.
    void applyDisplayMode();
    /// The ranges are again as they were when they last had that mode, or begin with what they were in the others.
    void changeDisplayMode(int mode);
    /// Names as they are shown now become the stored ones.
    void adoptTranslatedNames();
    /// After a change of the interface language. The user's own names stay as they are.
    void retranslateRangeNames();
    /// Label colour of a frequency. In the modes with centres also the nearest range (-1: none within centRadius) and
    /// the distance to it.
    quint32 colorForFrequency(float frequency, int &rangeIndex, float &centDistance, quint32 &color) const;

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    bool needsSaving() const override { return !isDefault; }
    std::string elementName() const override { return "AmbitusData"; }

    std::vector<Range> ranges;
    std::string category;
    std::string description; ///< hides the base's summary, which stays empty
    int rangeBorder = 3;
    bool readOnly = true;
    bool isDefault = true;
    bool isVisible = true;
    bool displayVoiceRanges = true;
    bool displayNoteLines = true;
    bool showCentDistOnLabels = true;
    bool repeatAllOctaves = false;
    int displayMode = InnerAndOuterEnd;
    double centRadius = 20.0;
    int numTracks = kAutomatic; ///< columns of the staff view; automatic: one a range

private:
    void rememberChosen();
    void restoreChosen();
};

} // namespace Options

/// What the staff view and the slider labels show.
extern Options::AmbitusData currentAmbitusData;

/*
 * Shows an AmbitusData as a tree of properties and writes edited items back into it. The id of an
 * item holds both the kind of value and the range it belongs to: build and addRange create ids
 * with idOf, and store takes them apart to find the matching function in one of two tables.
 * Changing a period can change the order of the ranges, so store remembers where the edited item
 * will be and the next build selects it there.
 */
#include "customization/CustomizeAmbitusDataCtrl.h"

#include "colours/ColorHelpers.h"
#include "texts/StringTable.h"

#include <map>

using Options::AmbitusData;

namespace
{
constexpr int kSchemaGroup = 0;
// The group of a range has this number plus the index of the range, so groups count up from 1 and
// must stay below kValues.
constexpr int kFirstRangeGroup = 1;

/// Ids of values lie behind those of groups: kValues plus the value for the schema, the same with a distance for each
/// range.
enum Value {
    Category,
    Description,
    RangeType,
    DisplayVoiceRanges,
    DisplayNoteLines,
    NumTracks,
    CentRadius,
    RepeatAllOctaves,
    ShowCentDistance,
    // From here on the values belong to a range, those above to the schema. Each needs an entry in
    // the table for its kind, kRangeStores or kSchemaStores.
    Name,
    Track,
    ColorType,
    StartColor,
    EndColor,
    Period,
    Octave,
    Center,
    OuterEnd,
    InnerEnd,
    InnerStart,
    OuterStart
};
constexpr int kValues = 100000;
// Must exceed the largest enumerator of Value, or the ids of neighbouring ranges would overlap.
constexpr int kValuesOfRange = 100;

// Range -1 stands for the schema, so CentRadius (6) gets 100006. Period (14) of range 2 gets
// 100000 + 3 * 100 + 14 = 100314, from which store recovers 314 % 100 = 14 and 314 / 100 - 1 = 2.
int idOf(Value value, int range = -1)
{
    return kValues + (range + 1) * kValuesOfRange + value;
}

QString text(int textId)
{
    return StringTable::instance()->getString(StringTable::StringID(textId));
}

QString frequencyName(int textId)
{
    return text(textId) + " (Hz)";
}

// How the value of an item is stored.
const std::map<Value, void (*)(AmbitusData &, const QVariant &)> kSchemaStores = {
    {Category, [](auto &schema, auto &value) { schema.category = value.toString().toStdString(); }},
    {Description, [](auto &schema, auto &value) { schema.description = value.toString().toStdString(); }},
    {RangeType, [](auto &schema, auto &value) { schema.changeDisplayMode(value.toInt()); }},
    {DisplayVoiceRanges, [](auto &schema, auto &value) { schema.displayVoiceRanges = value.toBool(); }},
    {DisplayNoteLines, [](auto &schema, auto &value) { schema.displayNoteLines = value.toBool(); }},
    {NumTracks, [](auto &schema, auto &value) { schema.numTracks = value.toInt(); }},
    {CentRadius, [](auto &schema, auto &value) { schema.centRadius = value.toDouble(); }},
    {RepeatAllOctaves, [](auto &schema, auto &value) { schema.repeatAllOctaves = value.toBool(); }},
    {ShowCentDistance, [](auto &schema, auto &value) { schema.showCentDistOnLabels = value.toBool(); }},
};
// store looks kinds up with at(), which throws for one that has no entry.
const std::map<Value, void (*)(AmbitusData::Range &, const QVariant &)> kRangeStores = {
    {Name, [](auto &range, auto &value) { range.rename(value.toString().toStdString()); }},
    {Track, [](auto &range, auto &value) { range.track = value.toInt(); }},
    {ColorType, [](auto &range, auto &value) { range.colorMode = value.toInt(); }},
    {StartColor, [](auto &range, auto &value) { range.customColor = packColor(qvariant_cast<QColor>(value)); }},
    {EndColor, [](auto &range, auto &value) { range.endColor = packColor(qvariant_cast<QColor>(value)); }},
    {Period, [](auto &range, auto &value) { range.period = value.toDouble(); }},
    {Octave, [](auto &range, auto &value) { range.octave = value.toInt(); }},
    {Center, [](auto &range, auto &value) { range.center = value.toDouble(); }},
    {OuterEnd, [](auto &range, auto &value) { range.outerEnd = value.toDouble(); }},
    {InnerEnd, [](auto &range, auto &value) { range.innerEnd = value.toDouble(); }},
    {InnerStart, [](auto &range, auto &value) { range.innerStart = value.toDouble(); }},
    {OuterStart, [](auto &range, auto &value) { range.outerStart = value.toDouble(); }},
};

/// Where a range stands once the schema has sorted them.
int placeBySpectrum(const AmbitusData &schema, int index)
{
    // Works on a copy, so the schema itself stays as it is until applyDisplayMode.
    AmbitusData::Range moved = schema.ranges[std::size_t(index)];
    moved.updateFromPeriod(schema.centRadius);
    int place = 0;
    for (int i = 0; i < int(schema.ranges.size()); ++i) {
        const double light = schema.ranges[std::size_t(i)].lightFrequency;
        // Counts the ranges that come before the moved one; among equals the lower index goes
        // first. If the light frequencies are 400, 500 and 600 and the first changes to 550, only
        // 500 lies below it and its place is 1.
        if (i != index && (light < moved.lightFrequency || (i < index && light == moved.lightFrequency)))
            ++place;
    }
    return place;
}
} // namespace

void CustomizeAmbitusDataCtrl::build(const AmbitusData &schema)
{
    rebuild([&] {
        const auto add = [this](Value kind, const QString &name, const QVariant &value) {
            addItem(idOf(kind), name, value, kSchemaGroup);
        };
        addGroup(kSchemaGroup, QString());
        add(Category, text(StringTable::CustomCategory), QString::fromStdString(schema.category));
        add(Description, text(StringTable::CustomDescription), QString::fromStdString(schema.description));
        addChoice(idOf(RangeType), text(StringTable::CustomRangeType),
                  {text(StringTable::CustomInnerAndOuterEnd), text(StringTable::CustomSingleFrequency),
                   text(StringTable::CustomPeriodPlusOctave)},
                  schema.displayMode, kSchemaGroup);
        add(DisplayVoiceRanges, text(StringTable::CustomVoiceRanges), schema.displayVoiceRanges);
        add(DisplayNoteLines, text(StringTable::CustomStaffLinesAndClef), schema.displayNoteLines);
        add(NumTracks, tr("Number of Tracks"), schema.numTracks);
        setAutomatic(idOf(NumTracks), AmbitusData::kAutomatic);
        // Distances in cents need a single frequency per range, which ranges with inner and outer
        // ends don't have.
        if (schema.displayMode != AmbitusData::InnerAndOuterEnd) {
            add(CentRadius, text(StringTable::CustomCentRadius), schema.centRadius);
            add(RepeatAllOctaves, text(StringTable::CustomRepeatAllOctaves), schema.repeatAllOctaves);
            add(ShowCentDistance, text(StringTable::CustomCentDistanceOnLabels), schema.showCentDistOnLabels);
        }
        for (int range = 0; range < int(schema.ranges.size()); ++range)
            addRange(schema, range);
    });
    // Done after the rebuild, when the item at the new place exists. The exchange makes a move
    // count once, and the comparison leaves the selection alone if the user has gone on to another
    // item.
    const int to = std::exchange(m_movedTo, kNone);
    if (to != kNone && currentId() == m_movedFrom)
        select(to);
}

// Which items a range gets depends on the display mode of the schema and, with borders, on its own
// colour type. Hence changes of either call for a new build.
void CustomizeAmbitusDataCtrl::addRange(const AmbitusData &schema, int index)
{
    const AmbitusData::Range &range = schema.ranges[std::size_t(index)];
    const int group = kFirstRangeGroup + index;
    const auto add = [&](Value kind, const QString &name, const QVariant &value) {
        addItem(idOf(kind, index), name, value, group);
    };
    addGroup(group, range.displayName, kSchemaGroup);
    add(Name, text(StringTable::CustomName), range.displayName);
    add(Track, tr("Track"), range.track);
    setAutomatic(idOf(Track, index), AmbitusData::kAutomatic);

    const bool hasBorders = schema.displayMode == AmbitusData::InnerAndOuterEnd;
    if (hasBorders) {
        addChoice(idOf(ColorType, index), text(StringTable::CustomColorType),
                  {text(StringTable::CustomOvertone), text(StringTable::CustomVoice),
                   text(StringTable::CustomCustomColor), tr("Start color to end color"), tr("Transparent")},
                  range.colorMode, group);
    }
    const bool gradient = range.colorMode == AmbitusData::Gradient;
    // Without borders there is no choice of colour type, so the colour is shown whatever the type
    // is. The same item serves as the start of a gradient and as the only colour, under different
    // names.
    if (!hasBorders || gradient || range.colorMode == AmbitusData::CustomColor) {
        add(StartColor, gradient ? tr("Start Color") : tr("Color"), unpackColor(range.customColor));
        if (gradient)
            add(EndColor, tr("End Color"), unpackColor(range.endColor));
        // The period decides the colour.
        setItemEnabled(idOf(StartColor, index), schema.displayMode != AmbitusData::PeriodPlusOctave);
    }
    switch (schema.displayMode) {
    case AmbitusData::PeriodPlusOctave:
        add(Period,
            text(range.octave < 0 ? StringTable::OptionSignalFrequency : StringTable::CustomRangePeriodPlusOctave),
            range.period);
        add(Octave, text(StringTable::CustomOctave), range.octave);
        break;
    case AmbitusData::SingleFrequency:
        add(Center, text(StringTable::OptionSignalFrequency), range.center);
        break;
    default:
        add(OuterEnd, frequencyName(StringTable::CustomOuterEnd), range.outerEnd);
        add(InnerEnd, frequencyName(StringTable::CustomInnerEnd), range.innerEnd);
        add(InnerStart, frequencyName(StringTable::CustomInnerStart), range.innerStart);
        add(OuterStart, frequencyName(StringTable::CustomOuterStart), range.outerStart);
        break;
    }
}

// Expects the id of a value, made by idOf, not that of a group. Returns true when the edit may
// affect more than the edited item.
bool CustomizeAmbitusDataCtrl::store(int id, AmbitusData &schema)
{
    const Value kind = Value((id - kValues) % kValuesOfRange);
    const int index = (id - kValues) / kValuesOfRange - 1;
    // The item may belong to a range that the schema no longer has; nothing is stored then.
    if (index >= int(schema.ranges.size()))
        return false;
    if (index < 0) {
        kSchemaStores.at(kind)(schema, value(id));
    } else {
        kRangeStores.at(kind)(schema.ranges[std::size_t(index)], value(id));
        if (kind == Name)
            setName(kFirstRangeGroup + index, value(id).toString());
        if (schema.displayMode == AmbitusData::PeriodPlusOctave) {
            m_movedFrom = id;
            // Must be found before applyDisplayMode, while index still refers to the edited range.
            // If range 0 goes to place 1, its period item changes from 100114 to 100214.
            m_movedTo = idOf(kind, placeBySpectrum(schema, index));
        }
    }
    schema.applyDisplayMode();
    // The two types decide which items exist, so the tree no longer fits after they change. In the
    // modes without borders every edit counts.
    return kind == RangeType || kind == ColorType || schema.displayMode != AmbitusData::InnerAndOuterEnd;
}

// build gives this group an empty heading; the name is filled in here.
void CustomizeAmbitusDataCtrl::setSchemaName(const QString &name)
{
    setName(kSchemaGroup, name);
}

// Gives a range only while its heading is selected: id 3 means range 2. The heading of the schema
// and the items of values give -1.
int CustomizeAmbitusDataCtrl::selectedRange() const
{
    const int id = currentId();
    return id >= kFirstRangeGroup && id < kValues ? id - kFirstRangeGroup : -1;
}

void CustomizeAmbitusDataCtrl::selectRange(int range)
{
    select(kFirstRangeGroup + range);
}

void CustomizeAmbitusDataCtrl::selectNameOf(int range)
{
    select(idOf(Name, range));
    // Moves the keyboard to the tree as well, so that the selected name can be edited without a
    // click.
    setFocus(Qt::OtherFocusReason);
}

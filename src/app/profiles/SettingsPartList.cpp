/*
 * Shows one checkable row for each kind of settings and turns the check marks into a bit mask. Row
 * n stands for m_parts[n]: uncheck and mask go from one to the other by position alone, so the
 * rows must keep the order in which showProfile adds them. A single row that changes is passed on
 * as maskChanged, while showProfile and checkAll block the signals row by row.
 */
#include "profiles/SettingsPartList.h"

#include "schemas/SettingsSchema.h"
#include "texts/StringTable.h"

#include <QSignalBlocker>

#include <algorithm>

SettingsPartList::SettingsPartList(bool withDockWindows, QWidget *parent)
    : QListWidget(parent)
    , m_parts{SettingsSchema::TimeZoom,         SettingsSchema::InnerWindowLayout,
              SettingsSchema::AnalyzerSettings, SettingsSchema::AnalyzerDisplayType,
              SettingsSchema::ColorMap,         SettingsSchema::FrequencyScale,
              SettingsSchema::RulersAndFilters, SettingsSchema::SliderSettings,
              SettingsSchema::SliderLayout,     SettingsSchema::FundamentalRanges,
              SettingsSchema::UIFontsAndColors}
{
    if (withDockWindows)
        m_parts.push_back(SettingsSchema::AuxWindowLayout);
    setObjectName("m_properties");
    setAlternatingRowColors(true);
    setSelectionMode(NoSelection);
    setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    showProfile(nullptr);
    // The scroll bar is off, so all rows must fit. The height of row 0 can only be asked for after
    // showProfile has made the rows.
    setFixedHeight(sizeHintForRow(0) * count() + 2 * frameWidth());
    connect(this, &QListWidget::itemChanged, this, &SettingsPartList::maskChanged);
}

void SettingsPartList::showProfile(const SettingsSchema *profile)
{
    const QSignalBlocker blocker(this);
    clear();
    for (const int part : m_parts) {
        QString text = StringTable::instance()->getString(
            static_cast<StringTable::StringID>(SettingsSchema::partNameTextId(part)));
        const std::string content = profile ? profile->partDescription(part) : std::string();
        if (!content.empty())
            text += ": " + QString::fromStdString(content);
        auto *item = new QListWidgetItem(text, this);
        item->setCheckState(profile && profile->isIncluded(part) ? Qt::Checked : Qt::Unchecked);
    }
}

void SettingsPartList::checkAll(bool on)
{
    {
        // Without the blocker each row would send maskChanged. It has its own scope because it
        // would also swallow the single signal below.
        const QSignalBlocker blocker(this);
        for (int row = 0; row < count(); ++row)
            item(row)->setCheckState(on ? Qt::Checked : Qt::Unchecked);
    }
    emit maskChanged();
}

void SettingsPartList::uncheck(int part)
{
    const auto found = std::find(m_parts.begin(), m_parts.end(), part);
    if (found != m_parts.end())
        item(static_cast<int>(found - m_parts.begin()))->setCheckState(Qt::Unchecked);
}

std::int64_t SettingsPartList::mask() const
{
    std::int64_t mask = 0;
    for (int row = 0; row < count(); ++row) {
        // Parts 3 and 5 checked give 8 + 32 = 40. The shift is done in 64 bits, since a part may
        // lie beyond the bits of an int.
        if (item(row)->checkState() == Qt::Checked)
            mask |= std::int64_t(1) << m_parts[static_cast<std::size_t>(row)];
    }
    return mask;
}

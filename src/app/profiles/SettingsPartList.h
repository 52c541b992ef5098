#pragma once

#include <QListWidget>

#include <cstdint>
#include <vector>

class SettingsSchema;

/// The kinds of settings that a profile may hold, each with a check box.
class SettingsPartList : public QListWidget
{
    Q_OBJECT

public:
    /// With the layout of the dock windows, which only the profile manager offers.
    SettingsPartList(bool withDockWindows, QWidget *parent);

    /// Ticks what the profile includes, and tells what it holds. Null: nothing.
    void showProfile(const SettingsSchema *profile);
    void checkAll(bool on);
    void uncheck(int part);
    /// Bit n: part n of a SettingsSchema. Kinds that aren't listed are never included.
    std::int64_t mask() const;

signals:
    /// By the user.
    void maskChanged();

private:
    std::vector<int> m_parts;
};

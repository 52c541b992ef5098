#pragma once

#include "propertytree/PropertyTree.h"

#include <map>
#include <set>

/// The settings that have no options page of their own, as they are in the live records.
class CustomizeOtherOptionsCtrl : public PropertyTree
{
    Q_OBJECT

public:
    explicit CustomizeOtherOptionsCtrl(QWidget *parent);

    void build();
    /// Writes what the user has changed since the last call, with all that follows from it.
    void apply();
    /// Shows what was changed elsewhere. What would cut a take can't be changed while sound runs.
    void refresh();
    /// Once the event loop runs: the tree has its place by then.
    void scrollToVowelChartOptionsLater();

private:
    struct Setting {
        std::function<QVariant()> read;
        std::function<void(const QVariant &)> write;
    };

    int add(const QString &name, Setting setting);
    /// For a value on which nothing else depends.
    template <typename T>
    int add(const QString &name, T &value)
    {
        return add(name, {[&value] { return value; }, [&value](const QVariant &edited) { value = edited.value<T>(); }});
    }
    int addChoice(const QString &name, const QStringList &choices, Setting setting);
    using PropertyTree::addChoice;

    void addSystem();
    void addEncoders();
    void addDisplay();
    void addRecording();
    void addCursorLines();
    void addVowelChart();
    void addAudioPerformance();
    void addToneGenerator();
    void addInputLevelMeter();

    std::map<int, Setting> m_settings;
    std::set<int> m_edited;
    int m_group = kNone; ///< of the items that are added
    int m_audioBackend = kNone;
};

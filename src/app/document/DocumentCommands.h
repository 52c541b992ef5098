#pragma once

#include "framework/SGViewBase.h"

#include <QtGlobal>

#include <functional>

class AppEngine;
class FileSession;
class OvertoneGraphView;
class RulerData;
class SliderData;

namespace Options
{
class SorvaneGraphOptions;
}

/// Carries out the commands of a document view, on its session, the engine and the options. Commands of features that
/// the program does not have do nothing. GUI thread only.
class DocumentCommands final : public SGViewBase
{
public:
    /// Belongs to the view.
    explicit DocumentCommands(OvertoneGraphView &view);

#define VIEW_COMMAND(id, name, word, ...) void On##word() override;
#define VIEW_STATE_COMMAND(id, name, word, ...)                                                                        \
    void On##word() override;                                                                                          \
    void OnUpdate##word(QAction *action) override;
#include "commands/Commands.def"
    void OnTransportRecord() override;

private:
    FileSession &session() const;
    AppEngine &engine() const;
    Options::SorvaneGraphOptions &options() const;
    SliderData &sliders() const;

    /// Tells the user why a command failed.
    void guarded(const std::function<void()> &command) const;
    /// By the bits of Options::WindowVisibility.
    void toggleVisibility(quint32 view) const;
    bool isVisible(quint32 view) const;
    void layOutViews() const;
    void filtersChanged() const;
    void rulersChanged() const;
    void setWaveformStyle(bool symmetric, bool decibels) const;
    bool hasWaveformStyle(bool symmetric, bool decibels) const;
    void setPanes(int panes) const;
    bool hasSelection() const;

    OvertoneGraphView &m_view;
};

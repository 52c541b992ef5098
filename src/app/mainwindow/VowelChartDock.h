#pragma once

#include "vowelchart/VowelChartHost.h"

#include <QPointer>
#include <QRect>

class IPAChartViewFrame;
class MainWindowBase;

namespace Options
{
class AuxWindowLayout;
}

/// The dock window with the vowel chart, as the main window keeps it: shown and hidden, and its place in profiles.
/// The window's own state remembers the place between two runs. GUI thread only.
class VowelChartDock final : public VowelChartHost
{
public:
    /// The window has its actions by now, and restores its state afterwards.
    explicit VowelChartDock(MainWindowBase &window);
    ~VowelChartDock();

    IPAChartViewFrame *frame() const;
    bool isVisible() const;
    void setVisible(bool visible);
    /// Once the state of the window was restored: a floating chart that appears before the window stays behind it.
    void showAfterWindow();

    /// The entry of the dock in a profile.
    void storePlacement(Options::AuxWindowLayout &layout) const;
    void applyPlacement(const Options::AuxWindowLayout &layout);

    QAction *vowelChartAction(int commandId) override;
    void updateVowelChartTools() override;

private:
    void keepPlace(const QRect &place);

    MainWindowBase &m_window;
    QPointer<IPAChartViewFrame> m_frame;
    /// Of the floating chart, until the window manager has answered.
    QRect m_place;
};

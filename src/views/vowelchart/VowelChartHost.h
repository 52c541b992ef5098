#pragma once

class QAction;

/// The main window, as the vowel chart sees it.
class VowelChartHost
{
public:
    /// One of the window's commands.
    virtual QAction *vowelChartAction(int commandId) = 0;
    /// The buttons for the resonance path and the tone generator show the present state.
    virtual void updateVowelChartTools() = 0;

protected:
    ~VowelChartHost() = default;
};

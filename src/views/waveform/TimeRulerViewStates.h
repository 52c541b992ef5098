#pragma once

class GuiControllerQt;
class TimeRulerView;

/// How the mouse moves the window of the time ruler.
namespace TimeRulerViewStates
{

/// Registers all states and enters the first.
void install(GuiControllerQt &controller, TimeRulerView *view);

} // namespace TimeRulerViewStates

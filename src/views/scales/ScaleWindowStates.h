#pragma once

class GuiControllerQt;
class ValueScaleWindow;

/// How the value scales treat the mouse.
namespace ScaleWindowStates
{

/// Registers all states and enters the first.
void install(GuiControllerQt &controller, ValueScaleWindow *view);

} // namespace ScaleWindowStates

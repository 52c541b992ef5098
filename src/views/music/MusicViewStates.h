#pragma once

class GuiControllerQt;
class MusicView;

/// How keyboard and staff view treat the mouse.
namespace MusicViewStates
{

/// Registers all states and enters the first.
void install(GuiControllerQt &controller, MusicView *view);

} // namespace MusicViewStates

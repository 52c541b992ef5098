#pragma once

/// Edge of a tool button's icon in pixels, as the options choose it.
int toolbarIconSize();

#pragma once

#include <string>

class PropertyTree;

// Which groups of an options page's tree are open, and where it is scrolled to, as the settings store them.

void saveFolding(const PropertyTree &tree, const std::string &pageName);
void restoreFolding(PropertyTree &tree, const std::string &pageName);

/*
 * Copies the open groups and the scroll position of a tree to and from the node kept under the
 * page's name in the engine's options.
 */
#include "customization/TreeFolding.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "propertytree/PropertyTree.h"

void saveFolding(const PropertyTree &tree, const std::string &pageName)
{
    auto &node = AppEngine::instance()->getOptions().expansionState.nodeFor(pageName);
    for (const int group : tree.groups())
        node.setValue(group, tree.isOpen(group));
    node.scrollPos = tree.scrollPosition();
}

void restoreFolding(PropertyTree &tree, const std::string &pageName)
{
    const auto &node = AppEngine::instance()->getOptions().expansionState.findNode(pageName);
    for (const int group : tree.groups())
        tree.setOpen(group, node.value(group) != 0);
    // Comes after the groups, since opening and closing them changes how far the tree can scroll.
    tree.setScrollPosition(node.scrollPos);
}

#pragma once

#include <QString>

/// What the modifiers of the generated sound are called, by their index in the modifier tree.
namespace ModifierTexts
{

QString name(int node);
/// A sentence with markup; empty for an unknown node.
QString description(int node);

} // namespace ModifierTexts

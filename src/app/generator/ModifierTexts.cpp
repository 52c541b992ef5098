/*
 * Turns an index in the modifier tree into the text the user reads for it, in the language in use
 * at that moment. A name is looked up by the kind of the node, so nodes of one kind share it,
 * while a description is looked up by the index itself and tells the whole path. The tables hold
 * only the English source texts; the translation happens at each call, so callers have to ask
 * again after a change of language.
 */
#include "generator/ModifierTexts.h"

#include "tones/ModifierTree.h"

#include <QCoreApplication>

namespace
{
// Must stay the same as the context in the QT_TRANSLATE_NOOP lines below. The macro only marks a
// text for the translation tools, and a lookup under another context would find nothing and give
// back the English.
constexpr char kContext[] = "ModulationPage";

/// By Options::ModifierKind.
constexpr const char *kNames[] = {
    QT_TRANSLATE_NOOP("ModulationPage", "Frequency (Pitch)"), QT_TRANSLATE_NOOP("ModulationPage", "Amplitude (Volume)"),
    QT_TRANSLATE_NOOP("ModulationPage", "Irregularity"),      QT_TRANSLATE_NOOP("ModulationPage", "Sine Wave"),
    QT_TRANSLATE_NOOP("ModulationPage", "Sine Wave"),         QT_TRANSLATE_NOOP("ModulationPage", "Frequency"),
    QT_TRANSLATE_NOOP("ModulationPage", "Amplitude"),         QT_TRANSLATE_NOOP("ModulationPage", "Gradient"),
};

// By index in the tree, so a change in the order of the tree needs the same change here. For
// example, entry 0 is the group for the pitch, entry 11 the one for the volume and entry 12 the
// gradient of the volume. Too many entries fail to compile, but missing ones at the end would
// become null pointers.
constexpr const char *kDescriptions[Options::kModifierTreeSize] = {
    QT_TRANSLATE_NOOP("ModulationPage",
                      "Apply modifiers to the fundamental frequency<br/>(the pitch) of the generated sound."),
    QT_TRANSLATE_NOOP("ModulationPage", "Apply <b>irregularity</b> to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP("ModulationPage", "Apply a <b>sine wave</b> to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply modifiers to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>gradient</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply <b>irregularity</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>sine wave</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply modifiers to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>gradient</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply <b>irregularity</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>sine wave</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP("ModulationPage",
                      "Select how the amplitude (the volume) of <br/>the generated sound will be normalized."),
    QT_TRANSLATE_NOOP("ModulationPage", "Apply a <b>gradient</b> to the <b>volume</b>."),
    QT_TRANSLATE_NOOP("ModulationPage", "Apply <b>irregularity</b> to the <b>volume</b>."),
    QT_TRANSLATE_NOOP("ModulationPage", "Apply a <b>sine wave</b> to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply modifiers to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>gradient</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply <b>irregularity</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>sine wave</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply modifiers to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>gradient</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply <b>irregularity</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ModulationPage",
        "Apply a <b>sine wave</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
};
} // namespace

// Goes from the node to its kind and from there to the name, so each gradient is just "Gradient"
// and its place in the tree tells which one. There is no check of the index here, so pass one that
// is in the tree.
QString ModifierTexts::name(int node)
{
    return QCoreApplication::translate(kContext, kNames[Options::modifierTreeNode(node).kind]);
}

QString ModifierTexts::description(int node)
{
    // Indices from 0 to kModifierTreeSize - 1 have a text. The check has to come before the array
    // is read.
    return node >= 0 && node < Options::kModifierTreeSize ? QCoreApplication::translate(kContext, kDescriptions[node])
                                                          : QString();
}

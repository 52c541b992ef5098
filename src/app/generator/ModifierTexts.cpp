#include "generator/ModifierTexts.h"

#include "tones/ModifierTree.h"

#include <QCoreApplication>

namespace
{
constexpr char kContext[] = "ToneGeneratorDialog2";

/// By Options::ModifierKind.
constexpr const char *kNames[] = {
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Frequency (Pitch)"),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Amplitude (Volume)"),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Irregularity"),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Sine Wave"),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Sine Wave"),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Frequency"),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Amplitude"),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Gradient"),
};

constexpr const char *kDescriptions[Options::kModifierTreeSize] = {
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2",
                      "Apply modifiers to the fundamental frequency<br/>(the pitch) of the generated sound."),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Apply <b>irregularity</b> to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Apply a <b>sine wave</b> to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply modifiers to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>gradient</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply <b>irregularity</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>sine wave</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply modifiers to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>gradient</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply <b>irregularity</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>sine wave</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>pitch</b>."),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2",
                      "Select how the amplitude (the volume) of <br/>the generated sound will be normalized."),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Apply a <b>gradient</b> to the <b>volume</b>."),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Apply <b>irregularity</b> to the <b>volume</b>."),
    QT_TRANSLATE_NOOP("ToneGeneratorDialog2", "Apply a <b>sine wave</b> to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply modifiers to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>gradient</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply <b>irregularity</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>sine wave</b> to the <b>frequency</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply modifiers to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>gradient</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply <b>irregularity</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
    QT_TRANSLATE_NOOP(
        "ToneGeneratorDialog2",
        "Apply a <b>sine wave</b> to the <b>amplitude</b> of<br/>the <b>sine wave</b> applied to the <b>volume</b>."),
};
} // namespace

QString ModifierTexts::name(int node)
{
    return QCoreApplication::translate(kContext, kNames[Options::modifierTreeNode(node).kind]);
}

QString ModifierTexts::description(int node)
{
    return node >= 0 && node < Options::kModifierTreeSize ? QCoreApplication::translate(kContext, kDescriptions[node])
                                                          : QString();
}

/*
 * Checks reading, writing and evaluating the options of a tone generator. Most tests fill an
 * options object directly or from a short XML string and then read its fields. Modifiers are
 * addressed in two ways, by their index in a fixed tree and by a target in the noise, sine wave
 * and gradient parameters, and several tests set one and read the other. Out-of-range input is
 * corrected rather than refused, so many expected values differ from what was put in.
 */
#include "tones/ToneGeneratorOptions.h"

#include <QtTest>

using namespace Options;

class ToneGeneratorOptionsTest : public QObject
{
    Q_OBJECT

private slots:
    void treeIsDepthFirst();
    void emptyElementResetsEnumerations();
    void readsModifiers();
    void oldVibratoBecomesModifier_data();
    void oldVibratoBecomesModifier();
    void survivesRoundTrip();
    void resonancesAreStoredWhenApplied();
    void countsPartials_data();
    void countsPartials();
    void gradientsFollowTheirSineWave();
    void applyingProfileKeepsWhatIsAsked();
    void padsFilters();
    void rulersSetFrequencies();
    void elementNameTellsTheGlobalRecord();
};

// A node's index is its place in the table, and a parent comes before its children, so one pass in
// index order meets parents first. Nodes without a target are exactly those without parameters.
void ToneGeneratorOptionsTest::treeIsDepthFirst()
{
    for (int i = 0; i < kModifierTreeSize; ++i) {
        const ModifierTreeNode &node = modifierTreeNode(i);
        QCOMPARE(node.index, i);
        QVERIFY(node.parent == kModifierTreeRoot || node.parent < i);
        // The pointer leads into a temporary object, so it is only compared with null and not
        // kept.
        QCOMPARE(node.target == NoTarget, ToneGeneratorOptions().modifierParam(i) == nullptr);
    }
}

void ToneGeneratorOptionsTest::emptyElementResetsEnumerations()
{
    ToneGeneratorOptions options;
    options.overtoneAmplitudeType = 2;
    options.waveformType = 1;
    options.description = "old";
    options.duration = 7;
    options.setModifierEnabled(1, true);
    // An element without attributes resets the enumerations and the description, whereas the
    // duration keeps its value of 7.
    options.loadFromString("<T/>");
    QCOMPARE(options.overtoneAmplitudeType, 1);
    QCOMPARE(options.waveformType, 0);
    QVERIFY(options.description.empty());
    QCOMPARE(options.duration, 7.0);
    QVERIFY(options.noiseParams.empty());
    // The five gradients exist even if the element names none, so code may look them up without a
    // check.
    QCOMPARE(options.gradientParams.size(), std::size_t(5));
    QCOMPARE(options.gradientParams[Volume].index, 12);
    QCOMPARE(options.gradientParams[VolumeSineAmplitude].index, 20);
}

// Entries with a target that does not fit their kind are dropped, and two entries for the same
// target are merged: the frequency comes from the first, the amplitude from the second.
void ToneGeneratorOptionsTest::readsModifiers()
{
    ToneGeneratorOptions options;
    options.loadFromString("<T selectedModifier='23'><NoiseParams><NoiseParam target='6' enabled='true'/></NoiseParams>"
                           "<SineWaveParams><SineWaveParam target='1' frequency='3' enabled='true'/>"
                           "<SineWaveParam target='1' amplitude='4'/></SineWaveParams>"
                           "<GradientParams><GradientParam target='1' type='2' from='0'/></GradientParams></T>");
    QVERIFY(options.noiseParams.empty());
    QCOMPARE(options.sineWaveParams.size(), std::size_t(1));
    QCOMPARE(options.sineWaveParams[Volume].frequency, 3.0);
    QCOMPARE(options.sineWaveParams[Volume].amplitude, 4.0);
    // The sine wave of target 1, seen through its index in the tree. The second entry has no
    // enabled attribute and must not switch it off.
    QVERIFY(options.isModifierEnabled(14));
    // Type 2 is not accepted here and falls back to 0.
    QCOMPARE(options.gradientParams[Volume].type, 0);
    // A factor of 0 would be minus infinity in decibels, so the value ends at -150.
    QCOMPARE(options.gradientParams[Volume].fromDecibels(), -150.0);
    QCOMPARE(options.selectedModifier, 0);
    options.disableAllModifiers();
    QVERIFY(!options.isModifierEnabled(14));
}

// Old files describe a vibrato by three attributes. They become modifier 2 only if the frequency
// is not 0 and the file has no modifiers of its own, which take precedence even when they are not
// enabled.
void ToneGeneratorOptionsTest::oldVibratoBecomesModifier_data()
{
    QTest::addColumn<QByteArray>("frequency");
    QTest::addColumn<QByteArray>("child");
    QTest::addColumn<bool>("vibrato");
    QTest::newRow("old file") << QByteArray("6") << QByteArray() << true;
    QTest::newRow("no frequency") << QByteArray("0") << QByteArray() << false;
    QTest::newRow("has modifiers") << QByteArray("6")
                                   << QByteArray("<SineWaveParams><SineWaveParam target='1'/></SineWaveParams>")
                                   << false;
}

void ToneGeneratorOptionsTest::oldVibratoBecomesModifier()
{
    QFETCH(QByteArray, frequency);
    QFETCH(QByteArray, child);
    ToneGeneratorOptions options;
    options.loadFromString("<T useVibrato='true' vibratoAmplitude='50' vibratoFrequency='" + frequency + "'>" + child +
                           "</T>");
    QTEST(options.isModifierEnabled(2), "vibrato");
}

// Saves, loads and saves again: equal texts show that nothing stored gets lost or changes on the
// way, without comparing field by field. The quotes in the description need escaping to survive.
void ToneGeneratorOptionsTest::survivesRoundTrip()
{
    ToneGeneratorOptions options;
    options.category = "Vowels";
    options.description = "An \"a\"";
    options.fundamentalType = 6;
    options.applyFormantFilter = true;
    options.defaultNode.assignPadded(options.defaultNode, 700, 1100);
    options.nodes.resize(2);
    options.nodes[0].setTimeFraction(0.25);
    options.nodes[0].color = 0xFF102030;
    options.nodes[1].setTimeFraction(1.5);
    options.setModifierEnabled(9, true);
    options.setModifierEnabled(16, true);
    // Written past any setter, so the limit must be applied later: the text may not contain 99.
    options.sineWaveParams[Pitch].frequency = 99;
    std::string first, second;
    options.saveToString(first);
    QVERIFY(first.find("\"99.0") == std::string::npos);
    ToneGeneratorOptions copy;
    copy.loadFromString(first.c_str());
    copy.saveToString(second);
    QCOMPARE(second, first);
    // Checked on its own, since two equal texts would not reveal a value that was wrong in both.
    // The fraction 1.5 ends at 1.
    QCOMPARE(copy.nodes[1].timeFraction, 1.0);
    QCOMPARE(copy.nodes[0].color, 0xFF102030u);
}

// Loading keeps filters in their order and turns an unreadable frequency into 0 instead of
// dropping the filter, as the later ones would move to other places. The nodes, by contrast, are
// sorted by time.
void ToneGeneratorOptionsTest::resonancesAreStoredWhenApplied()
{
    ToneGeneratorOptions options;
    options.applyFormantFilter = true;
    options.loadFromString("<T applyFormantFilter='true'><DefaultNode><Filters><Filter frequency='900'/>"
                           "<Filter frequency='nan'/><Filter frequency='300'/></Filters></DefaultNode>"
                           "<Nodes><Node timeFraction='0.9'/><Node timeFraction='0.1'/></Nodes></T>");
    // In the order of the file: the nodes of a path share the places of their filters.
    QCOMPARE(options.defaultNode.filters[1].frequency, 0.0);
    QCOMPARE(options.defaultNode.filters[2].frequency, 300.0);
    QCOMPARE(options.nodes[0].timeFraction, 0.1);
    // With the filter switched off, the node in the file is ignored and what was loaded before is
    // cleared.
    options.loadFromString("<T applyFormantFilter='false'><Nodes><Node/></Nodes></T>");
    QVERIFY(options.nodes.empty() && options.defaultNode.filters.empty());
}

void ToneGeneratorOptionsTest::countsPartials_data()
{
    QTest::addColumn<int>("type");
    QTest::addColumn<int>("limit");
    QTest::addColumn<double>("from");
    QTest::addColumn<int>("count");
    QTest::newRow("given number") << 0 << 24000 << 110.0 << 12;
    // 22050 / 110 is 200.45, so 200 partials fit below half the rate.
    QTest::newRow("half the rate") << 1 << 24000 << 110.0 << 200;
    QTest::newRow("limit above half the rate") << 2 << 24000 << 110.0 << 200;
    // 9900 / 110 is exactly 90: a partial right at the limit still counts.
    QTest::newRow("limit") << 2 << 9900 << 110.0 << 90;
    QTest::newRow("at least one") << 2 << 50 << 110.0 << 1;
    // Avoids a division by zero; one partial remains.
    QTest::newRow("no frequency") << 1 << 24000 << 0.0 << 1;
}

void ToneGeneratorOptionsTest::countsPartials()
{
    QFETCH(int, type);
    QFETCH(int, limit);
    QFETCH(double, from);
    ToneGeneratorOptions options;
    options.setOvertoneNumberType(type);
    // 3 is not a known type and must leave the one set before.
    options.setOvertoneNumberType(3);
    options.maxHarmonicFrequency = limit;
    options.fundamentalFrom = from;
    double ceiling;
    QTEST(options.numberOfPartials(44100, ceiling), "count");
    // The ceiling is filled in for type 0 as well, where the count does not depend on it.
    QCOMPARE(ceiling, type == 2 ? std::min(22050.0, double(limit)) : 22050.0);
}

void ToneGeneratorOptionsTest::gradientsFollowTheirSineWave()
{
    ToneGeneratorOptions options;
    // A reference into the options, so the changes below are seen by the calls on options.
    GradientParam &gradient = options.gradientParams[PitchSineFrequency];
    gradient.from = 50;
    gradient.to = 200;
    gradient.isLog = true;
    double from, to, base;
    options.gradientRange(gradient, 4, from, to, base);
    // The ends are percentages of the sine wave's own frequency: 50 and 200 percent of 5 are 2.5
    // and 10.
    QCOMPARE(from, 2.5);
    QCOMPARE(to, 10.0);
    QCOMPARE(base, 5.0);
    // While the gradient is disabled, its values come back as they are.
    QCOMPARE(options.effectiveGradientParam(modifierTreeNode(4), 44100).from, 50.0);
    gradient.enabled = true;
    QVERIFY(options.hasEnabledFrequencyModifier(2) && !options.hasEnabledAmplitudeModifier(2));
    const GradientParam cents = options.effectiveGradientParam(modifierTreeNode(4), 44100);
    // Enabled and logarithmic, the percentages become cents: 1200 * log2(0.5) = -1200 and 1200 *
    // log2(2) = 1200.
    QCOMPARE(cents.from, -1200.0);
    QCOMPARE(cents.to, 1200.0);
}

// Without being asked, a profile brings its duration but leaves the frequency and the nodes alone.
// The second call changes the flag and the argument together, so it does not show which of them
// replaces what.
void ToneGeneratorOptionsTest::applyingProfileKeepsWhatIsAsked()
{
    ToneGeneratorOptions live, profile;
    live.fundamentalFrom = 300;
    live.nodes.resize(1);
    profile.duration = 9;
    live.applyProfile(profile, false, false);
    QCOMPARE(live.duration, 9.0);
    QCOMPARE(live.fundamentalFrom, 300.0);
    QCOMPARE(live.nodes.size(), std::size_t(1));
    profile.overwriteAll = true;
    live.applyProfile(profile, true, false);
    QCOMPARE(live.fundamentalFrom, 110.0);
    QVERIFY(live.nodes.empty());
}

void ToneGeneratorOptionsTest::padsFilters()
{
    ToneGeneratorOptions options;
    options.nodes.resize(1);
    options.selectedNodeIndex = 0;
    // Zeros are no frequencies: the call fills the node up to six filters with default values, the
    // sixth disabled.
    options.setFirstTwoFormants(0, 0);
    const auto &filters = options.currentNodeFilters();
    QCOMPARE(filters.size(), std::size_t(6));
    QCOMPARE(filters[5].frequency, 3500.0);
    QVERIFY(filters[4].enabled && !filters[5].enabled);

    // There is one node, so index 5 selects none and the default node is used instead.
    options.selectedNodeIndex = 5;
    options.defaultNode.filters.resize(2);
    options.setFirstTwoFormants(700, 0);
    QCOMPARE(&options.currentNode(), &options.defaultNode);
    // The 0 for the second formant becomes its default of 1200.
    QCOMPARE(options.defaultNode.firstTwoFormants(), std::pair(700.0, 1200.0));
    QCOMPARE(options.defaultNode.filters[0].bandwidth, formantBandwidth(700));
    options.defaultNode.filters.resize(8);
    // Works in both directions: eight filters are cut to six.
    options.padNodeFilters();
    QCOMPARE(options.defaultNode.filters.size(), std::size_t(6));
}

// Filters are added for the rulers up to nine, disabled at first, while existing ones keep their
// state. The bandwidth follows the new frequency.
void ToneGeneratorOptionsTest::rulersSetFrequencies()
{
    struct Ruler {
        float frequency;
    };
    FormantPathNode node;
    node.filters.resize(1);
    node.filters[0].enabled = true;
    node.setFromRulers(std::vector<Ruler>(12, {440}));
    QCOMPARE(node.filters.size(), std::size_t(9));
    QVERIFY(node.filters[0].enabled && !node.filters[1].enabled);
    QCOMPARE(node.filters[8].bandwidth, formantBandwidth(440));

    // The lowest filter need not be the first.
    node.filters[2].setFrequency(110);
    node.setFromRulers(std::vector<Ruler>{{120}, {450}, {460}});
    // Rulers and filters are matched by height, not by place: the filter at 110 gets 120, the
    // first two get 450 and 460. firstTwoFormants() goes by place, so it does not return 120.
    QCOMPARE(node.filters[2].frequency, 120.0);
    QCOMPARE(node.firstTwoFormants(), std::pair(450.0, 460.0));
}

// Being the global record is not copied, so a copy is stored under the ordinary name.
void ToneGeneratorOptionsTest::elementNameTellsTheGlobalRecord()
{
    ToneGeneratorOptions global(true);
    const ToneGeneratorOptions copy = global;
    QCOMPARE(global.elementName(), std::string("DefaultToneGeneratorOptions"));
    QCOMPARE(copy.elementName(), std::string("ToneGeneratorOptions"));
}

QTEST_GUILESS_MAIN(ToneGeneratorOptionsTest)
#include "ToneGeneratorOptionsTest.moc"

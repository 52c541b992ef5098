/*
 * Checks how the program's options are read, limited, switched and saved. A load outside a
 * LoadingUserSettingsScope sets the base values, and a load within one lays the user's values over
 * them. The toggles are checked for the rules that tie panes to their content. Options built with
 * true register themselves for instance(), which is state shared by the whole process, so the
 * other tests build theirs with false.
 */
#include "options/SorvaneGraphOptions.h"
#include "xml/LoadingUserSettings.h"

#include <QtTest>

using namespace Options;

class SorvaneGraphOptionsTest : public QObject
{
    Q_OBJECT

private slots:
    void instanceFollowsTheRegisteredObject();
    void readsEnumerations_data();
    void readsEnumerations();
    void userSettingsLieOverTheDefaults();
    void safeModeSwitchesOff();
    void aPaneIsAlwaysShown();
    void newContentOpensItsPane();
    void snapping();
    void listenersMayLeaveWhileNotified();
    void layoutRules();
    void displayTypeResetsBeforeReading();
    void recordsSurviveRoundTrip();
};

void SorvaneGraphOptionsTest::instanceFollowsTheRegisteredObject()
{
    SorvaneGraphOptions *defaults = &SorvaneGraphOptions::instance();
    {
        // The first registered object wins and the second does not displace it. When both are
        // destroyed at the end of the block, instance() falls back to the default object.
        SorvaneGraphOptions options(true), other(true);
        QCOMPARE(&SorvaneGraphOptions::instance(), &options);
    }
    QCOMPARE(&SorvaneGraphOptions::instance(), defaults);
    // These differ from what loading an element without attributes gives, which is 2 for snapMode
    // and 3 for mp3PresetMode.
    QCOMPARE(defaults->snapMode, 0);
    QCOMPARE(defaults->mp3PresetMode, 2);
}

void SorvaneGraphOptionsTest::readsEnumerations_data()
{
    QTest::addColumn<QByteArray>("attributes");
    QTest::addColumn<QVector<int>>("values"); // panes, snapMode, mp3PresetMode, logLevel, midiExport, updates
    QTest::newRow("missing") << QByteArray() << QVector<int>{2, 2, 3, 3, 1, 10};
    // Every value here lies outside its range and ends as if its attribute were missing, so this
    // row expects the same numbers as the one above.
    QTest::newRow("out of range") << QByteArray("analyzerDisplayMode='7' snapMode='-1' mp3PresetMode='5' logLevel='9' "
                                                "midiExport='5' levelMeterUpdateFreq='25'")
                                  << QVector<int>{2, 2, 3, 3, 1, 10};
    // The smallest accepted values. Only the update frequency is changed on reading, from 0 to 1.
    QTest::newRow("lowest") << QByteArray("analyzerDisplayMode='1' snapMode='0' mp3PresetMode='0' logLevel='0' "
                                          "midiExport='0' levelMeterUpdateFreq='0'")
                            << QVector<int>{1, 0, 0, 0, 0, 1};
}

void SorvaneGraphOptionsTest::readsEnumerations()
{
    QFETCH(QByteArray, attributes);
    SorvaneGraphOptions options(false);
    options.loadFromString("<Options " + attributes + "/>");
    const QVector<int> values{options.displayPanes, options.snapMode,   options.mp3PresetMode,
                              options.logLevel,     options.midiExport, options.levelMeterUpdateFreq};
    QTEST(values, "values");
}

void SorvaneGraphOptionsTest::userSettingsLieOverTheDefaults()
{
    SorvaneGraphOptions options(false);
    options.loadFromString("<Options scrollType='1' numUndoSteps='7' defaultRecordingFolder='/a'>"
                           "<DefaultFormantNode smoothness='5'/></Options>");
    QCOMPARE(options.defaultFormantNode.smoothness, 5.0);
    // The scope works by its lifetime: it must begin after the base values are loaded and lasts to
    // the end of the test.
    const LoadingUserSettingsScope scope;
    // An attribute that is missing or empty keeps the base value, as scrollType and numUndoSteps
    // show, while logLevel is replaced. The formant node is not taken from user settings at all
    // and stays at 5.
    options.loadFromString("<Options logLevel='5' numUndoSteps='' defaultRecordingFolder=''>"
                           "<DefaultFormantNode smoothness='9'/></Options>");
    QCOMPARE(options.scrollType, 1);
    QCOMPARE(options.numUndoSteps, 7);
    QCOMPARE(options.defaultRecordingFolder, std::string("/a"));
    QCOMPARE(options.logLevel, 5);
    QCOMPARE(options.defaultFormantNode.smoothness, 5.0);
}

void SorvaneGraphOptionsTest::safeModeSwitchesOff()
{
    SorvaneGraphOptions options(false);
    // Safe mode has to be set before loading, since it is the load that must ignore the two true
    // values.
    options.setSafeMode(true);
    options.loadFromString("<Options reopenLastSession='true' autoStartRecording='true'/>");
    QVERIFY(!options.reopenLastSession && !options.autoStartRecording && !options.enableLevelMeter);
}

void SorvaneGraphOptionsTest::aPaneIsAlwaysShown()
{
    SorvaneGraphOptions options(false);
    AnalyzerDisplayType &type = options.analyzerDisplayType;
    // With no content left and pane mode 0 the view would be empty. Loading then falls back to the
    // spectrogram pane, 2, and switches its content on.
    type.displaySpectrogram = type.displaySpectrum = false;
    type.displayPitch = 0;
    options.loadFromString("<Options analyzerDisplayMode='0'/>");
    QCOMPARE(options.displayPanes, 2);
    QVERIFY(type.displaySpectrogram);

    // displayPanes is a set of bits, 1 for the spectrum and 2 for the spectrogram. Closing the
    // only open pane would leave 0, so the other one opens and gets its content switched on. The
    // second half checks the same in the other direction.
    options.toggleSpectrogramView();
    QCOMPARE(options.displayPanes, 1);
    QVERIFY(type.displaySpectrum);
    type.displaySpectrogram = false;
    options.toggleSpectrumView();
    QCOMPARE(options.displayPanes, 2);
    QVERIFY(type.displaySpectrogram);
}

void SorvaneGraphOptionsTest::newContentOpensItsPane()
{
    SorvaneGraphOptions options(false);
    options.analyzerDisplayType.displaySpectrum = false;
    options.analyzerDisplayType.displayPitch = 0;
    options.togglePitchDisplay();
    QCOMPARE(options.displayPanes, 3);
    // The pitch leaves the spectrum and stays in the spectrogram, which is bit 2. As the spectrum
    // itself is off too, its pane has nothing to show and closes; switching the spectrum on opens
    // it again.
    options.togglePitchInSpectrum();
    QCOMPARE(options.analyzerDisplayType.displayPitch, 2);
    QCOMPARE(options.displayPanes, 2);
    options.toggleDisplaySpectrum();
    QCOMPARE(options.displayPanes, 3);
}

void SorvaneGraphOptionsTest::snapping()
{
    SorvaneGraphOptions options(false);
    // With true the opposite of the stored mode is returned: 0 gives 2, and further down 5 gives
    // 0.
    QCOMPARE(options.effectiveSnapMode(true), 2);
    options.snapMode = 1;
    options.toggleSnapMode();
    QCOMPARE(options.snapMode, 3);
    options.snapMode = 5;
    // Mode 1 went to 3 above, but 5 has no partner to change to and stays.
    options.toggleSnapMode();
    QCOMPARE(options.snapMode, 5);
    QCOMPARE(options.effectiveSnapMode(true), 0);
    options.snapMode = 2;
    options.normalizeSnapMode();
    QCOMPARE(options.snapMode, 0);
}

void SorvaneGraphOptionsTest::listenersMayLeaveWhileNotified()
{
    struct Leaver : OptionsChangeListener {
        void onOptionsChanged() override
        {
            ++calls;
            // Emptying the list in the middle of a notification is the hard case: the loop must
            // neither step on removed entries nor still call the second listener.
            list->clear();
        }
        ListenerList<OptionsChangeListener> *list;
        int calls = 0;
    };
    SorvaneGraphOptions options(false);
    Leaver first, second;
    // The pointer has no initial value, so it must be set before the first notification.
    first.list = second.list = &options.optionsChangeListeners;
    options.optionsChangeListeners.add(&first);
    options.optionsChangeListeners.add(&second);
    options.notifyOptionsChanged();
    QCOMPARE(first.calls, 1);
    QCOMPARE(second.calls, 0);
}

void SorvaneGraphOptionsTest::layoutRules()
{
    WindowLayout layout;
    layout.setMaxStaffWidth(900);
    layout.setStaveDistance(0);
    QCOMPARE(layout.maxStaffWidth, 800);
    QCOMPARE(layout.staveDistance, 1);
    // The two directions are tied: a vertical spectrum requires a vertical spectrogram. Turning
    // the spectrogram takes the spectrum along, and setting the spectrum upright raises the
    // spectrogram.
    layout.setSpectrogramFrequencyVertical(false);
    QVERIFY(!layout.spectrumFrequencyVertical);
    layout.setSpectrumFrequencyVertical(true);
    QVERIFY(layout.spectrogramFrequencyVertical);

    layout.windowVisibility = WindowVisibility(0x80000001);
    layout.waveformUseDB = false;
    // Each value is out of range and is replaced by a fallback. For the video height that is 0.5,
    // whereas resetLayout() below sets 0.4.
    layout.loadFromString("<WindowLayout secondarySpectrumWidth='0' videoViewHeight='-1' tilingMode='3'/>");
    QCOMPARE(layout.secondarySpectrumWidth, 0.618);
    QCOMPARE(layout.videoViewHeight, 0.5);
    QCOMPARE(layout.tilingMode, 0);
    layout.resetLayout();
    QCOMPARE(layout.videoViewHeight, 0.4);
    QVERIFY(!layout.waveformUseDB);
    // The reset replaces the whole set of windows; the highest bit, set above, is gone.
    QCOMPARE(layout.windowVisibility.bits(), 0x081605EFu);

    SorvaneGraphOptions options(false);
    options.clearRateAndExtentDisplay();
    options.syncVibratoViewVisibility();
    QVERIFY(!options.windowLayout.windowVisibility.has(WindowVisibility::VibratoView));
}

void SorvaneGraphOptionsTest::displayTypeResetsBeforeReading()
{
    AnalyzerDisplayType type;
    type.loadFromString("<T displayPitch='5'/>");
    QCOMPARE(type.spectrumType2, 0);
    QCOMPARE(type.displayPitch, 3);
    type.normalizeSpectrum = true;
    const LoadingUserSettingsScope scope;
    // Unlike the options above, this record goes back to its defaults before reading, even for
    // user settings, so the true set before is lost. The default of spectrumType2 depends on the
    // scope: 0 without it, 4 within.
    type.loadFromString("<T/>");
    QVERIFY(!type.normalizeSpectrum);
    QCOMPARE(type.spectrumType2, 4);
    type.setShowMeanPitchLine(true);
    QVERIFY(!type.showMeanPitchLine());
}

/// Gives every attribute of an element another value of the same form.
static QByteArray changedValues(const std::string &text)
{
    // The first line is the XML declaration. It is left out of the changes because its version
    // number would match the pattern for decimals.
    const int declaration = int(text.find('\n'));
    QString result = QString::fromStdString(text).mid(declaration);
    // The sign ~ holds one value during the exchange; without it the second replacement would turn
    // the first one's results back.
    result.replace("\"true\"", "\"~\"").replace("\"false\"", "\"true\"").replace("\"~\"", "\"false\"");
    result.replace("\"1\"", "\"~\"").replace("\"0\"", "\"1\"").replace("\"~\"", "\"0\"");
    // A 1 goes in front and the fraction becomes .5, so 0.618 turns into 10.5. The result always
    // differs from the original, and a half is exact in binary, so it is written back unchanged.
    // Texts and whole numbers other than 0 and 1 stay as they are.
    result.replace(QRegularExpression("\"(\\d+)\\.(\\d+)\""), "\"1\\1.5\"");
    return text.substr(0, declaration).c_str() + result.toUtf8();
}

// A field that is written but not read, or read under another name, keeps its default.
void SorvaneGraphOptionsTest::recordsSurviveRoundTrip()
{
    SorvaneGraphOptions options(false), optionsCopy(false);
    WindowLayout layout, layoutCopy;
    EggDisplaySettings egg, eggCopy;
    AnalyzerDisplayType type, typeCopy;
    const std::pair<LoadableFromXML *, LoadableFromXML *> records[] = {
        {&options, &optionsCopy}, {&layout, &layoutCopy}, {&egg, &eggCopy}, {&type, &typeCopy}};
    for (const auto &[record, copy] : records) {
        std::string defaults, read;
        record->saveToString(defaults, false);
        const QByteArray changed = changedValues(defaults);
        // Had nothing been changed, the comparison below would pass even if the copy read nothing.
        QVERIFY(changed != defaults.c_str());
        copy->loadFromString(changed);
        copy->saveToString(read, false);
        QCOMPARE(QByteArray(read.c_str()), changed);
    }
}

QTEST_GUILESS_MAIN(SorvaneGraphOptionsTest)
#include "SorvaneGraphOptionsTest.moc"

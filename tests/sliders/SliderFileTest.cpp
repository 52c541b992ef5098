/*
 * Writes SliderData as text, reads it back and compares the texts, either directly with
 * loadFromString or through a Profile in sound and layout files. Other tests feed hand-written
 * elements with missing, old or extreme values and check what is left of them. SliderData holds
 * two lists, sliders fixed on the screen and notes placed in seconds, and the temporal flag tells
 * which one is in use. The whole class runs under a German locale, so that numbers written with a
 * decimal comma would show.
 */
#include "media/FileConverterCache.h"
#include "rulers/SliderMetrics.h"
#include "schemas/Profile.h"
#include "sliders/RecordingContext.h"
#include "sliders/SliderData.h"
#include "sliders/SliderDataCache.h"
#include "support/GermanLocale.h"
#include "support/TestDocument.h"

#include <QtTest>

namespace
{

std::string toText(const SliderData &sliders)
{
    std::string text;
    sliders.saveToString(text);
    return text;
}

/// Something of everything that is stored.
SliderData everything(bool temporal)
{
    SliderData sliders;
    sliders.name = "Ünder & \"over\"";
    sliders.timestamp = 1234567890123;
    sliders.setNumSliders(3);
    sliders.setVisibleRange(10, 25.5);
    // The counts differ: 0, 7 and 14 overtones with 2, 1 and 0 undertones. Line -1 is asked for in
    // each slider, though the last one has no undertones.
    for (int i = 0; i < 3; ++i) {
        SliderRecord &slider = *sliders.getSlider(i);
        slider.setFundamental(false, 123.456f * static_cast<float>(i + 1));
        slider.setNumOvertones(7 * i);
        slider.setNumUndertones(2 - i);
        slider.setLineSelected(i, true);
        slider.setLineSelected(-1, true);
    }
    // Leaves a gap before the third slider, so this end can't be derived from the next beginning
    // and has to be stored.
    sliders.getSlider(1)->rangeEnd = 1.75f;
    sliders.lockSliderLabelFormat(sliders.getSlider(2));
    sliders.refreshLayout();
    sliders.setTemporal(temporal);
    sliders.options.showFrequency = true;
    sliders.options.highlightToleranceHz = 0.25;
    sliders.options.dataPointOutputFile = "/tmp/points.txt";
    sliders.rulers.addRuler(440.5f);
    sliders.rulers.addRuler(99);
    sliders.amplitudeRulers.addRuler(-12.5f);
    sliders.filters.filters.emplace_back(100.5f, 2000.0f, 1.5f);
    sliders.fileFormat.setChannelType(1);
    return sliders;
}

// The content goes between the tags and the attributes into the start tag, so a caller chooses the
// lists as well as the flags that govern them.
SliderData fromText(const QByteArray &content, const QByteArray &attributes = {})
{
    SliderData sliders;
    sliders.loadFromString(
        ("<SliderData releaseVersion=\"7\" " + attributes + ">" + content + "</SliderData>").constData());
    return sliders;
}

// Edges as fractions of the view: slider i has its left one at 2 * i and its right one at 2 * i +
// 1.
QVector<float> spans(const SliderData &sliders)
{
    QVector<float> result;
    for (int i = 0; i < sliders.numSliders(); ++i)
        result << sliders.getSlider(i)->viewLeft << sliders.getSlider(i)->viewRight;
    return result;
}

} // namespace

class SliderFileTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        QVERIFY(m_german.isSet());
        // QByteArray::number ignores the locale and gives 0.5, while std::to_string follows it and
        // gives 0,5. Without this check the tests would also pass under a locale with decimal
        // points and prove nothing about commas.
        QCOMPARE(QByteArray::number(0.5, 'f', 1) + std::to_string(0.5).substr(0, 3).c_str(), QByteArray("0.50,5"));
    }

    /// Whatever carries the comment, and on a desktop with decimal commas.
    void survivesSoundFiles_data()
    {
        QTest::addColumn<QString>("suffix");
        QTest::addColumn<bool>("temporal");
        for (const char *suffix : {"wav", "flac", "ogg", "mp3"}) {
            QTest::addRow("%s, fixed", suffix) << suffix << false;
            QTest::addRow("%s, notes", suffix) << suffix << true;
        }
    }
    void survivesSoundFiles()
    {
        QFETCH(QString, suffix);
        QFETCH(bool, temporal);
        SliderData sliders = everything(temporal);
        const std::string text = toText(sliders);
        TestDocument document;
        QVERIFY(document.record(testSamples(5000)));
        const QString path = document.path("a." + suffix);
        Profile profile;
        profile.registerPart(sliders);
        QVERIFY(document.files.saveFile(path, nullptr, &profile));

        SliderData read;
        Profile readProfile;
        readProfile.registerPart(read);
        // Opened by a second document with a cache in its own folder, apart from the one that
        // saved the file.
        TestDocument reopened;
        FileConverterCache cache(nullptr, reopened.path("Cache.xml"));
        cache.setCacheFolder(reopened.folder.path());
        QVERIFY(reopened.files.openFile(path, true, &cache, nullptr, &readProfile));
        QCOMPARE(toText(read).c_str(), text.c_str());
        // If writing and reading both used a comma, the texts would still be equal, so one number
        // is looked up. 123.456 as a float is about 123.45600128, which makes 123.456001 with six
        // decimals.
        QVERIFY(text.find("f=\"123.456001\"") != std::string::npos);
    }

    void survivesLayoutFiles()
    {
        const QTemporaryDir folder;
        for (const bool temporal : {false, true}) {
            SliderData sliders = everything(temporal);
            Profile profile;
            profile.registerPart(sliders);
            // Here the test takes the parts into the profile itself before saving, and hands them
            // out with applyToParts after loading. Both passes use the same file name, so the
            // second one overwrites the first.
            profile.captureParts(true, true);
            profile.saveToFile(folder.filePath("a.qn").toStdString());

            SliderData read;
            Profile readProfile;
            readProfile.registerPart(read);
            readProfile.loadFromFile(folder.filePath("a.qn").toStdString());
            readProfile.applyToParts(false);
            QCOMPARE(toText(read).c_str(), toText(sliders).c_str());
        }
    }

    /// Sliders fixed on the screen must be at the same place there, whatever was done with them before.
    void keepsPlacesOnTheScreen()
    {
        SliderData sliders;
        sliders.setNumSliders(4);
        // The three that remain still fill three of four places, up to 0.75. Spreading them over
        // the whole width on reading would put the borders at thirds.
        sliders.deleteSlider(sliders.getSlider(3));
        RecordingContext view;
        SliderHit hit;
        hit.slider = 0;
        // The first slider's centre goes to 0.1. It is 0.25 wide, so it reaches from 0.1 - 0.125 =
        // -0.025 to 0.225, and the others stay where they are.
        sliders.moveSliders(hit, false, view, 0.1f); // partly outside
        sliders.refreshLayout();
        SliderData read = fromText("");
        read.loadFromString(toText(sliders).c_str());
        const QVector<float> expected{-0.025f, 0.225f, 0.25f, 0.5f, 0.5f, 0.75f};
        QCOMPARE(read.numSliders(), 3);
        for (int i = 0; i < expected.size(); ++i) {
            QVERIFY(std::abs(spans(sliders).at(i) - expected[i]) < 1e-6f);
            QVERIFY2(std::abs(spans(read).at(i) - expected[i]) < 1e-6f, "the layout was moved or stretched");
        }

        // Notes that were fixed are counted in seconds.
        SliderData notes =
            fromText("<Notes><Note f=\"100\" b=\"12\" e=\"13\"/><Note f=\"200\" b=\"14\" e=\"15\"/></Notes>",
                     "temporal=\"true\"");
        // The view starts at 11 and is 10 seconds wide, so the note from 14 gets its place at (14
        // - 11) / 10 = 0.3. The range has to be set before setTemporal(false), which turns seconds
        // into places.
        notes.setVisibleRange(11, 21);
        notes.setTemporal(false);
        // Three sliders are still in there from above; the two notes must replace them.
        read.loadFromString(toText(notes).c_str());
        QCOMPARE(read.numSliders(), 2);
        QVERIFY(std::abs(spans(read).at(2) - 0.3f) < 1e-5f);
    }

    void readsLists_data()
    {
        QTest::addColumn<QByteArray>("attributes");
        QTest::addColumn<QByteArray>("content");
        QTest::addColumn<QVector<float>>("ranges");
        // The notes are put in order of their beginnings before missing ends are filled in: the
        // one from 0 ends where the next begins, at 1, and the last one gets a length of 1.
        QTest::newRow("ends from the next one")
            << QByteArray() << QByteArray("<Sliders><Note b=\"1\"/><Note b=\"0\"/></Sliders>")
            << QVector<float>{0, 1, 1, 2};
        QTest::newRow("no times") << QByteArray() << QByteArray("<Sliders><Slider/><Slider/><Slider/></Sliders>")
                                  << QVector<float>{0, 1, 1, 2, 2, 3};
        // From 2 to 2 there is no length, so this note goes and the other stays alone.
        QTest::newRow("empty range dropped")
            << QByteArray() << QByteArray("<Sliders><Note b=\"2\" e=\"2\"/><Note b=\"0\" e=\"1\"/></Sliders>")
            << QVector<float>{0, 1};
        // The attribute decides how many are in use: here the first of two, and in the next row a
        // second slider is added from 1 to 2, behind the one in the list.
        QTest::newRow("fewer in use") << QByteArray("numSliders=\"1\"")
                                      << QByteArray("<Sliders><Note b=\"0\"/><Note b=\"1\"/></Sliders>")
                                      << QVector<float>{0, 1};
        QTest::newRow("more in use") << QByteArray("numSliders=\"2\"")
                                     << QByteArray("<Sliders><Note b=\"0\"/></Sliders>") << QVector<float>{0, 1, 1, 2};
        // The beginning is kept as it is, not cut to 0.
        QTest::newRow("notes before 0") << QByteArray("temporal=\"true\"")
                                        << QByteArray("<Notes><Note b=\"-0.5\" e=\"0.5\"/></Notes>")
                                        << QVector<float>{-0.5f, 0.5f};
        QTest::newRow("nothing") << QByteArray() << QByteArray() << QVector<float>{};
    }
    void readsLists()
    {
        QFETCH(QByteArray, attributes);
        QFETCH(QByteArray, content);
        QFETCH(QVector<float>, ranges);
        const SliderData sliders = fromText(content, attributes);
        QVector<float> read;
        for (int i = 0; i < sliders.numSliders(); ++i)
            read << sliders.getSlider(i)->rangeBegin << sliders.getSlider(i)->rangeEnd;
        QCOMPARE(read, ranges);
    }

    /// Files of early releases name their attributes otherwise.
    void readsRelease2()
    {
        SliderData sliders;
        // Both f and fundamental are given, and fundamental wins with 300. In the selection the
        // empty entries are skipped, and 9 is dropped because three overtones end at id 3.
        sliders.loadFromString("<SliderData releaseVersion=\"2\"><Sliders><Slider f=\"1000\" fundamental=\"300\" "
                               "numOvertones=\"3\" selection=\"0,,2,9,\"/></Sliders></SliderData>");
        const SliderRecord *slider = sliders.getSlider(0);
        QVERIFY(slider);
        QCOMPARE(slider->fundamental, 300.0f);
        QCOMPARE(slider->selectedLineIds, (std::vector<int>{0, 2}));
    }

    /// An element without a list stands for an empty one when it tells that there are no notes.
    void replacesNotesByNone()
    {
        SliderData sliders = fromText("<Notes><Note b=\"0\" e=\"1\"/></Notes>", "temporal=\"true\"");
        const SliderData none = fromText("", "temporal=\"true\"");
        sliders.loadFromString(toText(none).c_str());
        QCOMPARE(sliders.numSliders(), 0);
    }

    /// Targets to sing to don't take the melody that was written down.
    void keepsNotesUnderFixedSliders()
    {
        SliderData sliders = fromText("<Notes><Note f=\"200\" b=\"0\" e=\"1\"/></Notes>", "temporal=\"true\"");
        // The loaded text is not temporal, so it fills the fixed list and switches to it. The note
        // at 200 Hz waits in the other list until setTemporal(true) brings it back.
        sliders.loadFromString(toText(fromText("<Sliders><Note f=\"440\"/></Sliders>")).c_str());
        QCOMPARE(sliders.getSlider(0)->fundamental, 440.0f);
        sliders.setTemporal(true);
        QCOMPARE(sliders.getSlider(0)->fundamental, 200.0f);
    }

    void keepsHiddenSliders()
    {
        const QByteArray twenty = "<Sliders>" + QByteArray("<Note f=\"100\"/>").repeated(20) + "</Sliders>";
        const SliderData sliders = fromText(twenty);
        // Of the 20 sliders 16 are in use. The other four stay in the list and are written again,
        // or opening and saving a file would lose them.
        QCOMPARE(sliders.numSliders(), 16);
        QCOMPARE(QByteArray(toText(sliders).c_str()).count("<Note "), 20);
    }

    /// Sounds come from anywhere. Whatever their comment says, a view can be drawn at once and saved again.
    void bearsHostileValues_data()
    {
        QTest::addColumn<QByteArray>("slider");
        QTest::newRow("billions of lines") << QByteArray("f=\"1\" o=\"2000000000\" u=\"2147483647\"");
        QTest::newRow("negative counts") << QByteArray("f=\"100\" o=\"-5\" u=\"-2000000000\"");
        QTest::newRow("no frequency") << QByteArray("f=\"0\" o=\"10\"");
        QTest::newRow("nan") << QByteArray("f=\"nan\" b=\"nan\" e=\"nan\"");
        QTest::newRow("infinite") << QByteArray("f=\"inf\" b=\"-inf\" e=\"1e300\"");
        QTest::newRow("huge") << QByteArray("f=\"1e30\" o=\"32767\" b=\"0\" e=\"1e9\"");
        QTest::newRow("tiny") << QByteArray("f=\"1e-30\" u=\"32767\" l=\"99999999999999999999,-,x,-1\"");
    }
    void bearsHostileValues()
    {
        QFETCH(QByteArray, slider);
        for (const bool temporal : {false, true}) {
            // With 500 copies in each list the limits have to hold for the sum, not just for a
            // single slider.
            const QByteArray list = ("<Note " + slider + "/>").repeated(500);
            SliderData sliders =
                fromText("<Sliders>" + list + "</Sliders><Notes>" + list + "</Notes>",
                         temporal ? "temporal=\"true\" numSliders=\"-3\"" : "numSliders=\"2000000000\"");
            QVERIFY(temporal || sliders.numSliders() <= SliderData::kMostFixedSliders);
            sliders.setVisibleRange(0, 1000);
            RecordingContext view;
            sliders.drawSliders(view);
            std::size_t lines = 0;
            for (const SliderRecord &record : sliders.sliders()) {
                // Any comparison with nan is false, so this check and the next one fail for nan as
                // well.
                QVERIFY(record.fundamental >= 1 && record.fundamental <= 1e6f);
                QVERIFY(record.rangeBegin < record.rangeEnd);
                // Capacity instead of size, so memory reserved for lines that were never made
                // counts too. For 500 notes the limit below leaves 200 lines each on average.
                lines += record.lines.capacity() + record.undertoneLines.capacity();
            }
            QVERIFY2(lines < 100000, "lines fill the memory");
            // The first reading has already brought the values into range, so another round must
            // change nothing.
            const std::string text = toText(sliders);
            SliderData read;
            read.loadFromString(text.c_str());
            QCOMPARE(toText(read).c_str(), text.c_str());
        }
    }

    void bearsHostileOptions()
    {
        const SliderData sliders =
            fromText("<Rulers><Ruler f=\"nan\"/><Ruler/><Ruler f=\"-5\"/><Ruler f=\"300\"/><Ruler f=\"200\"/></Rulers>",
                     "hitTolerancePx=\"5\" highlightToleranceHz=\"0.5\"");
        // The rulers with nan, with no frequency and with -5 are dropped. The other two come out
        // sorted, so 200 stands before 300, unlike in the text.
        QCOMPARE(sliders.rulers.lines().size(), std::size_t(2));
        QCOMPARE(sliders.rulers.lines()[0].frequency, 200.0f);
        // Reading sets the tolerances in SliderMetrics, not in the returned object, so they remain
        // although the result is thrown away. These values are out of range and must leave the 5
        // and 0.5 from above.
        for (const char *value : {"nan", "inf", "-1", "100000"})
            fromText("", QByteArray("hitTolerancePx=\"99999\" highlightToleranceHz=\"") + value + "\"");
        QCOMPARE(SliderMetrics::hitTolerance(), 5.0);
        QCOMPARE(SliderMetrics::matchTolerance(), 0.5);
    }

    void cacheKeepsTheNewest()
    {
        SliderDataCache cache;
        SliderData sliders;
        // The second b moves its entry to the end instead of adding another: a c d e f b. Six are
        // kept, so g then pushes out a, the oldest.
        for (const char *name : {"a", "b", "c", "d", "e", "f", "b", "g", ""})
            cache.remember(name, sliders);
        std::string names;
        std::string text;
        cache.saveToString(text);
        SliderDataCache read;
        read.loadFromString(text.c_str());
        for (const auto &entry : read.entries())
            names += entry->name;
        QCOMPARE(names.c_str(), "cdefbg");
        QVERIFY(read.find("b") && read.find("b")->timestamp > 0 && !read.find("a"));
    }

private:
    // Lives as long as the test object, so the locale is in force before initTestCase checks it
    // and through all tests.
    GermanLocale m_german;
};

QTEST_GUILESS_MAIN(SliderFileTest)
#include "SliderFileTest.moc"

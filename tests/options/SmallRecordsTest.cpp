/*
 * Exercises small records and helpers: search terms, scroll ticks, a line fit, toolbars, a vowel
 * chart, image export jobs and colour shading. Each test builds its own objects, so no state
 * passes from one to the next. Records kept as text are saved, loaded into a fresh object and
 * saved again; equal texts show that what was written is also read back.
 */
#include "colours/ColorHelpers.h"
#include "commands/ToolbarSchema.h"
#include "options/ScrollHistory.h"
#include "options/SearchHistoryData.h"
#include "schemas/IPAChartData.h"
#include "schemas/ImageExportOptions.h"
#include "signal/LinearFit.h"

#include <QFile>
#include <QTemporaryDir>
#include <QtTest>

class SmallRecordsTest : public QObject
{
    Q_OBJECT

private slots:
    void searchTermsGrowWhileTyped();
    void searchTermsStayUnique();
    void markerTypes();
    void scrollTicksAreDumped();
    void fitsLine();
    void readsToolbars();
    void vowelChartKeepsPhoneticSymbols();
    void imageNames();
    void imageOptionsSurviveRoundTrip();
    void shadesColors();
};

void SmallRecordsTest::searchTermsGrowWhileTyped()
{
    SearchHistoryData history;
    // Texts that extend or shorten the term being typed replace it, so a, ar, aria and ari leave
    // the one entry ari. The word duet has another beginning and opens the second entry.
    for (const char *text : {"a", "ar", "aria", "ari", "duet"})
        history.addTerm(text, SearchHistoryData::SearchMode1 | SearchHistoryData::InFileNames);
    QCOMPARE(history.terms.size(), std::size_t(2));
    QCOMPARE(history.terms[0].term, std::string("ari"));
    QCOMPARE(history.terms[0].flags, 6u);
    QCOMPARE(SearchHistoryData::searchScope(history.terms[0].flags, "x"), 2u);
    QCOMPARE(SearchHistoryData::searchScope(3, ""), 0u);

    std::string first, second;
    history.saveToString(first);
    SearchHistoryData copy;
    copy.loadFromString(first.c_str());
    copy.saveToString(second);
    QCOMPARE(second, first);
}

void SmallRecordsTest::searchTermsStayUnique()
{
    SearchHistoryData history;
    history.loadFromString("<S><Term/><Term term='b' flags='5'/><Term term='c'/><Term term='b'/><Term term='d'/></S>");
    QCOMPARE(history.terms[0].flags, 4u);
    // The text already names b before d. Adding it once more puts it last, the place of the newest
    // term.
    history.addTerm("b", 0);
    QCOMPARE(history.terms.size(), std::size_t(4));
    QCOMPARE(history.terms.back().term, std::string("b"));
    // Numbers of equal length never begin one another, so each one becomes its own entry. Of 100
    // to 159 the newest 50 stay, which makes 110 the oldest.
    for (int i = 0; i < 60; ++i)
        history.addTerm(std::to_string(100 + i), 0);
    QCOMPARE(history.terms.size(), std::size_t(50));
    QCOMPARE(history.terms.front().term, std::string("110"));
}

void SmallRecordsTest::markerTypes()
{
    SearchHistoryData history;
    history.types = SearchHistoryData::PointMarkers;
    QVERIFY(history.isMarkerTypeVisible(5) && history.isMarkerTypeVisible(3) && !history.isMarkerTypeVisible(0));
    // From a partly visible set the toggle first hides everything, giving 0; from 0 it sets the
    // three bits of 7.
    history.toggleAllMarkerTypes();
    QCOMPARE(history.types, 0u);
    history.toggleAllMarkerTypes();
    QCOMPARE(history.types, 7u);
}

void SmallRecordsTest::scrollTicksAreDumped()
{
    QTemporaryDir folder;
    ScrollHistory history;
    history.addTick(-3, 0.5);
    // The folder "new" does not exist yet, so writeText() has to create it or opening the file
    // fails.
    const QString path = folder.filePath("new/ticks.txt");
    history.writeText(path.toStdString());
    QFile file(path);
    QVERIFY(file.open(QIODevice::ReadOnly));
    QCOMPARE(file.readAll(), QByteArray("pos;time\n-3;0.5000000\n"));
}

void SmallRecordsTest::fitsLine()
{
    LinearFit line;
    line.add(0, 0);
    line.add(1, 2);
    // Two points would define a line, but the slope stays 0 until the third one arrives.
    QCOMPARE(line.slope, 0.0);
    line.add(2, 4);
    QCOMPARE(line.slope, 2.0);
    // With equal x the divisor of a least-squares slope is 3 * 3 - 3 * 3 = 0. The result must be
    // 0, not the 2 left from before.
    const double sameX[] = {1, 1, 1}, y[] = {1, 2, 3};
    line.fit(sameX, y, 3);
    QCOMPARE(line.slope, 0.0);
}

void SmallRecordsTest::readsToolbars()
{
    ToolbarSchema schema;
    schema.loadFromString("<ToolbarSchema readOnly='true'><Toolbars><Toolbar><Row><Tool id='ID_TOOLS_PLAY' "
                          "showIcon='false'/><Separator width='4.5'/><Tool id='ID_NONE'/></Row><No/></Toolbar>"
                          "<Toolbar><Row2/></Toolbar></Toolbars></ToolbarSchema>");
    QCOMPARE(schema.table.rows.size(), std::size_t(2));
    const auto &row = schema.table.rows[0];
    QCOMPARE(row[0].commandId, int(ID_TOOLS_PLAY));
    QVERIFY(!row[0].showIcon);
    QVERIFY(row[1].separator);
    QCOMPARE(row[1].width, 4.5f);
    // ID_NONE still takes its place in the row, as kNoCommand.
    QCOMPARE(row[2].commandId, int(kNoCommand));
}

void SmallRecordsTest::vowelChartKeepsPhoneticSymbols()
{
    IPAChartData chart;
    chart.vowels = {{QString::fromUtf8("\u0254\u02D0"), 500, 700.5f}};
    chart.category = "c";
    std::string first, second;
    chart.saveToString(first);
    IPAChartData copy;
    copy.loadFromString(first.c_str());
    copy.saveToString(second);
    QCOMPARE(second, first);
    // Comparing the two texts is not enough: a symbol spoilt while saving would be equally spoilt
    // in both.
    QCOMPARE(copy.vowels[0].symbol, chart.vowels[0].symbol);
    // The element name does not matter, a missing f2 is read as 0, and the new list replaces the
    // old one, whose vowel had no 0.
    copy.loadFromString("<IPAChart><Other c='a' f1='5'/></IPAChart>");
    QCOMPARE(copy.vowels[0].f2, 0.0f);
}

void SmallRecordsTest::imageNames()
{
    Options::ImageData job;
    // Without outputs there is nothing to name, and the result is false.
    QVERIFY(!job.applyBaseName("x"));
    job.resetOutputs("%name%_small");
    QVERIFY(job.applyBaseName("/tmp/Take.PNG"));
    QCOMPARE(job.baseName, std::string("Takepng"));
    QCOMPARE(job.outputs[0].name, std::string("/tmp/Take.PNG_small"));
    job.addOutput("other", 10, 20, true, 50, 2);
    // The way back from names to templates fails for "other", which does not contain the path, yet
    // the first output has been turned back.
    QVERIFY(!job.makeNameTemplates("/tmp/Take.PNG"));
    QCOMPARE(job.outputs[0].name, std::string("%name%_small"));
}

void SmallRecordsTest::imageOptionsSurviveRoundTrip()
{
    Options::ImageExportOptions options;
    QVERIFY(!options.canExport());
    options.exportPath = "/pictures";
    options.lastRequestedSize.cx = 640;
    Options::ImageData &job = options.currentImageData;
    job.baseName = "Take";
    // This needs more than 32 bits, and the window bits below use the highest of 32, so reading
    // either into too small a type would change the second text.
    job.cx = 5000000000;
    job.sourceWindows = Options::WindowVisibility(0x80000002);
    job.addOutput("a.png", 4, 3, true, 50, 2);
    job.addOutput("b.png", 4, 3, false, 90, 0);
    job.profile.loadFromString("<Quintarion><Options><AnalyzerDisplayType stereoDisplay='2'/></Options></Quintarion>");
    QVERIFY(options.canExport());
    std::string first, second;
    options.saveToString(first);
    Options::ImageExportOptions copy;
    copy.loadFromString(first.c_str());
    copy.saveToString(second);
    QCOMPARE(second, first);
    QVERIFY(first.find("<OutputInstance name=\"a.png\" cx=\"4\" cy=\"3\" aspectMode=\"2\"/>") != std::string::npos);

    options.imageDataTemplate.copyFrom(job, Options::ImageData::CopyAnalyzerDisplayType);
    QCOMPARE(options.imageDataTemplate.profile.root().child("Options").children().size(), std::size_t(1));
}

void SmallRecordsTest::shadesColors()
{
    QCOMPARE(frequencyToColor(440), frequencyToColor(880));
    QCOMPARE(frequencyToColor(0), QColor(Qt::black));
    // Plain scaling would give 0.475 * 255, about 121; the expected 141 shows that the channel
    // follows a curve.
    QCOMPARE(colorChannelToByte(1, 0.475), 141);
    QCOMPARE(shadeColor(QColor(Qt::white), false, 0, 0).rgb(), qRgb(204, 204, 204));
    QCOMPARE(shadeColor(QColor(100, 100, 100), true, 9, 1).rgb(), qRgb(250, 250, 250));
}

QTEST_GUILESS_MAIN(SmallRecordsTest)
#include "SmallRecordsTest.moc"

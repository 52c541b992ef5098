/*
 * Checks small records that are kept as XML or turned into file names, and the order in which
 * listeners are called. The layouts are read from short texts, some with odd input, and are then
 * compared directly or after being saved. The export tests follow a recording's path, range and
 * sample rate to the names of the files written beside it. The last test covers objects that come
 * and go around a notification.
 */
#include "colours/CustomUIListener.h"
#include "options/AuxWindowLayout.h"
#include "options/ExpansionState.h"
#include "options/ExportDataOptions.h"

#include <QDir>
#include <QFile>
#include <QTemporaryDir>
#include <QtTest>

using Options::ExportDataOptions;

class LayoutRecordsTest : public QObject
{
    Q_OBJECT

private slots:
    void dockWindowsSurviveRoundTrip();
    void expansionState();
    void exportNames_data();
    void exportNames();
    void exportNeverOverwritesRecording();
    void listenersAreToldInOrder();
};

void LayoutRecordsTest::dockWindowsSurviveRoundTrip()
{
    Options::AuxWindowLayout layout;
    // Two entries share a name and are merged: the rectangle comes from the first, visibility and
    // width from the second.
    layout.loadFromString("<L><W name='chart'><Rect l='100' t='50' r='400' b='350'/></W>"
                          "<W name='chart' isVisible='true' relWidth='0.25'/></L>");
    std::string text;
    layout.saveToString(text);
    Options::AuxWindowLayout copy;
    copy.loadFromString(text.c_str());
    const Options::AuxWindowData &chart = copy.windowData("chart");
    // The text holds edges, QRect takes sizes: 400 - 100 = 300 and 350 - 50 = 300.
    QCOMPARE(chart.qRect(), QRect(100, 50, 300, 300));
    QVERIFY(chart.isVisible);
    QCOMPARE(chart.relWidth, 0.25f);
    QCOMPARE(copy.windowData("none").dockArea, 2);
}

void LayoutRecordsTest::expansionState()
{
    Options::ExpansionState state;
    state.loadFromString("<E><Node name='a' scrollPos='7'><Nodes n5='0' n010='2' n-1='9' n2147483647='9'/></Node></E>");
    const Options::ExpansionState::Node &node = state.findNode("a");
    // n5 sets index 5 to 0. n010 is read as octal, so index 8 becomes 2. The gaps are filled with
    // 1, and the negative and the huge index are ignored, so the list isn't stretched to their
    // size.
    QCOMPARE(node.values, std::vector<int>({1, 1, 1, 1, 1, 0, 1, 1, 2}));
    QCOMPARE(node.value(9), -1);
    QCOMPARE(state.findNode("b").value(0), -1);

    state.nodeFor("a").values = {1, 0};
    std::string text;
    state.saveToString(text);
    // The highest index is written first.
    QVERIFY(text.find("<Nodes n1=\"0\" n0=\"1\"/>") != std::string::npos);
}

void LayoutRecordsTest::exportNames_data()
{
    QTest::addColumn<int>("format");
    QTest::addColumn<bool>("range");
    QTest::addColumn<int>("end");
    QTest::addColumn<QString>("suffix");
    QTest::newRow("times") << 2 << true << 88200 << "_1.000s-2.000s";
    QTest::newRow("one time") << 2 << false << 88200 << "_1.000s";
    // As soon as the end reaches a full minute, both times are written with minutes.
    QTest::newRow("minutes") << 2 << true << 60 * 44100 << "_0m01.000s-1m00.000s";
    QTest::newRow("frames") << 1 << true << 88200 << "_44100-88200";
    QTest::newRow("plain") << 0 << true << 88200 << "";
}

void LayoutRecordsTest::exportNames()
{
    QFETCH(int, format);
    QFETCH(bool, range);
    QFETCH(int, end);
    QFETCH(QString, suffix);
    ExportDataOptions options;
    options.setNameFormat(format);
    // 5 isn't a valid format and must leave the one set before in force.
    options.setNameFormat(5);
    options.useLongTermContent = range;
    const ExportDataOptions::FileContext context("/nowhere/rec/song.take1.wav", {44100, end}, 44100);
    // The name is cut at its first dot, so "take1" disappears too. 44100 frames at 44100 Hz are
    // 1.000 s.
    QCOMPARE(options.exportFilePath(context, false), "/nowhere/rec/song" + suffix + ".xlsx");
}

void LayoutRecordsTest::exportNeverOverwritesRecording()
{
    const QTemporaryDir folder;
    // Table and sound share one number, so a number is taken if either file exists: song.wav
    // blocks the plain name, then 1 and 2 are blocked by one file each, and 3 is free for both.
    for (const char *name : {"song.wav", "song_1.xlsx", "song_2.wav"}) {
        QFile file(folder.filePath(name));
        QVERIFY(file.open(QIODevice::WriteOnly));
    }
    ExportDataOptions options;
    options.nameFormat = ExportDataOptions::PlainName;
    options.saveAudio = true;
    const ExportDataOptions::FileContext context(folder.filePath("song.wav").toStdString(), {0, 100}, 44100);
    QString sheet, audio;
    options.exportFileNames(context, sheet, audio);
    QCOMPARE(sheet, folder.filePath("song_3.xlsx"));
    QCOMPARE(audio, folder.filePath("song_3.wav"));
}

void LayoutRecordsTest::listenersAreToldInOrder()
{
    struct Listener : CustomUIListener {
        Listener(QString &target, char c)
            : log(target)
            , id(c)
        {
        }
        void onCustomUIChanged() override
        {
            log += id;
            // Destroys another listener in the middle of the notification. For a listener without
            // a victim this does nothing.
            victim.reset();
        }
        QString &log;
        char id;
        std::unique_ptr<Listener> victim;
    };
    QString log;
    // Exists before there is a registry, so it is never entered and its letter must not appear.
    Listener early(log, 'e');
    auto registry = std::make_unique<CustomUIListenerRegistry>();
    Listener a(log, 'a');
    // Registered between a and b, but destroyed by a before its turn: it must be skipped without b
    // being lost.
    a.victim = std::make_unique<Listener>(log, 'v');
    Listener b(log, 'b');
    CustomUIListener::notifyAll();
    QCOMPARE(log, QString("ab"));
    // Without a registry a notification reaches nobody, and the remaining listeners are destroyed
    // after it.
    registry.reset();
    CustomUIListener::notifyAll();
    QCOMPARE(log, QString("ab"));
}

QTEST_MAIN(LayoutRecordsTest)
#include "LayoutRecordsTest.moc"

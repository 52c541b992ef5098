/*
 * Checks the texts that FileManager builds about a file and about free disk space, and how
 * FileFormatData reads a channel type from XML. A small text table supplies short format strings,
 * so the expected results can be written out in full and depend on no language. The tests build
 * their own documents and data objects and share no state, so their order doesn't matter.
 */
#include "filemanager/FileManager.h"

#include "foundation/Files.h"
#include "ranges/FrameNumberFormatter.h"
#include "soundfile/FileFormatData.h"
#include "support/TestDocument.h"
#include "texts/StringTable.h"

#include <QtTest>

namespace
{
/// The catalogue's texts for this test, in few words.
class Texts : public StringTable
{
public:
    void getString(StringID id, std::string &text) const override { text = getString(id).toStdString(); }
    std::string translate(const std::string &text) const override { return text; }
    void getQString(StringID id, QString &text) const override { text = getString(id); }
    QString getString(StringID id) const override
    {
        switch (id) {
        case FileInformation:
            return "%s|%s|%i|%s|%s|%s|%s|%s";
        case RemainingSpaceAndTime:
            return "%.1f %s (%s)";
        case HoursAndMinutes:
            return "%d h %d min";
        case OneHourAndMinutes:
            return "1 h %d min";
        case MinuteCount:
            return "%d min";
        default:
            // An id without a format above shows up as # and its number, so a test can tell which
            // text was asked for without knowing its words.
            return '#' + QString::number(id);
        }
    }
    void reload() override {}

protected:
    void formatText(StringID id, std::string *text, ...) const override
    {
        va_list arguments;
        // va_start needs the last named parameter, and that must not be a reference; text is a
        // pointer and may stand here.
        va_start(arguments, text);
        *text = QString::vasprintf(getString(id).toUtf8(), arguments).toStdString();
        va_end(arguments);
    }
};
} // namespace

class FileTextsTest : public QObject
{
    Q_OBJECT

private slots:
    void describesTheFile()
    {
        const FrameNumberFormatter formatter(true, false, 10);
        QString text;
        TestDocument document;
        QVERIFY(!document.files.describeFile(StringTable::FileInformation, text, formatter, Texts()));
        QCOMPARE(text, '#' + QString::number(StringTable::FileIsEmpty));

        QVERIFY(document.record(testSamples(100000)));
        QVERIFY(document.files.describeFile(StringTable::FileInformation, text, formatter, Texts()));
        // Before the first save, path and name are empty, hence the two leading bars. 100000
        // samples of 2 bytes are 200000 bytes, and 200000 / 1024 gives 195.3 kB.
        QVERIFY2(text.startsWith("||") && text.endsWith("|195.3 kB"), qPrintable(text));
        QVERIFY(document.files.saveFile(document.path("a <b>.wav")));
        QVERIFY(document.files.describeFile(StringTable::FileInformation, text, formatter, Texts()));
        // The name comes out with its angle brackets escaped for HTML. 100000 / 44100 gives 2.268
        // s, and the file's header lifts the size to 195.4 kB.
        const QString expected = "%1/|a &lt;b&gt;.wav|44100|#%2|#%3|2.268 #%4|100000|195.4 kB";
        QCOMPARE(text, expected.arg(document.folder.path())
                           .arg(StringTable::Bit16)
                           .arg(StringTable::Mono)
                           .arg(StringTable::Seconds));
    }

    void tellsRecordingTime_data()
    {
        QTest::addColumn<int>("minutes");
        QTest::addColumn<QString>("time");
        // Sixty minutes are still told as minutes; 119 take the form for one hour, and 120 the
        // general one, even with 0 minutes left over.
        QTest::newRow("an hour") << 60 << "60 min";
        QTest::newRow("less than two hours") << 119 << "1 h 59 min";
        QTest::newRow("two hours") << 120 << "2 h 0 min";
    }
    void tellsRecordingTime()
    {
        QFETCH(int, minutes);
        QFETCH(QString, time);
        std::uint64_t free = 0;
        QVERIFY(freeDiskSpace("/", free));
        // For 60 minutes the rate is the free space divided by 3630 s. The space then lasts about
        // 60.5 minutes, and the text must drop the half.
        QString text;
        // Half a minute more than the wanted time, whatever happens on the disk meanwhile.
        FileManager::describeFreeSpace(Texts(), "/", qint64(double(free) / (minutes * 60 + 30)), text);
        QVERIFY2(text.endsWith('(' + time + ')'), qPrintable(text));
        // A folder that doesn't exist must also clear the text left from the call above.
        FileManager::describeFreeSpace(Texts(), "/no/such/folder", 1000, text);
        QCOMPARE(text, QString());
    }

    void readsTheChannelType_data()
    {
        QTest::addColumn<QByteArray>("attribute");
        QTest::addColumn<int>("channelType");
        QTest::newRow("left") << QByteArray("channelType=\"2\"") << 2;
        // Values out of range, here 9 and -1, end up as 7, as does a missing attribute, while an
        // empty one reads as 0.
        QTest::newRow("too large") << QByteArray("channelType=\"9\"") << 7;
        QTest::newRow("negative") << QByteArray("channelType=\"-1\"") << 7;
        QTest::newRow("empty") << QByteArray("channelType=\"\"") << 0;
        QTest::newRow("missing") << QByteArray() << 7;
    }
    void readsTheChannelType()
    {
        QFETCH(QByteArray, attribute);
        QFETCH(int, channelType);
        FileFormatData data;
        // No row expects 1, so the comparison shows that loading replaces the old value even when
        // the attribute is missing.
        data.setChannelType(1);
        QVERIFY(data.loadFromString("<FileFormat " + attribute + "/>"));
        QCOMPARE(data.channelType, channelType);
    }
};

QTEST_GUILESS_MAIN(FileTextsTest)
#include "FileTextsTest.moc"

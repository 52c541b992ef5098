/*
 * Sends sound and a comment through the system clipboard and reads them back, then tries content
 * that must be refused. Writing goes through the static copyToClipboard, reading through a
 * ClipboardManager object that has to be opened first. The clipboard is shared by the tests, so
 * each one that reads it puts its own content there beforehand. The last test leaves the clipboard
 * out and calls the file callbacks of VirtualIOData directly on ten bytes.
 */
#include "edit/ClipboardManager.h"
#include "support/TestDocument.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QMimeData>
#include <QTest>

namespace
{

void offer(const QByteArray &bytes)
{
    // The clipboard takes ownership of the data, so it is not deleted here.
    auto *data = new QMimeData;
    data->setData("audio/wav", bytes);
    QGuiApplication::clipboard()->setMimeData(data);
}

} // namespace

class ClipboardManagerTest : public QObject
{
    Q_OBJECT

private slots:
    void bringsSoundAndCommentBack_data();
    void bringsSoundAndCommentBack();
    void emptiesTheClipboardWhenItFails();
    void refusesForeignData_data();
    void refusesForeignData();
    void readsOnlyInsideItsBytes();
};

void ClipboardManagerTest::bringsSoundAndCommentBack_data()
{
    QTest::addColumn<int>("bitDepth");
    QTest::addColumn<int>("subtype");
    QTest::newRow("16 bit") << int(BitDepth::Int16) << int(SF_FORMAT_PCM_16);
    QTest::newRow("24 bit") << int(BitDepth::Int24) << int(SF_FORMAT_PCM_24);
    QTest::newRow("float") << int(BitDepth::Float32) << int(SF_FORMAT_FLOAT);
}

void ClipboardManagerTest::bringsSoundAndCommentBack()
{
    QFETCH(int, bitDepth);
    TestDeviceOptions format;
    format.bitDepth = bitDepth;
    format.channelFormat = ChannelFormat::Stereo;
    TestDocument document(format);
    const std::vector<short> shorts = testSamples(20000);
    std::vector<float> input(shorts.begin(), shorts.end());
    // Dividing by a power of two is exact in float, and the results also fit 24 bits, so the
    // comparison at the end can ask for equal values.
    for (float &sample : input)
        sample /= 32768;
    QVERIFY(document.files.openRecordingFile());
    // The second argument counts bytes: 20000 samples take 40000 as shorts and 80000 as floats.
    // The 24 bit row hands over floats, too.
    QVERIFY(bitDepth == BitDepth::Int16 ? document.files.writeRecordedFrames(shorts.data(), 40000)
                                        : document.files.writeRecordedFrames(input.data(), 80000));

    // Characters beyond ASCII and a length of more than 200000 bytes show that the comment is
    // neither converted nor cut.
    const QByteArray comment = "<Quintarion>äöü ♪" + QByteArray(200000, 'x') + "</Quintarion>";
    quint64 id = 0;
    // The end of the range is not included, so 9000 - 100 = 8900 frames are copied.
    QVERIFY(ClipboardManager::copyToClipboard(document.files, {100, 9000}, id, comment));
    quint64 idOnClipboard = 0;
    QVERIFY(ClipboardManager::hasAudio(&idOnClipboard));
    QVERIFY(id != 0 && id == idOnClipboard);

    ClipboardManager clipboard;
    QVERIFY(clipboard.openForReading());
    QCOMPARE(clipboard.getId(), id);
    QCOMPARE(clipboard.getComment(), comment);
    QCOMPARE(clipboard.getFile().info.frames, sf_count_t(8900));
    QTEST(clipboard.getFile().info.format & SF_FORMAT_SUBMASK, "subtype");

    const int file = document.files.importFrames(clipboard.getFile());
    const std::vector<float> copied = document.samplesOf(file);
    QCOMPARE(copied.size(), std::size_t(2 * 8900));
    // Frame 100 starts at value 200, as each stereo frame has two values.
    QVERIFY(std::equal(copied.begin(), copied.end(), input.begin() + 200));
}

void ClipboardManagerTest::emptiesTheClipboardWhenItFails()
{
    TestDocument document;
    offer("something");
    // Starts at 1, so that the zero at the end must have been written by a failed copy.
    quint64 id = 1;
    QVERIFY(!ClipboardManager::copyToClipboard(document.files, {0, 10}, id, {})); // no format yet
    QVERIFY(!ClipboardManager::hasAudio());
    document.record(testSamples(100));
    QVERIFY(!ClipboardManager::copyToClipboard(document.files, {0, 0}, id, {}));
    QCOMPARE(id, quint64(0));
}

void ClipboardManagerTest::refusesForeignData_data()
{
    QTest::addColumn<QByteArray>("bytes");
    QTest::newRow("short") << QByteArray("RIFF");
    QTest::newRow("no sound") << QByteArray(5000, 'a');
    // The header claims chunks of 0xffffffff and 0x7fffffff bytes, while the whole content has
    // only 120.
    QTest::newRow("absurd sizes") << QByteArray("RIFF\xff\xff\xff\xffWAVEfmt \xff\xff\xff\x7f", 20) +
                                         QByteArray(100, '\xff');
}

void ClipboardManagerTest::refusesForeignData()
{
    QFETCH(QByteArray, bytes);
    offer(bytes);
    ClipboardManager clipboard;
    QVERIFY(!clipboard.openForReading());
    QVERIFY(clipboard.getComment().isEmpty());
}

void ClipboardManagerTest::readsOnlyInsideItsBytes()
{
    char bytes[] = "0123456789";
    VirtualIOData io{0, 10, 10, bytes};
    // Targets before the start or behind the end give -1, even with the largest and smallest
    // offsets, where careless addition could overflow.
    QCOMPARE(VirtualIOData::vfseek(-1, SEEK_SET, &io), sf_count_t(-1));
    QCOMPARE(VirtualIOData::vfseek(1, SEEK_END, &io), sf_count_t(-1));
    QCOMPARE(VirtualIOData::vfseek(std::numeric_limits<sf_count_t>::max(), SEEK_CUR, &io), sf_count_t(-1));
    QCOMPARE(VirtualIOData::vfseek(std::numeric_limits<sf_count_t>::min(), SEEK_END, &io), sf_count_t(-1));
    // Three before the end of ten is position 7, so the following read asks for ten bytes but gets
    // the three that are left.
    QCOMPARE(VirtualIOData::vfseek(-3, SEEK_END, &io), sf_count_t(7));
    // Filled with zeros, so that the three bytes read are followed by the terminator QByteArray
    // looks for.
    char target[10] = {};
    QCOMPARE(VirtualIOData::vfread(target, 10, &io), sf_count_t(3));
    QCOMPARE(QByteArray(target), QByteArray("789"));
    QCOMPARE(VirtualIOData::vfwrite("x", 1, &io), sf_count_t(0));
}

QTEST_MAIN(ClipboardManagerTest)
#include "ClipboardManagerTest.moc"

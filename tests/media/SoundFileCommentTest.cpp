#include "media/SoundFileComment.h"

#include "soundfile/SoundFile.h"
#include "support/FileSizeLimit.h"

#include <QBuffer>
#include <QTemporaryDir>
#include <QtTest>

namespace
{
QByteArray chunk(const QByteArray &id, const QByteArray &content, qint64 size = -1)
{
    const quint32 length = quint32(size < 0 ? content.size() : size);
    QByteArray bytes = id;
    for (int shift = 0; shift < 32; shift += 8)
        bytes += char(length >> shift);
    return bytes + content + QByteArray(content.size() & 1, '\0');
}

QByteArray wav(const QByteArray &chunks)
{
    return chunk("RIFF", "WAVE" + chunks);
}

const QByteArray kFormat = chunk("fmt ", QByteArray::fromHex("0100010044ac000088580100020010"
                                                             "00"));
const QByteArray kSound = chunk("data", "12345678");

QByteArray readFile(const QString &path)
{
    QFile file(path);
    file.open(QIODevice::ReadOnly);
    return file.readAll();
}

void writeFile(const QString &path, const QByteArray &bytes)
{
    QFile file(path);
    file.open(QIODevice::WriteOnly);
    file.write(bytes);
}
} // namespace

class SoundFileCommentTest : public QObject
{
    Q_OBJECT

private slots:
    /// Every save may be longer or shorter than the one before, and other chunks and entries must stay.
    void replacesComments()
    {
        // The name with a zero byte is a find of the fuzzer.
        const QByteArray title = chunk("INAM", QByteArray("My song\0", 8)) + chunk(QByteArray("a\0bc", 4), "x");
        QByteArray file = wav(kFormat + chunk("LIST", "INFO" + title + chunk("ICMT", "<Quintarion old/>")) +
                              chunk("cue ", "points") + chunk("data", "123456789"));
        const int emptySize = file.size();
        for (const QByteArray &comment :
             {QByteArray("<Quintarion/>"), "<Quintarion>" + QByteArray(200000, 'x') + "äöü ♪",
              QByteArray("<Quintarion>a\nb <&> "), QByteArray()}) {
            QBuffer buffer(&file);
            QVERIFY(buffer.open(QIODevice::ReadWrite));
            QVERIFY(SoundFileComment::writeWav(buffer, comment));
            QCOMPARE(SoundFileComment::readWav(buffer), comment);
            QVERIFY(file.contains(kFormat) && file.contains(chunk("cue ", "points")) && file.contains("My song") &&
                    file.contains("123456789"));
            QCOMPARE(file.mid(4, 4), chunk("", QByteArray(), file.size() - 8));
            QVERIFY2(file.size() < emptySize + comment.size() + 100, "old comments pile up");

            const QString path = m_folder.filePath("a.wav");
            writeFile(path, file);
            SoundFile sound;
            QVERIFY(sound.open(path, SoundFile::Mode::Read));
            QCOMPARE(sound.info.frames, sf_count_t(4));
        }
    }

    void fullDiskLeavesTheFileAlone()
    {
        const QString path = m_folder.filePath("full.wav");
        writeFile(path, wav(kFormat + kSound));
        QFile file(path);
        QVERIFY(file.open(QIODevice::ReadWrite | QIODevice::Unbuffered));
        QVERIFY(SoundFileComment::writeWav(file, "the old comment"));
        const QByteArray before = readFile(path);
        for (const auto end : {SoundFileComment::WavEnd::Replace, SoundFileComment::WavEnd::Append}) {
            const FileSizeLimit limit(5000);
            QVERIFY(!SoundFileComment::writeWav(file, QByteArray(20000, 'x'), end));
            QVERIFY(readFile(path) == before);
        }
    }

    /// Damaged or foreign data: no crash, no endless loop, nothing written.
    void refusesDamagedFiles_data()
    {
        QTest::addColumn<QByteArray>("bytes");
        QTest::addColumn<QByteArray>("comment");
        QTest::newRow("empty") << QByteArray() << QByteArray();
        QTest::newRow("no WAV") << QByteArray("OggS00000000000000000000") << QByteArray();
        QTest::newRow("header only") << QByteArray("RIFF\xff\xff\xff\xffWAVE", 12) << QByteArray();
        QTest::newRow("sound longer than the file") << wav(kFormat + chunk("data", "1234", 0xFFFFFFFF)) << QByteArray();
        QTest::newRow("list longer than the file")
            << wav(kSound + chunk("LIST", "INFO" + chunk("ICMT", "text"), 0x7FFFFFF0)) << QByteArray();
        QTest::newRow("zeros behind the chunks")
            << wav(chunk("LIST", "INFO" + chunk("ICMT", "text"))) + QByteArray(1 << 20, '\0') << QByteArray("text");
    }
    void refusesDamagedFiles()
    {
        QFETCH(QByteArray, bytes);
        QFETCH(QByteArray, comment);
        const QByteArray before = bytes;
        QBuffer buffer(&bytes);
        buffer.open(QIODevice::ReadWrite);
        QCOMPARE(SoundFileComment::readWav(buffer), comment);
        QVERIFY(!SoundFileComment::writeWav(buffer, "new"));
        QVERIFY(bytes == before);
    }

    void readsEntriesBeyondTheirList()
    {
        QByteArray bytes = wav(kSound + chunk("LIST", "INFO" + chunk("ICMT", "text", 5000)));
        QBuffer buffer(&bytes);
        buffer.open(QIODevice::ReadOnly);
        QCOMPARE(SoundFileComment::readWav(buffer), QByteArray());
    }

    void guessesTheEncoding()
    {
        QCOMPARE(SoundFileComment::toUtf8("\xc3\xa4"), QByteArray("ä"));
        QCOMPARE(SoundFileComment::toUtf8("\xe4"), QByteArray("ä"));
        QCOMPARE(SoundFileComment::toUtf8("x\xc3"), QByteArray("xÃ"));
    }

private:
    QTemporaryDir m_folder;
};

QTEST_GUILESS_MAIN(SoundFileCommentTest)
#include "SoundFileCommentTest.moc"

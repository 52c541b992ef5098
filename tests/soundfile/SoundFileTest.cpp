/*
 * Writes known samples through SoundFile and reads them back, to check that conversion, cutting,
 * very long files and replaced paths keep the sound right. create opens a new file for reading and
 * writing at once, so several tests write, go back with seekRead(0) and read from the same object.
 * The tests share one temporary folder but use file names of their own, and the rows of
 * floatsKeepIntegerSamples overwrite the same two files.
 */
#include "soundfile/SoundFile.h"

#include <QTemporaryDir>
#include <QtTest>

namespace
{
SoundFile create(const QString &path, int format, int channels = 1)
{
    SoundFile file;
    file.info.samplerate = 44100;
    file.info.channels = channels;
    file.info.format = format;
    file.open(path, SoundFile::Mode::ReadWrite);
    return file;
}
} // namespace

class SoundFileTest : public QObject
{
    Q_OBJECT

private slots:
    /// Processing that leaves samples alone must not change them by a step.
    void floatsKeepIntegerSamples_data()
    {
        QTest::addColumn<int>("format");
        // The unit is the smallest step of the format within a 32-bit int: 65536 leaves the upper
        // 16 bits, 256 the upper 24. A float has 24 significant bits and so gets the same samples
        // as 24 bit.
        QTest::addColumn<int>("unit");
        QTest::newRow("16 bit") << (SF_FORMAT_W64 | SF_FORMAT_PCM_16) << 65536;
        QTest::newRow("24 bit") << (SF_FORMAT_W64 | SF_FORMAT_PCM_24) << 256;
        QTest::newRow("float") << (SF_FORMAT_W64 | SF_FORMAT_FLOAT) << 256;
    }
    void floatsKeepIntegerSamples()
    {
        QFETCH(int, format);
        QFETCH(int, unit);
        std::vector<int> samples(65536);
        // The upper 16 bits run through each possible value once. With a unit of 256 the third
        // byte is varied too: i = 32769 gives 1 * 65536 + 7 * 256 = 67328.
        for (std::size_t i = 0; i < samples.size(); ++i)
            samples[i] = (int(i) - 32768) * (unit == 256 ? 65536 : unit) + (unit == 256 ? int(i * 7 % 256) * unit : 0);
        const int count = int(samples.size());
        SoundFile source = create(m_folder.filePath("a"), format);
        if (format == (SF_FORMAT_W64 | SF_FORMAT_FLOAT)) {
            std::vector<float> floats(samples.begin(), samples.end());
            // Dividing by 2^31 brings the ints into the range from -1 to 1. It is exact, since it
            // changes nothing but the exponent.
            for (float &value : floats)
                value /= 2147483648.0f;
            QCOMPARE(source.writef_float(floats.data(), count), count);
        } else {
            QCOMPARE(source.writef_int(samples.data(), count), count);
        }
        std::vector<float> floats(samples.size());
        QVERIFY(source.seekRead(0));
        QCOMPARE(source.readf_float(floats.data(), count), count);
        SoundFile target = create(m_folder.filePath("b"), format);
        QCOMPARE(target.writef_float(floats.data(), count), count);
        std::vector<float> result(samples.size());
        QVERIFY(target.seekRead(0));
        target.readf_float(result.data(), count);
        // The comparison is exact on purpose: a tolerance would hide a change by one step.
        QVERIFY(result == floats);
    }

    void limitsLoudSamples()
    {
        SoundFile file = create(m_folder.filePath("loud"), SF_FORMAT_W64 | SF_FORMAT_PCM_16);
        // 1.0 would be 32768, one more than a short holds, so it has to end at 32767 like 1.5,
        // while -1.0 just fits. NaN becomes silence, and 0.9 * 32768 = 29491.2 loses its fraction.
        const float samples[] = {1.5f, 1.0f, -1.0f, -3.0f, std::nanf(""), 0.9f};
        QCOMPARE(file.writef_float(samples, 6), 6);
        short result[6];
        file.seekRead(0);
        file.readf_short(result, 6);
        const short expected[] = {32767, 32767, -32768, -32768, 0, 29491};
        QVERIFY(std::equal(result, result + 6, expected));
    }

    /// A WAV header has no room for lengths beyond 4 GiB.
    void readsBeyond4GiB()
    {
        const QString path = m_folder.filePath("long");
        constexpr int kFrames = 720000000;
        // Two channels of 3 bytes make 6 bytes a frame, 4320000000 in all. That is above 2^32 =
        // 4294967296, so the 32-bit length field keeps just the remainder, 25032704.
        constexpr qint64 kSize = 6LL * kFrames;
        create(path, SF_FORMAT_WAV | SF_FORMAT_PCM_24, 2).close();
        QFile file(path);
        QVERIFY(file.open(QIODevice::ReadWrite));
        const qint64 start = file.size();
        const quint32 length = qToLittleEndian(quint32(kSize & 0xffffffff));
        // The header of the still empty file ends with the length of its data, so the last 4 bytes
        // are replaced.
        file.seek(start - 4);
        file.write(reinterpret_cast<const char *>(&length), 4);
        // Seeking beyond the end leaves a hole that reads as zeros, so the gigabytes in between
        // need not be written.
        file.seek(start + kSize - 3);
        // The first 3 bytes are the last sample of the right channel, half of full scale. The
        // chunk of 2000 bytes behind them must not be counted as sound, though the length in the
        // header cannot tell where the sound ends.
        file.write(QByteArray("\0\0\x40LIST\xd0\x07\0\0", 11) + QByteArray(2000, 'x'));
        file.close();
        SoundFile sound;
        QVERIFY(sound.open(path, SoundFile::Mode::Read));
        QCOMPARE(sound.info.frames, sf_count_t(kFrames));
        float frame[2] = {};
        QVERIFY(sound.seekRead(kFrames - 1));
        QCOMPARE(sound.readf_float(frame, 1), 1);
        QCOMPARE(frame[1], 0.5f);
        QFile::remove(path);
    }

    void removesRanges()
    {
        SoundFile file = create(m_folder.filePath("gaps"), SF_FORMAT_W64 | SF_FORMAT_PCM_16, 2);
        std::vector<short> samples(400000);
        for (std::size_t i = 0; i < samples.size(); ++i)
            samples[i] = short(i * 31);
        file.writef_short(samples.data(), 200000);
        // Ranges count frames and exclude their end: 10 and 149970 frames go, and 50020 of the
        // 200000 stay.
        QVERIFY(file.removeRanges({{10, 20}, {30, 150000}}));
        // The vector counts samples, two a frame. The later range is erased first, since erasing
        // the earlier one would shift its positions.
        samples.erase(samples.begin() + 60, samples.begin() + 300000);
        samples.erase(samples.begin() + 20, samples.begin() + 40);
        QCOMPARE(file.info.frames, sf_count_t(samples.size() / 2));
        std::vector<short> result(samples.size());
        file.seekRead(0);
        QCOMPARE(file.readf_short(result.data(), int(result.size() / 2)), int(result.size() / 2));
        QVERIFY(result == samples);

        // An emptied file can be filled again.
        QVERIFY(file.removeRanges({{0, int(file.info.frames)}}));
        QVERIFY(file.isOpen());
        QVERIFY(file.seekWrite(0));
        QCOMPARE(file.writef_short(samples.data(), 5), 5);
        QCOMPARE(file.info.frames, sf_count_t(5));
    }

    void keepsReadingAReplacedFile()
    {
        const QString path = m_folder.filePath("replaced");
        SoundFile file = create(path, SF_FORMAT_W64 | SF_FORMAT_PCM_16);
        const short sample = 77;
        file.writef_short(&sample, 1);
        // The header has to tell of the written frame before a second reader opens the file.
        file.updateHeader();
        QVERIFY(file.isAtPath(path));
        // A removed file lives on as long as it is open, so from here on the path and the open
        // file are two different things.
        QVERIFY(QFile::remove(path));
        create(path, SF_FORMAT_W64 | SF_FORMAT_PCM_16);
        QVERIFY(!file.isAtPath(path));
        SoundFile reader;
        // The new file at the path is empty; reading 77 proves that openSame follows the open file
        // and not its name.
        QVERIFY(reader.openSame(file));
        short result = 0;
        QCOMPARE(reader.readf_short(&result, 1), 1);
        QCOMPARE(result, sample);
    }

private:
    QTemporaryDir m_folder;
};

QTEST_GUILESS_MAIN(SoundFileTest)
#include "SoundFileTest.moc"

#include "edit/EditTestDocument.h"
#include "edit/InsertCommands.h"
#include "edit/RemoveCommands.h"
#include "edit/TransformCommands.h"
#include "schemas/Profile.h"
#include "support/FileSizeLimit.h"

#include <QDir>
#include <QTest>

#include <cmath>
#include <random>

using namespace FileManagerCommands;

/// Holds a document against a plain array of samples through thousands of random steps.
///
/// By hand, for as long as one likes: RANDOM_EDIT_STEPS=1000000 RANDOM_EDIT_SEED=42 RandomEditTest
class RandomEditTest : public QObject
{
    Q_OBJECT

private slots:
    void documentEqualsArray_data();
    void documentEqualsArray();
};

namespace
{

using Samples = std::vector<float>;

constexpr int kLongestDocument = 30000;
constexpr int kHistory = 12;

enum Trouble { NoTrouble, DiskFull, NoFolder };

class Player
{
public:
    Player(const TestDeviceOptions &format, unsigned seed)
        : m_random(seed)
        , m_document(format)
    {
        m_document.history.limit = kHistory;
        m_channels = format.getInputChannelCount();
        m_states.push_back({});
    }

    /// Answers what went wrong; nothing when the document is as it should be.
    QString step()
    {
        const int undone = static_cast<int>(m_states.size()) - 1 - m_position;
        const int choice = below(24);
        m_trouble = below(3) == 0 ? static_cast<Trouble>(1 + below(2)) : NoTrouble;
        m_log = QStringLiteral("%1 (trouble %2, length %3, undone %4)")
                    .arg(choice)
                    .arg(m_trouble)
                    .arg(length())
                    .arg(undone);
        if (length() > kLongestDocument) {
            crop();
        } else if (length() < 100 || choice < 4) {
            record();
        } else {
            switch (choice) {
            case 4:
            case 5:
                remove();
                break;
            case 6:
                crop();
                break;
            case 7:
            case 8:
                copy();
                break;
            case 9:
            case 10:
            case 11:
                paste();
                break;
            case 12:
                insertSilence();
                break;
            case 13:
            case 14:
            case 15:
                transform();
                break;
            case 16:
            case 17:
                save();
                break;
            default:
                undoAndRedo();
            }
        }
        return check();
    }
    const QString &log() const { return m_log; }
    /// Edits and saves that a full disk, a missing folder or a cancel prevented.
    int refused() const { return m_refused; }

private:
    int below(int end) { return static_cast<int>(m_random() % static_cast<unsigned>(end)); }
    Samples &now() { return m_states[static_cast<std::size_t>(m_position)]; }
    int length() { return static_cast<int>(now().size()) / m_channels; }
    FrameRange someRange()
    {
        FrameRange range(below(length()), below(length()) + 1);
        range.normalize();
        if (range.isEmpty())
            ++range.end;
        return range;
    }
    Samples part(const FrameRange &range) { return {at(range.start), at(range.end)}; }
    Samples::iterator at(int frame) { return now().begin() + frame * m_channels; }

    /// Runs an edit under the present trouble. Without trouble it must succeed.
    template <typename Run>
    bool edit(Run run)
    {
        bool done = false;
        const QString temp = m_document.files.getTempFolder();
        if (m_trouble == DiskFull) {
            const FileSizeLimit limit(200 + static_cast<rlim_t>(below(4000)));
            done = run();
        } else if (m_trouble == NoFolder) {
            QDir().rename(temp, temp + "-away");
            done = run();
            QDir().rename(temp + "-away", temp);
        } else {
            done = run();
            if (!done)
                m_error = "the edit failed";
        }
        m_refused += !done;
        return done;
    }
    /// A new state of the document; the ones that could be redone are gone either way.
    void keep(bool done, const Samples &samples)
    {
        m_states.resize(static_cast<std::size_t>(m_position) + 1);
        if (done) {
            m_states.push_back(samples);
            ++m_position;
        }
        // The history forgets before it runs a command.
        const int steps = done ? kHistory : kHistory - 1;
        while (m_position > steps) {
            m_states.erase(m_states.begin());
            --m_position;
        }
    }

    void record()
    {
        m_trouble = NoTrouble;
        const int frames = 1 + below(below(4) ? 300 : 9000);
        const bool is16Bit = m_document.options.bitDepth == BitDepth::Int16;
        std::vector<short> shorts;
        Samples samples;
        for (int i = 0; i < frames * m_channels; ++i) {
            shorts.push_back(static_cast<short>(m_random()));
            const int value = is16Bit ? shorts.back() * 256 : static_cast<int>(m_random() << 8) / 256;
            samples.push_back(static_cast<float>(value) / 8388608.0f);
        }
        const int position = length();
        const void *bytes = is16Bit ? static_cast<const void *>(shorts.data()) : samples.data();
        const int size = frames * m_channels * (is16Bit ? 2 : 4);
        if (!m_document.files.openRecordingFile() || !m_document.files.writeRecordedFrames(bytes, size)) {
            m_error = "recording failed";
            return;
        }
        m_document.envelope.rebuild(nullptr);
        const int file = m_document.files.getRecordingFileNumber();
        const int end = m_document.files.getFileFrames(file);
        const bool done = m_document.run<AudioFileRecordCommand>(file, end - frames, end, position, ++m_take, true);
        samples.insert(samples.begin(), now().begin(), now().end());
        keep(done, samples);
    }
    void remove()
    {
        const FrameRange range = someRange();
        Samples samples = now();
        samples.erase(samples.begin() + range.start * m_channels, samples.begin() + range.end * m_channels);
        keep(edit([&] { return m_document.run<AudioFileDeleteCommand>(range.start, range.end); }), samples);
    }
    void crop()
    {
        const FrameRange range = someRange();
        const Samples samples = part(range);
        keep(edit([&] { return m_document.run<AudioFileCropToRangeCommand>(range.start, range.end); }), samples);
    }
    void copy()
    {
        const FrameRange range = someRange();
        m_document.copy(range.start, range.end);
        m_copied = part(range);
    }
    void paste()
    {
        if (!m_document.pendingCopy)
            return;
        FrameRange range = someRange();
        if (below(2))
            range.end = range.start;
        Samples samples = now();
        const auto from = samples.begin() + range.start * m_channels;
        samples.insert(samples.erase(from, from + range.length() * m_channels), m_copied.begin(), m_copied.end());
        const AudioFileCopyCommand &copied = *m_document.pendingCopy;
        keep(edit([&] {
                 return range.isEmpty() ? m_document.run<AudioFilePasteIntoCommand>(range.start, copied)
                                        : m_document.run<AudioFilePasteOverCommand>(range.start, range.end, copied);
             }),
             samples);
    }
    void insertSilence()
    {
        const int position = below(length() + 1);
        const int frames = below(3000);
        Samples samples = now();
        samples.insert(samples.begin() + position * m_channels, static_cast<std::size_t>(frames * m_channels), 0.0f);
        keep(edit([&] { return m_document.run<AudioFileInsertSilenceCommand>(frames, position, true); }), samples);
    }
    void transform()
    {
        const FrameRange range = someRange();
        Samples samples = now();
        const auto frames = static_cast<double>(range.length());
        const int kind = below(4);
        const auto gain = [&](int frame) {
            if (kind == 0)
                return 0.0;
            if (kind == 1)
                return 0.7 / 0.9;
            const double hann =
                0.5 + 0.5 * std::cos(2 * M_PI * (kind == 2 ? frame + frames : frame) / (2 * frames - 1));
            return frames < 2 ? 0.0 : hann;
        };
        const bool done = edit([&] {
            switch (kind) {
            case 0:
                return m_document.run<AudioFileReplaceWithSilenceCommand>(range.start, range.end);
            case 1:
                return m_document.run<AudioFileNormalizeCommand>(range.start, range.end, 0.9f, 0.7f);
            default:
                return m_document.run<AudioFileFadeInOutCommand>(range.start, range.end, kind == 2);
            }
        });
        if (done) {
            // Arithmetic may be off by a step of the format; from then on the samples are what they are.
            const Samples result = m_document.samples();
            const double tolerance = m_document.options.bitDepth == BitDepth::Int16 ? 0.51 / 32768 : 2e-7;
            for (int frame = range.start; frame < range.end; ++frame) {
                for (int channel = 0; channel < m_channels; ++channel) {
                    const auto i = static_cast<std::size_t>(frame * m_channels + channel);
                    if (std::abs(result[i] - samples[i] * gain(frame - range.start)) > tolerance)
                        m_error = QStringLiteral("transform %1 is wrong in frame %2").arg(kind).arg(frame);
                    samples[i] = result[i];
                }
            }
        }
        keep(done, samples);
    }
    void save()
    {
        const QString path = m_document.path(QStringLiteral("saved%1.wav").arg(below(2)));
        TestSettings settings("state " + std::to_string(m_take));
        Profile profile;
        profile.registerPart(settings);
        TestListener listener(below(4) ? -1 : below(3));
        Samples before;
        const bool existed = readFile(path, before);
        bool saved = false;
        if (m_trouble == DiskFull) {
            const FileSizeLimit limit(200 + static_cast<rlim_t>(below(60000)));
            saved = m_document.files.saveFile(path, &listener, &profile);
        } else {
            saved = m_document.files.saveFile(path, &listener, &profile);
            if (!saved && !listener.cancelled)
                m_error = "saving failed";
        }
        m_refused += !saved;
        Samples after;
        const bool exists = readFile(path, after);
        if (saved ? after != now() : exists != existed || after != before)
            m_error = QStringLiteral("the saved file is wrong (saved: %1)").arg(saved);
    }
    bool readFile(const QString &path, Samples &samples) const
    {
        SoundFile file;
        if (!file.open(path, SoundFile::Mode::Read))
            return false;
        samples.resize(static_cast<std::size_t>(file.info.frames * file.info.channels));
        return file.readf_float(samples.data(), static_cast<int>(file.info.frames)) == file.info.frames;
    }
    void undoAndRedo()
    {
        for (int i = below(kHistory); i > 0 && m_position > 0; --i) {
            m_document.history.undo();
            --m_position;
        }
        for (int i = below(kHistory); i > 0 && m_position + 1 < static_cast<int>(m_states.size()); --i) {
            m_document.history.redo();
            ++m_position;
        }
    }

    QString check()
    {
        if (!m_error.isEmpty())
            return m_error;
        const Samples actual = m_document.samples();
        if (actual.size() != now().size())
            return QStringLiteral("%1 instead of %2 frames").arg(int(actual.size()) / m_channels).arg(length());
        const auto difference = std::mismatch(actual.begin(), actual.end(), now().begin());
        if (difference.first != actual.end())
            return QStringLiteral("frame %1 differs").arg((difference.first - actual.begin()) / m_channels);
        if (m_document.history.getUndoNames().size() != m_position ||
            m_document.history.getRedoNames().size() != static_cast<int>(m_states.size()) - 1 - m_position)
            return QStringLiteral("the history is wrong");
        WaveformEnvelope fresh(&m_document.files);
        fresh.rebuild(nullptr);
        if (fresh.level(0).maxima != m_document.envelope.level(0).maxima)
            return QStringLiteral("the waveform envelope is wrong");
        return {};
    }

    std::mt19937 m_random;
    EditTestDocument m_document;
    int m_channels = 1;
    int m_take = 0;
    int m_refused = 0;
    Trouble m_trouble = NoTrouble;
    /// The document after every command that can be undone or redone.
    std::vector<Samples> m_states;
    int m_position = 0;
    Samples m_copied;
    QString m_error;
    QString m_log;
};

} // namespace

void RandomEditTest::documentEqualsArray_data()
{
    QTest::addColumn<int>("bitDepth");
    QTest::addColumn<int>("channels");
    QTest::newRow("16 bit mono") << int(BitDepth::Int16) << int(ChannelFormat::Mono);
    QTest::newRow("16 bit stereo") << int(BitDepth::Int16) << int(ChannelFormat::Stereo);
    QTest::newRow("24 bit mono") << int(BitDepth::Int24) << int(ChannelFormat::Mono);
    QTest::newRow("24 bit stereo") << int(BitDepth::Int24) << int(ChannelFormat::Stereo);
    QTest::newRow("float mono") << int(BitDepth::Float32) << int(ChannelFormat::Mono);
    QTest::newRow("float stereo") << int(BitDepth::Float32) << int(ChannelFormat::Stereo);
}

void RandomEditTest::documentEqualsArray()
{
    QFETCH(int, bitDepth);
    QFETCH(int, channels);
    TestDeviceOptions format;
    format.bitDepth = bitDepth;
    format.channelFormat = channels;
    bool isSet = false;
    unsigned seed = qEnvironmentVariableIntValue("RANDOM_EDIT_SEED", &isSet);
    if (!isSet)
        seed = std::random_device()();
    const int steps = std::max(qEnvironmentVariableIntValue("RANDOM_EDIT_STEPS"), 500);
    qInfo("RANDOM_EDIT_SEED=%i", static_cast<int>(seed));

    Player player(format, seed);
    QStringList logs;
    for (int i = 0; i < steps; ++i) {
        const QString error = player.step();
        logs.append(player.log());
        if (!error.isEmpty())
            QFAIL(qPrintable(QStringLiteral("Step %1: %2\n%3").arg(i).arg(error, logs.mid(i - 20).join('\n'))));
    }
    QVERIFY(player.refused() > 0);
}

QTEST_MAIN(RandomEditTest)
#include "RandomEditTest.moc"

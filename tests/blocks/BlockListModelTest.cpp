#include "blocks/BlockListModel.h"

#include "blocks/FileManagerBase.h"

#include <QRecursiveMutex>
#include <QtTest>

#include <deque>
#include <random>

namespace
{
using Frames = std::vector<int>;

/// Numbered files in memory, with a disk that can be full.
class MemoryFiles : public FileManagerBase
{
public:
    int createTempFile() override
    {
        files[next];
        return next++;
    }
    void discardFile(int file) override
    {
        if (file == 1)
            files[file].clear();
        else
            files.erase(file);
    }
    bool copyFileFrames(int source, int sourceFrame, int target, int targetFrame, int count,
                        TransferProgress *) override
    {
        if (copiesUntilFull == 0)
            return false;
        --copiesUntilFull;
        const Frames piece(files.at(source).begin() + sourceFrame, files.at(source).begin() + sourceFrame + count);
        Frames &frames = files.at(target);
        frames.resize(std::max(frames.size(), std::size_t(targetFrame + count)));
        std::copy(piece.begin(), piece.end(), frames.begin() + targetFrame);
        return true;
    }
    int compactFile(int file, const std::vector<FrameRange> &gaps) override
    {
        Frames &frames = files.at(file);
        const int length = int(frames.size());
        for (auto gap = gaps.rbegin(); gap != gaps.rend(); ++gap)
            frames.erase(frames.begin() + gap->start, frames.begin() + gap->end);
        return length;
    }
    bool fileCommand(int file, int count) override
    {
        files.at(file).resize(std::size_t(count));
        return true;
    }
    void markFile(int file) override { marked = file; }
    bool isFileMarked(int file) const override { return file == marked; }
    int getFileFrames(int file) const override { return int(files.at(file).size()); }
    void getFileSizes(std::map<int, int> &, int &) const override {}
    QRecursiveMutex &getMutex() const override { return mutex; }

    std::map<int, Frames> files{{1, {}}};
    int next = 2;
    int marked = -1;
    int copiesUntilFull = -1;
    mutable QRecursiveMutex mutex;
};

/// What one edit keeps: the frames it took out or will put in, and the document around it.
struct Edit {
    int id;
    int file;
    FrameRange range;
    bool removes;
    Frames before;
    Frames after;
};

/// A document that is edited in two ways: through the model, and as a plain array.
class Editor
{
public:
    explicit Editor(unsigned seed)
        : m_random(seed)
    {
    }

    int random(int count) { return int(m_random() % unsigned(std::max(count, 1))); }
    FrameRange randomRange()
    {
        const int start = random(int(frames.size()));
        return {start, start + 1 + random(int(frames.size()) - start)};
    }

    void record()
    {
        const int count = 1 + random(50);
        for (int i = 0; i < count; ++i) {
            frames.push_back(m_value);
            files.files[1].push_back(m_value++);
        }
        model.appendFrames(1, count);
        // Edits lie before the recorded frames; what could be undone would be a record command of its own.
        dropAll();
    }
    void remove()
    {
        const FrameRange range = randomRange();
        Frames after = frames;
        after.erase(after.begin() + range.start, after.begin() + range.end);
        run({model.registerCommand(nullptr, range.end), -1, range, true, frames, after});
    }
    void insertNew()
    {
        const int file = files.createTempFile();
        const int count = 1 + random(30);
        Frames sound;
        for (int i = 0; i < count; ++i)
            sound.push_back(m_value++);
        files.files[file] = sound;
        const int position = random(int(frames.size()) + 1);
        insert({{position, file, -position}}, position, sound, file);
    }
    void paste()
    {
        BlockList copied;
        const FrameRange range = randomRange();
        model.mainList.extractRange(range, copied);
        const int position = random(int(frames.size()) + 1);
        copied.moveTo(position);
        insert(copied.blocks, position, {frames.begin() + range.start, frames.begin() + range.end}, -1);
    }
    void undo()
    {
        if (m_done == 0)
            return;
        const Edit &edit = m_edits[--m_done];
        apply(edit, !edit.removes);
        frames = edit.before;
    }
    void redo()
    {
        if (m_done == m_edits.size())
            return;
        const Edit &edit = m_edits[m_done++];
        apply(edit, edit.removes);
        frames = edit.after;
    }
    void dropOldest()
    {
        if (m_done > 0) {
            drop(0);
            --m_done;
        }
    }
    /// Now and then the disk is full, or the new file cannot take its place.
    void save()
    {
        const int old = files.marked;
        const int target = files.createTempFile();
        const bool refused = random(4) == 0;
        files.copiesUntilFull = random(3) == 0 ? random(6) : -1;
        const bool saved = (old < 0 || model.evacuateFile(old, nullptr)) &&
                           model.consolidateInto(target, nullptr, [&] { return !refused; });
        files.copiesUntilFull = -1;
        if (saved) {
            QVERIFY(files.files.at(target) == frames);
            files.files.erase(old);
        } else {
            files.files.erase(target);
        }
    }
    void dropAll()
    {
        while (!m_edits.empty())
            drop(m_edits.size() - 1);
        m_done = 0;
    }

    Frames readModel() const
    {
        Frames result;
        const BlockList &list = model.mainList;
        for (std::size_t i = 0; i < list.blocks.size(); ++i) {
            const FrameRange range = list.fileRange(i);
            const Frames &file = files.files.at(list.blocks[i].filen);
            for (int frame = range.start; frame < range.end; ++frame)
                result.push_back(file.at(std::size_t(frame)));
        }
        return result;
    }

    Frames frames;
    MemoryFiles files;
    BlockListModel model{files};

private:
    void insert(const std::vector<Block> &blocks, int position, const Frames &sound, int file)
    {
        const FrameRange range{position, position + int(sound.size())};
        Frames after = frames;
        after.insert(after.begin() + position, sound.begin(), sound.end());
        const int id = model.registerCommand(nullptr, range.end);
        model.savedList(id).blocks = blocks;
        run({id, file, range, false, frames, after});
    }
    void run(const Edit &edit)
    {
        while (m_edits.size() > m_done)
            drop(m_edits.size() - 1);
        m_edits.push_back(edit);
        redo();
    }
    void apply(const Edit &edit, bool removes)
    {
        if (removes)
            model.takeOut(edit.range, edit.id);
        else
            model.mainList.insertList(model.savedList(edit.id), edit.range);
    }
    void drop(std::size_t index)
    {
        const Edit edit = m_edits[index];
        m_edits.erase(m_edits.begin() + std::ptrdiff_t(index));
        model.unregisterCommand(edit.id, edit.file);
    }

    std::mt19937 m_random;
    int m_value = 1;
    std::deque<Edit> m_edits;
    std::size_t m_done = 0;
};
} // namespace

class BlockListModelTest : public QObject
{
    Q_OBJECT

private slots:
    /// Whatever is edited, undone, forgotten and saved, the document reads like a plain array.
    void equalsAPlainArray()
    {
        const unsigned firstSeed = qEnvironmentVariableIntValue("TEST_SEED") ? qEnvironmentVariableIntValue("TEST_SEED")
                                                                             : std::random_device()() % 1000000;
        qInfo("TEST_SEED=%u", firstSeed);
        for (unsigned seed = firstSeed; seed < firstSeed + 200; ++seed) {
            Editor editor(seed);
            editor.record();
            for (int step = 0; step < 300; ++step) {
                const int kind = editor.random(20);
                if (editor.frames.empty() || kind == 0)
                    editor.record();
                else if (kind < 5)
                    editor.remove();
                else if (kind < 7)
                    editor.insertNew();
                else if (kind < 9 && editor.frames.size() < 3000)
                    editor.paste();
                else if (kind < 13)
                    editor.undo();
                else if (kind < 16)
                    editor.redo();
                else if (kind < 18)
                    editor.dropOldest();
                else
                    editor.save();
                QCOMPARE(editor.model.mainList.endFrame, int(editor.frames.size()));
                QVERIFY2(editor.readModel() == editor.frames,
                         qPrintable(QStringLiteral("seed %1, step %2").arg(seed).arg(step)));
            }
            // Without undo data nothing is left that the document does not need.
            editor.dropAll();
            std::size_t stored = 0;
            for (const auto &file : editor.files.files)
                stored += file.first == editor.files.marked ? 0 : file.second.size();
            QVERIFY2(stored <= editor.frames.size(), qPrintable(QStringLiteral("seed %1").arg(seed)));
        }
    }

    void resettingLeavesFilesAlone()
    {
        MemoryFiles files;
        BlockListModel model(files);
        files.files[1] = {1, 2, 3, 4};
        model.appendFrames(1, 4);
        const int id = model.registerCommand(nullptr, 2);
        model.mainList.removeRange({0, 2}, &model.savedList(id));
        model.resetting = true;
        model.unregisterCommand(id, 1);
        QCOMPARE(files.files[1].size(), std::size_t(4));

        // A command that outlives the reset, such as a pending copy, frees nothing of the next document.
        const int survivor = model.registerCommand(nullptr, 2);
        model.mainList.extractRange({0, 1}, model.savedList(survivor));
        model.reset();
        QVERIFY(model.savedList(survivor).isEmpty());
        model.appendFrames(1, 4);
        model.unregisterCommand(survivor, -1);
        QCOMPARE(files.files[1].size(), std::size_t(4));
    }
};

QTEST_GUILESS_MAIN(BlockListModelTest)
#include "BlockListModelTest.moc"

/*
 * Runs one user action after another on a single program window and checks what partial repainting
 * left on the screen. For each entry of kSteps the test performs the action, takes pictures until
 * they stop changing, asks for a full repaint and compares the two pictures pixel by pixel. The
 * steps share the window and its document and run in table order, so later ones build on what
 * earlier ones left behind: the undo needs the edit before it. The program pointer must be set
 * before the first slot runs, since steps and slots use it without a check.
 */
#include "support/TestProgram.h"

#include "commands/CommandIds.h"
#include "framework/ViewId.h"

#include <QScreen>

#include <functional>

namespace
{
TestProgram *program = nullptr;

struct Step {
    const char *name;
    std::function<void()> act;
};

/// Each place has another pitch.
void writeSweep(const QString &path)
{
    constexpr int kRate = 44100;
    std::vector<float> samples(10 * kRate);
    for (std::size_t i = 0; i < samples.size(); ++i) {
        const double seconds = double(i) / kRate;
        // The phase is 200 t + 15 t², so the pitch heard at time t is its derivative, 200 + 30 t:
        // 200 Hz at the start and 500 Hz after ten seconds.
        samples[i] = static_cast<float>(0.5 * std::sin(2 * M_PI * (200 + 15 * seconds) * seconds));
    }
    SF_INFO info{};
    info.samplerate = kRate;
    info.channels = 1;
    info.format = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
    SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_WRITE, &info);
    sf_write_float(file, samples.data(), sf_count_t(samples.size()));
    sf_close(file);
}

void waitWhilePlaying()
{
    // Leaves time for many small repaints, then stops, because a picture that goes on moving could
    // keep the loop in paintsAllThatChanged from ending.
    QTest::qWait(700);
    program->trigger(ID_TOOLS_STOPANALYZER);
}

/// What a user does after which only parts of the window are painted anew.
const std::vector<Step> kSteps = {
    {"mouse over spectrogram",
     [] {
         // Goes from (100, 150) to (280, 87) in ten moves. The waits let events run, so that the
         // window can paint in between and has old traces to remove.
         for (int i = 0; i < 10; ++i) {
             program->move(ViewId::Spectrogram, QPoint(100 + 20 * i, 150 - 7 * i));
             QTest::qWait(20);
         }
     }},
    {"mouse over spectrum", [] { program->move(ViewId::Spectrum, QPoint(60, 80)); }},
    {"mouse over waveform", [] { program->move(ViewId::Waveform, QPoint(321, 20)); }},
    {"mouse over time ruler", [] { program->move(ViewId::TimeRuler, QPoint(432, 20)); }},
    {"cursor", [] { program->click(ViewId::Waveform, QPoint(400, 20)); }},
    {"selection", [] { program->drag(ViewId::Spectrogram, QPoint(200, 90), QPoint(400, 90), Qt::ControlModifier); }},
    {"selection in waveform",
     [] { program->drag(ViewId::Waveform, QPoint(150, 20), QPoint(300, 20), Qt::ControlModifier); }},
    {"zoom",
     [] {
         for (int i = 0; i < 5; ++i)
             program->wheel(ViewId::Spectrogram, QPoint(300, 100), 1);
     }},
    {"scroll", [] { program->wheel(ViewId::Spectrogram, QPoint(300, 100), -1, Qt::ShiftModifier); }},
    {"frequency scale", [] { program->trigger(ID_TOOLBAR_SCALELINEAR); }},
    {"sliders", [] { program->trigger(ID_INSERTNOTESLIDER); }},
    {"mouse over slider",
     [] {
         // The first position needs time to be painted; otherwise there would be nothing to clean
         // up after the second move.
         program->move(ViewId::Spectrogram, QPoint(160, 100));
         QTest::qWait(50);
         program->move(ViewId::Spectrogram, QPoint(220, 140));
     }},
    {"filter", [] { program->trigger(ID_FILTER_ADD_FILTER); }},
    {"edit", [] { program->trigger(ID_EDIT_CLEAR); }},
    {"undo", [] { program->trigger(ID_EDIT_UNDO); }},
    {"no selection", [] { program->trigger(ID_TOOLS_CLEARSELECTION); }},
    {"playing",
     [] {
         program->trigger(ID_TOOLS_PLAY);
         waitWhilePlaying();
     }},
    {"another document",
     [] {
         program->trigger(ID_FILE_NEW);
         QTest::qWait(200);
     }},
    {"recording",
     [] {
         program->trigger(ID_TOOLS_STARTANALYZER);
         waitWhilePlaying();
     }},
};
} // namespace

/// A frame that repaints only what changed must look as if all had been painted.
class RepaintTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void paintsAllThatChanged_data();
    void paintsAllThatChanged();
    void cleanupTestCase();

private:
    // Takes the pixels from the screen instead of asking the window to draw itself, since a fresh
    // drawing would hide areas that were left stale.
    static QImage picture() { return program->host()->screen()->grabWindow(program->host()->winId()).toImage(); }

    QTemporaryDir m_folder;
};

void RepaintTest::initTestCase()
{
    const QString sound = m_folder.filePath("T.wav");
    writeSweep(sound);
    program->show();
    QVERIFY(program->window->openDocument(sound));
    QTRY_VERIFY(program->child(ViewId::Spectrogram));
}

void RepaintTest::paintsAllThatChanged_data()
{
    QTest::addColumn<int>("step");
    // A row carries only the index into kSteps, which also names the saved pictures.
    for (std::size_t i = 0; i < kSteps.size(); ++i)
        QTest::newRow(kSteps[i].name) << int(i);
}

void RepaintTest::paintsAllThatChanged()
{
    QFETCH(int, step);
    kSteps[std::size_t(step)].act();
    // The analysis paints as it goes on, and the handles of sliders stay for a second.
    QImage before;
    // Not valid until its first start, so the loop runs at least once, and the first picture
    // differs from the null image and starts it. Each change starts it again: with the last change
    // at 300 ms, the loop ends at about 1500 ms.
    QElapsedTimer unchanged;
    while (!unchanged.isValid() || unchanged.elapsed() < 1200) {
        const QImage now = picture();
        if (now != before)
            unchanged.start();
        before = now;
        QTest::qWait(50);
    }
    program->host()->requestRepaint();
    QTest::qWait(200);
    const QImage whole = picture();
    // Must come before the comparison, as QCOMPARE leaves the function when the pictures differ.
    // Step 3 gives 3-parts.png and 3-whole.png in the folder that the variable names.
    if (qEnvironmentVariableIsSet("TESSALINE_SAVE_PICTURES")) {
        const QString folder = qEnvironmentVariable("TESSALINE_SAVE_PICTURES");
        before.save(QStringLiteral("%1/%2-parts.png").arg(folder).arg(step));
        whole.save(QStringLiteral("%1/%2-whole.png").arg(folder).arg(step));
    }
    QCOMPARE(before, whole);
}

void RepaintTest::cleanupTestCase()
{
    program->engine.stop(true, true);
    for (int i = 0; i < program->engine.getFileSessionCount(); ++i)
        program->session().setClean();
    program->close();
}

int main(int argc, char *argv[])
{
    return runProgramTest<RepaintTest>(argc, argv, program);
}
#include "RepaintTest.moc"

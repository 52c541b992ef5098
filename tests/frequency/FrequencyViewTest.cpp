#include "frequency/TestFrequencyWindow.h"

#include "analysis/FreqViewModelInput.h"
#include "foundation/LinLogConverter.h"
#include "session/TimeRulerModel.h"
#include "analysis/FreqViewModelSpectrum.h"
#include "analysis/FreqViewModelSpectrogram.h"

#include <QSurfaceFormat>

class FrequencyViewTest : public QObject
{
    Q_OBJECT

private slots:
    void init();
    void cleanup() { m_window.reset(); }
    void showsToneWhereTheScaleSays();

private:
    std::unique_ptr<TestFrequencyWindow> m_window;
};

void FrequencyViewTest::init()
{
    m_window = std::make_unique<TestFrequencyWindow>();
    QVERIFY(m_window->start(440, 3));
}

void FrequencyViewTest::showsToneWhereTheScaleSays()
{
    m_window->savePicture("tone");
    qDebug() << m_window->session().getFreqViewModelSpectrum()->currentResult().pitch << m_window->session().getFreqViewModelSpectrogram()->store()->frontPitchCurve().pitch[300] << m_window->session().getSampleRate();
    const QRect view = m_window->spectrogram().deviceGeometry();
    const int expected = m_window->spectrogram().frequencyScale().valueToPixel(440);
    const auto brightestRow = [&] {
        const QImage picture = m_window->window.picture();
        int row = 0;
        int best = -1;
        for (int y = view.top(); y <= view.bottom(); ++y) {
            const int light = qGray(picture.pixel(view.left() + view.width() / 3, y));
            if (light > best) {
                best = light;
                row = y - view.top();
            }
        }
        return row;
    };
    QTRY_VERIFY2(std::abs(brightestRow() - expected) <= 2,
                 qPrintable(QString("row %1, expected %2").arg(brightestRow()).arg(expected)));
}

int main(int argc, char **argv)
{
    QSurfaceFormat format;
    format.setVersion(3, 3);
    format.setProfile(QSurfaceFormat::CoreProfile);
    format.setSamples(4);
    QSurfaceFormat::setDefaultFormat(format);
    QApplication application(argc, argv);
    qRegisterMetaType<FrameRange>("FrameRange");
    FrequencyViewTest test;
    return QTest::qExec(&test, argc, argv);
}
#include "FrequencyViewTest.moc"

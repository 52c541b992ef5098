#include "signal/AlignedVector.h"
#include "signal/Normalization.h"
#include "signal/PackedFFT.h"
#include "signal/SignalWindow.h"
#include "signal/VectorMath.h"

#include <QtTest>

#include <cmath>
#include <thread>

class SignalKitTest : public QObject
{
    Q_OBJECT

private slots:
    void transformsIntoPackedBins();
    void inverseMultipliesBySize();
    void acceptsAnyAddress();
    void transformsInSeveralThreads();
    void windows_data();
    void windows();
    void tonesContinueAcrossBuffers();
    void findsExtremesOfAnyLength();
    void scalesLogarithms();
    void normalizes();
};

namespace
{
constexpr double kTwoPi = 6.283185307179586;

AlignedVector<float> cosine(int size, int cycles)
{
    AlignedVector<float> samples(size);
    for (int i = 0; i < size; ++i)
        samples[i] = static_cast<float>(std::cos(kTwoPi * cycles * i / size));
    return samples;
}
} // namespace

void SignalKitTest::transformsIntoPackedBins()
{
    const PackedFFT fft(64);
    const AlignedVector<float> samples = cosine(64, 5);
    AlignedVector<float> spectrum(fft.spectrumSize());
    fft.forward(samples.data(), spectrum.data());
    for (int i = 0; i < 66; ++i)
        QVERIFY(std::abs(spectrum[i] - (i == 10 ? 32.0f : 0.0f)) < 1e-4f);
}

void SignalKitTest::inverseMultipliesBySize()
{
    const PackedFFT fft(1024);
    const AlignedVector<float> samples = cosine(1024, 3);
    AlignedVector<float> spectrum(fft.spectrumSize()), back(1024);
    fft.forward(samples.data(), spectrum.data());
    const AlignedVector<float> before = spectrum;
    fft.inverse(spectrum.data(), back.data());
    QCOMPARE(spectrum, before);
    for (int i = 0; i < 1024; ++i)
        QVERIFY(std::abs(back[i] / 1024 - samples[i]) < 1e-6f);
}

void SignalKitTest::acceptsAnyAddress()
{
    const PackedFFT fft(256);
    AlignedVector<float> samples = cosine(256, 7);
    samples.insert(samples.begin(), 0.0f);
    AlignedVector<float> spectrum(fft.spectrumSize() + 1);
    fft.forward(samples.data() + 1, spectrum.data() + 1);
    QVERIFY(std::abs(spectrum[1 + 14] - 128.0f) < 1e-3f);
}

void SignalKitTest::transformsInSeveralThreads()
{
    std::atomic<int> failures{0};
    std::vector<std::thread> threads;
    for (int t = 0; t < 4; ++t) {
        threads.emplace_back([&failures, t] {
            for (int size = 16; size <= 4096; size *= 2) {
                const PackedFFT fft(size);
                const AlignedVector<float> samples = cosine(size, t + 1);
                AlignedVector<float> spectrum(fft.spectrumSize());
                fft.forward(samples.data(), spectrum.data());
                failures += std::abs(spectrum[2 * (t + 1)] * 2 / size - 1.0f) > 1e-4f;
            }
        });
    }
    for (std::thread &thread : threads)
        thread.join();
    QCOMPARE(failures.load(), 0);
}

void SignalKitTest::windows_data()
{
    QTest::addColumn<int>("window");
    QTest::addColumn<double>("edge");
    QTest::addColumn<double>("quarter");
    QTest::addColumn<double>("middle");
    // With 9 points x is pi/2 at index 2. Blackman: a = -0.5 / (1 + cos(pi/4)) = -0.292893.
    QTest::newRow("rectangle") << 0 << 1.0 << 1.0 << 1.0;
    QTest::newRow("Hamming") << 1 << 0.08 << 0.54 << 1.0;
    QTest::newRow("Hann") << 2 << 0.0 << 0.5 << 1.0;
    QTest::newRow("Blackman") << 3 << 0.0 << 0.207107 << 1.0;
    QTest::newRow("Nuttall") << 4 << 0.0 << 0.211536 << 1.0;
    QTest::newRow("Bartlett") << 5 << 0.0 << 0.5 << 1.0;
    QTest::newRow("Blackman-Nuttall") << 6 << 0.0003628 << 0.2269824 << 1.0;
    QTest::newRow("unknown") << 7 << 1.0 << 1.0 << 1.0;
}

void SignalKitTest::windows()
{
    QFETCH(int, window);
    QFETCH(double, edge);
    QFETCH(double, quarter);
    QFETCH(double, middle);
    std::vector<double> samples(9, 2.0);
    applyWindow(static_cast<SignalWindow>(window), samples.data(), 9);
    QVERIFY(std::abs(samples[0] / 2 - edge) < 1e-6);
    QVERIFY(std::abs(samples[2] / 2 - quarter) < 1e-6);
    QVERIFY(std::abs(samples[4] / 2 - middle) < 1e-6);
    QVERIFY(std::abs(samples[8] - samples[0]) < 1e-12);

    for (int count = 1; count <= 3; ++count) {
        std::vector<float> few(3, 1.0f);
        applyWindow(static_cast<SignalWindow>(window), few.data(), count);
        QVERIFY(std::isfinite(few[0] + few[1] + few[2]));
    }
}

void SignalKitTest::tonesContinueAcrossBuffers()
{
    double phase = 0.0;
    std::vector<float> samples(1000);
    vectormath::tone(samples.data(), 333, 0.9, 0.01, phase);
    vectormath::tone(samples.data() + 333, 667, 0.9, 0.01, phase);
    for (int i = 0; i < 1000; ++i)
        QVERIFY(std::abs(samples[i] - 0.9 * std::cos(kTwoPi * 0.01 * i)) < 1e-6);
}

void SignalKitTest::findsExtremesOfAnyLength()
{
    std::vector<float> samples(53, 1.0f);
    for (int count = 1; count <= 53; ++count) {
        for (int at : {0, count / 2, count - 1}) {
            samples[at] = -3.0f;
            QCOMPARE(vectormath::findExtremes(samples.data(), count).min, -3.0f);
            samples[at] = 4.0f;
            QCOMPARE(vectormath::findExtremes(samples.data(), count).max, 4.0f);
            samples[at] = 1.0f;
        }
    }
    QCOMPARE(vectormath::findExtremes(samples.data(), 0).max, 0.0f);
}

void SignalKitTest::scalesLogarithms()
{
    float values[] = {0.0f, 1.0f, std::exp(2.0f)};
    vectormath::scaledLog(values, values, 3, std::exp(-5.0f), 10.0f, 1.0f);
    QVERIFY(std::abs(values[0] + 49.0f) < 1e-4f);
    QCOMPARE(values[1], 1.0f);
    QVERIFY(std::abs(values[2] - 21.0f) < 1e-4f);
}

void SignalKitTest::normalizes()
{
    using Samples = std::vector<float>;
    Samples rising{2, 4, 6}, constant{5, 5, 5}, target(3);
    normalizeToSignedRange(rising.data(), target.data(), 3);
    QCOMPARE(target, (Samples{-1, 0, 1}));
    normalizeToSignedRange(constant.data(), target.data(), 3);
    QCOMPARE(target, (Samples{-1, -1, -1}));
    int maxIndex = -1, minIndex = -1;
    normalizeToUnitRange(rising.data(), 3, maxIndex, minIndex);
    QCOMPARE(rising, (Samples{0, 0.5, 1}));
    QCOMPARE(maxIndex, 2);
    QCOMPARE(minIndex, 0);
    normalizeToUnitRange(constant.data(), 3);
    QCOMPARE(constant, (Samples{0, 0, 0}));

    std::vector<double> loud{0.5, -2.0}, silent{0.0, 0.0};
    normalizeToPeak(loud.data(), 2, 1.0);
    QCOMPARE(loud, (std::vector<double>{0.25, -1.0}));
    normalizeToPeak(silent.data(), 2, 1.0);
    QCOMPARE(silent, (std::vector<double>{0.0, 0.0}));
}

QTEST_APPLESS_MAIN(SignalKitTest)
#include "SignalKitTest.moc"

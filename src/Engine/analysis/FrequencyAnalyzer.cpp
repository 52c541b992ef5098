#include "analysis/FrequencyAnalyzer.h"

#include "foundation/Logger.h"
#include "signal/SignalWindow.h"
#include "signal/VectorMath.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <iostream>
#include <numeric>
#include <thread>

namespace
{

int powerOfTwoAtMost(int points)
{
    int size = 16;
    while (size <= points / 2)
        size *= 2;
    return size;
}

} // namespace

void FrequencyAnalyzer::init(int points, int framesPerBuffer, int type, double rate, double dbOffset)
{
    points = powerOfTwoAtMost(points);
    m_sampleRate = rate;
    m_windowLength = std::min(framesPerBuffer, points);
    setup(points, rate);
    setWindowType(type);
    m_fft.init(points, rate);
    if (dbOffset != 0.0)
        m_fft.setCalibrationDb(dbOffset);
    else
        calibrate();
    logPrintf(Logger::Message, "Initializing FrequencyAnalyzer to %.1f Hz, %i Points, %i Frames/Buffer", rate, points,
              framesPerBuffer);
}

void FrequencyAnalyzer::setWindowType(int type)
{
    m_windowType = type;
    m_window.resize(m_windowLength);
    fillWindow(type, m_window);
}

void FrequencyAnalyzer::fillWindow(int type, std::vector<float> &window)
{
    std::fill(window.begin(), window.end(), 1.0f);
    applyWindow(static_cast<SignalWindow>(type), window.data(), static_cast<int>(window.size()));
}

void FrequencyAnalyzer::analyzeColumn(const float *samples, float *column, const BinColumnMap &map, double *, float)
{
    computeColumn(samples, column, map);
}

void FrequencyAnalyzer::computeColumn(const float *samples, float *column, const BinColumnMap &map)
{
    prepareFrame(samples);
    m_fft.colourColumns(column, map);
}

void FrequencyAnalyzer::computeDbColumn(const float *samples, float *column, const BinColumnMap &map)
{
    prepareFrame(samples);
    m_fft.dbColumns(column, map);
}

void FrequencyAnalyzer::computeDbSpectrum(const float *samples, float *out)
{
    computePowerInPlace(samples);
    vectormath::scaledLog(m_fft.output(), out, binCount, FLT_MIN, static_cast<float>(kDbPerNaturalLog),
                          static_cast<float>(calibrationDb()));
}

void FrequencyAnalyzer::computePowerSpectrum(const float *samples, float *out)
{
    computePowerInPlace(samples);
    std::copy_n(m_fft.output(), binCount, out);
}

void FrequencyAnalyzer::computePowerInPlace(const float *samples)
{
    prepareFrame(samples);
    m_fft.computePower();
}

void FrequencyAnalyzer::powerToDb(double *values) const
{
    vectormath::scaledLog<double>(values, values, binCount, FLT_MIN, kDbPerNaturalLog, calibrationDb());
}

void FrequencyAnalyzer::computeMagnitudes(const float *frame, float *out, bool magnitudes)
{
    m_fft.transform(frame, out, binCount, magnitudes);
}

void FrequencyAnalyzer::clearBuffers()
{
    m_fft.clearInput();
    m_fft.clearOutput();
}

/// Samples after the window stay the zeros they were made with.
void FrequencyAnalyzer::prepareFrame(const float *samples)
{
    vectormath::multiplyInto(m_window.data(), samples, m_fft.input(), m_windowLength);
}

/// The offset that makes the loudest of a few full-scale tones read 0 dB. Each tone lies a little off the centre of
/// its bin, so several are tried.
void FrequencyAnalyzer::calibrate()
{
    constexpr int kSteps = 12;
    constexpr int kFirstStep = 2;
    const auto lowest = static_cast<float>(binFrequencies[1]);
    const auto highest = static_cast<float>(binFrequencies.back());
    float peak = 0.0f;
    for (int step = kFirstStep; step < kSteps; ++step) {
        const auto frequency = static_cast<float>(
            lowest * std::pow(static_cast<double>(highest) / lowest, static_cast<double>(step) / kSteps));
        if (frequency >= 50.0f && frequency <= 5000.0f)
            peak = std::max(peak, measureToneLevel(frequency));
    }
    // Tiny transforms at high rates have no bin in that range: the sum of the window gives the same level.
    if (peak <= 0.0f)
        peak = std::accumulate(m_window.begin(), m_window.end(), 0.0f) / 2;
    if (peak > 0.0f)
        m_fft.setCalibrationFromPeak(peak);
}

float FrequencyAnalyzer::measureToneLevel(float frequency)
{
    double phase = 0.0;
    vectormath::tone(m_fft.input(), m_windowLength, 1.0, frequency / m_sampleRate, phase);
    computePowerInPlace(m_fft.input());
    return std::sqrt(*std::max_element(m_fft.output(), m_fft.output() + binCount));
}

void FrequencyAnalyzer::adoptSettings(const FrequencyAnalyzer &other)
{
    if (m_sampleRate == other.m_sampleRate && m_windowLength == other.m_windowLength && points() == other.points() &&
        m_windowType == other.m_windowType && calibrationDb() == other.calibrationDb())
        return;
    {
        static std::mutex consoleMutex;
        static int instances = 0;
        const std::lock_guard<std::mutex> lock(consoleMutex);
        std::cout << "initializing FrequencyAnalyzer instance " << ++instances << " in thread "
                  << std::this_thread::get_id() << std::endl;
    }
    init(other.points(), other.m_windowLength, other.m_windowType, other.m_sampleRate, other.calibrationDb());
}

/*
 * Turns windowed frames into power spectra, dB columns or colour positions. `computePower`
 * transforms the input buffer and squares in place; `columns` builds on it, resampling through the
 * map and then taking logarithms. The level view reads the same output buffer, so each transform
 * changes what it sees.
 */
#include "signal/RealFFT.h"

#include "signal/BinColumnMap.h"
#include "signal/VectorMath.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

void RealFFT::init(int size, double sampleRate)
{
    m_fft = PackedFFT(size);
    m_input.assign(size, 0.0f);
    m_output.assign(m_fft.spectrumSize(), 0.0f);
    // The view gets a raw pointer, so it must be set after the buffer has its final storage.
    m_levels.setSpectrum(size, m_output.data(), sampleRate);
    setCalibrationDb(0.0);
}

void RealFFT::release()
{
    m_fft = PackedFFT();
    m_input = {};
    m_output = {};
    m_levels.setSpectrum(0, nullptr, 1.0);
}

void RealFFT::computePower()
{
    const int bins = size() / 2;
    float *power = m_output.data();
    m_fft.forward(m_input.data(), power);
    // Works in place: the packed pairs shrink to one value per bin, and the bin at half the sample
    // rate is left out.
    vectormath::power(power, power, bins);
    for (int bin = 0; bin < bins; ++bin)
        power[bin] = std::max(power[bin], FLT_MIN);
}

void RealFFT::transform(const float *frame, float *out, int bins, bool magnitudes)
{
    // Overwrites the output buffer, so power computed earlier is gone.
    m_fft.forward(frame, m_output.data());
    if (magnitudes)
        vectormath::magnitude(m_output.data(), out, bins);
    else
        std::copy_n(m_output.data(), 2 * bins, out);
}

void RealFFT::dbColumns(float *column, const BinColumnMap &map)
{
    columns(column, map, static_cast<float>(kDbPerNaturalLog), static_cast<float>(m_calibrationDb));
}

void RealFFT::columns(float *column, const BinColumnMap &map, float scale, float offset)
{
    computePower();
    const int count = map.resample(m_output.data(), column);
    // Logarithms come after resampling, once per sample instead of per bin, and before the edges,
    // which are thus extrapolated on the final scale.
    vectormath::scaledLog(column, column, count, FLT_MIN, scale, offset);
    map.extrapolateEdges(column);
}

void RealFFT::setColorMapRange(double topDb, double rangeDb)
{
    m_colourScale = static_cast<float>(kDbPerNaturalLog / rangeDb);
    // The top level maps to 1 and the level rangeDb below it to 0. With top 0, range 60 and no
    // calibration the offset is 1, and -60 dB gives -1 + 1 = 0. The calibration is taken in here,
    // so a later change needs another call.
    m_colourOffset = static_cast<float>((m_calibrationDb - (topDb - rangeDb / 2)) / rangeDb + 0.5);
}

void RealFFT::setCalibrationDb(double db)
{
    m_calibrationDb = db;
    m_levels.setDbOffset(static_cast<float>(db));
}

void RealFFT::setCalibrationFromPeak(float peak)
{
    // A peak of 512 gives about -54.2 dB, which cancels the level of its power.
    setCalibrationDb(20.0 * std::log10(1.0 / peak));
}

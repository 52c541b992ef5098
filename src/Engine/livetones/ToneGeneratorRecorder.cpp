/*
 * Turns the blocks that a player reports into recorded data. startRecording() takes over the
 * channels and sample type of the client's format, onBufferPlayed() lets through only blocks of
 * the chosen player while recording is on, and deliver() converts them and hands them to the
 * client. The state that these share is guarded by m_lock, because blocks may come from another
 * thread than the calls that start and stop.
 */
#include "livetones/ToneGeneratorRecorder.h"

#include "devices/AudioStreamFormat.h"
#include "devices/DeviceOptionsManager.h"
#include "foundation/Logger.h"
#include "recording/RecorderClient.h"
#include "system/UserNotice.h"

#include <QCoreApplication>

#include <algorithm>
#include <array>
#include <cmath>
#include <type_traits>

namespace
{
// Bounds the array on the stack in deliver(); longer blocks are handed on in several pieces.
constexpr int kPieceFrames = 512;

template <typename Sample>
Sample toSample(float value)
{
    // Floats pass unchanged, even beyond 1. Shorts are scaled and limited: 0.5 becomes 16384, -1
    // becomes -32768, and 1 becomes 32767 because 32768 does not fit.
    if constexpr (std::is_same_v<Sample, float>)
        return value;
    else
        return static_cast<Sample>(std::lrint(std::clamp(value * 32768.0f, -32768.0f, 32767.0f)));
}
} // namespace

ToneGeneratorRecorder::ToneGeneratorRecorder(DeviceOptionsManager &deviceOptions)
    : m_deviceOptions(deviceOptions)
{
}

bool ToneGeneratorRecorder::isFormatSupported(const ProbeFormat &format)
{
    // Only the rate matters: deliver() adapts channels and sample type but does not resample.
    return format.sampleRate == m_deviceOptions.waveGeneratorSamplingRate2;
}

bool ToneGeneratorRecorder::startRecording()
{
    // Needs a client that already has a recording format.
    const AudioStreamFormat format = *client()->getRecordingFormat();
    const int playedRate = m_deviceOptions.waveGeneratorSamplingRate2;
    if (format.sampleRate != playedRate) {
        // Quiet mode suppresses just the notice; the start is refused all the same.
        if (!isQuiet())
            notifyUser(QCoreApplication::translate("AppEngine",
                                                   "The tone generator plays with %1 Hz and cannot be recorded into a "
                                                   "sound with %2 Hz. Choose the same sample rate in the options, or "
                                                   "record into a new document.")
                           .arg(playedRate)
                           .arg(format.sampleRate));
        return false;
    }
    if (!isQuiet())
        logPrintf(Logger::Message, "starting recording on '%s' with %i Hz, sampleformat %lu, %i channels, latency %.3f",
                  m_deviceOptions.getInputDeviceName().toUtf8().constData(), format.sampleRate,
                  format.getPortAudioSampleFormat(), format.getStreamChannelCount(),
                  m_deviceOptions.inputLatencyOSX / 1000.0);
    // Locked only now, after notice and log. The three values change together, so no block is
    // converted with half of a new format.
    const std::lock_guard<std::mutex> locker(m_lock);
    m_channels = format.getStreamChannelCount();
    // Every other bit depth is delivered as float.
    m_writesShorts = format.bitDepthType == BitDepth::Int16;
    m_isRecording = true;
    return true;
}

void ToneGeneratorRecorder::stop(bool restart)
{
    // A restart takes over the format again without switching recording off in between. It comes
    // before the lock because startRecording() locks the same mutex, which is not recursive.
    if (restart) {
        startRecording();
        return;
    }
    const std::lock_guard<std::mutex> locker(m_lock);
    m_isRecording = false;
}

void ToneGeneratorRecorder::setSourcePlayer(PlayerBase *player)
{
    const std::lock_guard<std::mutex> locker(m_lock);
    m_source = player;
}

void ToneGeneratorRecorder::onBufferPlayed(PlayerBase *player, const float *buffer, int sampleCount, int frameCount)
{
    const std::lock_guard<std::mutex> locker(m_lock);
    // The test of the frame count also protects the division below.
    if (!m_isRecording || !client() || player != m_source || frameCount <= 0)
        return;
    // The samples are interleaved: 1024 samples in 512 frames make 2 channels.
    const int playedChannels = sampleCount / frameCount;
    if (m_writesShorts)
        deliver<short>(buffer, playedChannels, frameCount);
    else
        deliver<float>(buffer, playedChannels, frameCount);
}

template <typename Sample>
void ToneGeneratorRecorder::deliver(const float *buffer, int playedChannels, int frameCount)
{
    std::array<Sample, 2 * kPieceFrames> samples;
    while (frameCount > 0) {
        const int frames = std::min(frameCount, kPieceFrames);
        std::size_t count = 0;
        for (int i = 0; i < frames; ++i, buffer += playedChannels) {
            const float left = buffer[0];
            // First and last channel serve as left and right. With one played channel both are the
            // same sample, so mono comes through at full level.
            const float right = buffer[playedChannels - 1];
            if (m_channels == 1) {
                samples[count++] = toSample<Sample>((left + right) * 0.5f);
            } else {
                samples[count++] = toSample<Sample>(left);
                samples[count++] = toSample<Sample>(right);
            }
        }
        // The size is in bytes: 512 stereo frames of shorts are 2048. The lock is held during this
        // call, so the client must not call stop() or setSourcePlayer() from it.
        client()->onRecordedData(samples.data(), static_cast<unsigned>(count * sizeof(Sample)));
        frameCount -= frames;
    }
}

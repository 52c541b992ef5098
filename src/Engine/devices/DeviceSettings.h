#pragma once

#include <QString>

#include <string>

/// The user's choice of devices and the settings of recording and playback, as they are stored. Devices are known
/// by name, and those of equal names by their DeviceInfo::deviceUid. std::string texts are UTF-8.
struct DeviceSettings {
    int audioAPI = 1; ///< DeviceOptionsManager::AudioApi
    bool enableWASAPI = false;
    QString inputDevice;
    std::string inputDeviceUid;
    int inputSamplingRate2 = 44100;
    int inputBitDepthType = 0;   ///< BitDepth::Type
    int inputChannelFormat3 = 0; ///< ChannelFormat::Type
    int inputBuffers = 4;        ///< kept for older releases
    int inputLatencyOSX = 17;    ///< ms
    QString outputDevice;
    std::string outputDeviceUid;
    int outputLatency = 100; ///< ms
    QString signalOutDevice;
    std::string midiOutDevice3;
    std::string midiInDevice;
    int midiOutInstrument = 0;     ///< General MIDI program; negative: sine tones
    int tonePlayerInstrument = 92; ///< the same for the overtone sliders
    int waveGeneratorSamplingRate2 = 44100;
    int waveGeneratorLatency = 80;   ///< ms
    int midiVelocity = 100;          ///< 0..127
    float playbackVolume = 1.0f;     ///< 0..1
    std::string recordingTempFolder; ///< ends in "/"
};

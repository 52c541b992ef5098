#pragma once

#include "devices/DeviceInfo.h"
#include "devices/DeviceOptionsManagerBase.h"
#include "devices/DeviceSettings.h"
#include "xml/LoadableFromXML.h"

#include <QString>

#include <string>
#include <vector>

class InputFormatProbe;

/// Channels of a document in that format; one side of a stereo input counts as one.
int channelCountForChannelFormat(int format);
bool channelFormatMatchesStereo(int format, bool stereo);

/// The audio and MIDI devices of the machine and the settings that choose among them. Devices are found again by name
/// after every enumeration. std::string texts are UTF-8. GUI thread only.
class DeviceOptionsManager : public LoadableFromXML, public DeviceOptionsManagerBase, public DeviceSettings
{
public:
    using DeviceList = ::DeviceList;

    enum AudioApi { kPortAudio = 0, kRtAudio = 1, kQt = 2 };

    DeviceOptionsManager();
    /// Copies settings, names, positions and MIDI lists; the audio devices are left out.
    DeviceOptionsManager(const DeviceOptionsManager &other);
    DeviceOptionsManager &operator=(const DeviceOptionsManager &) = delete;

    // Positions of the chosen entries. The setters below keep them and the names together.
    int inputDeviceIndex = 0;
    int outputDeviceIndex = 0;
    int signalOutDeviceIndex = 0;
    int midiOutDeviceIndex = 0; ///< 0 none, 1 synthesizer, from 2 on the MIDI ports
    int midiInDeviceIndex = 0;  ///< 0 none, from 1 on the MIDI ports

    // What can be chosen.
    DeviceList inputDevices; ///< the last one is the tone generator
    DeviceList outputDevices;
    std::vector<std::string> midiOutDeviceNames;
    std::vector<std::string> midiInDeviceNames;
    std::vector<int> inputSampleRates;
    std::vector<int> inputChannelFormats;
    std::vector<int> inputBitDepthTypes;

    bool isToneGeneratorInput() const override;
    int getInputChannelFormat() const override { return inputChannelFormat3; }
    int getInputBitDepthType() const override { return inputBitDepthType; }
    /// The tone generator has its own.
    int getInputSampleRate() const override;
    int getInputChannelCount() const override { return channelCountForChannelFormat(inputChannelFormat3); }
    const DeviceInfo *getInputDevice() const override;
    const DeviceInfo *getOutputDevice() const override;
    int getOutputDeviceCount() const override { return static_cast<int>(outputDevices.size()); }
    int getOutputPortAudioIndex(int *hostApiType, int choice) const override;

    /// An invalid position chooses nothing: the name becomes empty.
    void selectInputDevice(int index);
    int getInputDeviceIndex() const { return getInputDevice() ? inputDeviceIndex : -1; }
    QString getInputDeviceName() const;
    QString getOutputDeviceName() const;
    /// -1 when the chosen input is none of PortAudio's.
    int getInputPortAudioIndex() const;
    /// -1 when the list has no tone generator.
    int findToneGeneratorInput() const;
    /// The names of entries that are no device of the machine, and a choice of them, follow the language.
    void retranslateDevices();
    bool isInputFormatSupported() const { return true; }
    /// These four need a valid position.
    void setOutputDevice(int index);
    void setSignalOutDevice(int index);
    void setMidiOutDevice(int index);
    void setMidiInDevice(int index);
    void reselectMidiOutDevice();
    void reselectMidiInDevice();
    void setMidiOutInstrument(int program) { midiOutInstrument = program; }
    void setTonePlayerInstrument(int program) { tonePlayerInstrument = program; }
    void setAudioApi(int api) { audioAPI = api; }
    void setEnableWasapi(bool enable) { enableWASAPI = enable; }
    QString getAudioApiName() const;

    /// Asks the recorder which formats the chosen input takes. The recorder must be stopped.
    void buildInputFormatLists(InputFormatProbe &recorder);
    /// Changes rate and channel format when the input refuses them.
    void negotiateInputFormat(InputFormatProbe &recorder);
    int getInputSampleRateIndex() const;
    int getInputBitDepthIndex() const;
    int getInputChannelFormatIndex() const;
    void setInputSampleRateByIndex(int index);

    /// Rates of the tone generator and of recordings.
    static const std::vector<int> &candidateSampleRates();
    void setWaveGeneratorSampleRateByIndex(int index);
    int getWaveGeneratorSampleRateIndex() const;
    static void getChannelFormatChoices(int channelCount, int current, std::vector<int> &choices, int &index);

    float getMidiVelocityFactor() const { return static_cast<float>(midiVelocity) / 127.0f; }
    /// Linear gain of the playback volume.
    float getPlaybackGain() const;

    /// Where recordings may keep their files: in the user's folder, then in the system's, which stands in for it. They
    /// end in "/" and are made, readable by this user only.
    std::vector<std::string> getRecordingTempFolders() const;
    /// The first of them that can be written to and isn't full.
    std::string getRecordingTempFolder() const;
    void setRecordingTempFolder(const char *path);

    /// Whether loading the settings lists the devices. Otherwise only names are known until takeDevices.
    bool enumeratesWhenLoaded = true;
    /// Moves the lists of another object here and finds the chosen devices in them by name.
    void takeDevices(DeviceOptionsManager &other);
    /// Lists all devices again and finds the chosen ones by name. PortAudio sees new devices only after a
    /// restart; no stream may be open then.
    void enumerateDevices(bool restartPortAudio);
    void enumeratePortAudioInputs();
    void enumeratePortAudioOutputs();
    void enumerateRtAudioDevices(int api, bool inputs, bool outputs);
    void enumerateMidiDevices();
    void enumerateMidiOutputs();
    void enumerateMidiInputs();
    /// The toolkit's own list in place of the others.
    void enumerateQtDevices();
    /// Once at the start: all devices, and in one line what the machine lacks.
    void logDeviceList() const;
    /// Whether MIDI ports came or went since the last enumeration.
    bool haveMidiDevicesChanged() const;
    bool deviceCountsDiffer(const DeviceOptionsManager &other) const;
    /// Returns the digest in device order and stores the one that ignores the order.
    static std::string getDeviceListFingerprint(std::string &sortedDigest);
    static void ensurePortAudio(bool restart);

    std::string elementName() const override { return "DeviceOptions"; }
    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;

private:
    void appendToneGeneratorInput();
    void logMissingDevices() const;
    void reselectDevices();
    void reselectInput();
    void reselectOutput();
    void reselectSignalOut();
};

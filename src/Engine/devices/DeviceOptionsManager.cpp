/*
 * Ties the user's choice of devices and formats to lists that change whenever devices come and go.
 * The stored names and uids are the lasting choice; the indices are derived from them by the
 * reselect methods, which therefore have to run after a list or a name has changed. Loading reads
 * the settings, corrects them, lists the devices if wanted and reselects last. The format methods
 * ask a probe what the input accepts, and the folder methods pick a place for recordings.
 */
#include "devices/DeviceOptionsManager.h"

#include "devices/AudioStreamFormat.h"
#include "devices/DeviceNames.h"
#include "devices/InputFormatProbe.h"
#include "foundation/Files.h"
#include "foundation/Paths.h"
#include "soundservers/PulseServer.h"
#include "soundservers/RtMidiClients.h"
#include "system/PrivateFolder.h"

#include <QFileInfo>

#include <algorithm>
#include <cmath>

namespace
{
constexpr int kDefaultSampleRate = 44100;
constexpr int kAudioApiCount = 3;
constexpr int kBitDepthTypeCount = 3;
constexpr int kChannelFormatCount = 6;
constexpr int kSynthesizerPosition = 1;
/// Five minutes of the largest format.
constexpr std::uint64_t kSmallestRoom = 120'000'000;

// Gives the first match. A fallback of -1 lets the caller tell a missing value from one at
// position 0.
template <typename List, typename Value>
int positionOf(const List &list, const Value &value, int fallback = 0)
{
    const auto found = std::find(list.begin(), list.end(), value);
    return found != list.end() ? static_cast<int>(found - list.begin()) : fallback;
}

/// The first input that is the tone generator, or that is not; -1 when there is none.
int firstInput(const DeviceOptionsManager::DeviceList &devices, bool isToneGenerator)
{
    const auto found = std::find_if(devices.begin(), devices.end(), [isToneGenerator](const auto &device) {
        return (device->hostApiType == DeviceInfo::kToneGeneratorType) == isToneGenerator;
    });
    return found != devices.end() ? static_cast<int>(found - devices.begin()) : -1;
}

// Every index goes through this check, so -1 or a position left over from a longer list yields
// null instead of reading past the end.
const DeviceInfo *deviceAt(const DeviceOptionsManager::DeviceList &devices, int index)
{
    return index >= 0 && index < static_cast<int>(devices.size()) ? devices[static_cast<std::size_t>(index)].get()
                                                                  : nullptr;
}

// Only the candidate rates pass: 48000 stays, 96000 becomes 44100.
int candidateOrDefault(int sampleRate)
{
    const std::vector<int> &rates = DeviceOptionsManager::candidateSampleRates();
    return std::find(rates.begin(), rates.end(), sampleRate) != rates.end() ? sampleRate : kDefaultSampleRate;
}

int rateAt(const std::vector<int> &rates, int index)
{
    return index >= 0 && index < static_cast<int>(rates.size()) ? rates[static_cast<std::size_t>(index)]
                                                                : kDefaultSampleRate;
}

bool isWritable(const std::string &folder)
{
    return QFileInfo(QString::fromStdString(folder)).isWritable();
}

// Five minutes at 48000 Hz with two channels of four bytes are 300 * 48000 * 8 = 115,200,000
// bytes, just under the limit.
bool hasRoomForTake(const std::string &folder)
{
    std::uint64_t free = 0;
    return isWritable(folder) && freeDiskSpace(folder.c_str(), free) && free >= kSmallestRoom;
}

/// MIDI ports are found again although their numbers changed. The name of a missing one stays for its return.
void reselectMidi(const std::vector<std::string> &names, std::string &chosen, int &index, int fallback)
{
    const std::string baseName = midiPortBaseName(chosen);
    const auto found = std::find_if(names.begin(), names.end(), [&baseName](const std::string &name) {
        return midiPortBaseName(name) == baseName;
    });
    // An exact match has precedence. Only when the chosen name is not in the list does a port with
    // the same base name replace it; without such a port the name is kept and the index becomes
    // the fallback.
    if (found != names.end() && positionOf(names, chosen, -1) < 0)
        chosen = *found;
    index = positionOf(names, chosen, fallback);
}
} // namespace

DeviceOptionsManager::DeviceOptionsManager()
{
    recordingTempFolder = lastingTempFolderPath();
}

// The device lists hold unique pointers and start empty here. The copied audio indices point at
// nothing until the lists are filled, and the getters return null meanwhile. enumeratesWhenLoaded
// starts as true again, whatever the other object had.
DeviceOptionsManager::DeviceOptionsManager(const DeviceOptionsManager &other)
    : LoadableFromXML(other)
    , DeviceOptionsManagerBase(other)
    , DeviceSettings(other)
    , inputDeviceIndex(other.inputDeviceIndex)
    , outputDeviceIndex(other.outputDeviceIndex)
    , signalOutDeviceIndex(other.signalOutDeviceIndex)
    , midiOutDeviceIndex(other.midiOutDeviceIndex)
    , midiInDeviceIndex(other.midiInDeviceIndex)
    , midiOutDeviceNames(other.midiOutDeviceNames)
    , midiInDeviceNames(other.midiInDeviceNames)
    , inputSampleRates(other.inputSampleRates)
    , inputChannelFormats(other.inputChannelFormats)
    , inputBitDepthTypes(other.inputBitDepthTypes)
{
}

// False also when there is no input at all, in which case getInputSampleRate gives the recording
// rate.
bool DeviceOptionsManager::isToneGeneratorInput() const
{
    const DeviceInfo *device = getInputDevice();
    return device && device->hostApiType == DeviceInfo::kToneGeneratorType;
}

int DeviceOptionsManager::getInputSampleRate() const
{
    return isToneGeneratorInput() ? waveGeneratorSamplingRate2 : inputSamplingRate2;
}

const DeviceInfo *DeviceOptionsManager::getInputDevice() const
{
    return deviceAt(inputDevices, inputDeviceIndex);
}

const DeviceInfo *DeviceOptionsManager::getOutputDevice() const
{
    return deviceAt(outputDevices, outputDeviceIndex);
}

// A choice of 1 means the signal output, anything else the normal one. When the result is -1,
// because the position is invalid or the device is not PortAudio's, hostApiType is left unwritten.
int DeviceOptionsManager::getOutputPortAudioIndex(int *hostApiType, int choice) const
{
    const DeviceInfo *device = deviceAt(outputDevices, choice == 1 ? signalOutDeviceIndex : outputDeviceIndex);
    const auto *portAudioDevice = dynamic_cast<const DeviceInfoPortAudio *>(device);
    if (!portAudioDevice)
        return -1;
    *hostApiType = portAudioDevice->hostApiType;
    return portAudioDevice->portAudioIndex;
}

void DeviceOptionsManager::selectInputDevice(int index)
{
    const DeviceInfo *device = deviceAt(inputDevices, index);
    inputDevice = device ? device->plainName() : QString();
    inputDeviceUid = device ? device->deviceUid : std::string();
    // The index is taken as given: two entries without a uid can share a plain name, and a search
    // would find the first. An invalid index has emptied name and uid above, so reselectInput then
    // works as if nothing had been chosen.
    if (device)
        inputDeviceIndex = index;
    else
        reselectInput();
}

QString DeviceOptionsManager::getInputDeviceName() const
{
    const DeviceInfo *device = getInputDevice();
    return device ? device->name : QString();
}

QString DeviceOptionsManager::getOutputDeviceName() const
{
    const DeviceInfo *device = getOutputDevice();
    return device ? device->name : QString();
}

int DeviceOptionsManager::getInputPortAudioIndex() const
{
    const auto *device = dynamic_cast<const DeviceInfoPortAudio *>(getInputDevice());
    // The tone generator may be a DeviceInfoPortAudio too, so the cast alone doesn't rule it out,
    // and its portAudioIndex must not pass for a real device.
    return device && device->hostApiType != DeviceInfo::kToneGeneratorType ? device->portAudioIndex : -1;
}

int DeviceOptionsManager::findToneGeneratorInput() const
{
    return firstInput(inputDevices, true);
}

void DeviceOptionsManager::setOutputDevice(int index)
{
    // An invalid index changes nothing, unlike in selectInputDevice.
    if (const DeviceInfo *device = deviceAt(outputDevices, index)) {
        outputDevice = device->plainName();
        outputDeviceUid = device->deviceUid;
        reselectOutput();
    }
}

void DeviceOptionsManager::setSignalOutDevice(int index)
{
    if (const DeviceInfo *device = deviceAt(outputDevices, index)) {
        signalOutDevice = device->plainName();
        reselectSignalOut();
    }
}

void DeviceOptionsManager::setMidiOutDevice(int index)
{
    if (index >= 0 && index < static_cast<int>(midiOutDeviceNames.size())) {
        midiOutDevice3 = midiOutDeviceNames[static_cast<std::size_t>(index)];
        reselectMidiOutDevice();
    }
}

void DeviceOptionsManager::setMidiInDevice(int index)
{
    if (index >= 0 && index < static_cast<int>(midiInDeviceNames.size())) {
        midiInDevice = midiInDeviceNames[static_cast<std::size_t>(index)];
        reselectMidiInDevice();
    }
}

void DeviceOptionsManager::reselectInput()
{
    // Position 0 can also mean that nothing matched, so the result is checked below. If the list
    // holds only the tone generator and another name is stored, firstInput finds no real input and
    // the index ends at -1.
    inputDeviceIndex = positionOfChoice(inputDevices, inputDevice, inputDeviceUid);
    // The tone generator is recorded only by those who chose it.
    if (isToneGeneratorInput() && getInputDeviceName() != inputDevice)
        inputDeviceIndex = firstInput(inputDevices, false);
    // So is what the loudspeakers play, which the sound server offers in place of a missing microphone.
    const DeviceInfo *const device = getInputDevice();
    // A monitor that the user chose by name stays selected, because its plain name then equals the
    // stored one.
    if (device && isPulseMonitor(device->deviceUid) && device->plainName() != inputDevice &&
        isMicrophoneMissing(inputDeviceUid))
        inputDeviceIndex = -1;
}

void DeviceOptionsManager::reselectOutput()
{
    outputDeviceIndex = positionOfChoice(outputDevices, outputDevice, outputDeviceUid);
}

void DeviceOptionsManager::reselectSignalOut()
{
    // No uid is stored for this output, so only an equal shown name counts; otherwise the first
    // entry is taken.
    signalOutDeviceIndex = positionOfChoice(outputDevices, signalOutDevice, {});
}

void DeviceOptionsManager::reselectMidiOutDevice()
{
    // A missing output port falls back to the synthesizer, a missing input port to none.
    reselectMidi(midiOutDeviceNames, midiOutDevice3, midiOutDeviceIndex, kSynthesizerPosition);
}

void DeviceOptionsManager::reselectMidiInDevice()
{
    reselectMidi(midiInDeviceNames, midiInDevice, midiInDeviceIndex, 0);
}

QString DeviceOptionsManager::getAudioApiName() const
{
    static const char *const names[kAudioApiCount] = {"PortAudio", "RtAudio", "Qt"};
    // setAudioApi stores its number unchecked; clamping keeps the access within the array.
    return QString::fromLatin1(names[std::clamp(audioAPI, 0, kAudioApiCount - 1)]);
}

// Rates and channel formats are gathered separately, so not every pair of them need work. An input
// that takes mono only at 44100 and stereo only at 48000 gets both rates and all four channel
// formats. Bit depths are offered without asking; the probes use Float32 throughout.
void DeviceOptionsManager::buildInputFormatLists(InputFormatProbe &recorder)
{
    inputSampleRates.clear();
    inputChannelFormats.clear();
    inputBitDepthTypes = {BitDepth::Int16, BitDepth::Int24, BitDepth::Float32};
    bool anyMono = false;
    bool anyStereo = false;
    for (const int rate : candidateSampleRates()) {
        const bool mono = recorder.isFormatSupported({rate, ChannelFormat::Mono, BitDepth::Float32});
        const bool stereo = recorder.isFormatSupported({rate, ChannelFormat::Stereo, BitDepth::Float32});
        if (mono || stereo)
            inputSampleRates.push_back(rate);
        anyMono |= mono;
        anyStereo |= stereo;
    }
    if (anyMono)
        inputChannelFormats.push_back(ChannelFormat::Mono);
    if (anyStereo) {
        // Left and right are each one side of a stereo input, so they depend on stereo being
        // accepted.
        inputChannelFormats.insert(inputChannelFormats.end(),
                                   {ChannelFormat::Stereo, ChannelFormat::StereoLeft, ChannelFormat::StereoRight});
    }
}

// The bit depth is never changed. The wanted channel format is tried at every rate before the
// other one: if stereo is set and refused, the order is stereo 44100, stereo 48000, mono 44100,
// mono 48000. When all are refused, the settings stay as they were.
void DeviceOptionsManager::negotiateInputFormat(InputFormatProbe &recorder)
{
    ProbeFormat format{getInputSampleRate(), inputChannelFormat3, inputBitDepthType};
    if (recorder.isFormatSupported(format))
        return;
    // For one side of a stereo input the alternative is mono as well; only mono itself turns to
    // stereo.
    const int otherFormat =
        inputChannelFormat3 == ChannelFormat::Mono ? int(ChannelFormat::Stereo) : int(ChannelFormat::Mono);
    for (const int channelFormat : {inputChannelFormat3, otherFormat}) {
        for (const int rate : candidateSampleRates()) {
            format.sampleRate = rate;
            format.channelFormat = channelFormat;
            if (recorder.isFormatSupported(format)) {
                inputSamplingRate2 = rate;
                inputChannelFormat3 = channelFormat;
                return;
            }
        }
    }
}

// Position 0 also stands for a rate that is not in the list, so it does not prove that the first
// one is set.
int DeviceOptionsManager::getInputSampleRateIndex() const
{
    return positionOf(inputSampleRates, inputSamplingRate2);
}

int DeviceOptionsManager::getInputBitDepthIndex() const
{
    return positionOf(inputBitDepthTypes, inputBitDepthType);
}

int DeviceOptionsManager::getInputChannelFormatIndex() const
{
    return positionOf(inputChannelFormats, inputChannelFormat3);
}

void DeviceOptionsManager::setInputSampleRateByIndex(int index)
{
    // An invalid index, or any index while the list is empty, sets 44100.
    inputSamplingRate2 = rateAt(inputSampleRates, index);
}

// The order matters: the tone generator's rate is chosen by position in this list, and
// negotiateInputFormat prefers the earlier rate. Loading replaces every rate that is not in it.
const std::vector<int> &DeviceOptionsManager::candidateSampleRates()
{
    static const std::vector<int> rates{44100, 48000};
    return rates;
}

void DeviceOptionsManager::setWaveGeneratorSampleRateByIndex(int index)
{
    waveGeneratorSamplingRate2 = rateAt(candidateSampleRates(), index);
}

int DeviceOptionsManager::getWaveGeneratorSampleRateIndex() const
{
    return positionOf(candidateSampleRates(), waveGeneratorSamplingRate2);
}

void DeviceOptionsManager::getChannelFormatChoices(int channelCount, int current, std::vector<int> &choices, int &index)
{
    if (channelCount < 1)
        choices.clear();
    else if (channelCount == 1)
        choices = {ChannelFormat::Mono};
    else
        choices = {ChannelFormat::Stereo, ChannelFormat::StereoLeft, ChannelFormat::StereoRight};
    // These two formats are not among the choices and are shown as the matching side: with two
    // channels, AudioRightEggLeft becomes StereoRight and gives index 2. Only the local copy
    // changes, not the caller's setting. A format that isn't offered gives index 0.
    if (current == ChannelFormat::AudioLeftEggRight)
        current = ChannelFormat::StereoLeft;
    else if (current == ChannelFormat::AudioRightEggLeft)
        current = ChannelFormat::StereoRight;
    index = positionOf(choices, current);
}

// An exponential curve through both ends: volume 0 gives exactly 0, 1 gives 1, and 0.5 gives
// (3.317 - 1) / 10, about 0.23. Quiet settings thus get finer steps than a linear scale would give
// them.
float DeviceOptionsManager::getPlaybackGain() const
{
    return static_cast<float>((std::pow(11.0, static_cast<double>(playbackVolume)) - 1.0) / 10.0);
}

std::vector<std::string> DeviceOptionsManager::getRecordingTempFolders() const
{
    std::vector<std::string> folders;
    // There are always two entries, the user's first, even if both name the same place.
    // getRecordingTempFolder relies on the list not being empty.
    for (const std::string &base : {recordingTempFolder, lastingTempFolderPath()}) {
        createFolderForFile(base);
        // The name is appended as it is, so the base has to end in a slash; the setter and the
        // loader see to that for the user's folder.
        folders.push_back(privateFolder(base + "quorvel-tsl-Temp") + "/");
    }
    return folders;
}

std::string DeviceOptionsManager::getRecordingTempFolder() const
{
    const std::vector<std::string> folders = getRecordingTempFolders();
    // The user's may lie on a drive that is not there.
    for (const auto isUsable : {hasRoomForTake, isWritable}) {
        const auto usable = std::find_if(folders.begin(), folders.end(), isUsable);
        if (usable != folders.end())
            return *usable;
    }
    // With no writable folder the user's is still returned, so callers get a path but no promise
    // that it can be written.
    return folders.front();
}

void DeviceOptionsManager::setRecordingTempFolder(const char *path)
{
    recordingTempFolder = withTrailingSlash(path);
}

// Needed after the lists were replaced, since the old indices are positions in lists that no
// longer exist.
void DeviceOptionsManager::reselectDevices()
{
    reselectInput();
    reselectOutput();
    reselectSignalOut();
    reselectMidiOutDevice();
    reselectMidiInDevice();
}

// Devices are stored by name and uid, not by index, because positions shift between enumerations.
// The quoted names belong to the settings format: renaming one loses the values saved under it.
// recordingTempFolder is missing here because loading and saving treat it separately.
void DeviceOptionsManager::visitAttributes(const StoredAttributes &stored)
{
    stored.text("inputDevice", inputDevice);
    stored.text("inputDeviceUid", inputDeviceUid);
    stored.value("inputSamplingRate2", inputSamplingRate2);
    stored.choice("inputBitDepthType", inputBitDepthType, kBitDepthTypeCount, int(BitDepth::Int16));
    stored.choice("inputChannelFormat3", inputChannelFormat3, kChannelFormatCount, int(ChannelFormat::Stereo));
    stored.value("inputBuffers", inputBuffers);
    stored.value("inputLatencyOSX", inputLatencyOSX);
    stored.value("outputLatency", outputLatency);
    stored.value("midiVelocity", midiVelocity);
    stored.value("playbackVolume", playbackVolume);
    stored.choice("audioAPI", audioAPI, kAudioApiCount, int(kPortAudio));
    stored.value("enableWASAPI", enableWASAPI);
    stored.value("waveGeneratorSamplingRate2", waveGeneratorSamplingRate2);
    stored.value("waveGeneratorLatency", waveGeneratorLatency);
    stored.text("outputDevice", outputDevice);
    stored.text("outputDeviceUid", outputDeviceUid);
    stored.text("signalOutDevice", signalOutDevice);
    stored.value("midiOutDevice3", midiOutDevice3);
    stored.value("midiInDevice", midiInDevice);
    stored.value("midiOutInstrument", midiOutInstrument);
    stored.value("tonePlayerInstrument", tonePlayerInstrument);
}

void DeviceOptionsManager::loadFromElement(const AdvXMLParser::Element &element)
{
    // Stored empty it means that none is chosen.
    if (element.attribute("midiInDevice").hasValue())
        midiInDevice.clear();
    LoadableFromXML::loadFromElement(element);
    readAttribute(recordingTempFolder, element, "recordingTempFolder");
    recordingTempFolder = withTrailingSlash(recordingTempFolder);
    // Rates are corrected after reading and before any device is listed, so nothing later meets a
    // rate outside the candidates.
    inputSamplingRate2 = candidateOrDefault(inputSamplingRate2);
    waveGeneratorSamplingRate2 = candidateOrDefault(waveGeneratorSamplingRate2);
    if (enumeratesWhenLoaded)
        enumerateDevices(false);
    // Runs even when nothing was listed. The stored audio names stay untouched by it, so the
    // choice can still be found once the lists arrive.
    reselectDevices();
}

void DeviceOptionsManager::saveToElement(AdvXMLParser::Element &element) const
{
    LoadableFromXML::saveToElement(element);
    std::string folder = recordingTempFolder;
    std::string systemFolder = lastingTempFolderPath();
    // The system's folder is not written, so that the settings don't pin a path the user never
    // chose.
    if (!isSamePath(folder, systemFolder))
        setAttributeValue(element, "recordingTempFolder", recordingTempFolder);
}

int channelCountForChannelFormat(int format)
{
    const bool isOneSide = format == ChannelFormat::StereoLeft || format == ChannelFormat::StereoRight;
    // Every other value counts as two channels, including AudioLeftEggRight and AudioRightEggLeft.
    return format == ChannelFormat::Mono || isOneSide ? 1 : 2;
}

bool channelFormatMatchesStereo(int format, bool stereo)
{
    // Not a plain comparison of channel counts: AudioLeftEggRight has two channels but is not
    // Stereo, so it matches neither a stereo nor a mono document.
    return stereo ? format == ChannelFormat::Stereo : channelCountForChannelFormat(format) == 1;
}

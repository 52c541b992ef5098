/*
 * Sets up a document's sound on a real FileManager, without a device or a window. TestDocument
 * ties it together: its FileManager is given the TestDeviceOptions and a history, and works in a
 * temporary folder; record() puts samples in, samples() and samplesOf() read them back as floats.
 * testSamples() makes repeatable input, and TestListener takes the progress reports.
 */
#pragma once

#include "devices/AudioStreamFormat.h"
#include "devices/DeviceOptionsManagerBase.h"
#include "filemanager/FileManager.h"
#include "history/CommandHistory.h"
#include "interfaces/WaveViewLoadListener.h"
#include "xml/LoadableFromXML.h"

#include <QTemporaryDir>

#include <cmath>
#include <string>
#include <vector>

/// A recording format without a device.
struct TestDeviceOptions : DeviceOptionsManagerBase {
    bool isToneGeneratorInput() const override { return false; }
    int getInputChannelFormat() const override { return channelFormat; }
    int getInputBitDepthType() const override { return bitDepth; }
    int getInputSampleRate() const override { return sampleRate; }
    // Every format but Mono counts as two channels.
    int getInputChannelCount() const override { return channelFormat == ChannelFormat::Mono ? 1 : 2; }
    const DeviceInfo *getInputDevice() const override { return nullptr; }
    const DeviceInfo *getOutputDevice() const override { return nullptr; }
    int getOutputDeviceCount() const override { return 0; }
    int getOutputPortAudioIndex(int *, int) const override { return -1; }

    int channelFormat = ChannelFormat::Mono;
    int bitDepth = BitDepth::Int16;
    int sampleRate = 44100;
};

/// A user who cancels when asked for the n-th time (from 0).
struct TestListener : WaveViewLoadListener {
    explicit TestListener(int reportsUntilCancel = -1)
        : cancelAt(reportsUntilCancel)
    {
    }
    void setActionTextById(int) override {}
    void setActionText(const QString &, bool) override {}
    bool reportProgress(int value) override
    {
        percent = value;
        // With cancelAt 2, the first two calls return true, the third and all later ones false.
        // The default of -1 never matches, as reports counts up from 0. Once cancelled, the short
        // circuit stops the counting.
        cancelled = cancelled || reports++ == cancelAt;
        return !cancelled;
    }
    bool isCancelled() override { return cancelled; }
    void completed(bool) override {}

    int cancelAt;
    int reports = 0;
    int percent = 0;
    bool cancelled = false;
};

/// Settings that travel in a file's comment.
struct TestSettings : LoadableFromXML {
    explicit TestSettings(std::string value = {})
        : text(std::move(value))
    {
    }
    void loadFromElement(const AdvXMLParser::Element &element) override { readAttribute(text, element, "text"); }
    void saveToElement(AdvXMLParser::Element &element) const override { setAttributeValue(element, "text", text); }
    std::string elementName() const override { return "SliderData"; }

    std::string text;
};

/// A document's sound with a folder and a history of its own.
struct TestDocument {
    explicit TestDocument(const TestDeviceOptions &format = {})
        : options(format)
        , files(&options, &history)
    {
        files.setTempFolder(folder.path() + "/temp");
    }

    QString path(const QString &name) const { return folder.filePath(name); }
    /// All frames, interleaved.
    std::vector<float> samples()
    {
        std::vector<float> result(std::size_t(files.getNumFrames()) * std::size_t(files.getNumChannels()));
        files.readFrames(result.data(), 0, files.getNumFrames(), false);
        return result;
    }
    /// The same of a numbered file, which becomes the document's only sound.
    std::vector<float> samplesOf(int file)
    {
        // Replaces the main list by one of the file's length with a single block, so samples()
        // reads that file from then on, not the former sound.
        BlockList &list = files.getBlockList()->mainList;
        list = BlockList(files.getFileFrames(file));
        list.blocks = {{0, file, 0}};
        return samples();
    }
    /// Records 16-bit samples.
    bool record(const std::vector<short> &input)
    {
        // The size is in bytes: 3 samples make 6. If opening fails, nothing is written.
        return files.openRecordingFile() && files.writeRecordedFrames(input.data(), int(input.size() * sizeof(short)));
    }

    QTemporaryDir folder;
    TestDeviceOptions options;
    CommandHistory history{50};
    // Declared last, as it is built with pointers to options and history: they exist before it and
    // are destroyed after it.
    FileManager files;
};

/// A sine with a touch of noise, so that neighbouring frames differ.
inline std::vector<short> testSamples(int count, unsigned seed = 1)
{
    std::vector<short> samples(static_cast<std::size_t>(count));
    for (std::size_t i = 0; i < samples.size(); ++i) {
        // Unsigned arithmetic wraps without error, so the same seed gives the same samples again.
        seed = seed * 1664525u + 1013904223u;
        // The seed's bits from 20 up, modulo 1000, add 0 to 999. With the sine's 12000 either way
        // the sum stays between -12000 and 12999, which fits a short.
        samples[i] = static_cast<short>(12000 * std::sin(double(i) * 0.05) + (seed >> 20) % 1000);
    }
    return samples;
}

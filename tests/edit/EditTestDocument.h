/*
 * Joins the sound files of TestDocument with the EditedDocument interface, so that edit commands
 * run as they would on a real document. Commands reach sound, sliders, filters and waveform
 * through the overrides, and what concerns only the display does nothing here. Tests call run() or
 * copy() and then read the public members.
 */
#pragma once

#include "blocks/WaveformEnvelope.h"
#include "edit/CopyPasteCommands.h"
#include "edit/EditedDocument.h"
#include "ranges/FrameRange.h"
#include "sliders/SliderData.h"
#include "support/TestDocument.h"
#include "tones/ToneGeneratorOptions.h"

#include <memory>

/// A document with everything that edit commands change, but without windows. Remembers what it was told last.
struct EditTestDocument : TestDocument, EditedDocument {
    // The base class is built before the members, so files exists when envelope takes its address.
    explicit EditTestDocument(const TestDeviceOptions &format = {})
        : TestDocument(format)
        , envelope(&files)
    {
    }

    FileManager &soundFiles() override { return files; }
    SliderData &sliders() override { return sliderData; }
    // The filters are part of the slider data, so sliders() and this function lead to the same
    // object.
    FrequencyFilterData &frequencyFilters() override { return sliderData.filters; }
    WaveformEnvelope &waveformEnvelope() override { return envelope; }
    double secondsPerFrame() const override { return 1.0 / options.sampleRate; }
    QString describeRange(int textId, const FrameRange &) override { return QString::number(textId); }
    void afterEdit(const FrameRange *newSelection, bool, int) override
    {
        // Null means that the edit sets no selection, and the last one stays.
        if (newSelection)
            selection = *newSelection;
        ++edits;
    }
    void refreshAnalysis() override {}
    void refreshFrequencyFilters() override {}
    void showWholeLength(int) override {}
    void scrollToStart() override {}
    void scrollToRange(const FrameRange &) override {}
    const Options::ToneGeneratorOptions &toneGeneratorOptions() const override { return toneOptions; }
    // Takes the count as it is at the time of the call, so tests set it before the edit; with -1
    // edits run to their end.
    WaveViewLoadListener *openProgress() override { return new TestListener(reportsUntilCancel); }

    // Builds the command with this document as its first argument and returns whether the history
    // could execute it.
    template <typename Edit, typename... Arguments>
    bool run(Arguments &&...arguments)
    {
        return history.execute(std::make_unique<Edit>(*this, std::forward<Arguments>(arguments)...));
    }
    void copy(int start, int end)
    {
        pendingCopy = std::make_unique<FileManagerCommands::AudioFileCopyCommand>(*this, start, end);
        // Run directly and not through the history, so a copy adds no step to undo.
        pendingCopy->redo();
    }

    WaveformEnvelope envelope;
    SliderData sliderData;
    Options::ToneGeneratorOptions toneOptions;
    std::unique_ptr<FileManagerCommands::AudioFileCopyCommand> pendingCopy;
    FrameRange selection;
    int edits = 0;
    int reportsUntilCancel = -1;
};

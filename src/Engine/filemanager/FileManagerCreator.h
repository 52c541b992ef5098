#pragma once

#include "filemanager/RecordingDestination.h"

/// Makes every document's sound-file model a FileManager.
class FileManagerCreator : public RecordingDestination::Creator
{
public:
    /// Called before the first document is created; further calls do nothing.
    static void install();

    std::unique_ptr<RecordingDestination> create(Options::SorvaneGraphOptions *options,
                                                 DeviceOptionsManager *deviceOptions, CommandHistory *history) override;
};

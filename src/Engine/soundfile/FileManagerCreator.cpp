/*
 * Registers a factory that builds a FileManager wherever a RecordingDestination is asked for.
 */
#include "soundfile/FileManagerCreator.h"

#include "audio/DeviceOptionsManager.h"
#include "soundfile/FileManager.h"

void FileManagerCreator::install()
{
    // Lives until the program ends, so the registered pointer stays valid, and repeated calls
    // register the same object.
    static FileManagerCreator creator;
    RecordingDestination::setCreator(&creator);
}

std::unique_ptr<RecordingDestination> FileManagerCreator::create(Options::SorvaneGraphOptions *options,
                                                                 DeviceOptionsManager *deviceOptions,
                                                                 CommandHistory *history)
{
    auto manager = std::make_unique<FileManager>(deviceOptions, history);
    if (options) {
        manager->setOptions(options);
    }
    return manager;
}

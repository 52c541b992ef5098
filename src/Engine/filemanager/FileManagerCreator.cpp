/*
 * Registers one static creator through which RecordingDestination gets its sound models, each a
 * new FileManager owned by the caller.
 */
#include "filemanager/FileManagerCreator.h"

#include "devices/DeviceOptionsManager.h"
#include "filemanager/FileManager.h"

void FileManagerCreator::install()
{
    static FileManagerCreator creator;
    RecordingDestination::setCreator(&creator);
}

std::unique_ptr<RecordingDestination> FileManagerCreator::create(Options::SorvaneGraphOptions *options,
                                                                 DeviceOptionsManager *deviceOptions,
                                                                 CommandHistory *history)
{
    auto manager = std::make_unique<FileManager>(deviceOptions, history);
    // Without options the manager's own pointer stays null.
    if (options)
        manager->setOptions(options);
    return manager;
}

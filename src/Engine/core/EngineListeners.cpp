// The listeners of the engine enter and leave its lists by themselves.

#include "core/AppEngine.h"
#include "core/AppEngineListener.h"
#include "core/RecordingStatusListener.h"
#include "devices/DeviceChangeListener.h"

namespace
{
AppEngine *runningEngine()
{
    AppEngine *engine = AppEngine::instance();
    return engine && engine->hasImplementation() ? engine : nullptr;
}
} // namespace

AppEngineListener::AppEngineListener()
{
    if (AppEngine *engine = runningEngine())
        engine->addAppEngineListener(this);
}

AppEngineListener::~AppEngineListener()
{
    if (AppEngine *engine = runningEngine())
        engine->removeAppEngineListener(this);
}

RecordingStatusListener::RecordingStatusListener()
{
    if (AppEngine *engine = runningEngine())
        engine->addRecordingStatusListener(this);
}

RecordingStatusListener::~RecordingStatusListener()
{
    if (AppEngine *engine = runningEngine())
        engine->removeRecordingStatusListener(this);
}

DeviceChangeListener::DeviceChangeListener()
{
    if (AppEngine *engine = runningEngine())
        engine->addDeviceChangeListener(this);
}

DeviceChangeListener::~DeviceChangeListener()
{
    if (AppEngine *engine = runningEngine())
        engine->removeDeviceChangeListener(this);
}

#include "core/AppEngineState.h"

#include "core/AppEngineImplementation.h"
#include "core/PlaybackFile.h"
#include "core/Recording.h"
#include "core/Waiting.h"
#include "session/FileSession.h"
#include "timeruler/TimeRulerEventManager.h"
#include "tones/FormantPlayerBase.h"

void AppEngineState::updateViews()
{
    if (!m_engine.isDeferred())
        updateViewsNow();
}

bool AppEngineState::updateViewsNow()
{
    m_engine.followPeak(false);
    for (FileSession *session : m_engine.sessions().byActivation()) {
        if (m_engine.isDeferred())
            return false;
        // An update may close a session.
        if (m_engine.sessions().contains(session))
            session->getTimeRulerEventManager()->processChanges(false);
    }
    return !m_engine.isDeferred();
}

void AppEngineState::stopTones()
{
    m_engine.stopPlayingTones(false);
    if (FormantPlayerBase *generator = m_engine.toneOutputs().soundGenerator())
        generator->halt();
}

void AppEngineState::forwardToEnd()
{
    m_engine.navigation().moveToEnd(false);
}

void AppEngineState::requestDeviceRescan()
{
    m_engine.requestRescan();
}

void AppEngineState::onCursorPlaced()
{
    m_engine.updateViews();
}

std::unique_ptr<AppEngineState> createAppEngineState(int index, AppEngineImplementation &engine)
{
    switch (index) {
    case AppEngineState::kWaiting:
        return std::make_unique<AppEngineStates::Waiting>(engine);
    case AppEngineState::kRecording:
        return std::make_unique<AppEngineStates::Recording>(engine);
    case AppEngineState::kPlaybackFile:
        return std::make_unique<AppEngineStates::PlaybackFile>(engine);
    default:
        return nullptr;
    }
}

#pragma once

#include "foundation/Tickable.h"
#include "signal/CubicBezierCurve.h"

#include <QElapsedTimer>

class SessionEngine;
class FileSession;

/// Moves the visible range and the cursor of one session window to a target. A new start replaces the target.
/// GUI thread only.
class Animation : public Tickable
{
public:
    static constexpr double kSeconds = 0.65;

    /// Neither is owned.
    Animation(SessionEngine *engine, FileSession *session);

    /// Frames. A negative start keeps the visible length and centres it on the cursor; a length of 0 keeps the length.
    /// With follow, the view follows the cursor meanwhile.
    void start(int targetStart, int targetLength, int targetCursor, bool follow);
    /// Shows the target at once.
    void finish();
    /// Leaves the view where it is.
    void stop();
    bool tick() override;
    bool isRunning() const { return m_targetCursor >= 0; }

    /// How much faster the next of several scroll steps in a row is; 1 when nothing runs.
    double nextRepeatFactor();

private:
    SessionEngine *m_engine;
    FileSession *m_session;
    int m_targetCursor = -1;
    int m_targetStart = 0;
    int m_targetLength = 0;
    bool m_follow = false;
    // Distances from the target at the start.
    int m_cursorOffset = 0;
    int m_startOffset = 0;
    int m_lengthOffset = 0;
    double m_repeatFactor = 1.0;
    QElapsedTimer m_clock;
    CubicBezierCurve m_easing{0.25, 0.1, 0.25, 1.0};
};

/*
 * Fills output buffers from a source and hides each jump, loop and stop behind fades. Requests
 * become jobs in a short queue, and `render` works them off frame by frame, across buffer borders
 * where needed. When the queue is empty it reads plainly until the end of the play range or source
 * comes into reach, then queues the closing fade itself. m_readPosition is where samples are read;
 * m_position is what is reported, and follows it only while m_tracking is set. The listener hears
 * of restarts, source switches and stops from within `render`.
 */
#include "audio/FadeController.h"

#include "audio/PlaybackControllerListener.h"
#include "audio/PlaybackDataSource.h"

#include <algorithm>

FadeController::FadeController(PlaybackControllerListener *listener)
    : m_listener(listener)
{
}

void FadeController::setSourceFormat(const WaveFormat &format, int latencyMs, int framesPerBuffer)
{
    m_format = format;
    m_latencyMs = latencyMs;
    m_framesPerBuffer = framesPerBuffer;
}

void FadeController::setFadeLength(int frames)
{
    // Without any fade nothing would mark the end of a source, so a loop could not begin again.
    m_ramp.setLength(std::max(1, frames));
    // The fade window depends on the fade length. An empty range also lets the next setPlayRange
    // pass its test for equality, so the range has to be set again after this call.
    m_playRange = m_rangeFadeWindow = {};
}

void FadeController::setPlayRange(const FrameRange &range)
{
    if (range == m_playRange)
        return;
    // In a loop, a playhead that the new range leaves behind is brought to its start. One that was
    // outside the old range and its fade window is left alone.
    const auto holds = [this](const FrameRange &r) { return r.start <= m_position && m_position < r.end; };
    if (m_loop && !range.isEmpty() && !holds(range) && (holds(m_playRange) || holds(m_rangeFadeWindow)))
        seekTo(range.start, m_currentSourceId);

    m_playRange = range;
    // With a fade of 100, the range [1000, 5000) gets the window [4900, 5000). The short range
    // [1000, 1150) gets [1000, 1200), which has room for one fade in and one fade out.
    const int fade = m_ramp.length();
    if (range.isEmpty())
        m_rangeFadeWindow = {};
    else if (range.length() > 2 * fade)
        m_rangeFadeWindow = {range.end - fade, range.end};
    else
        m_rangeFadeWindow = {range.start, range.start + 2 * fade};
}

void FadeController::setSourceIds(int current, int next)
{
    m_currentSourceId = current;
    m_nextSourceId = next;
}

void FadeController::start(bool fromZero)
{
    if (fromZero)
        m_position = 0;
    m_jobCount = 0;
    m_tracking = m_silent = true;
    m_readPosition = m_position;
    // -1 stands for no jump and no change of source: the fade begins at m_readPosition.
    pushFadeIn(-1, -1);
    m_enabled = true;
}

void FadeController::seekTo(int frame, int sourceId)
{
    dropWaitingJobs();
    // A fade-out that is already sounding serves the new seek as well; pushFadeIn only changes its
    // target. When all is silent there is nothing to fade out.
    if (!m_silent && (m_jobCount == 0 || !m_jobs[static_cast<std::size_t>(m_jobCount - 1)].isFadeOut()))
        push({JobType::FadeOut, m_ramp.length(), 0, frame});
    pushFadeIn(frame, sourceId);
    // The target is reported at once, while the old place is still fading out.
    m_tracking = false;
    m_position = frame;
}

int FadeController::queueStopFade()
{
    dropWaitingJobs();
    // A running fade-out is turned into the stopping one, so the sound isn't faded twice. If all
    // is silent, the new job has no frames but still reports the stop when it is rendered.
    if (m_jobCount > 0 && m_jobs[static_cast<std::size_t>(m_jobCount - 1)].isFadeOut())
        m_jobs[static_cast<std::size_t>(m_jobCount - 1)].type = JobType::FadeOutAndStop;
    else
        push({JobType::StopPlaybackAndFadeOut, m_silent ? 0 : m_ramp.length(), 0, m_position});
    // The answer is the number of frames still to be rendered until the output stops.
    int frames = 0;
    for (int i = 0; i < m_jobCount; ++i)
        frames += m_jobs[static_cast<std::size_t>(i)].remaining;
    return frames;
}

void FadeController::onStreamFinished(int reason)
{
    m_listener->onOutputStopped(reason);
}

bool FadeController::render(float *buffer, int sampleCount, int frameCount)
{
    const int before = m_position;
    bool more = false;
    if (m_enabled)
        more = renderJobs(buffer, frameCount);
    else
        std::fill_n(buffer, sampleCount, 0.0f);

    if (m_tracking) {
        m_position = m_readPosition;
        // The range may have ended inside a fade that began before it was set.
        if (before < m_playRange.end && m_playRange.end <= m_readPosition) {
            if (m_loop) {
                seekTo(m_playRange.start, m_nextSourceId != -1 ? m_nextSourceId : m_currentSourceId);
            } else {
                m_position = m_playRange.start;
                queueStopFade();
            }
        }
        // The position went back during this call. A seek between two calls has changed m_position
        // before `before` was taken, so it doesn't count as a restart.
        if (m_position < before)
            m_listener->onLoopRestart();
    }
    if (m_gain < 1.0f)
        std::for_each(buffer, buffer + sampleCount, [this](float &sample) { sample *= m_gain; });
    return m_enabled && (m_jobCount > 0 || more);
}

bool FadeController::renderJobs(float *buffer, int frameCount)
{
    const int channels = std::max<int>(1, m_format.channels);
    bool more = true;
    while (frameCount > 0) {
        // A job may stop the output in the middle of a buffer; the rest is then filled with
        // silence.
        if (!m_enabled) {
            std::fill_n(buffer, frameCount * channels, 0.0f);
            return false;
        }
        if (m_jobCount == 0) {
            // Looks ahead over the rest of the buffer. The end of the play range goes before that
            // of the source, which leads back to frame 0.
            const FrameRange reading(m_readPosition, m_readPosition + frameCount);
            const bool ends = queueEndFade(reading, m_rangeFadeWindow, m_playRange.start) ||
                              queueEndFade(reading, sourceFadeWindow(), 0);
            // An end in reach may still queue nothing, when all is silent and nothing loops.
            if (!ends || m_jobCount == 0)
                return readSource(buffer, frameCount);
        }
        FadeJob &job = m_jobs[0];
        if (!job.begun) {
            if (job.sourceId != -1 && job.sourceId != m_currentSourceId) {
                m_currentSourceId = job.sourceId;
                // The copy holds the old format even if the switch leads to a call of
                // setSourceFormat.
                const WaveFormat playedFormat = m_format;
                if (m_listener->switchPlaybackSource(playedFormat)) {
                    m_enabled = false;
                    continue;
                }
            }
            begin(job);
        }
        // A fade of 480 frames in buffers of 256 takes 256 frames, then 224, and the next job gets
        // the remaining 32.
        const int frames = std::min(job.remaining, frameCount);
        if (frames > 0) {
            more = readSource(buffer, frames);
            if (job.type != JobType::NoFading)
                m_source->applyFadeRamp(buffer, frames, job.rampIndex, m_ramp);
        }
        if (advance(job, frames))
            popFront();
        buffer += frames * channels;
        frameCount -= frames;
    }
    return more;
}

bool FadeController::readSource(float *buffer, int frameCount)
{
    const int samples = frameCount * std::max<int>(1, m_format.channels);
    // A fade may run past the end of the source, which then delivers less.
    std::fill_n(buffer, samples, 0.0f);
    return m_source->readPlaybackFrames(buffer, samples, m_readPosition);
}

bool FadeController::queueEndFade(const FrameRange &reading, const FrameRange &window, int target)
{
    if (reading.intersection(window).isEmpty())
        return false;
    // Plain frames fill the gap so that the fade starts exactly at the window. For a reading from
    // 4800 and a window [4900, 5000) these are 100 frames, and a fade of 100 then ends at 5000.
    if (reading.start < window.start)
        push({JobType::NoFading, window.start - reading.start});
    if (m_loop) {
        if (!m_silent)
            push({JobType::FadeOut, m_ramp.length(), 0, target});
        pushFadeIn(target, m_nextSourceId);
    } else if (!m_silent) {
        push({JobType::FadeOutAndStop, m_ramp.length(), 0, target});
    }
    return true;
}

void FadeController::begin(FadeJob &job)
{
    if (job.type == JobType::FadeIn) {
        m_silent = false;
        // With another job waiting behind this one, the reported position stays where it was put.
        if (m_jobCount == 1)
            m_tracking = true;
        // A fade-in jumps before its first frame, the other jobs after their last. Clearing the
        // target keeps `advance` from jumping a second time.
        if (job.targetFrame != -1)
            m_readPosition = job.targetFrame;
        job.targetFrame = -1;
    } else if (job.type == JobType::StopPlaybackAndFadeOut) {
        // The reported position stands still while the sound fades away.
        m_tracking = false;
        m_listener->onStopPlayback();
    }
}

bool FadeController::advance(FadeJob &job, int frames)
{
    job.begun = true;
    job.rampIndex += frames;
    job.remaining -= frames;
    if (job.remaining > 0)
        return false;
    if (job.targetFrame != -1)
        m_position = m_readPosition = job.targetFrame;
    if (job.isFadeOut()) {
        m_position = m_readPosition;
        m_tracking = m_silent = true;
        m_listener->onFadeOutFinished();
    }
    // Relies on the order of the enum: every type from FadeOutAndStop onwards ends the output.
    if (job.type >= JobType::FadeOutAndStop) {
        m_tracking = m_enabled = false;
        m_listener->onOutputStopped(0);
    }
    return true;
}

void FadeController::push(const FadeJob &job)
{
    // A job that finds the queue full is left out.
    if (m_jobCount < static_cast<int>(m_jobs.size()))
        m_jobs[static_cast<std::size_t>(m_jobCount++)] = job;
}

void FadeController::popFront()
{
    std::copy(m_jobs.begin() + 1, m_jobs.begin() + m_jobCount, m_jobs.begin());
    --m_jobCount;
}

void FadeController::dropWaitingJobs()
{
    // Jobs begin in order, so going from the back this stops at the one that is sounding, which
    // must run to its end.
    while (m_jobCount > 0 && !m_jobs[static_cast<std::size_t>(m_jobCount - 1)].begun)
        --m_jobCount;
}

void FadeController::pushFadeIn(int frame, int sourceId)
{
    if (m_jobCount > 0) {
        FadeJob &last = m_jobs[static_cast<std::size_t>(m_jobCount - 1)];
        // The job before must end where this one begins. If a seek to 3000 comes during the
        // fade-out of a seek to 1000, that same fade-out now leads to 3000.
        if (last.targetFrame != -1)
            last.targetFrame = frame;
    }
    // The second half of the ramp raises the level. With a length of 100, fade-outs use the
    // indices 0 to 99 and fade-ins 100 to 199.
    push({JobType::FadeIn, m_ramp.length(), m_ramp.length(), frame, sourceId});
}

#pragma once

#include "livetones/SoundLoop.h"

#include <QElapsedTimer>

#include <atomic>
#include <mutex>
#include <optional>
#include <thread>
#include <vector>

#include <semaphore.h>

class QMutex;

/// Renders the repetitions of the live tone generator ahead of time. It owns what it renders until the loop gets it.
/// The newest settings win; a long rendering of older ones is given up. Lock order: own lock, then the player's.
class GeneratorPlayerThread
{
public:
    /// The loop is guarded by the player's lock. Neither is owned.
    GeneratorPlayerThread(SoundLoop &loop, QMutex &playerLock);
    ~GeneratorPlayerThread();
    GeneratorPlayerThread(const GeneratorPlayerThread &) = delete;
    GeneratorPlayerThread &operator=(const GeneratorPlayerThread &) = delete;

    /// Replaces the sound; it takes over while the old one is heard. GUI thread.
    void applySettings(const Options::ToneGeneratorOptions &settings, int sampleRate);
    /// Renders nothing more until the next settings. GUI thread.
    void pause();
    /// The loop took the sound that waited. Any thread, also the audio thread.
    void wake() { sem_post(&m_wake); }

private:
    void run();
    void work();
    bool isActive() const { return m_tone % 2 != 0; }
    bool mayGoOn() const;
    std::shared_ptr<LoopedSound> prepareChange();
    std::shared_ptr<LoopedSound> prepareRepetition(const LoopedSound &before) const;
    void settleResonators(SoundStart &start) const;
    bool render(LoopedSound &sound);
    void offer(std::shared_ptr<LoopedSound> sound);
    void forgetUnused();

    SoundLoop &m_loop;
    QMutex &m_playerLock;
    sem_t m_wake;

    std::mutex m_lock;
    std::optional<Options::ToneGeneratorOptions> m_request;
    int m_requestedRate = 0;
    std::atomic<bool> m_hasRequest{false};
    /// Odd while a tone sounds; every start and end counts.
    std::atomic<int> m_tone{0};
    std::atomic<bool> m_quits{false};

    // The thread's own
    Options::ToneGeneratorOptions m_settings;
    int m_sampleRate = 0;
    int m_renderedTone = 0;
    QElapsedTimer m_renderTime;
    double m_lastRenderSeconds = 0;
    /// Keeps every sound alive that the loop may still read.
    std::vector<SoundLoop::Sound> m_sounds;

    std::thread m_thread;
};

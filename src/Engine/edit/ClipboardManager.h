#pragma once

#include "ranges/FrameRange.h"
#include "soundfile/SoundFile.h"
#include "soundfile/VirtualIOData.h"

#include <QByteArray>

class RecordingDestination;
class WaveViewLoadListener;

/// Moves sound through the system clipboard: a complete WAV file under "audio/wav", with the sliders of the stretch in
/// its comment and an identifier in the last eight bytes, by which the program knows its own copy. GUI thread only.
class ClipboardManager
{
public:
    ClipboardManager() = default;
    ClipboardManager(const ClipboardManager &) = delete;
    ClipboardManager &operator=(const ClipboardManager &) = delete;

    /// Opens what the clipboard holds now; false when that is no sound.
    bool openForReading();
    /// For FileManager::importFrames.
    SoundFile &getFile() { return m_file; }
    /// The comment of the opened sound, of any length.
    QByteArray getComment();
    /// 0 when there is none.
    quint64 getId() const;

    static bool hasAudio(quint64 *id = nullptr);
    /// Puts a range of a document on the clipboard. False when that failed or was cancelled; the clipboard
    /// is then empty.
    static bool copyToClipboard(RecordingDestination &source, const FrameRange &range, quint64 &id,
                                const QByteArray &comment, WaveViewLoadListener *listener = nullptr);
    static void clear();
    static quint64 makeId();

private:
    QByteArray m_bytes;
    VirtualIOData m_state;
    SoundFile m_file;
};

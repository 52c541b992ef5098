#pragma once

#include "colours/CustomUIListener.h"
#include "core/AppEngineListener.h"
#include "framework/GuiControllerQt.h"
#include "hostwindow/OpenGLBitmapChildWindow.h"
#include "interfaces/TimeRulerListeners.h"
#include "notes/MidiInputSource.h"

class FileSession;
class LinLogConverter;

/// A view of notes along a frequency axis of the frequency views, on which the mouse plays them: see MusicViewStates.
/// It shows the tones that sound and the note that is being sung, for two panes that share it those of the active one.
class MusicView : public OpenGLBitmapChildWindow,
                  public MidiInputSource,
                  public CustomUIListener,
                  public SpectrumUpdateListener,
                  public AppEngineListener
{
    Q_OBJECT

public:
    /// Axis 0 is that of the spectrogram, 1 that of the spectrum.
    MusicView(FileSession *session, MultiOpenGLWindow *page, int id, int axis);
    ~MusicView() override;

    /// -1 where there is none.
    virtual int semitoneAt(const QPoint &point) const = 0;
    /// The one that sounded before ends. -1 plays nothing.
    void playTone(int semitone);
    /// Puts a tone into the document's selection, or takes it out.
    void toggleSelectedTone(int semitone);
    void zoom(const QPoint &point, int delta);

    /// Whether the mouse may change the width at this point.
    virtual bool isResizable(const QPoint &) const { return false; }
    virtual void resizeTo(const QPoint &) {}
    virtual void finishResizing() {}
    virtual void hover() {}
    virtual void endHover() {}

    /// High notes are at the top, else at the right.
    bool isUpright() const;

    bool showsOtherDocument() const override { return m_shown != m_session; }
    void onActiveFileSessionChanged(FileSession *session) override;
    void onFileSessionClosing(FileSession *session) override;
    /// So that the note changes in the same frame as the pitch line.
    void aboutToDraw() override;

    void onToneSelectionChanged(ToneSelectionOwner *, int) override { update(); }
    void onCustomUIChanged() override { update(); }
    void onSpectrumUpdated() override { showSungNote(); }

protected:
    FileSession *session() const { return m_session; }
    const LinLogConverter &scale() const;
    /// Pixels along the axis.
    int axisLength() const { return isUpright() ? height() : width(); }
    int axisPixel(const QPoint &point) const { return isUpright() ? point.y() : point.x(); }
    /// Place of a border between piano keys, in pixels along the axis.
    double keyboardUnitPlace(int unit) const;
    /// The piano key at a pixel along the axis. Black keys lie above white ones.
    int keyAt(double pixel, bool withBlackKeys) const;

    bool isPlaying(int semitone) const;
    bool isSelected(int semitone) const;
    GuiControllerQt &controller() { return m_controller; }

private:
    void show(FileSession *session);
    /// As long as it is that of the active window.
    void showSungNote();

    FileSession *m_session;
    FileSession *m_shown = nullptr; ///< whose tones and note are shown
    int m_axis;
    int m_playedTone = -1;
    GuiControllerQt m_controller{false};
};

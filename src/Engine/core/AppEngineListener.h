#pragma once

class FileSession;

/// Told of changes that concern more than one document view.
/// Registered with the engine from construction to destruction; not when there is no engine yet.
class AppEngineListener
{
public:
    AppEngineListener();
    virtual ~AppEngineListener();
    AppEngineListener(const AppEngineListener &) = delete;
    AppEngineListener &operator=(const AppEngineListener &) = delete;

    virtual void onSlidersChanged() {}
    virtual void onRulersChanged() {}
    virtual void onFileSessionClosing(FileSession *session) { (void)session; }
    /// Null when no session is active any more.
    virtual void onActiveFileSessionChanged(FileSession *session) { (void)session; }
    virtual void onSelectionChanged(FileSession *session) { (void)session; }
};

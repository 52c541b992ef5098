#include "mainwindow/FullScreen.h"

#include <QGuiApplication>
#include <QWidget>

#include <X11/Xlib.h>

namespace
{
constexpr char kMaximizedBefore[] = "maximizedBeforeFullScreen";

/// Asks the window manager directly. False when there is no X server.
bool requestFullScreen(WId window, bool on)
{
    Display *const display = XOpenDisplay(nullptr);
    if (!display)
        return false;
    XEvent request{};
    request.xclient.type = ClientMessage;
    request.xclient.window = window;
    request.xclient.message_type = XInternAtom(display, "_NET_WM_STATE", False);
    request.xclient.format = 32;
    request.xclient.data.l[0] = on ? 1 : 0;
    request.xclient.data.l[1] = static_cast<long>(XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", False));
    request.xclient.data.l[3] = 1; // from an application
    XSendEvent(display, DefaultRootWindow(display), False, SubstructureNotifyMask | SubstructureRedirectMask, &request);
    XCloseDisplay(display);
    return true;
}
} // namespace

void setFullScreen(QWidget &window, bool on)
{
    // The toolkit asks for nothing that it takes for done, as the late answer to an earlier request makes it believe.
    const bool seemsDone = window.isFullScreen() == on;
    if (on && !seemsDone)
        setMaximizedBefore(window, window.isMaximized());
    if (window.isVisible() && (window.isMaximized() || seemsDone) && QGuiApplication::platformName() == "xcb" &&
        requestFullScreen(window.winId(), on))
        return;
    if (on)
        window.setWindowState(window.windowState() | Qt::WindowFullScreen);
    else if (window.property(kMaximizedBefore).toBool())
        window.setWindowState(Qt::WindowMaximized);
    else
        window.setWindowState(window.windowState() & ~Qt::WindowFullScreen);
}

void setMaximizedBefore(QWidget &window, bool maximized)
{
    window.setProperty(kMaximizedBefore, maximized);
}

bool isMaximizedWithoutFullScreen(const QWidget &window)
{
    return window.isFullScreen() ? window.property(kMaximizedBefore).toBool() : window.isMaximized();
}

#include "mainwindow/FullScreen.h"

#include <QGuiApplication>
#include <QWidget>

#include <X11/Xlib.h>

namespace
{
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
    if (window.isVisible() && window.isMaximized() && QGuiApplication::platformName() == "xcb" &&
        requestFullScreen(window.winId(), on))
        return;
    window.setWindowState(on ? window.windowState() | Qt::WindowFullScreen
                             : window.windowState() & ~Qt::WindowFullScreen);
}

/*
 * Remembers the host only if it made the context current itself, so that an inner scope leaves an
 * outer one's context alone.
 */
#include "hostwindow/GLContextScope.h"

#include <QOpenGLContext>
#include <QOpenGLWindow>

GLContextScope::GLContextScope(QOpenGLWindow *host)
{
    if (!host || !host->context() || QOpenGLContext::currentContext() == host->context())
        return;
    host->makeCurrent();
    m_toRelease = host;
}

GLContextScope::~GLContextScope()
{
    if (m_toRelease)
        m_toRelease->doneCurrent();
}

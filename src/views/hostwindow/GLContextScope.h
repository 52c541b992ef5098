#pragma once

#include <QPointer>

class QOpenGLWindow;

/// Makes the context of the host window current for as long as it lives. Needed wherever GL objects are made or freed
/// outside of painting; within painting it changes nothing. A host that never painted has no context yet.
class GLContextScope
{
public:
    /// May be null.
    explicit GLContextScope(QOpenGLWindow *host);
    ~GLContextScope();
    GLContextScope(const GLContextScope &) = delete;
    GLContextScope &operator=(const GLContextScope &) = delete;

private:
    QPointer<QOpenGLWindow> m_toRelease;
};

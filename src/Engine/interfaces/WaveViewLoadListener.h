#pragma once

#include <QString>

/// Shows the progress of a long file operation and lets the user cancel it. GUI thread.
class WaveViewLoadListener
{
public:
    virtual ~WaveViewLoadListener() = default;

    virtual void setActionTextById(int textId) = 0;
    /// Indeterminate: no percentage follows.
    virtual void setActionText(const QString &text, bool indeterminate) = 0;
    /// False when the user cancelled.
    virtual bool reportProgress(int percent) = 0;
    virtual bool isCancelled() = 0;
    virtual void completed(bool success) = 0;
};

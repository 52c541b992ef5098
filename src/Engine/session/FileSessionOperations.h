#pragma once

#include "session/FileSession.h"
#include "session/FileSessionOperation.h"
#include "sliders/SliderData.h"

#include <QString>

class LinLogConverter;

/// What the engine does to all sessions. Operands are not owned.
namespace FileSessionOperations
{

struct InitializeAnalyzer : FileSessionOperation {
    void operator()(FileSession &session) override { session.initializeAnalyzer(); }
};

class CommitFrequencyRangeChange : public FileSessionOperation
{
public:
    explicit CommitFrequencyRangeChange(const LinLogConverter *scale)
        : m_scale(scale)
    {
    }
    void operator()(FileSession &session) override;

private:
    const LinLogConverter *m_scale;
};

/// The windows process no changes until their views are laid out again.
struct CommitScaleChange : CommitFrequencyRangeChange {
    using CommitFrequencyRangeChange::CommitFrequencyRangeChange;
    void operator()(FileSession &session) override;
};

/// Takes over what slider labels show.
class CommitSliderChange : public FileSessionOperation
{
public:
    explicit CommitSliderChange(const SliderData *sliders)
        : m_sliders(sliders)
    {
    }
    void operator()(FileSession &session) override;

private:
    const SliderData *m_sliders;
};

struct CommitChangesAndUpdateViews : FileSessionOperation {
    void operator()(FileSession &session) override;
};

struct CommitTransparencyChange : FileSessionOperation {
    void operator()(FileSession &session) override;
};

class SetPlaySelectedFrequencies : public FileSessionOperation
{
public:
    explicit SetPlaySelectedFrequencies(bool on)
        : m_on(on)
    {
    }
    void operator()(FileSession &session) override;

private:
    bool m_on;
};

struct DeselectAllTones : FileSessionOperation {
    void operator()(FileSession &session) override;
};

struct ResetCopyCommand : FileSessionOperation {
    void operator()(FileSession &session) override { session.resetCopyCommand(); }
};

struct SetUseHoverCursor : FileSessionOperation {
    void operator()(FileSession &session) override;
};

struct ResetUseHoverCursor : FileSessionOperation {
    void operator()(FileSession &session) override;
};

struct StopAllThreads : FileSessionOperation {
    void operator()(FileSession &session) override { session.stopUpdateThreads(); }
};

/// Empties the documents before the program ends or all are closed.
struct CloseAllFiles : FileSessionOperation {
    void operator()(FileSession &session) override;
};

struct InvalidateViewLayout : FileSessionOperation {
    void operator()(FileSession &session) override;
};

/// Offers to save each modified file; true when the user cancelled.
struct SaveModifiedOrAbortClosing : FileSessionQueryOperation {
    bool operator()(FileSession &session) override;
};

class MatchesFileName : public FileSessionQueryOperation
{
public:
    explicit MatchesFileName(const QString &path)
        : m_path(path)
    {
    }
    bool operator()(FileSession &session) override;

    /// Window of the file; only after the answer true.
    int foundId() const { return m_foundId; }

private:
    QString m_path;
    int m_foundId = 0;
};

} // namespace FileSessionOperations

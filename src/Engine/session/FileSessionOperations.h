#pragma once

#include "session/FileSessionOperation.h"

#include <QString>

class LinLogConverter;
class SliderData;

/// What the engine does to all sessions. Operands are not owned.
namespace FileSessionOperations
{

class InitializeAnalyzer : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

/// The windows process no changes until their views are laid out again.
class CommitScaleChange : public FileSessionOperation
{
public:
    explicit CommitScaleChange(const LinLogConverter *scale)
        : m_scale(scale)
    {
    }
    void operator()(FileSession &session) override;

private:
    const LinLogConverter *m_scale;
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

class CommitChangesAndUpdateViews : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

class CommitTransparencyChange : public FileSessionOperation
{
public:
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

class DeselectAllTones : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

class ResetCopyCommand : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

class SetUseHoverCursor : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

class ResetUseHoverCursor : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

class StopAllThreads : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

/// Empties the documents before the program ends or all are closed.
class CloseAllFiles : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

class InvalidateViewLayout : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override;
};

/// Offers to save each modified file; true when the user cancelled.
class SaveModifiedOrAbortClosing : public FileSessionQueryOperation
{
public:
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

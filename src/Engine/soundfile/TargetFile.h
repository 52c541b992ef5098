#pragma once

#include <QString>

/// A new file on its way to replace a target: written beside it under another name and renamed when it is complete.
/// Unless it is committed it disappears, and the target is as it was. One that a killed program left goes with the next
/// save into its folder.
class TargetFile
{
public:
    /// Links are followed. Nothing is created when the user may not write to the target.
    explicit TargetFile(const QString &target);
    ~TargetFile();
    TargetFile(const TargetFile &) = delete;
    TargetFile &operator=(const TargetFile &) = delete;

    bool isValid() const { return !m_path.isEmpty(); }
    /// Where to write; an empty file is there already.
    const QString &path() const { return m_path; }
    /// Waits for the disk and takes the target's place, with its owner, permissions and attributes.
    bool commit();
    /// Why nothing can be written there, as the system says it; empty when it can be.
    QString errorText() const;

private:
    void fail(int error);

    QString m_target;
    QString m_path;
    QString m_errorText;
    int m_lock = -1; ///< on the new file: tells others that it is being written
};

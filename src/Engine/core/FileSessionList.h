#pragma once

#include "session/FileSession.h"

#include <functional>
#include <memory>
#include <vector>

/// The open session windows. Owns them; knows which one is active and in which order they were. GUI thread only.
class FileSessionList
{
public:
    FileSessionList() = default;
    ~FileSessionList() { clear(); }
    FileSessionList(const FileSessionList &) = delete;
    FileSessionList &operator=(const FileSessionList &) = delete;

    /// Throws a DuplicateNameException when the id is taken.
    FileSession *add(std::unique_ptr<FileSession> session);
    /// Deletes the session. When it was active, none is. Throws a NotFoundException when it is not in the list.
    void remove(FileSession *session);
    void clear();

    FileSession *active() const { return m_active; }
    /// It becomes the newest of the activation order.
    void setActive(FileSession *session);

    int count() const { return static_cast<int>(m_sessions.size()); }
    bool contains(const FileSession *session) const;
    FileSession *find(int id) const;
    /// By activation, the newest last.
    std::vector<FileSession *> byActivation() const;
    const std::vector<FileSession *> &byCreation() const { return m_creationOrder; }

    /// The active session first. Sessions that the operation closes are left out.
    void forEach(const std::function<void(FileSession &)> &operation) const;
    bool any(const std::function<bool(FileSession &)> &query) const;

private:
    std::vector<FileSession *> activeFirst() const;

    std::vector<std::unique_ptr<FileSession>> m_sessions;
    std::vector<FileSession *> m_creationOrder;
    FileSession *m_active = nullptr;
};

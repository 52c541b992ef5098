#include "core/FileSessionList.h"

#include "xml/Exceptions.h"

#include <algorithm>

namespace
{
constexpr char kTypeName[] = "FileSession";
} // namespace

FileSession *FileSessionList::add(std::unique_ptr<FileSession> session)
{
    if (find(session->getId()))
        throw DuplicateNameException(kTypeName, std::to_string(session->getId()));
    m_creationOrder.push_back(session.get());
    m_sessions.push_back(std::move(session));
    return m_sessions.back().get();
}

void FileSessionList::remove(FileSession *session)
{
    const auto found = std::find_if(m_sessions.begin(), m_sessions.end(),
                                    [session](const auto &entry) { return entry.get() == session; });
    if (found == m_sessions.end())
        throw NotFoundException(kTypeName, session ? std::to_string(session->getId()) : std::string());
    if (m_active == session)
        m_active = nullptr;
    m_creationOrder.erase(std::find(m_creationOrder.begin(), m_creationOrder.end(), session));
    // Taken out first: the session's end may look into the list.
    const std::unique_ptr<FileSession> removed = std::move(*found);
    m_sessions.erase(found);
}

void FileSessionList::clear()
{
    while (!m_sessions.empty())
        remove(m_sessions.back().get());
}

void FileSessionList::setActive(FileSession *session)
{
    m_active = session;
    const auto found = std::find_if(m_sessions.begin(), m_sessions.end(),
                                    [session](const auto &entry) { return entry.get() == session; });
    if (found != m_sessions.end())
        std::rotate(found, found + 1, m_sessions.end());
}

bool FileSessionList::contains(const FileSession *session) const
{
    return std::find(m_creationOrder.begin(), m_creationOrder.end(), session) != m_creationOrder.end();
}

FileSession *FileSessionList::find(int id) const
{
    const auto found = std::find_if(m_creationOrder.begin(), m_creationOrder.end(),
                                    [id](const FileSession *session) { return session->getId() == id; });
    return found == m_creationOrder.end() ? nullptr : *found;
}

std::vector<FileSession *> FileSessionList::byActivation() const
{
    std::vector<FileSession *> sessions;
    for (const auto &session : m_sessions)
        sessions.push_back(session.get());
    return sessions;
}

std::vector<FileSession *> FileSessionList::activeFirst() const
{
    std::vector<FileSession *> sessions = byActivation();
    const auto active = std::find(sessions.begin(), sessions.end(), m_active);
    if (active != sessions.end())
        std::rotate(sessions.begin(), active, active + 1);
    return sessions;
}

void FileSessionList::forEach(const std::function<void(FileSession &)> &operation) const
{
    for (FileSession *session : activeFirst()) {
        if (contains(session))
            operation(*session);
    }
}

bool FileSessionList::any(const std::function<bool(FileSession &)> &query) const
{
    for (FileSession *session : activeFirst()) {
        if (contains(session) && query(*session))
            return true;
    }
    return false;
}

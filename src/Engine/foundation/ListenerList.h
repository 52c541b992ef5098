#pragma once

#include <algorithm>
#include <cstddef>
#include <functional>
#include <memory>
#include <vector>

/// Listeners of one kind, told in the order in which they were added. Not owned.
///
/// During a call, nested ones too, listeners may add, remove and delete each other, themselves and the owner of the
/// list. One that was removed is not told any more; one that was added is told from the next call on.
/// Used by one thread at a time.
template <typename Listener>
class ListenerList
{
public:
    ListenerList() = default;
    ~ListenerList() { clear(); }
    ListenerList(const ListenerList &) = delete;
    ListenerList &operator=(const ListenerList &) = delete;

    /// Adding twice has no effect, nor has removing what is not there.
    void add(Listener *listener)
    {
        if (listener && !contains(listener))
            m_list->entries.push_back(listener);
    }

    void remove(const Listener *listener)
    {
        std::replace(m_list->entries.begin(), m_list->entries.end(), const_cast<Listener *>(listener),
                     static_cast<Listener *>(nullptr));
        m_list->dropRemoved();
    }

    void clear()
    {
        std::fill(m_list->entries.begin(), m_list->entries.end(), nullptr);
        m_list->dropRemoved();
    }

    bool contains(const Listener *listener) const
    {
        return std::find(m_list->entries.begin(), m_list->entries.end(), listener) != m_list->entries.end();
    }

    bool empty() const
    {
        return std::all_of(m_list->entries.begin(), m_list->entries.end(),
                           [](const Listener *listener) { return !listener; });
    }

    /// The operation is a member function of the listener, called with the arguments, or anything that takes a
    /// listener and them.
    template <typename Operation, typename... Arguments>
    void call(const Operation &operation, const Arguments &...arguments)
    {
        const RunningCall running(m_list);
        const std::size_t count = running.list->entries.size();
        for (std::size_t i = 0; i < count; ++i) {
            if (Listener *const listener = running.list->entries[i])
                std::invoke(operation, *listener, arguments...);
        }
    }

private:
    /// While a call runs, places stay and removed listeners leave a null.
    struct List {
        void dropRemoved()
        {
            if (runningCalls == 0)
                entries.erase(std::remove(entries.begin(), entries.end(), nullptr), entries.end());
        }

        std::vector<Listener *> entries;
        int runningCalls = 0;
    };

    struct RunningCall {
        explicit RunningCall(const std::shared_ptr<List> &called)
            : list(called)
        {
            ++list->runningCalls;
        }
        ~RunningCall()
        {
            --list->runningCalls;
            list->dropRemoved();
        }
        RunningCall(const RunningCall &) = delete;
        RunningCall &operator=(const RunningCall &) = delete;

        const std::shared_ptr<List> list;
    };

    std::shared_ptr<List> m_list = std::make_shared<List>(); ///< shared with the calls that run
};

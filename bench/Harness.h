#pragma once

#include <functional>
#include <string>

/// Speed of hot paths, each as a ratio to a bare reference that is timed in the same run.
namespace bench
{

/// The same work done twice: as plainly as possible, and as the program does it.
struct Contest {
    std::function<void()> reference;
    std::function<void()> candidate;
};

/// Makes an entry known, as a global constant of its own file. prepare runs only when the entry does.
class Entry
{
public:
    Entry(std::string name, double ratioToHold, std::function<Contest()> prepare);
};

/// Tells the compiler that a result is needed.
inline void keep(const void *result)
{
    asm volatile("" : : "g"(result) : "memory");
}

} // namespace bench

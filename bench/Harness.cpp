/*
 * Collects the benchmarks and prints, for each, the median ratio of candidate time to reference
 * time next to the ratio it should hold. Entry objects register themselves while globals are
 * constructed, before main() sorts and runs them. The limit is only printed, not compared, so the
 * exit code doesn't depend on it.
 */
#include "Harness.h"

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <utility>
#include <vector>

namespace
{
using Clock = std::chrono::steady_clock;

constexpr int kRounds = 41;
/// Long work gets fewer rounds.
constexpr int kFewestRounds = 5;
constexpr double kSecondsInAll = 20;
constexpr double kSecondsPerTurn = 0.003;

struct Registered {
    std::string name;
    double ratioToHold;
    std::function<bench::Contest()> prepare;
};

// A static inside a function exists from the first call on, so entries of any file can register,
// whatever order the files' globals are constructed in.
std::vector<Registered> &registry()
{
    static std::vector<Registered> entries;
    return entries;
}

double secondsFor(const std::function<void()> &work, int calls)
{
    const auto start = Clock::now();
    for (int i = 0; i < calls; ++i)
        work();
    return std::chrono::duration<double>(Clock::now() - start).count();
}

/// Both take turns and change places after every round, so that a busy machine slows them alike.
double measure(const bench::Contest &contest)
{
    // Doubles the calls until a turn is long enough to time: a reference of 0.5 ms ends at 8
    // calls, or 4 ms. The candidate then runs once untimed, so its first-time costs don't count.
    int calls = 1;
    while (secondsFor(contest.reference, calls) < kSecondsPerTurn)
        calls *= 2;
    secondsFor(contest.candidate, calls);

    std::vector<double> ratios;
    double seconds = 0.0;
    // At 3 s a round, the loop ends after 7 rounds with 21 s; at 6 s a round, the minimum of 5
    // holds.
    for (int round = 0; round < kFewestRounds || (round < kRounds && seconds < kSecondsInAll); ++round) {
        double reference = 0.0, candidate = 0.0;
        if (round % 2 == 0) {
            reference = secondsFor(contest.reference, calls);
            candidate = secondsFor(contest.candidate, calls);
        } else {
            candidate = secondsFor(contest.candidate, calls);
            reference = secondsFor(contest.reference, calls);
        }
        ratios.push_back(candidate / reference);
        seconds += candidate + reference;
    }
    const auto middle = ratios.begin() + static_cast<std::ptrdiff_t>(ratios.size() / 2);
    // The median ignores single disturbed rounds. For an even count it's the upper of the two
    // middle ratios.
    std::nth_element(ratios.begin(), middle, ratios.end());
    return *middle;
}
} // namespace

bench::Entry::Entry(std::string name, double ratioToHold, std::function<Contest()> prepare)
{
    registry().push_back({std::move(name), ratioToHold, std::move(prepare)});
}

/// Runs the named entries, or all.
int main(int argc, char **argv)
{
    const std::vector<std::string> wanted(argv + 1, argv + argc);
    std::vector<Registered> &entries = registry();
    std::sort(entries.begin(), entries.end(), [](const auto &a, const auto &b) { return a.name < b.name; });
    for (const std::string &name : wanted) {
        // All names are checked before anything runs, so a mistyped one fails at once.
        if (std::none_of(entries.begin(), entries.end(), [&name](const auto &entry) { return entry.name == name; })) {
            std::fprintf(stderr, "no such benchmark: %s\n", name.c_str());
            return 2;
        }
    }
    for (const Registered &entry : entries) {
        if (!wanted.empty() && std::find(wanted.begin(), wanted.end(), entry.name) == wanted.end())
            continue;
        // The contest is a temporary that goes at the end of this statement, and its state with
        // it. Entries that create a QGuiApplication rely on that, as Qt allows only one at a time.
        std::printf("%-24s %.3f %.3f\n", entry.name.c_str(), measure(entry.prepare()), entry.ratioToHold);
        std::fflush(stdout);
    }
    return 0;
}

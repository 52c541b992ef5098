#pragma once

/// The most that option pages offer, and that the program acts on: settings files may hold more.
namespace Options::Limits
{

constexpr int kInitialTimeRange = 3600;  ///< seconds
constexpr double kSilenceAfterTake = 60; ///< seconds

} // namespace Options::Limits

#pragma once

#include <QString>

/// The next name of a new recording: the day and a daily running number, as in "tsl2026-03-01_07".
/// Unique among all running copies of the program. GUI thread only.
QString newRecordingName();

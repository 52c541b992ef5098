#include "dialogs/LongCommand.h"

#include "dialogs/FileProgressDialog.h"
#include "foundation/Logger.h"
#include "interfaces/FileSessionManager.h"

LongCommandResult runLongCommand(const QString &title, const QString &subject,
                                 const std::function<bool(WaveViewLoadListener &)> &work)
{
    FileProgressDialog progress(title, FileSessionManager::mainWindowWidget());
    progress.setActionText(subject, false);
    bool success = false;
    try {
        success = work(progress);
    } catch (const std::exception &error) {
        logPrintf(Logger::Error, "%s", error.what());
    }
    progress.completed(success);
    if (success)
        return LongCommandResult::Done;
    return progress.wasCanceled() ? LongCommandResult::Cancelled : LongCommandResult::Failed;
}

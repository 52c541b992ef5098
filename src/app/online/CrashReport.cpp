#include "online/CrashReport.h"

#include "application/CrashCollector.h"
#include "foundation/Paths.h"
#include "online/OnlineSettings.h"
#include "online/SendSupportRequestDialog.h"
#include "texts/LanguageManager.h"

void enableCrashReporter(bool onlyPending)
{
    const QString folder = dataFolderPath() + "CrashReports";
    const bool configured = !OnlineSettings::current().supportServer.isEmpty();
    const QString report = configured ? CrashCollector::takePending(folder) : QString();
    if (!report.isEmpty()) {
        // The program itself has no language yet.
        LanguageManager languages;
        languages.readSettings();
        languages.loadTranslations(false);
        SendSupportRequestDialog(nullptr, true, report).exec();
    }
    if (!onlyPending)
        CrashCollector::arm(folder, configured);
}

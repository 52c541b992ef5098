#include "document/NewRecordingName.h"

#include <QDate>
#include <QSettings>
#include <QSystemSemaphore>

#include <limits>

QString newRecordingName()
{
    static int lastNumber = 0;

    QSystemSemaphore numbering("{38E70B3B-34CC-4CC9-9526-14A624E9320F}", 1, QSystemSemaphore::Open);
    numbering.acquire();
    QSettings settings;
    settings.sync();
    settings.beginGroup("Settings");
    const QString today = QDate::currentDate().toString("yyyy-MM-dd");
    lastNumber = settings.value("LastDate").toString() == today ? settings.value("FileNum", lastNumber).toInt() : 0;
    // The file may be damaged.
    lastNumber = lastNumber >= 0 && lastNumber < std::numeric_limits<int>::max() ? lastNumber + 1 : 1;
    settings.setValue("FileNum", lastNumber);
    settings.setValue("LastDate", today);
    settings.endGroup();
    // Another copy of the program reads the file as soon as it may go on.
    settings.sync();
    numbering.release();
    return QString("tsl%1_%2").arg(today).arg(lastNumber, 2, 10, QChar('0'));
}

#include "document/NewRecordingName.h"

#include <QDate>
#include <QSettings>
#include <QSystemSemaphore>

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
    ++lastNumber;
    settings.setValue("FileNum", lastNumber);
    settings.setValue("LastDate", today);
    settings.endGroup();
    // Another copy of the program reads the file as soon as it may go on.
    settings.sync();
    numbering.release();
    return QString("tsl%1_%2").arg(today).arg(lastNumber, 2, 10, QChar('0'));
}

/*
 * Collects scroll positions with their times and gives them out in two forms: as child elements of
 * the settings, and as a plain text table with one line per tick, in the order they were added.
 */
#include "options/ScrollHistory.h"

#include "foundation/Files.h"
#include "xml/Exceptions.h"
#include "xml/TextFiles.h"

#include <QByteArray>
#include <QString>

void ScrollHistory::writeText(const std::string &path) const
{
    // The whole table is built in memory and handed over in one call. A tick at position 12 and
    // 1.5 seconds becomes "12;1.5000000".
    QByteArray text = "pos;time\n";
    for (const Tick &tick : ticks)
        text += QByteArray::number(tick.pos) + ';' + QByteArray::number(tick.time, 'f', 7) + '\n';
    createFolderForFile(path);
    try {
        replaceFileContent(QString::fromStdString(path), text);
    } catch (const IOException &) {
        // A dump for developers: nobody waits for it.
    }
}

void ScrollHistory::visitAttributes(const StoredAttributes &stored)
{
    stored.list("Tick", ticks, [](Tick &tick, const StoredAttributes &values) {
        values.value("pos", tick.pos);
        values.value("time", tick.time);
    });
}

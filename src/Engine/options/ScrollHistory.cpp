#include "options/ScrollHistory.h"

#include "foundation/Files.h"
#include "xml/Exceptions.h"
#include "xml/TextFiles.h"

#include <QByteArray>
#include <QString>

void ScrollHistory::writeText(const std::string &path) const
{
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

void ScrollHistory::loadFromElement(const AdvXMLParser::Element &element)
{
    clear();
    for (const AdvXMLParser::Element *child : element.children("Tick")) {
        Tick tick;
        readAttribute(tick.pos, *child, "pos");
        readAttribute(tick.time, *child, "time");
        ticks.push_back(tick);
    }
}

void ScrollHistory::saveToElement(AdvXMLParser::Element &element) const
{
    for (const Tick &tick : ticks) {
        AdvXMLParser::Element &child = element.appendChild("Tick");
        setAttributeValue(child, "pos", tick.pos);
        setAttributeValue(child, "time", tick.time);
    }
}

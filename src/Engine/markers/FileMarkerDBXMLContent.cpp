/*
 * Reads and writes the attributes that describe the saving of a marker list. Header and list point
 * at each other without owning: the constructor links them, and whichever is destroyed first
 * clears the other's pointer.
 */
#include "markers/FileMarkerDBXMLContent.h"

#include "foundation/Identifiers.h"
#include "markers/FileMarkerData.h"

#include <QDateTime>
#include <QLocale>

FileMarkerDBXMLContent::FileMarkerDBXMLContent(FileMarkerData *list, bool initialise)
    : m_list(list)
{
    // The list must not be null. The list's pointer to an earlier header is replaced.
    m_list->m_header = this;
    if (initialise) {
        tag = createUuidString();
        saveTime = QDateTime::currentSecsSinceEpoch();
    }
}

FileMarkerDBXMLContent::~FileMarkerDBXMLContent()
{
    if (m_list)
        m_list->m_header = nullptr;
}

void FileMarkerDBXMLContent::loadFromElement(const AdvXMLParser::Element &element)
{
    readAttribute(tag, element, "tag");
    readAttribute(computer, element, "computer");
    readAttribute(user, element, "user");
    // Without the attribute the time stays as it was; text that is no number gives 0.
    if (element.hasAttribute("saveTime"))
        saveTime = std::strtoll(element.attribute("saveTime").value().c_str(), nullptr, 10);
}

void FileMarkerDBXMLContent::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "tag", tag);
    // Computer and user are left out when empty, while tag and time are always written.
    if (!computer.empty())
        setAttributeValue(element, "computer", computer);
    if (!user.empty())
        setAttributeValue(element, "user", user);
    setAttributeValue(element, "saveTime", saveTime);
}

std::string FileMarkerDBXMLContent::saveTimeText() const
{
    const QDateTime time = QDateTime::fromSecsSinceEpoch(saveTime);
    // The C locale keeps the English names of days and months, whatever the user's language.
    return QLocale::c().toString(time, QStringLiteral("ddd MMM dd HH:mm:ss yyyy\n")).toStdString();
}

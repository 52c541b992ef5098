#include "soundfile/FileFormatData.h"

#include "devices/AudioStreamFormat.h"

void FileFormatData::loadFromElement(const AdvXMLParser::Element &element)
{
    channelType =
        enumAttribute(channelType, element.attribute("channelType"), ChannelFormat::AudioRightEggLeft + 1, kNotSet);
}

void FileFormatData::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "channelType", channelType);
}

#include "schemas/ImageExportOptions.h"

#include "system/StandardFolders.h"

namespace Options
{

ImageExportOptions::ImageExportOptions()
    : exportPath(picturesFolderPath())
{
}

bool ImageExportOptions::canExport() const
{
    return !exportPath.empty() && !currentImageData.baseName.empty() && !currentImageData.outputs.empty();
}

void ImageExportOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    readAttribute(exportPath, element, "exportPath");
    readAttribute(reExportSourcePath, element, "reExportSourcePath");
    readAttribute(reExportOutputPath, element, "reExportOutputPath");
    readAttribute(jpgCompressLevel, element, "jpgCompressLevel");
    readAttribute(overrideProperties, element, "overrideProperties");
    readAttribute(keepAspectRatio, element, "keepAspectRatio");
    readAttribute(captureCursor, element, "captureCursor");
    const AdvXMLParser::Element &size = element.child("lastRequestedSize");
    readAttribute(lastRequestedSize.cx, size, "cx");
    readAttribute(lastRequestedSize.cy, size, "cy");
    imageDataTemplate.loadFromElement(element.child("ImageDataTemplate"));
    currentImageData.loadFromElement(element.child("CurrentImageData"));
}

void ImageExportOptions::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "exportPath", exportPath);
    setAttributeValue(element, "reExportSourcePath", reExportSourcePath);
    setAttributeValue(element, "reExportOutputPath", reExportOutputPath);
    setAttributeValue(element, "jpgCompressLevel", jpgCompressLevel);
    setAttributeValue(element, "overrideProperties", overrideProperties);
    setAttributeValue(element, "keepAspectRatio", keepAspectRatio);
    setAttributeValue(element, "captureCursor", captureCursor);
    AdvXMLParser::Element &size = element.makeChild("lastRequestedSize");
    setAttributeValue(size, "cx", lastRequestedSize.cx);
    setAttributeValue(size, "cy", lastRequestedSize.cy);
    imageDataTemplate.saveToElement(element.makeChild("ImageDataTemplate"));
    currentImageData.saveToElement(element.makeChild("CurrentImageData"));
}

} // namespace Options

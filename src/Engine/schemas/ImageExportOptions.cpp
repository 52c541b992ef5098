/*
 * Lists the settings of the image export for storing, among them two whole image jobs, and tells
 * whether the current job can be exported.
 */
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
    // Looks at the current job only, not at the template. An inactive output counts too, and the
    // folder need not exist.
    return !exportPath.empty() && !currentImageData.baseName.empty() && !currentImageData.outputs.empty();
}

void ImageExportOptions::visitAttributes(const StoredAttributes &stored)
{
    stored.value("exportPath", exportPath);
    stored.value("reExportSourcePath", reExportSourcePath);
    stored.value("reExportOutputPath", reExportOutputPath);
    stored.value("jpgCompressLevel", jpgCompressLevel);
    stored.value("overrideProperties", overrideProperties);
    stored.value("keepAspectRatio", keepAspectRatio);
    stored.value("captureCursor", captureCursor);
    // The size is a plain struct, so its two numbers are visited by hand one level down.
    const StoredAttributes size = stored.child("lastRequestedSize");
    size.value("cx", lastRequestedSize.cx);
    size.value("cy", lastRequestedSize.cy);
    stored.record("ImageDataTemplate", imageDataTemplate);
    stored.record("CurrentImageData", currentImageData);
}

} // namespace Options

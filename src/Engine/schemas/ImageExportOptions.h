#pragma once

#include "schemas/ImageData.h"

namespace Options
{

/// Settings of the image export, with the current job and the template of new ones.
class ImageExportOptions : public LoadableFromXML
{
public:
    /// Images go to the user's pictures folder at first.
    ImageExportOptions();

    /// Whether folder, base name and at least one output are known.
    bool canExport() const;

    void visitAttributes(const StoredAttributes &stored) override;
    std::string elementName() const override { return "ImageExport"; }

    std::string exportPath;
    std::string reExportSourcePath;
    std::string reExportOutputPath;
    int jpgCompressLevel = 50;
    int overrideProperties = 0;
    bool keepAspectRatio = true;
    bool captureCursor = false;
    struct {
        int cx = 0, cy = 0;
    } lastRequestedSize;
    ImageData imageDataTemplate;
    ImageData currentImageData;
};

} // namespace Options

#include "DefaultSettings.h"

#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/SettingsSchema.h"
#include "settings/ProfileProxies.h"

using AdvXMLParser::Element;

namespace
{

void addLayout(SchemaTable &table, const char *name, const char *description, const char *tag,
               Options::SorvaneGraphOptions &options, LinLogConverter &scale)
{
    SettingsSchema schema;
    schema.category = "Window Layouts";
    schema.description = description;
    schema.included = 1 << SettingsSchema::FrequencyScale | 1 << SettingsSchema::AnalyzerDisplayType |
                      1 << SettingsSchema::InnerWindowLayout;
    ProfileProxies::InnerWindowLayout window(options);
    schema.capturePart(SettingsSchema::FrequencyScale, scale);
    schema.capturePart(SettingsSchema::AnalyzerDisplayType, options.analyzerDisplayType);
    schema.capturePart(SettingsSchema::InnerWindowLayout, window);
    schema.renewTag(nullptr);
    // The same in every build.
    schema.tag = tag;
    table.add(name, schema);
}

} // namespace

Options::WindowLayout defaultWindowLayout()
{
    Options::WindowLayout layout;
    layout.resetLayout();
    return layout;
}

void addWindowLayouts(Element &root)
{
    SchemaTable table(root, "SettingsSchemaTable", "Tessaline Log Layout", {"Window Layouts"});

    Options::SorvaneGraphOptions options(false);
    options.displayPanes = 3;
    options.windowLayout = defaultWindowLayout();
    Options::WindowVisibility &visible = options.windowLayout.windowVisibility;
    LinLogConverter scale;
    scale.setRange(65.4, 6272.0, true);
    addLayout(table, "Tessaline Log Layout", "Logarithmic scale with staff, piano and pitch line",
              "tessaline-log-layout", options, scale);

    visible.setPianoVisible(false);
    visible.setAmbitusViewVisible(false);
    options.windowLayout.setSpectrumFrequencyVertical(false);
    options.analyzerDisplayType.displayPitch = 0;
    scale.setScaleMode(LinLogConverter::Linear, false);
    scale.setRange(20, 6000, false);
    addLayout(table, "Tessaline Lin Layout", "Linear scale without staff, piano and pitch line", "tessaline-lin-layout",
              options, scale);
}

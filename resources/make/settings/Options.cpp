#include "DefaultSettings.h"

#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"

using AdvXMLParser::Element;

namespace
{

constexpr double kResonancesHz[] = {800, 1200, 2500, 2700, 2900, 3500};
constexpr int kEnabledResonances = 5;

FormantPathNode defaultFormantNode()
{
    FormantPathNode node;
    for (const double frequency : kResonancesHz) {
        ResonanceFilter filter;
        filter.setFrequency(frequency);
        filter.enabled = int(node.filters.size()) < kEnabledResonances;
        node.filters.push_back(filter);
    }
    return node;
}

} // namespace

void addOptions(Element &root)
{
    Options::SorvaneGraphOptions options(false);
    options.displayPanes = 3;
    options.levelMeterRange = 60;
    options.windowLayout = defaultWindowLayout();
    defaultFormantNode().write(addObject(root, options).appendChild("DefaultFormantNode"));
    addObject(root, options.windowLayout);
    addObject(root, options.analyzerDisplayType);
    // A sound of full scale just fits.
    options.analyzerData.colorMapTop = 0;
    options.analyzerData.colorMapRange = 80;
    addObject(root, options.analyzerData);

    // From below the lowest voices up to the highest audible formants.
    LinLogConverter scale;
    scale.setRange(65.4, 6272.0, true);
    addObject(root, scale);
    addObject(root, FrequencyConverter::standardInstance());

    // The devices themselves depend on the machine.
    Element &devices = root.appendChild("DeviceOptions");
    setAttributeValue(devices, "audioAPI", 1);
    setAttributeValue(devices, "inputChannelFormat3", 0);
}

void addSliderLayout(Element &root)
{
    constexpr struct {
        double fundamental;
        int overtones;
    } sliders[] = {{110, 15}, {220, 7}, {440, 3}};

    Element &data = root.appendChild("SliderData");
    setAttributeValue(data, "temporal", false);
    // None is shown until the user asks for some.
    setAttributeValue(data, "numSliders", 0);
    Element &list = data.appendChild("Sliders");
    int slot = 0;
    for (const auto &slider : sliders) {
        Element &note = list.appendChild("Note");
        setAttributeValue(note, "f", slider.fundamental);
        setAttributeValue(note, "o", slider.overtones);
        setAttributeValue(note, "b", double(slot));
        setAttributeValue(note, "e", double(++slot));
    }
    LinLogConverter scale;
    scale.setRange(65.4, 6272.0, true);
    addObject(root, scale);
}

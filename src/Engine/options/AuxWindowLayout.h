#pragma once

#include "xml/LoadableFromXML.h"

#include <QRect>

#include <map>
#include <string>

namespace Options
{

/// Where a dock window was.
struct AuxWindowData : LoadableFromXML {
    QRect qRect() const { return {QPoint(l, t), QPoint(r - 1, b - 1)}; }

    void visitAttributes(const StoredAttributes &stored) override;

    int l = 0, t = 0, r = 0, b = 0; ///< screen pixels; right and bottom lie one past the window
    bool isFloating = false;
    bool isVisible = false;
    bool isTabified = false;
    float relPosX = 0, relPosY = 0;
    float relWidth = 0, relHeight = 0; ///< fractions of the main window
    int zIndex = 0;
    int dockArea = 2; ///< Qt::DockWidgetArea; 2 is the right one
};

/// The dock windows of the main window, by name.
class AuxWindowLayout : public LoadableFromXML
{
public:
    /// Default values for an unknown name.
    const AuxWindowData &windowData(const std::string &name) const;
    /// Made when missing.
    AuxWindowData &windowDataFor(const std::string &name) { return m_windows[name]; }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "AuxWindowLayout"; }

private:
    std::map<std::string, AuxWindowData> m_windows;
};

} // namespace Options

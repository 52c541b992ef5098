#pragma once

/// Draws frequency filters. Coordinates are pixels of the view, colour parts 0 to 255.
class FilterDrawContext
{
public:
    virtual ~FilterDrawContext() = default;
    /// Filled with the fill colour, its four sides drawn with the line colour and width.
    virtual void rectangle(int x0, int y0, int x1, int y1) = 0;
    virtual void line(int x0, int y0, int x1, int y1) = 0;
    virtual void setLineColour(int red, int green, int blue, int alpha) = 0;
    virtual void setFillColour(int red, int green, int blue, int alpha) = 0;
    virtual void setLineWidth(float width) = 0;
};

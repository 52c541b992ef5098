#pragma once

struct CursorInfo;

/// A view that can say in the status bar what lies under the mouse.
class StatusbarSource
{
public:
    virtual CursorInfo &getCursorInfo(int argument) = 0;
    /// Fills the texts for the point that the record names.
    virtual void fillStatusTexts(CursorInfo &info) = 0;

protected:
    ~StatusbarSource() = default;
};

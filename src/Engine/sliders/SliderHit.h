#pragma once

/// What the mouse found among the overtone sliders. It names slider and line by number, so it may be kept during a
/// drag; after sliders were added, removed or sorted it means another one.
struct SliderHit {
    enum Kind {
        None = 0,
        Outside = 1, ///< beside the slider's time
        Label = 2,
        Line = 3,
        LeftEdge = 4,
        RightEdge = 5,
        Grip = 6, ///< moves the slider
        OvertoneHandle = 7,
        UndertoneHandle = 8,
        Filter = 10 ///< a frequency filter: no slider
    };

    bool hasSlider() const { return slider >= 0; }
    bool hasLine() const { return slider >= 0 && (kind == Label || kind == Line || kind == Grip); }
    /// Cursor lines that a frequency view shows there: bit 0 time, bit 1 frequency.
    int reticuleFlags() const { return kind == None || kind == Outside ? 3 : 0; }

    int slider = -1;
    int lineId = 0;
    Kind kind = None;
    int distance = 10000; ///< pixels
};

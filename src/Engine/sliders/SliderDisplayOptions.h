#pragma once

#include "xml/LoadableFromXML.h"

#include <string>

/// What the labels of a slider tell and which of its lines exist.
struct SliderLabelFormat {
    bool labels = true;
    bool noteName = true;
    bool frequency = false;
    bool hideMiddleLabels = false;
    bool partialNumbers = true;
    bool undertoneOctavesOnly = false;

    /// A slider can keep its format whatever the options say. Two bits for each switch; 0 stands for "not locked".
    quint32 toLockBits() const;
    /// These switches with the locked ones on top.
    SliderLabelFormat lockedBy(quint32 bits) const;
};

/// How a document's overtone sliders are shown, played and compared.
struct SliderDisplayOptions : LoadableFromXML {
    /// Also takes the tolerances into use, for all documents.
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void visitAttributes(const StoredAttributes &stored) override;
    SliderLabelFormat labelFormat() const;

    bool allLabelsSameWidth = true;
    bool showNoteName = true;
    bool showFrequency = false;
    bool hideMiddleLabels = false;
    bool highlightNoteBoundaries = false;
    bool playTopLabels = false;
    bool playBottomLabels = true;
    bool playbackPlay = false; ///< the notes sound while the file is played
    bool showSliders = true;
    bool drawOnlyUndertoneOctaves = false;
    int hitTolerancePx = 3;
    bool highlightMatchingLines = true;
    double highlightToleranceHz = 0.01;
    std::string dataPointOutputFile; ///< comes with foreign files: kept, never opened
};

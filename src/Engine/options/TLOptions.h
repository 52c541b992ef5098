#pragma once

#include "xml/LoadableFromXML.h"

namespace Options
{

/// Options of the electroglottograph analysis, stored within the analyzer settings.
class TLOptions : public LoadableFromXML
{
public:
    enum CqMethod {
        CriterionLevel,
        DeggMaxMin,
        CloseDeggOpenCriterion ///< closing from the dEGG, opening from the criterion level
    };

    void resetDefaults() { *this = TLOptions(); }

    void visitAttributes(const StoredAttributes &stored) override;

    double criterionLevel = 0.35;
    int cqMethod = CriterionLevel;
    double eggPitchThreshold = 0.65;
};

} // namespace Options

#include "widgets/ToolbarIconSize.h"

#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "options/SorvaneGraphOptions.h"
#include "system/CDPI.h"

int toolbarIconSize()
{
    constexpr int kNormalSize = 17; ///< pixels at 96 dpi
    constexpr double kFactors[] = {0.5, 0.75, 1, 1.5, 2};
    const int choice = AppEngine::instance()->getOptions().toolbarIconSize;
    const double factor = choice >= 0 && choice < int(std::size(kFactors)) ? kFactors[choice] : 1;
    return roundHalfUp(CDPI::getInstance().scaledY(kNormalSize) * factor);
}

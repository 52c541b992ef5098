#include "document/ChildViews.h"

#include "foundation/CDPI.h"
#include "framework/FillerPanel.h"
#include "framework/ViewId.h"
#include "frequency/FrequencyViewSpectrogram.h"
#include "frequency/FrequencyViewSpectrum.h"

namespace
{
constexpr int kKeyboardWidth = 70; ///< pixels at 96 dpi
} // namespace

namespace ChildViews
{

OpenGLChildWindow *create(int viewId, FileSession *session, MultiOpenGLWindow *page)
{
    switch (viewId) {
    case ViewId::Filler:
        return new FillerPanel(page, viewId);
    case ViewId::Spectrogram:
        return new FrequencyViewSpectrogram(session, page, viewId);
    case ViewId::Spectrum:
        return new FrequencyViewSpectrum(session, page, viewId);
    default:
        return nullptr;
    }
}

PaneLayoutCalculator::Extents extents(const Options::WindowLayout &layout)
{
    PaneLayoutCalculator::Extents extents;
    extents.staff = CDPI::getInstance().scaledX(layout.maxStaffWidth);
    extents.keyboard = CDPI::getInstance().scaledX(kKeyboardWidth);
    return extents;
}

void removeUnavailable(Options::WindowVisibility &visibility)
{
    using Options::WindowVisibility;
    visibility.set(WindowVisibility::Piano | WindowVisibility::SecondPiano | WindowVisibility::AmbitusView |
                       WindowVisibility::SecondAmbitusView,
                   false);
}

} // namespace ChildViews

/*
 * Collects the session's frequency filters as vertices in one line sink and draws them blended in
 * a single call. The filters know nothing of OpenGL: they draw through a FrequencyFilterView,
 * which gets at a FilterDrawContextGL by way of the device context.
 */
#include "painters/FrequencyFilterLayer.h"

#include "filters/FrequencyFilterView.h"
#include "gl/GLFunctions.h"
#include "painters/DeviceContextQt.h"
#include "painters/FilterDrawContextGL.h"
#include "painters/GLPainterParent.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"

void FrequencyFilterLayer::draw(const GLPainterParent &parent, DeviceContextQt &context, const FileSession &session)
{
    const FrequencyFilterData &filters = session.getSliderData()->filters;
    if (filters.filters.empty())
        return;
    m_lines.bind(true);
    FilterDrawContextGL filterContext(m_lines);
    // Lent just while the view is constructed. The filter context lives on this stack, so its
    // address must not stay behind in the longer-lived device context.
    context.filterDrawContext = &filterContext;
    FrequencyFilterView view(context, session.getFilterSliderGeometry(context.viewIndex));
    context.filterDrawContext = nullptr;
    view.showsControls = parent.showsSliderHandles();
    filters.drawFilters(view, false);
    if (view.showsControls)
        filters.drawFilters(view, true);
    drawTriangles(m_lines.upload(), GLBlending::Over);
    m_lines.release();
}

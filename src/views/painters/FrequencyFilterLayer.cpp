#include "painters/FrequencyFilterLayer.h"

#include "filters/FrequencyFilterView.h"
#include "gl/GLFunctions.h"
#include "painters/DeviceContextQt.h"
#include "painters/FilterDrawContextGL.h"
#include "painters/GLPainterParent.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"

void FrequencyFilterLayer::drawFrames(const GLPainterParent &parent, DeviceContextQt &context,
                                      const FileSession &session)
{
    draw(parent, context, session, false);
}

void FrequencyFilterLayer::drawControls(const GLPainterParent &parent, DeviceContextQt &context,
                                        const FileSession &session)
{
    if (parent.showsSliderHandles())
        draw(parent, context, session, true);
}

void FrequencyFilterLayer::draw(const GLPainterParent &parent, DeviceContextQt &context, const FileSession &session,
                                bool controls)
{
    const FrequencyFilterData &filters = session.getSliderData()->filters;
    if (filters.filters.empty())
        return;
    m_lines.bind(true);
    FilterDrawContextGL filterContext(m_lines);
    context.filterDrawContext = &filterContext;
    FrequencyFilterView view(context, session.getFilterSliderGeometry(context.viewIndex));
    context.filterDrawContext = nullptr;
    view.showsControls = parent.showsSliderHandles();
    filters.drawFilters(view, controls);
    m_lines.uploadVertices();
    drawTriangles(m_lines.uploadIndices(), GLBlending::Over);
    m_lines.release();
}

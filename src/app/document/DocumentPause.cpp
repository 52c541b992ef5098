#include "document/DocumentPause.h"

#include "document/OvertoneGraphView.h"
#include "session/FileSession.h"

DocumentPause::DocumentPause(const FileSession &session)
{
    for (FileSession *window : session.getViews()) {
        if (OvertoneGraphView *view = OvertoneGraphView::of(window)) {
            view->setBusy(true);
            m_views.emplace_back(view);
        }
    }
}

DocumentPause::~DocumentPause()
{
    for (const QPointer<OvertoneGraphView> &view : m_views) {
        if (view)
            view->setBusy(false);
    }
}

#pragma once

#include "document/PaneLayoutCalculator.h"

class FileSession;
class MultiOpenGLWindow;
class OpenGLChildWindow;

/// The kinds of views that a document's page can hold.
namespace ChildViews
{

/// A new view of the page, by ViewId. Null for a kind that the program does not have.
OpenGLChildWindow *create(int viewId, FileSession *session, MultiOpenGLWindow *page);

/// Room that scales and music views need, in the present fonts.
PaneLayoutCalculator::Extents extents(const FileSession &session);

} // namespace ChildViews

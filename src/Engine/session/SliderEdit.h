#pragma once

#include "sliders/SliderCommands.h"

#include <functional>

class FileSession;
class FileSessionImplementation;

/// One undoable change of a document's sliders, frequency filters or reference lines that takes several steps, such as
/// a drag. It begins with the construction; without commit nothing goes into the history. Must not outlive the
/// document. GUI thread only.
class SliderEdit
{
public:
    /// A drag says how it is finished, with its commit, when another command comes before the button is released.
    explicit SliderEdit(const FileSession &session, std::function<void()> finishDrag = {});
    ~SliderEdit();
    SliderEdit(const SliderEdit &) = delete;
    SliderEdit &operator=(const SliderEdit &) = delete;
    /// Once, after the last step. The kind is one of SliderCommand. Nothing happens when nothing has changed.
    void commit(int kind);

private:
    /// Whether the change is no loss when the document is closed without saving.
    bool isHarmless(int kind) const;

    FileSessionImplementation &m_document;
    FileManagerCommands::SliderDataState m_before;
    bool m_isDrag;
};

#pragma once

#include "sliders/SliderCommands.h"

class FileSession;
class FileSessionImplementation;

/// One undoable change of a document's sliders, frequency filters or reference lines that takes several steps, such as
/// a drag. It begins with the construction; without commit nothing goes into the history. Must not outlive the
/// document. GUI thread only.
class SliderEdit
{
public:
    explicit SliderEdit(const FileSession &session);
    /// Once, after the last step. The kind is one of SliderCommand. Nothing happens when nothing has changed.
    void commit(int kind);

private:
    /// Whether the change is no loss when the document is closed without saving.
    bool isHarmless(int kind) const;

    FileSessionImplementation &m_document;
    FileManagerCommands::SliderDataState m_before;
};

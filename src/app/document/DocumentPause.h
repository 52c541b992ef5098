#pragma once

#include <QPointer>

#include <vector>

class FileSession;
class OvertoneGraphView;

/// As long as it lives, nothing lays out or analyses the document's sound. For opening and saving.
class DocumentPause
{
public:
    explicit DocumentPause(const FileSession &session);
    ~DocumentPause();
    DocumentPause(const DocumentPause &) = delete;
    DocumentPause &operator=(const DocumentPause &) = delete;

private:
    std::vector<QPointer<OvertoneGraphView>> m_views;
};

#pragma once

class FileSessionImplementation;

/// While one exists, no update thread of any window of the document runs, whatever is requested meanwhile: the sound,
/// the analyzers and the models may change. The requests are served afterwards.
class UpdatePause
{
public:
    explicit UpdatePause(FileSessionImplementation &document);
    ~UpdatePause();
    UpdatePause(const UpdatePause &) = delete;
    UpdatePause &operator=(const UpdatePause &) = delete;

private:
    FileSessionImplementation &m_document;
};

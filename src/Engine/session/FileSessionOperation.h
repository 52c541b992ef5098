#pragma once

class FileSession;

/// Something the engine does to every open session window.
class FileSessionOperation
{
public:
    virtual ~FileSessionOperation() = default;
    virtual void operator()(FileSession &session) = 0;
};

/// A question the engine asks of the session windows, the active one first; the first that answers true ends it.
class FileSessionQueryOperation
{
public:
    virtual ~FileSessionQueryOperation() = default;
    virtual bool operator()(FileSession &session) = 0;
};

#pragma once

#include <stdexcept>
#include <string>

namespace AdvXMLParser
{
class Element;
}

/// Base of the errors that are shown to the user as they stand. Thrown by value, caught by reference.
class NMException : public std::runtime_error
{
public:
    explicit NMException(const std::string &message);

    /// UTF-8. Handlers may rewrite it on the way up, to add where the fault was met.
    const std::string &message() const noexcept { return m_message; }
    void setMessage(const std::string &message) { m_message = message; }
    const char *what() const noexcept override { return m_message.c_str(); }

private:
    std::string m_message;
};

/// A file could not be opened, read or written.
class IOException : public NMException
{
public:
    using NMException::NMException;
};

/// An identifier is not registered.
class NotFoundException : public NMException
{
public:
    using NMException::NMException;
    /// Message: TYPE with the name 'KEY' could not be found.
    NotFoundException(const std::string &typeName, const std::string &key);
};

/// An identifier was registered twice.
class DuplicateNameException : public NMException
{
public:
    using NMException::NMException;
    /// Message: TYPE with the name 'KEY' already exists.
    DuplicateNameException(const std::string &typeName, const std::string &key);
};

/// The messages of an InvalidXMLException. "%e" stands for the element's name.
enum class XmlError { UnexpectedElement = 0, NewerRelease = 10 };

const char *xmlErrorTemplate(XmlError error);

/// A document is well-formed or not, but this program cannot take it.
class InvalidXMLException : public NMException
{
public:
    using NMException::NMException;
    InvalidXMLException(XmlError error, const AdvXMLParser::Element &element);

    /// Puts the file's name, the place of the fault and the faulty line in front of the message.
    void addFileContext(const std::string &path, const std::string &text);

    /// From 1; 0 when the message itself tells the place.
    int line() const noexcept { return m_line; }
    /// Bytes from the start of the line.
    int position() const noexcept { return m_position; }
    /// Bytes from the start of the text.
    int offset() const noexcept { return m_offset; }

private:
    int m_line = 0;
    int m_position = 0;
    int m_offset = 0;
};

/// The text comes from a newer release of the program.
class NewerReleaseException : public InvalidXMLException
{
public:
    using InvalidXMLException::InvalidXMLException;
};

/// "HEADING in file 'PATH' at line …, position …:" and the faulty line of the text, each ended by a line feed.
std::string xmlErrorContext(const char *heading, const std::string &path, int line, int position, int offset,
                            const std::string &text);

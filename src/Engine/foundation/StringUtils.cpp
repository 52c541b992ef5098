#include "foundation/StringUtils.h"

#include <QJsonObject>

#include <algorithm>
#include <array>
#include <cstdio>
#include <cstring>

namespace
{
constexpr char kWhitespace[] = " \t\n\r";

template <typename Test>
void removeIf(std::string &text, Test test)
{
    text.erase(std::remove_if(text.begin(), text.end(), test), text.end());
}

/// Leaves one digit after the point. A text without a point stays as it is.
std::string withoutTrailingZeros(std::string text)
{
    const std::size_t point = text.find('.');
    if (point != std::string::npos)
        text.erase(std::max(text.find_last_not_of('0') + 1, point + 2));
    return text;
}

template <typename... Values>
std::string formatNumber(const char *format, Values... values)
{
    std::array<char, 50> buffer;
    std::snprintf(buffer.data(), buffer.size(), format, values...);
    return buffer.data();
}
} // namespace

bool isWhitespaceChar(char c)
{
    return c == ' ' || isTabOrLineBreak(c);
}

bool isTabOrLineBreak(char c)
{
    return c == '\t' || c == '\n' || c == '\r';
}

bool isNotUpperCaseLetter(char c)
{
    return c < 'A' || c > 'Z';
}

bool isDigit(char c)
{
    return c >= '0' && c <= '9';
}

void tokenize(const std::string &text, const std::string &delimiters, TokenList &tokens)
{
    std::size_t start = text.find_first_not_of(delimiters);
    while (start != std::string::npos) {
        const std::size_t end = text.find_first_of(delimiters, start);
        tokens.push_back(text.substr(start, end - start));
        start = text.find_first_not_of(delimiters, end);
    }
}

int splitString(const std::string &text, const std::string &delimiters, TokenList &tokens)
{
    tokens.clear();
    tokenize(text, delimiters, tokens);
    return static_cast<int>(tokens.size());
}

int splitQuoted(const std::string &text, const std::string &delimiters, TokenList &tokens)
{
    if (text.empty())
        return 0;
    tokens.clear();
    const std::string stops = delimiters + '"';
    std::size_t start = text.find_first_not_of(delimiters);
    while (start != std::string::npos) {
        const bool quoted = text[start] == '"';
        start += quoted;
        const std::size_t end =
            std::min(quoted ? text.find('"', start) : text.find_first_of(stops, start), text.size());
        if (end > start)
            tokens.push_back(text.substr(start, end - start));
        start = text.find_first_not_of(delimiters, end + quoted);
    }
    return static_cast<int>(tokens.size());
}

void splitFirstToken(const std::string &text, const std::string &delimiters, std::string &first, std::string &rest)
{
    // A copy, since callers cut one text down piece by piece.
    const std::string source = text;
    first.clear();
    rest.clear();
    const std::size_t start = source.find_first_not_of(delimiters);
    if (start == std::string::npos)
        return;
    const std::size_t end = source.find_first_of(delimiters, start);
    first = source.substr(start, end - start);
    const std::size_t next = source.find_first_not_of(delimiters, end);
    if (next != std::string::npos)
        rest = source.substr(next);
}

std::string toUpperCase(std::string text)
{
    toUpperCaseInPlace(text);
    return text;
}

std::string toLowerCase(std::string text)
{
    toLowerCaseInPlace(text);
    return text;
}

void toUpperCaseInPlace(std::string &text)
{
    for (char &c : text)
        c = c >= 'a' && c <= 'z' ? static_cast<char>(c - 'a' + 'A') : c;
}

void toLowerCaseInPlace(std::string &text)
{
    for (char &c : text)
        c = c >= 'A' && c <= 'Z' ? static_cast<char>(c - 'A' + 'a') : c;
}

std::string trim(const std::string &text)
{
    const std::size_t start = text.find_first_not_of(kWhitespace);
    return start == std::string::npos ? std::string()
                                      : text.substr(start, text.find_last_not_of(kWhitespace) - start + 1);
}

void trimInPlace(std::string &text)
{
    text = trim(text);
}

void removeWhitespace(std::string &text)
{
    removeIf(text, isWhitespaceChar);
}

void removeChar(std::string &text, char c)
{
    removeIf(text, [c](char other) { return other == c; });
}

void removeChars(std::string &text, const char *set)
{
    removeIf(text, [set](char c) { return c != '\0' && std::strchr(set, c); });
}

void keepUpperCaseLetters(std::string &text)
{
    removeIf(text, isNotUpperCaseLetter);
}

void removeBlankLines(std::string &text)
{
    TokenList lines;
    tokenize(text, "\n", lines);
    text.clear();
    for (const std::string &line : lines) {
        if (line.find_first_not_of(kWhitespace) != std::string::npos)
            text.append(line).append(1, '\n');
    }
}

std::string padLeft(const std::string &text, int width)
{
    const int missing = width - static_cast<int>(text.size());
    return std::string(std::max(missing, 0), ' ') + text;
}

std::string padRight(const std::string &text, int width)
{
    const int missing = width - static_cast<int>(text.size());
    return text + std::string(std::max(missing, 0), ' ');
}

void replaceAll(std::string &text, const std::string &searched, const std::string &replacement, bool all)
{
    if (searched.empty())
        return;
    const bool searchAgain = replacement.find(searched) == std::string::npos;
    std::size_t position = text.find(searched);
    while (position != std::string::npos) {
        text.replace(position, searched.size(), replacement);
        if (!all)
            return;
        position = text.find(searched, searchAgain ? 0 : position + replacement.size());
    }
}

unsigned countOccurrences(const std::string &text, const std::string &searched)
{
    if (searched.empty())
        return 0;
    unsigned count = 0;
    for (std::size_t at = text.find(searched); at != std::string::npos; at = text.find(searched, at + searched.size()))
        ++count;
    return count;
}

bool containsText(const std::string &text, const std::string &searched)
{
    return std::strstr(text.c_str(), searched.c_str()) != nullptr;
}

std::string intToString(int value)
{
    return std::to_string(value);
}

std::string doubleToString(double value, int decimals)
{
    std::string text(static_cast<std::size_t>(std::snprintf(nullptr, 0, "%.*f", decimals, value)), '\0');
    std::snprintf(text.data(), text.size() + 1, "%.*f", decimals, value);
    return text;
}

std::string doubleToTrimmedString(double value)
{
    return withoutTrailingZeros(formatNumber("%.18f", value));
}

std::string floatToTrimmedString(float value)
{
    return withoutTrailingZeros(formatNumber("%.6f", static_cast<double>(value)));
}

std::string toHexString(std::uint64_t value)
{
    return formatNumber("%08llx", static_cast<unsigned long long>(value));
}

int decimalLength(long value)
{
    return static_cast<int>(std::to_string(value).size());
}

std::string boolToString(bool value)
{
    return value ? "true" : "false";
}

std::string toStdString(const char *text)
{
    return text ? text : "";
}

std::string cStringCopy(const std::string &text)
{
    return text.c_str();
}

QString jsonString(const QJsonObject &object, const QString &key, const QString &defaultValue)
{
    const auto found = object.find(key);
    return found == object.end() ? defaultValue : found.value().toString();
}

QString variantMapString(const QVariantMap &map, const QString &key, const QString &defaultValue)
{
    const auto found = map.find(key);
    return found == map.end() ? defaultValue : found.value().toString();
}

QString removeWhitespaceOutsideQuotes(const QString &text)
{
    QString result;
    bool quoted = false;
    for (const QChar c : text) {
        if (c == '"')
            quoted = !quoted;
        if (quoted || !c.isSpace())
            result += c;
    }
    return result;
}

const std::string &emptyStdString()
{
    static const std::string text;
    return text;
}

const QString &emptyQString()
{
    static const QString text;
    return text;
}

const std::uint64_t *sharedZeroWord()
{
    static const std::uint64_t word = 0;
    return &word;
}

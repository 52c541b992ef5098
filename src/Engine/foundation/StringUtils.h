#pragma once

#include <QString>
#include <QVariantMap>

#include <cstdint>
#include <string>
#include <vector>

class QJsonObject;

// Byte strings are UTF-8; character tests and case mapping touch ASCII only. Whitespace is space, tab, LF and CR.

bool isWhitespaceChar(char c);
bool isTabOrLineBreak(char c);
bool isNotUpperCaseLetter(char c);
bool isDigit(char c);

using TokenList = std::vector<std::string>;

/// Appends the pieces between delimiters; there are no empty ones.
void tokenize(const std::string &text, const std::string &delimiters, TokenList &tokens);
/// Replaces the list and returns the number of tokens.
int splitString(const std::string &text, const std::string &delimiters, TokenList &tokens);
/// The same, with "..." as one token that may hold delimiters. An empty text leaves the list untouched.
int splitQuoted(const std::string &text, const std::string &delimiters, TokenList &tokens);
/// rest begins at the second token. Both are empty when the text holds no token.
void splitFirstToken(const std::string &text, const std::string &delimiters, std::string &first, std::string &rest);

std::string toUpperCase(std::string text);
std::string toLowerCase(std::string text);
void toUpperCaseInPlace(std::string &text);
void toLowerCaseInPlace(std::string &text);

std::string trim(const std::string &text);
void trimInPlace(std::string &text);
void removeWhitespace(std::string &text);
void removeChar(std::string &text, char c);
void removeChars(std::string &text, const char *set);
void keepUpperCaseLetters(std::string &text);
/// Every line that stays ends in a line feed, the last one too.
void removeBlankLines(std::string &text);
/// Spaces before (padLeft) or after (padRight) the text up to the width.
std::string padLeft(const std::string &text, int width);
std::string padRight(const std::string &text, int width);

/// With all, also occurrences that a replacement brings about; a replacement that holds the searched text itself is
/// not searched again. An empty searched text changes nothing.
void replaceAll(std::string &text, const std::string &searched, const std::string &replacement, bool all);
/// Without overlaps; 0 for an empty searched text.
unsigned countOccurrences(const std::string &text, const std::string &searched);
/// Compares up to the first NUL byte of each.
bool containsText(const std::string &text, const std::string &searched);

std::string intToString(int value);
std::string doubleToString(double value, int decimals);
/// Up to 18 (double) or 6 (float) decimals, without trailing zeros but with one digit after the point.
std::string doubleToTrimmedString(double value);
std::string floatToTrimmedString(float value);
/// Lower-case, 8 digits, for values below 2^32.
std::string toHexString(std::uint64_t value);
/// Characters of the decimal text, sign included.
int decimalLength(long value);
std::string boolToString(bool value);
/// Empty for a null pointer.
std::string toStdString(const char *text);
/// Up to the first NUL byte.
std::string cStringCopy(const std::string &text);

/// Empty when the value is no text; the default only when the key is absent.
QString jsonString(const QJsonObject &object, const QString &key, const QString &defaultValue);
QString variantMapString(const QVariantMap &map, const QString &key, const QString &defaultValue);
QString removeWhitespaceOutsideQuotes(const QString &text);

/// Shared, for accessors that return a reference when an index is out of range.
const std::string &emptyStdString();
const QString &emptyQString();
const std::uint64_t *sharedZeroWord();

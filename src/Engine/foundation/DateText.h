#pragma once

#include <QString>

#include <ctime>
#include <string>

class QDate;

/// The date in the short form of the program's default locale, as UTF-8.
std::string formatLocaleDate(const std::tm &time);

QString dateText(int day, int month, int year);
QString dateToString(const QDate &date);
QString dateToString(int year, int month, int day);

#pragma once

#include <QMap>
#include <QString>

class QHttpMultiPart;

/// The body of a form with files, from names of fields to texts and to paths. Files that don't exist are left out. Each
/// is read now: the log grows while it is sent.
QHttpMultiPart *buildMultipartForm(const QMap<QString, QString> &texts, const QMap<QString, QString> &files);

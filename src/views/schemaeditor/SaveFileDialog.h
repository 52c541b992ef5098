#pragma once

#include <QStringList>

class QFileDialog;
class QWidget;

/// Gives room to the sizes, types and names of places, which the toolkit cuts.
void makeReadable(QFileDialog &dialog);

/// For every dialog that asks where to save. Whether an existing file may be replaced is asked afterwards.
void prepareSaving(QFileDialog &dialog);

/// The path that was typed or chosen.
QString chosenPath(const QFileDialog &dialog);

/// False when the folder for the file does not exist, which the user is told. It is never made: a slash in a name means
/// none.
bool checkFolder(const QString &path, QWidget *parent);

/// The same, and false when the file exists and the user keeps it.
bool mayWriteFile(const QString &path, QWidget *parent);

/// Runs the dialog to save a file of a kind that has these suffixes. The first one is appended unless one is there,
/// also to names with dots. Empty when the user cancels.
QString askSavePath(QFileDialog &dialog, const QStringList &suffixes);

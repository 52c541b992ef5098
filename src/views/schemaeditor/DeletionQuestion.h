#pragma once

class QString;
class QWidget;

/// For what the user has made and no undo brings back. False when it is kept.
bool mayDelete(const QString &name, QWidget *parent);

#pragma once

#include <QMessageBox>

/// A message box whose text is never taken for markup, so that names of files and errors of other programs may stand in
/// it. Without a parent it belongs to the window in front.
class PlainMessageBox : public QMessageBox
{
    Q_OBJECT

public:
    PlainMessageBox(Icon icon, const QString &title, const QString &text, StandardButtons buttons = Ok,
                    QWidget *parent = nullptr);
};

/// From now on messages only go into the log, and get their default answer: the program ends without its user.
void silenceMessages();

/// Shows a message and answers which button was chosen.
QMessageBox::StandardButton showMessage(QMessageBox::Icon icon, const QString &title, const QString &text,
                                        QMessageBox::StandardButtons buttons = QMessageBox::Ok,
                                        QMessageBox::StandardButton defaultButton = QMessageBox::NoButton);

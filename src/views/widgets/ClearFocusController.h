#pragma once

#include <QObject>

/// Takes the keyboard focus from a widget when the user clicks anywhere else. It lives as long as that widget.
class ClearFocusController : public QObject
{
    Q_OBJECT

public:
    explicit ClearFocusController(QWidget *watched);

    bool eventFilter(QObject *object, QEvent *event) override;

private:
    QWidget *m_watched;
};

#pragma once

#include "widgets/ArrowButton.h"

#include <QPointer>

class QMenu;

/// Opens a menu under itself.
class ContextMenuButton : public ArrowButton
{
    Q_OBJECT

public:
    using ArrowButton::ArrowButton;

    /// Not owned.
    void setContextMenu(QMenu *menu);

private slots:
    void onHideMenu() { setDown(false); }

protected:
    void mousePressEvent(QMouseEvent *event) override;

private:
    QPointer<QMenu> m_menu;
};

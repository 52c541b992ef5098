#pragma once

#include <QPointer>
#include <QWidget>

/// Lets a widget float over an OpenGL window, in a frameless window of its own that takes no keyboard focus.
class TopLevelWidgetContainer : public QWidget
{
    Q_OBJECT

public:
    explicit TopLevelWidgetContainer(QWidget *parent);

    /// The widget becomes a child and always fills the container.
    void setWidget(QWidget *widget);

protected:
    void resizeEvent(QResizeEvent *event) override;
    void enterEvent(QEvent *event) override;

private:
    QPointer<QWidget> m_content;
};

#pragma once

#include <QLabel>

#include <functional>

/// Shows a colour of the interface and changes it at a click.
class ColorPanelButton : public QLabel
{
    Q_OBJECT

public:
    /// Takes a new colour: the entry of the ColorTable and the packed value.
    using Store = std::function<void(int entry, quint32 packed)>;

    explicit ColorPanelButton(QWidget *parent);

    void setColorId(int entry);
    /// An options page that keeps the colours until it applies them. Without one they are stored and shown at once.
    void setStore(Store store) { m_store = std::move(store); }

protected:
    void mouseReleaseEvent(QMouseEvent *event) override;
    void paintEvent(QPaintEvent *event) override;

private:
    void pickColour();

    Store m_store;
    int m_entry;
};

#pragma once

#include <QLabel>

/// A sign of the music font, centred.
class MusicSymbolLabel : public QLabel
{
    Q_OBJECT

public:
    explicit MusicSymbolLabel(QWidget *parent);

protected:
    void paintEvent(QPaintEvent *event) override;
};

#pragma once

#include "widgets/CircularButton.h"

/// The question mark that opens a help page; its owner connects clicked().
class RoundHelpButton : public CircularButton
{
    Q_OBJECT

public:
    explicit RoundHelpButton(QWidget *parent = nullptr);

protected:
    void changeEvent(QEvent *event) override;
};

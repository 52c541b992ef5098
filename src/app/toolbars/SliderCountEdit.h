#pragma once

#include "valueeditors/NumericEditWidget.h"

#include <QTimer>

class QAction;

/// The number of overtone sliders fixed on the screen. The keyboard goes back to the documents after a while.
class SliderCountEdit : public NumericEditWidget
{
    Q_OBJECT

public:
    /// The command that fixes the sliders on the screen.
    SliderCountEdit(QAction *fixSliders, QWidget *parent);

    void refresh();

private:
    void setCount(int count);

    QAction *m_fixSliders;
    QTimer m_leave;
};

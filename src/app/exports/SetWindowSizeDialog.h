#pragma once

#include "dialogs/DialogBase.h"

class QLineEdit;
class QRadioButton;

/// Asks for the size of a picture in pixels, and remembers it. The caller changes the window.
class SetWindowSizeDialog : public DialogBase
{
    Q_OBJECT

public:
    explicit SetWindowSizeDialog(QWidget *parent = nullptr);

    /// 0 for a text that is no number.
    int requestedWidth() const;
    int requestedHeight() const;

public slots:
    void accept() override;

private:
    void updateRadioButtons();
    void showSize(const QSize &size);

    QRadioButton *m_hdRadio;
    QRadioButton *m_fullHDRadio;
    QRadioButton *m_customRadio;
    QLineEdit *m_width;
    QLineEdit *m_height;
    QSize m_customSize;
};

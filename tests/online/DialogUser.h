#pragma once

#include <QAbstractButton>
#include <QApplication>
#include <QDialog>
#include <QMessageBox>
#include <QTimer>

/// Answers the message boxes that appear while it lives, and remembers what they said.
class DialogUser : public QObject
{
public:
    /// The buttons in the order of the boxes; further ones are closed.
    explicit DialogUser(const QStringList &buttons = {})
        : m_buttons(buttons)
    {
        connect(&m_timer, &QTimer::timeout, this, &DialogUser::look);
        m_timer.start(5);
    }

    QStringList texts;
    /// For dialogs that are no message boxes.
    std::function<void(QDialog &)> onDialog;

private:
    void look()
    {
        QWidget *window = QApplication::activeModalWidget();
        if (auto *box = qobject_cast<QMessageBox *>(window)) {
            texts.append(box->text());
            const QString wanted = m_buttons.isEmpty() ? QString() : m_buttons.takeFirst();
            for (QAbstractButton *button : box->buttons()) {
                if (button->text().remove('&') == wanted) {
                    button->click();
                    return;
                }
            }
            box->reject();
        } else if (auto *dialog = qobject_cast<QDialog *>(window); dialog && onDialog) {
            onDialog(*dialog);
        }
    }

    QStringList m_buttons;
    QTimer m_timer;
};

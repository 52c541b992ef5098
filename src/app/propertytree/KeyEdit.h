#pragma once

#include <QKeySequence>
#include <QLineEdit>

/// Takes the next key that is pressed, with its modifiers, as a shortcut. Escape keeps the present one.
class KeyEdit : public QLineEdit
{
    Q_OBJECT

public:
    explicit KeyEdit(QWidget *parent);

    const QKeySequence &keys() const { return m_keys; }
    void setKeys(const QKeySequence &keys) { m_keys = keys; }

signals:
    /// After the key event, so that the editor may be closed.
    void finished();

protected:
    bool event(QEvent *event) override;

private:
    void take(const QKeyEvent &event);

    QKeySequence m_keys;
};

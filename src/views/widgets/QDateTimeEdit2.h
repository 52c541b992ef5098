#pragma once

#include <QDateTimeEdit>

/// Edits a length of time below a day to the millisecond, as in "00h01m05.250s". What is typed replaces all of it and
/// is read as a whole, on Return or when the focus goes: "2", "2.5", "48:10", "1:02:30". Until then it is just text.
/// Arrows and wheel change the section that was clicked last.
class QDateTimeEdit2 : public QDateTimeEdit
{
    Q_OBJECT

public:
    explicit QDateTimeEdit2(QWidget *parent = nullptr);

    void setMilliseconds(qint64 milliseconds);
    void setMaximumSeconds(double seconds);
    double seconds() const;
    /// Takes over what has been typed so far. The time that was shown is reported, too: it may have stood for a finer
    /// one.
    void readText();

    void stepBy(int steps) override;

protected:
    QValidator::State validate(QString &input, int &position) const override;
    void fixup(QString &input) const override;
    QDateTime dateTimeFromText(const QString &text) const override;

    bool event(QEvent *event) override;
    /// Keeps the section that the user was editing.
    void focusInEvent(QFocusEvent *event) override;
    void focusOutEvent(QFocusEvent *event) override;
    void keyPressEvent(QKeyEvent *event) override;
    /// Tab leaves the field, as in others.
    bool focusNextPrevChild(bool next) override;
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    bool isTyping() const;
    /// Keeps the section.
    void selectText();
};

#pragma once

#include <QCoreApplication>
#include <QLabel>
#include <QPointer>
#include <QStatusBar>

#include <array>

struct CursorInfo;

/// The labels at the right end of the status bar: time, frequency, note and intensity under the mouse.
/// They grow to the widest text seen, so that the bar stands still while the mouse moves.
class StatusReadout
{
    Q_DECLARE_TR_FUNCTIONS(MainWindow)

public:
    /// Builds the labels once, then only shows the bar.
    void show(QStatusBar *bar);
    void hide();
    bool isShown() const { return m_bar && !m_bar->isHidden(); }

    /// With all set also the time.
    void clear(bool all);
    void setTexts(const CursorInfo &info);

private:
    static constexpr std::size_t kCount = 4;

    void build();
    void setVisible(bool on);
    void setText(std::size_t index, const QString &text);

    QPointer<QStatusBar> m_bar;
    std::array<QPointer<QLabel>, kCount> m_captions;
    std::array<QPointer<QLabel>, kCount> m_values;
};

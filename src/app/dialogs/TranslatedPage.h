#pragma once

#include "widgets/Named.h"

#include <QWidget>

#include <utility>
#include <vector>

/// Part of a dialog that may be open while the user chooses another language. Its controls get their texts where they
/// are made.
class TranslatedPage : public QWidget
{
    Q_OBJECT

protected:
    using QWidget::QWidget;

    /// To be called at the end of the constructor.
    virtual void updateTexts();
    /// Shows all that is more than the text of a control, in the present language: tool tips, lists, the window title.
    virtual void retranslateUi() {}
    /// Texts or fonts have changed, and with them the width of what stands below each other.
    virtual void alignFields() {}

    /// The text is marked with QT_TR_NOOP.
    template <typename Widget>
    Widget *create(const char *name, const char *text = nullptr)
    {
        auto *widget = named(new Widget(this), name);
        if (text)
            m_texts.emplace_back(widget, text);
        return widget;
    }

    void changeEvent(QEvent *event) override;
    bool event(QEvent *event) override;

private:
    std::vector<std::pair<QWidget *, const char *>> m_texts;
};

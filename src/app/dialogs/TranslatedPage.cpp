#include "dialogs/TranslatedPage.h"

#include <QCoreApplication>
#include <QEvent>
#include <QGroupBox>

void TranslatedPage::updateTexts()
{
    for (const auto &[widget, text] : m_texts)
        widget->setProperty(qobject_cast<QGroupBox *>(widget) ? "title" : "text",
                            QCoreApplication::translate(metaObject()->className(), text));
    retranslateUi();
    alignFields();
}

void TranslatedPage::changeEvent(QEvent *event)
{
    if (event->type() == QEvent::LanguageChange)
        updateTexts();
    QWidget::changeEvent(event);
}

bool TranslatedPage::event(QEvent *event)
{
    // Only now the style has set the fonts. A dialog asks for its size before its pages are shown.
    if (event->type() == QEvent::Polish)
        alignFields();
    return QWidget::event(event);
}

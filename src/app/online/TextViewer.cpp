#include "online/TextViewer.h"

#include "widgets/Named.h"
#include "xml/TextFiles.h"

#include <QPlainTextEdit>
#include <QVBoxLayout>

TextViewer::TextViewer(QWidget *parent)
    : DialogBase("TextViewer", parent, Qt::Dialog | Qt::WindowCloseButtonHint | Qt::WindowMaximizeButtonHint)
    , m_textEdit(named(new QPlainTextEdit(this), "textEdit"))
{
    setWindowTitle(tr("Text Viewer"));
    setModal(true);
    setSizeGripEnabled(true);
    m_textEdit->setReadOnly(true);
    auto *layout = new QVBoxLayout(this);
    constexpr int kMargin = 5;
    layout->setContentsMargins(kMargin, kMargin, kMargin, kMargin);
    layout->addWidget(m_textEdit);
    constexpr QSize kSize(640, 480);
    resize(kSize);
}

void TextViewer::setFile(const QString &path)
{
    QString text;
    if (!readTextFile(path, text))
        return;
    m_textEdit->setPlainText(text);
    setWindowTitle(path);
}

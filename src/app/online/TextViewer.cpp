#include "online/TextViewer.h"

#include "xml/TextFiles.h"

#include <QPlainTextEdit>
#include <QVBoxLayout>

TextViewer::TextViewer(QWidget *parent)
    : DialogBase("TextViewer", parent, Qt::Dialog | Qt::WindowCloseButtonHint | Qt::WindowMaximizeButtonHint)
    , m_textEdit(new QPlainTextEdit(this))
{
    setModal(true);
    setSizeGripEnabled(true);
    m_textEdit->setObjectName("textEdit");
    m_textEdit->setReadOnly(true);
    auto *layout = new QVBoxLayout(this);
    constexpr int kMargin = 5;
    layout->setContentsMargins(kMargin, kMargin, kMargin, kMargin);
    layout->addWidget(m_textEdit);
    constexpr QSize kSize(640, 480);
    resize(kSize);
    retranslateUi();
}

void TextViewer::setFile(const QString &path)
{
    QString text;
    if (!readTextFile(path, text))
        return;
    setWindowFilePath(path);
    m_textEdit->setPlainText(text);
    retranslateUi();
}

void TextViewer::retranslateUi()
{
    setWindowTitle(windowFilePath().isEmpty() ? tr("Text Viewer") : windowFilePath());
}

#pragma once

#include "dialogs/DialogBase.h"

class QPlainTextEdit;

/// Shows the text of a file, read-only.
class TextViewer : public DialogBase
{
    Q_OBJECT

public:
    explicit TextViewer(QWidget *parent = nullptr);

    /// A file that can't be read leaves the viewer empty.
    void setFile(const QString &path);

private:
    QPlainTextEdit *m_textEdit;
};

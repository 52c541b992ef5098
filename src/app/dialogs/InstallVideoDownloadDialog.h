#pragma once

#include "dialogs/DialogBase.h"

class QCheckBox;
class QTextBrowser;

/// Asks for consent before an external program may fetch videos from the web: accepted only when the user agreed.
class InstallVideoDownloadDialog : public DialogBase
{
    Q_OBJECT

public:
    explicit InstallVideoDownloadDialog(QWidget *parent = nullptr);

private:
    QTextBrowser *m_textBrowser;
    QCheckBox *m_checkbox;
};

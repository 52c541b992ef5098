#pragma once

#include "core/RecordingStatusListener.h"
#include "devices/DeviceChangeListener.h"

#include "dialogs/DialogBase.h"

class OptionsPage;
class OptionsSelectorWnd;
class QStackedWidget;

/// The options dialog: the pages of optionsPageRows beside the list of their names. It has no buttons: the pages apply
/// themselves, and every way of closing applies what they still hold, unless one of them refuses.
class OptionsSheet : public DialogBase, public DeviceChangeListener, public RecordingStatusListener
{
    Q_OBJECT

public:
    /// Page 0 is the one shown last; an unknown one gives the first.
    OptionsSheet(QWidget *parent, int initialPage);
    ~OptionsSheet() override;

    OptionsPage *currentPage() const;
    void deviceChanged() override;
    /// A take disables what would cut it.
    void recordingStatusChanged(bool recording) override;
    /// Also the Escape key.
    void reject() override { close(); }

public slots:
    void OnShowHelp();

protected:
    void retranslateUi() override;
    void closeEvent(QCloseEvent *event) override;

private:
    void addPages();
    void showInitialPage(int pageId);
    bool applyPages();

    OptionsSelectorWnd *m_selector;
    QStackedWidget *m_pageStack;
};

/// Runs the options dialog, opened on a page: 0 for the one shown last.
void showOptionsPage(QWidget *parent, int pageId);

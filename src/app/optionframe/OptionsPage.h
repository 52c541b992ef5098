#pragma once

#include "dialogs/TranslatedPage.h"

#include <QTimer>

class QAbstractButton;
class QFormLayout;
class QHBoxLayout;
class QLabel;
class QVBoxLayout;

/// A page of the options dialog. It applies the user's changes by itself, half a second after the last one, so that
/// their effect is seen while the dialog is open; the dialog applies what is left when it closes.
///
/// To add a page: derive from this class with a constructor that takes the parent, and add a row to
/// optionsdialog/OptionPages.cpp. The constructor makes the controls with addGroup, loads them from the options,
/// connects them to SetModified and calls updateTexts at its end. OnOK writes them back; it runs only after a change.
class OptionsPage : public TranslatedPage
{
    Q_OBJECT

public:
    explicit OptionsPage(QWidget *parent);

    /// Off while the dialog is made, so that loading the controls is no change.
    void setModifiedTrackingEnabled(bool enable) { m_modifiedTrackingEnabled = enable; }
    bool isModified() const { return m_modified; }
    /// Runs OnOK if a change waits for it.
    void applyChanges();

    /// The dialog was opened for a part of this page; the number is that of the command's page.
    virtual void showPart(int /*pageId*/) {}
    /// Devices came, went or were chosen: the device lists hold new entries.
    virtual void onDevicesChanged() {}
    /// Another page changed the format of new recordings.
    virtual void onDeviceOptionsChanged() {}

public slots:
    /// Writes the changes to the options and announces them, with one request for an update.
    virtual void OnOK() {}
    /// Whether the dialog may close. A page that refuses tells the user why.
    virtual bool OnKillActive() { return true; }
    /// To be called at every change by the user.
    void SetModified();

signals:
    void modified();
    void languageChanged();
    /// The format of new recordings was changed here.
    void deviceOptionsChanged();

protected:
    /// The window title names the page in the dialog's list. The heading, above all groups, is the same unless given.
    void setTitle(const QString &title, const QString &heading = {});
    // All texts are marked with QT_TR_NOOP.
    /// Groups stand below each other. Their rows are aligned over the whole page.
    QFormLayout *addGroup(const char *title);
    /// A widget below what was added before; with a stretch it takes the room that is left.
    void addWidget(QWidget *widget, int stretch = 0, Qt::Alignment alignment = {});
    /// A field with its label and, where there is one, a widget behind it.
    void addRow(QFormLayout *form, const char *label, QWidget *field, QWidget *behind = nullptr);
    /// The same for numbers and short texts: such fields are as wide as the widest of them, with a unit or remark
    /// behind.
    void addCompactRow(QFormLayout *form, const char *label, QWidget *field, QWidget *remark = nullptr);
    /// A check box or radio button stands with the fields.
    void addCheckBox(QFormLayout *form, QAbstractButton *box, QWidget *behind = nullptr);
    /// Widgets side by side, no wider than they need; null ones are left out.
    static QHBoxLayout *createRow(std::initializer_list<QWidget *> widgets);
    /// Shows an option; emits nothing.
    static void check(QAbstractButton *button, bool on);
    /// For one of several exclusive buttons: to choose it is a change.
    void connectChoice(QAbstractButton *button);

    void alignFields() override;
    void changeEvent(QEvent *event) override;

private:
    QLabel *createLabel(const char *text, QWidget *field);
    void chooseBackground();

    QLabel *m_heading;
    QVBoxLayout *m_contents;
    std::vector<QWidget *> m_compactFields;
    QTimer m_applyTimer;
    bool m_modifiedTrackingEnabled = false;
    bool m_modified = false;
};

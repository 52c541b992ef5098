/*
 * Lets the user pick a picture size from two presets or type one, with the two text fields as the
 * source of the result. The radio buttons and the fields drive each other: a click fills the
 * fields, and typing selects the button that matches. Typed text is first reduced to digits, then
 * read back to choose the button and to remember the custom size. Only accepting stores the size
 * in the image export options, where the constructor looks for it.
 */
#include "exports/SetWindowSizeDialog.h"

#include "core/AppEngine.h"
#include "schemas/ImageExportOptions.h"
#include "widgets/Named.h"

#include <QHBoxLayout>
#include <QLineEdit>
#include <QRadioButton>
#include <QRegularExpression>

namespace
{
constexpr QSize kHD(1280, 720);
constexpr QSize kFullHD(1920, 1080);
constexpr int kMostDigits = 4;
} // namespace

SetWindowSizeDialog::SetWindowSizeDialog(QWidget *parent)
    : DialogBase("SetWindowSizeDialog", parent)
    , m_hdRadio(named(new QRadioButton(tr("HD: 1280x720"), this), "m_hdRadio"))
    , m_fullHDRadio(named(new QRadioButton(tr("Full HD: 1920x1080"), this), "m_fullHDRadio"))
    , m_customRadio(named(new QRadioButton(tr("Custom:"), this), "m_customRadio"))
    , m_width(named(new QLineEdit(this), "m_width"))
    , m_height(named(new QLineEdit(this), "m_height"))
{
    setWindowTitle(tr("Set Window Size"));
    auto *row = new QHBoxLayout;
    row->addWidget(createLabel(tr("Width:"), m_width));
    row->addWidget(m_width);
    row->addWidget(createLabel(tr("Height:"), m_height));
    row->addWidget(m_height);
    auto *layout = new QVBoxLayout(this);
    for (QRadioButton *button : {m_hdRadio, m_fullHDRadio, m_customRadio})
        layout->addWidget(button);
    layout->addLayout(row);
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    layout->setSizeConstraint(QLayout::SetFixedSize);

    const auto &last = AppEngine::instance()->getImageExportOptions().lastRequestedSize;
    // Both sides must be positive, or the pair is dropped as a whole: a stored 0 by 600 opens as
    // 1280 by 720.
    m_customSize = last.cx > 0 && last.cy > 0 ? QSize(last.cx, last.cy) : kHD;
    showSize(m_customSize);
    updateRadioButtons();
    m_width->selectAll();
    m_width->setFocus();

    // clicked is not emitted by setChecked, so updateRadioButtons can move the mark without these
    // slots overwriting the fields.
    connect(m_hdRadio, &QRadioButton::clicked, this, [this] { showSize(kHD); });
    connect(m_fullHDRadio, &QRadioButton::clicked, this, [this] { showSize(kFullHD); });
    connect(m_customRadio, &QRadioButton::clicked, this, [this] { showSize(m_customSize); });
    // Connected before the slots further down, as Qt calls slots in the order of connection: those
    // read the fields after they have been reduced to digits. setText emits no textEdited, so the
    // correction does not start over.
    for (QLineEdit *edit : {m_width, m_height}) {
        connect(edit, &QLineEdit::textEdited, this, [edit](QString text) {
            // What was typed and is no digit leaves those behind it alone.
            const int caret = edit->cursorPosition();
            if (caret > 0 && !text.at(caret - 1).isDigit())
                return edit->backspace();
            // "1.000" is a thousand, and of "800x600", when it is pasted, the first number counts. Digits alone stay: a
            // fifth may be there until another one is deleted.
            text = text.remove(QRegularExpression("[^\\d.,\\s].*|\\D"));
            if (text != edit->text())
                edit->setText(text.left(kMostDigits));
        });
    }
    connect(m_width, &QLineEdit::textEdited, this, [this] {
        updateRadioButtons();
        m_customSize.setWidth(requestedWidth());
    });
    connect(m_height, &QLineEdit::textEdited, this, [this] {
        updateRadioButtons();
        m_customSize.setHeight(requestedHeight());
    });
}

int SetWindowSizeDialog::requestedWidth() const
{
    return m_width->text().toInt();
}

int SetWindowSizeDialog::requestedHeight() const
{
    return m_height->text().toInt();
}

void SetWindowSizeDialog::showSize(const QSize &size)
{
    m_width->setText(QString::number(size.width()));
    m_height->setText(QString::number(size.height()));
}

void SetWindowSizeDialog::updateRadioButtons()
{
    const QSize size(requestedWidth(), requestedHeight());
    (size == kHD ? m_hdRadio : size == kFullHD ? m_fullHDRadio : m_customRadio)->setChecked(true);
}

void SetWindowSizeDialog::accept()
{
    // Stored before the dialog closes, so the options are current when the caller goes on. An
    // empty field gives 0.
    auto &last = AppEngine::instance()->getImageExportOptions().lastRequestedSize;
    last.cx = requestedWidth();
    last.cy = requestedHeight();
    DialogBase::accept();
}

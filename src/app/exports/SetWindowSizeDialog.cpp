#include "exports/SetWindowSizeDialog.h"

#include "core/AppEngine.h"
#include "schemas/ImageExportOptions.h"

#include <QHBoxLayout>
#include <QLabel>
#include <QLineEdit>
#include <QRadioButton>

namespace
{
constexpr QSize kHD(1280, 720);
constexpr QSize kFullHD(1920, 1080);
} // namespace

SetWindowSizeDialog::SetWindowSizeDialog(QWidget *parent)
    : DialogBase("SetWindowSizeDialog", parent)
    , m_hdRadio(new QRadioButton(this))
    , m_fullHDRadio(new QRadioButton(this))
    , m_customRadio(new QRadioButton(this))
    , m_widthLabel(new QLabel(this))
    , m_heightLabel(new QLabel(this))
    , m_width(new QLineEdit(this))
    , m_height(new QLineEdit(this))
{
    m_hdRadio->setObjectName("m_hdRadio");
    m_fullHDRadio->setObjectName("m_fullHDRadio");
    m_customRadio->setObjectName("m_customRadio");
    m_widthLabel->setObjectName("label");
    m_heightLabel->setObjectName("label_2");
    m_width->setObjectName("m_width");
    m_height->setObjectName("m_height");
    m_widthLabel->setBuddy(m_width);
    m_heightLabel->setBuddy(m_height);

    auto *row = new QHBoxLayout;
    for (QWidget *widget : std::initializer_list<QWidget *>{m_widthLabel, m_width, m_heightLabel, m_height})
        row->addWidget(widget);
    auto *layout = new QVBoxLayout(this);
    for (QRadioButton *button : {m_hdRadio, m_fullHDRadio, m_customRadio})
        layout->addWidget(button);
    layout->addLayout(row);
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    layout->setSizeConstraint(QLayout::SetFixedSize);

    const auto &last = AppEngine::instance()->getImageExportOptions().lastRequestedSize;
    m_customSize = last.cx > 0 && last.cy > 0 ? QSize(last.cx, last.cy) : kHD;
    showSize(m_customSize);
    m_width->selectAll();
    m_width->setFocus();

    connect(m_hdRadio, &QRadioButton::clicked, this, [this] { showSize(kHD); });
    connect(m_fullHDRadio, &QRadioButton::clicked, this, [this] { showSize(kFullHD); });
    connect(m_customRadio, &QRadioButton::clicked, this, [this] {
        // It stays checked, whatever that size is.
        m_width->setText(QString::number(m_customSize.width()));
        m_height->setText(QString::number(m_customSize.height()));
    });
    connect(m_width, &QLineEdit::textEdited, this, [this] {
        updateRadioButtons();
        m_customSize.setWidth(requestedWidth());
    });
    connect(m_height, &QLineEdit::textEdited, this, [this] {
        updateRadioButtons();
        m_customSize.setHeight(requestedHeight());
    });
    retranslateUi();
}

void SetWindowSizeDialog::retranslateUi()
{
    setWindowTitle(tr("Set Window Size"));
    m_hdRadio->setText(tr("HD: 1280x720"));
    m_fullHDRadio->setText(tr("Full HD: 1920x1080"));
    m_customRadio->setText(tr("Custom:"));
    m_widthLabel->setText(tr("Width:"));
    m_heightLabel->setText(tr("Height:"));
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
    updateRadioButtons();
}

void SetWindowSizeDialog::updateRadioButtons()
{
    const QSize size(requestedWidth(), requestedHeight());
    (size == kHD ? m_hdRadio : size == kFullHD ? m_fullHDRadio : m_customRadio)->setChecked(true);
}

void SetWindowSizeDialog::accept()
{
    auto &last = AppEngine::instance()->getImageExportOptions().lastRequestedSize;
    last.cx = requestedWidth();
    last.cy = requestedHeight();
    DialogBase::accept();
}

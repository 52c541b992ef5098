/*
 * Collects the user's edits and writes them after a pause, and gives all option pages the same
 * layout. A control calls SetModified, which marks the page and restarts a single-shot timer; when
 * it fires, applyChanges clears the mark and calls the derived page's OnOK. Groups and widgets are
 * stacked above a stretch at the end of the page. The row helpers build the forms, and alignFields
 * later gives labels and compact fields common widths.
 */
#include "optionframe/OptionsPage.h"

#include <QAbstractButton>
#include <QComboBox>
#include <QEvent>
#include <QFormLayout>
#include <QGroupBox>
#include <QLabel>
#include <QVBoxLayout>

namespace
{
constexpr int kApplyDelayMs = 500;
constexpr int kMargin = 12;
constexpr int kGroupSpacing = 8;
constexpr int kRowSpacing = 8;
constexpr int kColumnSpacing = 8;
constexpr double kHeadingScale = 1.4;
} // namespace

OptionsPage::OptionsPage(QWidget *parent)
    : TranslatedPage(parent)
    , m_heading(new QLabel(this))
    , m_contents(new QVBoxLayout(this))
{
    // A child widget would not paint the colour of its background role without this.
    setAutoFillBackground(true);
    chooseBackground();
    m_applyTimer.setSingleShot(true);
    m_applyTimer.setInterval(kApplyDelayMs);
    connect(&m_applyTimer, &QTimer::timeout, this, &OptionsPage::applyChanges);

    QFont font = m_heading->font();
    font.setPointSizeF(font.pointSizeF() * kHeadingScale);
    font.setWeight(QFont::DemiBold);
    m_heading->setFont(font);
    // Hidden until setTitle gives it a text, so a page that sets just its window title has no
    // heading.
    m_heading->hide();
    m_contents->setContentsMargins(kMargin, kMargin, kMargin, kMargin);
    m_contents->setSpacing(kGroupSpacing);
    m_contents->addWidget(m_heading);
    // This stretch must stay the last item, since addWidget inserts at count() - 1. With heading
    // and stretch alone, count is 2 and the first group gets index 1.
    m_contents->addStretch();
}

void OptionsPage::SetModified()
{
    if (!m_modifiedTrackingEnabled)
        return;
    m_modified = true;
    emit modified();
    // A start while the timer runs begins the wait anew: edits at 0, 300 and 600 ms lead to one
    // OnOK at about 1100 ms.
    m_applyTimer.start();
}

// Called by the timer or directly; stopping the timer first keeps a direct call from being
// followed by a late one. The mark is cleared before OnOK runs, so a change reported during OnOK
// is kept for the next round.
void OptionsPage::applyChanges()
{
    m_applyTimer.stop();
    if (!std::exchange(m_modified, false))
        return;
    OnOK();
}

void OptionsPage::setTitle(const QString &title, const QString &heading)
{
    setWindowTitle(title);
    m_heading->setText(heading.isEmpty() ? title : heading);
    m_heading->show();
}

QFormLayout *OptionsPage::addGroup(const char *title)
{
    auto *group = create<QGroupBox>("", title);
    auto *form = new QFormLayout(group);
    form->setLabelAlignment(Qt::AlignLeft | Qt::AlignVCenter);
    form->setFieldGrowthPolicy(QFormLayout::AllNonFixedFieldsGrow);
    form->setHorizontalSpacing(kColumnSpacing);
    form->setVerticalSpacing(kRowSpacing);
    addWidget(group);
    return form;
}

void OptionsPage::addWidget(QWidget *widget, int stretch, Qt::Alignment alignment)
{
    m_contents->insertWidget(m_contents->count() - 1, widget, stretch, alignment); // above the room that is left
}

QLabel *OptionsPage::createLabel(const char *text, QWidget *field)
{
    auto *label = create<QLabel>("", text);
    label->setBuddy(field);
    return label;
}

void OptionsPage::addRow(QFormLayout *form, const char *label, QWidget *field, QWidget *behind)
{
    if (behind) {
        auto *row = new QHBoxLayout;
        row->setSpacing(kRowSpacing);
        // The field takes the spare width, the widget behind it keeps its own.
        row->addWidget(field, 1);
        row->addWidget(behind);
        form->addRow(createLabel(label, field), row);
    } else {
        form->addRow(createLabel(label, field), field);
    }
}

void OptionsPage::addCompactRow(QFormLayout *form, const char *label, QWidget *field, QWidget *remark)
{
    // Remembered for alignFields, which makes these fields equally wide.
    m_compactFields.push_back(field);
    // Else its width is that of its first entries.
    if (auto *combo = qobject_cast<QComboBox *>(field))
        combo->setSizeAdjustPolicy(QComboBox::AdjustToContents);
    form->addRow(createLabel(label, field), createRow({field, remark}));
}

// The box goes into the field column of a new row at index rowCount(). The label cell stays empty,
// which alignFields has to allow for.
void OptionsPage::addCheckBox(QFormLayout *form, QAbstractButton *box, QWidget *behind)
{
    if (behind)
        form->setLayout(form->rowCount(), QFormLayout::FieldRole, createRow({box, behind}));
    else
        form->setWidget(form->rowCount(), QFormLayout::FieldRole, box);
}

QHBoxLayout *OptionsPage::createRow(std::initializer_list<QWidget *> widgets)
{
    auto *row = new QHBoxLayout;
    row->setSpacing(kRowSpacing);
    for (QWidget *widget : widgets) {
        if (widget)
            row->addWidget(widget);
    }
    row->addStretch();
    return row;
}

void OptionsPage::check(QAbstractButton *button, bool on)
{
    const QSignalBlocker blocker(button);
    button->setChecked(on);
}

// Choosing one exclusive button toggles two, the old one off and the new one on. Only the latter
// counts, so one choice is one change.
void OptionsPage::connectChoice(QAbstractButton *button)
{
    connect(button, &QAbstractButton::toggled, this, [this](bool chosen) {
        if (chosen)
            SetModified();
    });
}

// Works in two passes, because the greatest width is known only after the forms have been
// searched: label hints of 80, 120 and 100 pixels make each label at least 120 wide. Rows without
// a label widget are skipped.
void OptionsPage::alignFields()
{
    std::vector<QWidget *> labels;
    int width = 0;
    for (QFormLayout *form : findChildren<QFormLayout *>()) {
        const std::size_t before = labels.size();
        for (int row = 0; row < form->rowCount(); ++row) {
            QLayoutItem *const item = form->itemAt(row, QFormLayout::LabelRole);
            if (!item || !item->widget())
                continue;
            labels.push_back(item->widget());
            width = std::max(width, item->widget()->sizeHint().width());
        }
        // Without labels, the fields stand at the edge.
        if (labels.size() == before)
            form->setHorizontalSpacing(0);
    }
    for (QWidget *label : labels)
        label->setMinimumWidth(width);

    // The same for the compact fields, but with a fixed width, so that the unit or remark stands
    // directly behind.
    width = 0;
    for (const QWidget *field : m_compactFields)
        width = std::max(width, field->sizeHint().width());
    for (QWidget *field : m_compactFields)
        field->setFixedWidth(width);
}

// The base class handles the event before languageChanged is emitted. A new background role causes
// another PaletteChange; the comparison in chooseBackground ends that chain.
void OptionsPage::changeEvent(QEvent *event)
{
    TranslatedPage::changeEvent(event);
    if (event->type() == QEvent::LanguageChange)
        emit languageChanged();
    else if (event->type() == QEvent::PaletteChange)
        chooseBackground();
}

/// The lighter colour: on the other one, the frames of boxes and fields would not be seen on a dark desktop.
void OptionsPage::chooseBackground()
{
    // With lightness 240 for the window and 255 for the base, the base is taken; with 50 and 30,
    // the window. Equal values give the base.
    const bool isWindowLighter = palette().window().color().lightness() > palette().base().color().lightness();
    const QPalette::ColorRole role = isWindowLighter ? QPalette::Window : QPalette::Base;
    // Each call announces a change of the palette.
    if (backgroundRole() != role)
        setBackgroundRole(role);
}

/*
 * Gives the tabs of the tone generator what they share: loading without feedback, grids with
 * aligned columns, and texts that can be replaced in place. A derived page builds its rows through
 * createGrid and addRow; the grids are collected so that alignFields can measure them together.
 * loadData and updateTexts raise m_isLoading for their duration, and notifyChange stays silent
 * meanwhile.
 */
#include "generator/GeneratorPage.h"

#include <QComboBox>
#include <QGridLayout>
#include <QLabel>
#include <QScopedValueRollback>

namespace
{
constexpr int kColumnSpacing = 12;
constexpr int kRowSpacing = 8;
} // namespace

GeneratorPage::GeneratorPage(QWidget *parent, Options::ToneGeneratorOptions &settings)
    : TranslatedPage(parent)
    , m_settings(settings)
{
}

void GeneratorPage::loadData()
{
    const QScopedValueRollback<bool> guard(m_isLoading, true);
    showSettings();
}

void GeneratorPage::updateTexts()
{
    // The rollback restores the former value rather than false, so a call within loadData would
    // leave the flag raised.
    const QScopedValueRollback<bool> guard(m_isLoading, true);
    TranslatedPage::updateTexts();
}

void GeneratorPage::notifyChange()
{
    if (!m_isLoading)
        emit hasChanged();
}

QGridLayout *GeneratorPage::createGrid(QWidget *host)
{
    auto *grid = new QGridLayout(host);
    grid->setHorizontalSpacing(kColumnSpacing);
    grid->setVerticalSpacing(kRowSpacing);
    grid->setColumnStretch(1, 1);
    grid->setColumnStretch(2, 1);
    m_grids.push_back(grid);
    return grid;
}

QLabel *GeneratorPage::addLabel(QGridLayout *grid, int row, int column, const char *text)
{
    auto *label = create<QLabel>("", text);
    grid->addWidget(label, row, column);
    return label;
}

QLabel *GeneratorPage::addRow(QGridLayout *grid, const char *label, std::initializer_list<QWidget *> fields)
{
    // An empty grid already reports one row, so the count of items decides; otherwise row 0 would
    // stay blank.
    const int row = grid->count() == 0 ? 0 : grid->rowCount();
    int column = 0;
    for (QWidget *field : fields)
        grid->addWidget(field, row, ++column);
    return addLabel(grid, row, 0, label);
}

void GeneratorPage::alignFields()
{
    std::vector<int> widths;
    for (const QGridLayout *grid : m_grids) {
        for (int i = 0; i < grid->count(); ++i) {
            int row, column, rows, columns;
            grid->getItemPosition(i, &row, &column, &rows, &columns);
            const QWidget *const widget = grid->itemAt(i)->widget();
            if (!widget || columns > 1)
                continue;
            widths.resize(std::max(widths.size(), static_cast<std::size_t>(column) + 1));
            int &width = widths[static_cast<std::size_t>(column)];
            // Widths of 80 and 110 in the same column of two grids give both a minimum of 110.
            width = std::max(width, widget->sizeHint().width());
        }
    }
    for (QGridLayout *grid : m_grids) {
        for (std::size_t column = 0; column < widths.size(); ++column)
            grid->setColumnMinimumWidth(static_cast<int>(column), widths[column]);
    }
}

void GeneratorPage::setItems(QComboBox *combo, const QStringList &texts)
{
    if (combo->count() == 0)
        combo->addItems(texts);
    // Replacing the texts in place leaves the current index alone, where clearing the list would
    // lose it.
    for (int i = 0; i < texts.size(); ++i)
        combo->setItemText(i, texts[i]);
}

void GeneratorPage::setTip(QWidget *widget, const QString &words)
{
    widget->setToolTip("<html><head/><body><p>" + words + "</p></body></html>");
}

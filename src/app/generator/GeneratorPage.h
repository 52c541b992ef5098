#pragma once

#include "dialogs/TranslatedPage.h"

class QComboBox;
class QGridLayout;
class QLabel;

namespace Options
{
class ToneGeneratorOptions;
}

/// A tab of the tone generator: a view of the settings that the engine plays with.
class GeneratorPage : public TranslatedPage
{
    Q_OBJECT

public:
    /// Shows the settings; emits nothing.
    void loadData();
    /// Writes what the controls show into the settings.
    virtual void saveData() = 0;
    /// Long texts are wrapped.
    static void setTip(QWidget *widget, const QString &words);

signals:
    /// The user changed something.
    void hasChanged();

protected:
    /// The settings outlive the page.
    GeneratorPage(QWidget *parent, Options::ToneGeneratorOptions &settings);

    Options::ToneGeneratorOptions &settings() const { return m_settings; }
    virtual void showSettings() = 0;
    /// While it lasts, changes of the controls are not the user's.
    bool isLoading() const { return m_isLoading; }
    void notifyChange();

    /// As with create.
    QLabel *addLabel(QGridLayout *grid, int row, int column, const char *text);
    /// The columns of all grids of a page stand below each other: one for labels and two of equal width for fields.
    QGridLayout *createGrid(QWidget *host);
    /// A label and its fields, below what the grid holds.
    QLabel *addRow(QGridLayout *grid, const char *label, std::initializer_list<QWidget *> fields);
    /// Replaces the texts and keeps the selection.
    static void setItems(QComboBox *combo, const QStringList &texts);

    void updateTexts() override;
    void alignFields() override;

private:
    Options::ToneGeneratorOptions &m_settings;
    std::vector<QGridLayout *> m_grids;
    bool m_isLoading = false;
};

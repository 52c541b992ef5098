#include "vowelchart/IPAChartViewFrame.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "vowelchart/IPAChartView.h"
#include "vowelchart/VowelChartPanel.h"

#include <QEvent>
#include <QVBoxLayout>

IPAChartViewFrame::IPAChartViewFrame(QWidget *parent, VowelChartHost *host)
    : QDockWidget(parent)
    , SchemaEditorBase(ipaChartSchemas())
{
    // The window's state and the profiles know the dock by this name.
    setObjectName(QStringLiteral("ipaChartView"));
    setWindowTitle(tr("Vowel Chart"));
    auto *content = new QWidget(this);
    m_panel = new VowelChartPanel(content, host);
    m_chart = new IPAChartView(content, this);
    auto *rows = new QVBoxLayout(content);
    rows->setContentsMargins(0, 0, 0, 0);
    rows->setSpacing(0);
    rows->addWidget(m_panel);
    rows->addWidget(m_chart, 1);
    setWidget(content);

    m_showHiddenSchemas = false;
    setSchemeCombo(m_panel->chartCombo());
    // Also when the shown chart is chosen again: that ends its editing.
    connect(m_panel->chartCombo(), qOverload<int>(&QComboBox::activated), this, &IPAChartViewFrame::onChartChosen);
    connect(m_chart, &IPAChartView::vowelMoved, this, &IPAChartViewFrame::storeMovedVowels);
    connect(m_chart, &IPAChartView::selectedNodeChanged, m_panel, &VowelChartPanel::onUpdateToolbar);
    onCustomUIChanged();
    hide();
}

bool IPAChartViewFrame::isEditingVowels() const
{
    return m_chart->isEditingVowels();
}

void IPAChartViewFrame::toggleEditVowelPositionsMode()
{
    m_chart->setEditingVowels(!m_chart->isEditingVowels());
}

// Charts

void IPAChartViewFrame::fillSchemeCombo(bool apply)
{
    SchemaEditorBase::fillSchemeCombo(false);
    const QSignalBlocker blocker(m_combo);
    m_combo->addItem(tr("Edit Vowel Chart"));
    if (apply)
        onComboSelectionChanged(true);
}

void IPAChartViewFrame::onChartChosen(int index)
{
    const bool isEditEntry = index == m_combo->count() - 1;
    m_chart->setEditingVowels(isEditEntry);
    if (isEditEntry)
        fillSchemeCombo(false);
    else
        onComboSelectionChanged(false);
}

void IPAChartViewFrame::applySchema(const IPAChartData &schema)
{
    ipaChartSchemas() = schemas();
    AppEngine::instance()->getIPAChartData() = schema;
    m_chart->refreshScene();
}

void IPAChartViewFrame::storeMovedVowels()
{
    // A chart that came with the program stays: the change goes into a copy.
    storeEditedScheme(AppEngine::instance()->getIPAChartData());
    applySchema(IPAChartData(*m_manager.current()));
}

// Changes elsewhere

void IPAChartViewFrame::onCustomUIChanged()
{
    m_manager = ipaChartSchemas();
    fillSchemeCombo(false);
    m_panel->showFundamental();
    m_panel->setVisible(AppEngine::instance()->getOptions().vowelChartShowControlPanel);
    m_chart->refreshScene();
}

void IPAChartViewFrame::onRulersChanged()
{
    // The engine has put them into the current node.
    m_chart->refreshScene();
}

void IPAChartViewFrame::onSlidersChanged()
{
    m_chart->refreshScene();
}

void IPAChartViewFrame::onFileSessionClosing(FileSession *)
{
    m_chart->commitRulers();
}

void IPAChartViewFrame::onActiveFileSessionChanged(FileSession *)
{
    m_chart->commitRulers();
    m_chart->refreshScene();
}

void IPAChartViewFrame::changeEvent(QEvent *event)
{
    if (event->type() == QEvent::LanguageChange) {
        setWindowTitle(tr("Vowel Chart"));
        fillSchemeCombo(false);
    }
    QDockWidget::changeEvent(event);
}

/*
 * Floats a combo box of schemas in a container of its own and hides it by a timer once it is no
 * longer used. A choice goes into the global settings before the listeners are told, and
 * onCustomUIChanged reads the list back from there.
 */
#include "music/AmbitusSchemaChooser.h"

#include "widgets/TopLevelWidgetContainer.h"

#include <QApplication>

AmbitusSchemaChooser::AmbitusSchemaChooser()
    : SchemaEditorBase(ambitusDataSchemas(), new FontStyleComboBox)
    , m_container(std::make_unique<TopLevelWidgetContainer>(FileSessionManager::mainWindowWidget()))
{
    m_showHiddenSchemas = false;
    m_combo->setSizeAdjustPolicy(QComboBox::AdjustToContents);
    m_container->setWidget(m_combo);
    connect(m_combo, qOverload<int>(&QComboBox::currentIndexChanged), this, [this] { onComboSelectionChanged(false); });
    constexpr int kHideDelayMs = 1000;
    m_hideTimer.setInterval(kHideDelayMs);
    connect(&m_hideTimer, &QTimer::timeout, this, [this] {
        // The timer repeats, so a chooser in use is asked again a second later. The open list of
        // the combo box is a popup that may reach beyond the container, hence the second test.
        const bool isUsed = m_container->geometry().contains(QCursor::pos()) || QApplication::activePopupWidget();
        if (!isUsed)
            hide();
    });
    onCustomUIChanged();
}

AmbitusSchemaChooser::~AmbitusSchemaChooser() = default;

void AmbitusSchemaChooser::show(const QPoint &position)
{
    // Also for a visible chooser: the mouse is back, so a pending hide is dropped.
    m_hideTimer.stop();
    if (m_container->isVisible())
        return;
    m_container->resize(m_combo->sizeHint());
    m_container->move(position);
    m_container->show();
    if (s_dialogAbove)
        s_dialogAbove->raise();
}

void AmbitusSchemaChooser::hideLater()
{
    if (m_container->isVisible())
        m_hideTimer.start();
}

void AmbitusSchemaChooser::hide()
{
    m_hideTimer.stop();
    m_container->hide();
}

void AmbitusSchemaChooser::applySchema(const Options::AmbitusData &schema)
{
    ambitusDataSchemas() = schemas();
    currentAmbitusData = schema;
    CustomUIListener::notifyAll();
}

void AmbitusSchemaChooser::onCustomUIChanged()
{
    m_manager = ambitusDataSchemas();
    fillSchemeCombo(false);
}

#include "customization/CustomizeOtherDialog.h"

#include "colours/CustomUIListener.h"
#include "core/AppEngine.h"
#include "customization/CustomizeOtherOptionsCtrl.h"
#include "customization/TreeFolding.h"

namespace
{
const char kName[] = "Other";
} // namespace

CustomizeOtherDialog::CustomizeOtherDialog(QWidget *parent)
    : OptionsPage(parent)
    , m_propertyControl(create<CustomizeOtherOptionsCtrl>("m_propertyControl"))
{
    addWidget(m_propertyControl, 1);
    connect(m_propertyControl, &PropertyTree::edited, this, &OptionsPage::SetModified);
    updateTexts();
    restoreFolding(*m_propertyControl, kName);
}

void CustomizeOtherDialog::retranslateUi()
{
    setTitle(tr("Advanced Settings"));
    m_propertyControl->build();
}

void CustomizeOtherDialog::showPart(int pageId)
{
    if (pageId == kVowelChartPart)
        m_propertyControl->scrollToVowelChartOptionsLater();
}

void CustomizeOtherDialog::onDevicesChanged()
{
    m_propertyControl->refresh();
}

void CustomizeOtherDialog::OnOK()
{
    m_propertyControl->apply();
    CustomUIListener::notifyAll();
    AppEngine::instance()->requestUpdate(AppEngine::LayOutAgain);
}

bool CustomizeOtherDialog::OnKillActive()
{
    saveFolding(*m_propertyControl, kName);
    return true;
}

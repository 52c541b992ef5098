// The commands of a document view that concern its frequency filters, tones and overtone sliders.

#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "document/OvertoneGraphView.h"
#include "filters/FrequencyFilterData.h"
#include "framework/CursorManager.h"
#include "frequency/FrequencyView.h"
#include "interfaces/FileSessionManager.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"
#include "sliders/SliderData.h"

#include <QAction>
#include <QCoreApplication>
#include <QDir>
#include <QFileDialog>
#include <QSettings>

namespace
{
constexpr char kLayoutFolder[] = "lastSliderLayoutPath";
constexpr int kRepaint = 1;

QString layoutFilter()
{
    return QCoreApplication::translate("OvertoneGraphView", "Slider Layouts (*.qn)");
}

void rememberFolder(const QString &path)
{
    QSettings().setValue(kLayoutFolder, QFileInfo(path).absolutePath());
}
} // namespace

// Frequency filters

void DocumentCommands::filtersChanged() const
{
    session().updateFrequencyFilters();
    m_view.setModified();
    m_view.updateSliders();
}

void DocumentCommands::OnFilterAddNew()
{
    session().addFrequencyFilter(static_cast<double>(engine().getPointerFrequency()));
    filtersChanged();
}

void DocumentCommands::OnFilterDeleteAll()
{
    sliders().filters.clear();
    filtersChanged();
}

void DocumentCommands::OnFilterPreview()
{
    sliders().filters.active = !sliders().filters.active;
    filtersChanged();
}

void DocumentCommands::OnUpdateFilterPreview(QAction *action)
{
    action->setChecked(sliders().filters.active);
}

void DocumentCommands::OnFilterApply()
{
    guarded([this] {
        session().applySpectralFilter();
        filtersChanged();
    });
}

void DocumentCommands::OnUpdateFilterApply(QAction *action)
{
    action->setEnabled(!sliders().filters.enabledBands().empty());
}

void DocumentCommands::OnFilterKeepFiltered()
{
    sliders().filters.setInclusive(true);
    filtersChanged();
}

void DocumentCommands::OnUpdateFilterKeepFiltered(QAction *action)
{
    action->setChecked(sliders().filters.inclusive);
}

void DocumentCommands::OnFilterMuteFiltered()
{
    sliders().filters.setInclusive(false);
    filtersChanged();
}

void DocumentCommands::OnUpdateFilterMuteFiltered(QAction *action)
{
    action->setChecked(!sliders().filters.inclusive);
}

// Shapes that the program does not have
void DocumentCommands::OnFilterRectangular() {}
void DocumentCommands::OnFilterFormant() {}
void DocumentCommands::OnFilterShowResponseCurve() {}

void DocumentCommands::OnUpdateFilterRectangular(QAction *action)
{
    action->setEnabled(false);
}

void DocumentCommands::OnUpdateFilterFormant(QAction *action)
{
    action->setEnabled(false);
}

void DocumentCommands::OnUpdateFilterShowResponseCurve(QAction *action)
{
    action->setEnabled(false);
}

// Tones

void DocumentCommands::OnTonesPlaySelected()
{
    engine().playSelectedTones();
}

void DocumentCommands::OnTonesStopPlaying()
{
    engine().stopPlayingTones(false);
}

void DocumentCommands::OnTonesDeselectAll()
{
    engine().deselectAllTones();
}

// How sliders are shown

void DocumentCommands::OnSlidersShow()
{
    sliders().options.showSliders = !sliders().options.showSliders;
    sliders().markAllChanged();
    m_view.updateSliders();
}

void DocumentCommands::OnUpdateSlidersShow(QAction *action)
{
    action->setChecked(sliders().options.showSliders);
}

void DocumentCommands::OnSlidersFixOnScreen()
{
    session().setTemporalSliders(true, false);
}

void DocumentCommands::OnUpdateSlidersFixOnScreen(QAction *action)
{
    action->setChecked(!sliders().isTemporal());
}

void DocumentCommands::OnSliderShowNoteName()
{
    SliderData &global = engine().getGlobalSliderData();
    global.options.showNoteName = !global.options.showNoteName;
    FileSessionOperations::CommitSliderChange commit(&global);
    engine().forEachFileSession(commit);
}

void DocumentCommands::OnUpdateSliderShowNoteName(QAction *action)
{
    action->setChecked(engine().getGlobalSliderData().options.showNoteName);
}

void DocumentCommands::OnSliderShowFrequency()
{
    SliderData &global = engine().getGlobalSliderData();
    global.options.showFrequency = !global.options.showFrequency;
    FileSessionOperations::CommitSliderChange commit(&global);
    engine().forEachFileSession(commit);
}

void DocumentCommands::OnUpdateSliderShowFrequency(QAction *action)
{
    action->setChecked(engine().getGlobalSliderData().options.showFrequency);
}

void DocumentCommands::OnSlidersDrawTransparent()
{
    options().drawTransparentSliders = !options().drawTransparentSliders;
    FileSessionOperations::CommitTransparencyChange commit;
    engine().forEachFileSession(commit);
}

void DocumentCommands::OnUpdateSlidersDrawTransparent(QAction *action)
{
    action->setChecked(options().drawTransparentSliders);
}

void DocumentCommands::OnDrawTempered()
{
    options().drawTempered = !options().drawTempered;
    FileSessionOperations::CommitTransparencyChange commit;
    engine().forEachFileSession(commit);
}

void DocumentCommands::OnUpdateDrawTempered(QAction *action)
{
    action->setChecked(options().drawTempered);
}

void DocumentCommands::OnSnapToNotes()
{
    options().snapMode = 1;
}

void DocumentCommands::OnUpdateSnapToNotes(QAction *action)
{
    action->setChecked(options().snapMode == 1);
}

void DocumentCommands::OnSnapToPeaks()
{
    options().snapMode = 2;
}

void DocumentCommands::OnUpdateSnapToPeaks(QAction *action)
{
    action->setChecked(options().snapMode == 2);
}

void DocumentCommands::OnSliderSnapping()
{
    options().toggleSnapMode();
}

void DocumentCommands::OnUpdateSliderSnapping(QAction *action)
{
    action->setChecked(options().snapMode == 1 || options().snapMode == 2);
}

// Sliders as notes

void DocumentCommands::OnTranscriptionTool()
{
    FrequencyView::setTranscriptionTool(!FrequencyView::transcriptionTool());
    CursorManager::setCursor(FrequencyView::transcriptionTool() ? CursorManager::Transcribe : CursorManager::Normal);
}

void DocumentCommands::OnUpdateTranscriptionTool(QAction *action)
{
    action->setChecked(FrequencyView::transcriptionTool());
}

void DocumentCommands::OnSliderInsert()
{
    guarded([this] { session().insertSliderAtSelection(); });
}

void DocumentCommands::OnUpdateSliderInsert(QAction *action)
{
    action->setEnabled(hasSelection());
}

void DocumentCommands::OnSliderDeleteSelected()
{
    session().deleteSelectedSliders();
}

void DocumentCommands::OnUpdateSliderDeleteSelected(QAction *action)
{
    action->setEnabled(!sliders().selectedSliders().empty());
}

void DocumentCommands::OnSlidersSpaceEvenly()
{
    session().distributeSelectedSliders();
}

void DocumentCommands::OnUpdateSlidersSpaceEvenly(QAction *action)
{
    action->setEnabled(!sliders().selectedSliders().empty());
}

void DocumentCommands::OnSlidersSortByPitch()
{
    session().sortSlidersByPitch();
}

void DocumentCommands::OnUpdateSlidersSortByPitch(QAction *action)
{
    action->setEnabled(!sliders().selectedSliders().empty());
}

void DocumentCommands::OnSliderSwapUndertone()
{
    session().invertSliders(sliders().selectedSliders().empty() ? sliders().getFocusSlider() : nullptr);
}

void DocumentCommands::OnUpdateSliderSwapUndertone(QAction *action)
{
    action->setEnabled(!sliders().selectedSliders().empty() || sliders().getFocusSlider());
}

// The slider under the mouse

void DocumentCommands::OnSliderSelectTimeRange()
{
    if (const SliderRecord *slider = sliders().getFocusSlider())
        engine().selectSliderTimeRange(*slider);
}

void DocumentCommands::OnUpdateSliderSelectTimeRange(QAction *action)
{
    action->setEnabled(sliders().getFocusSlider());
}

void DocumentCommands::OnSliderDeleteThis()
{
    session().deleteSlider(sliders().getFocusSlider());
}

void DocumentCommands::OnUpdateSliderDeleteThis(QAction *action)
{
    action->setEnabled(sliders().getFocusSlider());
}

void DocumentCommands::OnSliderLockLabelFormat()
{
    SliderRecord *slider = sliders().getFocusSlider();
    if (!slider)
        return;
    if (slider->lockedLabelFormat != 0)
        sliders().unlockSliderLabelFormat(slider);
    else
        sliders().lockSliderLabelFormat(slider);
    m_view.setModified();
    m_view.updateSliders();
}

void DocumentCommands::OnUpdateSliderLockLabelFormat(QAction *action)
{
    const SliderRecord *slider = sliders().getFocusSlider();
    action->setEnabled(slider);
    action->setChecked(slider && slider->lockedLabelFormat != 0);
}

// Files

void DocumentCommands::OnSliderLayoutLoad()
{
    const QString path =
        QFileDialog::getOpenFileName(FileSessionManager::mainWindowWidget(),
                                     QCoreApplication::translate("OvertoneGraphView", "Load Overtone Slider Layout"),
                                     QSettings().value(kLayoutFolder, QDir::homePath()).toString(), layoutFilter());
    if (path.isEmpty())
        return;
    rememberFolder(path);
    guarded([&] {
        session().loadLayoutFile(path);
        m_view.commitScaleChange();
        m_view.updateSliders();
        m_view.setModified();
        engine().requestUpdate(kRepaint);
    });
}

void DocumentCommands::OnSliderLayoutSave()
{
    QFileDialog dialog(FileSessionManager::mainWindowWidget(),
                       QCoreApplication::translate("OvertoneGraphView", "Save Overtone Slider Layout"),
                       QSettings().value(kLayoutFolder, QDir::homePath()).toString(), layoutFilter());
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setDefaultSuffix("qn");
    if (dialog.exec() != QDialog::Accepted)
        return;
    const QString path = dialog.selectedFiles().value(0);
    rememberFolder(path);
    guarded([&] { session().saveLayoutFile(path); });
}

void DocumentCommands::OnSlidersExportMidi() {}

// The commands of a document view that concern what its views show.

#include "application/CSorvaneGraphApp.h"
#include "colours/CustomUIListener.h"
#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "document/OvertoneGraphView.h"
#include "framework/ViewId.h"
#include "interfaces/MainApp.h"
#include "mainwindow/MainWindow.h"
#include "notes/FrequencyConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "scales/AmplitudeScaleWindow.h"
#include "schemas/AmbitusData.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"

#include <QAction>

using Options::WindowVisibility;

void DocumentCommands::layOutViews() const
{
    engine().getMainApp()->invalidateViewLayouts("command", __FILE__, __LINE__);
}

void DocumentCommands::toggleVisibility(quint32 view) const
{
    options().windowLayout.windowVisibility.toggle(view);
    layOutViews();
}

bool DocumentCommands::isVisible(quint32 view) const
{
    return options().windowLayout.windowVisibility.has(view);
}

// Views and scales

void DocumentCommands::OnViewTimeline()
{
    toggleVisibility(WindowVisibility::TimeRuler);
}

void DocumentCommands::OnUpdateViewTimeline(QAction *action)
{
    action->setChecked(isVisible(WindowVisibility::TimeRuler));
}

void DocumentCommands::OnViewWaveform()
{
    toggleVisibility(WindowVisibility::WaveView);
}

void DocumentCommands::OnUpdateViewWaveform(QAction *action)
{
    action->setChecked(isVisible(WindowVisibility::WaveView));
}

void DocumentCommands::OnViewVideo()
{
    toggleVisibility(WindowVisibility::Video);
}

void DocumentCommands::OnUpdateViewVideo(QAction *action)
{
    action->setChecked(isVisible(WindowVisibility::Video));
}

void DocumentCommands::OnViewFrequencyScale()
{
    toggleVisibility(WindowVisibility::FrequencyScale);
}

void DocumentCommands::OnUpdateViewFrequencyScale(QAction *action)
{
    action->setChecked(isVisible(WindowVisibility::FrequencyScale));
}

void DocumentCommands::OnViewIntensityScale()
{
    toggleVisibility(WindowVisibility::IntensityScale);
}

void DocumentCommands::OnUpdateViewIntensityScale(QAction *action)
{
    action->setChecked(isVisible(WindowVisibility::IntensityScale));
}

void DocumentCommands::OnViewSpectrogramTimeScale()
{
    toggleVisibility(WindowVisibility::FrequencyViewScale);
}

void DocumentCommands::OnUpdateViewSpectrogramTimeScale(QAction *action)
{
    action->setChecked(isVisible(WindowVisibility::FrequencyViewScale));
}

void DocumentCommands::OnViewTimelineTimeScale()
{
    toggleVisibility(WindowVisibility::TimelineTimeScale);
}

void DocumentCommands::OnUpdateViewTimelineTimeScale(QAction *action)
{
    action->setChecked(isVisible(WindowVisibility::TimelineTimeScale));
}

void DocumentCommands::OnVerticalScaleLabels()
{
    options().windowLayout.useVerticalScaleText = !options().windowLayout.useVerticalScaleText;
    layOutViews();
}

void DocumentCommands::OnUpdateVerticalScaleLabels(QAction *action)
{
    action->setChecked(options().windowLayout.useVerticalScaleText);
}

void DocumentCommands::OnViewResetWindowLayout()
{
    const bool wasFullScreen = options().windowLayout.fullScreen;
    options().windowLayout.resetLayout();
    if (wasFullScreen)
        CSorvaneGraphApp::instance()->mainWindow()->applyFullScreen();
    layOutViews();
}

void DocumentCommands::OnViewStaffLines()
{
    currentAmbitusData.displayNoteLines = !currentAmbitusData.displayNoteLines;
    CustomUIListener::notifyAll();
}

void DocumentCommands::OnUpdateViewStaffLines(QAction *action)
{
    action->setChecked(currentAmbitusData.displayNoteLines);
}

void DocumentCommands::OnRepeatAllOctaves()
{
    currentAmbitusData.repeatAllOctaves = !currentAmbitusData.repeatAllOctaves;
    CustomUIListener::notifyAll();
}

void DocumentCommands::OnUpdateRepeatAllOctaves(QAction *action)
{
    action->setChecked(currentAmbitusData.repeatAllOctaves);
}

// Analysis

void DocumentCommands::OnDisplaySpectrogram()
{
    options().toggleDisplaySpectrogram();
    engine().requestUpdate(AppEngine::LayOutAgain);
}

void DocumentCommands::OnUpdateDisplaySpectrogram(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.displaySpectrogram);
}

void DocumentCommands::OnDisplayPitch()
{
    options().togglePitchDisplay();
    engine().requestUpdate(AppEngine::LayOutAgain);
}

void DocumentCommands::OnUpdateDisplayPitch(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.isPitchDisplayed());
}

void DocumentCommands::OnDisplaySpectrum()
{
    options().toggleDisplaySpectrum();
    engine().requestUpdate(AppEngine::LayOutAgain);
}

void DocumentCommands::OnUpdateDisplaySpectrum(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.displaySpectrum);
}

void DocumentCommands::OnDisplayAverageSpectrum()
{
    options().showAverageSpectrum();
    engine().requestUpdate(AppEngine::LayOutAgain);
}

void DocumentCommands::OnUpdateDisplayAverageSpectrum(QAction *action)
{
    action->setCheckable(true);
    action->setChecked(options().analyzerDisplayType.displayAverageSpectrum);
}

void DocumentCommands::OnDisplayPitchOnSpectrum()
{
    options().togglePitchInSpectrum();
    engine().requestUpdate(AppEngine::LayOutAgain);
}

void DocumentCommands::OnUpdateDisplayPitchOnSpectrum(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.displayPitchInSpectrum());
}

void DocumentCommands::setPanes(int panes) const
{
    options().setAnalyzerDisplayMode(panes);
    engine().requestUpdate(AppEngine::LayOutAgain);
}

void DocumentCommands::OnDisplayAnalyzerOff()
{
    setPanes(Options::NoPane);
}

void DocumentCommands::OnShowOnlySpectrogram()
{
    setPanes(Options::SpectrogramPane);
}

void DocumentCommands::OnShowOnlySpectrum()
{
    setPanes(Options::SpectrumPane);
}

void DocumentCommands::OnShowSpectrogramAndSpectrum()
{
    setPanes(Options::BothPanes);
}

void DocumentCommands::OnNormalizeSpectrum()
{
    bool &normalized = options().analyzerDisplayType.normalizeSpectrum;
    normalized = !normalized;
    options().notifyOutputZoomChanged();
    engine().requestUpdate(AppEngine::AnalyseAgain);
}

void DocumentCommands::OnUpdateNormalizeSpectrum(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.normalizeSpectrum);
}

void DocumentCommands::OnToggleNormalizeSpectrum()
{
    OnNormalizeSpectrum();
}

void DocumentCommands::OnShowPitchNoteName()
{
    options().analyzerDisplayType.trackPitchOn2ndSpectrum = !options().analyzerDisplayType.trackPitchOn2ndSpectrum;
    m_view.commitTransparencyChange();
}

void DocumentCommands::OnUpdateShowPitchNoteName(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.trackPitchOn2ndSpectrum);
}

void DocumentCommands::OnShowPitchFrequency()
{
    options().analyzerDisplayType.showFreqOn2ndSpectrum = !options().analyzerDisplayType.showFreqOn2ndSpectrum;
    m_view.commitTransparencyChange();
}

void DocumentCommands::OnUpdateShowPitchFrequency(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.showFreqOn2ndSpectrum);
}

void DocumentCommands::OnShowCursorIntensity()
{
    options().analyzerDisplayType.showIntensityOn2ndSpectrum =
        !options().analyzerDisplayType.showIntensityOn2ndSpectrum;
    m_view.commitTransparencyChange();
}

void DocumentCommands::OnUpdateShowCursorIntensity(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.showIntensityOn2ndSpectrum);
}

void DocumentCommands::OnUseSharpAccidental()
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    notes.useSharpAccidental = !notes.useSharpAccidental;
    notes.rebuildTables();
    sliders().markAllChanged();
    CustomUIListener::notifyAll();
}

void DocumentCommands::OnUpdateUseSharpAccidental(QAction *action)
{
    action->setChecked(FrequencyConverter::instance().useSharpAccidental);
}

// Waveform

void DocumentCommands::setWaveformStyle(bool symmetric, bool decibels) const
{
    options().windowLayout.symmetricWaveform = symmetric;
    options().windowLayout.waveformUseDB = decibels;
    options().notifyAmplitudeChanged();
    layOutViews(); // The amplitude scale gets another width.
}

bool DocumentCommands::hasWaveformStyle(bool symmetric, bool decibels) const
{
    return options().windowLayout.symmetricWaveform == symmetric && options().windowLayout.waveformUseDB == decibels;
}

void DocumentCommands::OnWaveformSymmetricLinear()
{
    setWaveformStyle(true, false);
}

void DocumentCommands::OnUpdateWaveformSymmetricLinear(QAction *action)
{
    action->setChecked(hasWaveformStyle(true, false));
}

void DocumentCommands::OnWaveformSymmetricDecibel()
{
    setWaveformStyle(true, true);
}

void DocumentCommands::OnUpdateWaveformSymmetricDecibel(QAction *action)
{
    action->setChecked(hasWaveformStyle(true, true));
}

void DocumentCommands::OnWaveformSkylineLinear()
{
    setWaveformStyle(false, false);
}

void DocumentCommands::OnUpdateWaveformSkylineLinear(QAction *action)
{
    action->setChecked(hasWaveformStyle(false, false));
}

void DocumentCommands::OnWaveformSkylineDecibel()
{
    setWaveformStyle(false, true);
}

void DocumentCommands::OnUpdateWaveformSkylineDecibel(QAction *action)
{
    action->setChecked(hasWaveformStyle(false, true));
}

// Rulers

void DocumentCommands::rulersChanged() const
{
    engine().notifyRulersChanged(nullptr, true, false, false);
    m_view.setModified();
}

void DocumentCommands::OnViewAddFrequencyRuler()
{
    CSorvaneGraphApp::instance()->mainWindow()->showNotImplemented();
}

void DocumentCommands::OnViewDeleteAllRulers()
{
    sliders().rulers.clear();
    rulersChanged();
}

void DocumentCommands::OnFrequencyRulerInsertHere()
{
    const float hz = engine().getPointerFrequency();
    if (hz <= 0)
        return;
    sliders().rulers.addRuler(hz);
    rulersChanged();
}

void DocumentCommands::OnFrequencyRulerDelete()
{
    RulerData &rulers = sliders().rulers;
    if (!rulers.hovered())
        return;
    rulers.removeRuler(static_cast<int>(rulers.hovered() - rulers.lines().data()));
    rulersChanged();
}

void DocumentCommands::OnAmplitudeRulerInsertHere()
{
    const MultiOpenGLWindow *page = m_view.getMultiOpenGLWindow();
    const auto *scale =
        page ? dynamic_cast<AmplitudeScaleWindow *>(page->findChildWindow(ViewId::AmplitudeScale)) : nullptr;
    if (!scale)
        return;
    sliders().amplitudeRulers.setValuesInDb(options().windowLayout.waveformUseDB);
    sliders().amplitudeRulers.addRuler(static_cast<float>(scale->menuValue()));
    m_view.setModified();
    options().notifyAmplitudeChanged();
}

void DocumentCommands::OnAmplitudeRulerDelete()
{
    RulerData &rulers = sliders().amplitudeRulers;
    if (!rulers.hovered())
        return;
    rulers.removeRuler(static_cast<int>(rulers.hovered() - rulers.lines().data()));
    m_view.setModified();
    options().notifyAmplitudeChanged();
}

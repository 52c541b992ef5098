<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="en_US">
<context>
    <name>AnalyzerInputOptionsDialog</name>
    <message>
        <source>The window function is applied to each buffer to reduce frequency leakage.&lt;br/&gt;Refer to the documentation for more details.</source>
        <translation>The window function is applied to each buffer to reduce frequency leakage.&lt;br/&gt;The help tells which one suits what.</translation>
    </message>
</context>
<context>
    <name>AnalyzerOutputOptionsDialog</name>
    <message>
        <source>Normalize the spectrum so that the loudest point has 0dB, and all other points are scaled relative to that.</source>
        <translation>Normalize the spectrum so that the loudest point has 0 dB, and all other points are scaled relative to that.</translation>
    </message>
    <message>
        <source>If enabled, the note name of the pitch under the current cursor pos will be printed on the secondary spectrum.&lt;br/&gt;Hence, the note name will only be visible if the secondary spectrum is enabled.</source>
        <translation>If enabled, the note name of the pitch at the cursor position will be shown in the short-term view.&lt;br/&gt;Hence, it will only be visible if the short-term view is enabled.</translation>
    </message>
    <message>
        <source>Display the frequency of the current pitch on the secondary spectrum.</source>
        <translation>Display the frequency of the current pitch in the short-term view.</translation>
    </message>
    <message>
        <source>If enabled, the note of the current cursor pos will be highlighted as pressed key on the piano, and as musical note on the staff view.</source>
        <translation>If enabled, the note at the cursor position will be highlighted as pressed key on the piano, and as musical note on the staff view.</translation>
    </message>
</context>
<context>
    <name>AppEngine</name>
    <message>
        <source>The edit was not made, because its sound could not be written to the folder for temporary files. Please check the free space there.</source>
        <translation>The edit was not made, because the folder for temporary files could not be written to. Please check the free space there.</translation>
    </message>
</context>
<context>
    <name>ColorSchemeDialog</name>
    <message>
        <source>Make current color profile read-only to prevent accidental changes or deletion.</source>
        <translation>Make current colormap read-only to prevent accidental changes or deletion.</translation>
    </message>
</context>
<context>
    <name>CustomizeOtherOptionsCtrl</name>
    <message>
        <source>Insane (320kbps)</source>
        <translation>Insane (320 kbit/s)</translation>
    </message>
    <message>
        <source>Extreme (200-240kbps)</source>
        <translation>Extreme (200-240 kbit/s)</translation>
    </message>
    <message>
        <source>Standard (170-210kbps)</source>
        <translation>Standard (170-210 kbit/s)</translation>
    </message>
    <message>
        <source>Medium (150-180kbps)</source>
        <translation>Medium (150-180 kbit/s)</translation>
    </message>
</context>
<context>
    <name>ExportHotkeyDialog</name>
    <message>
        <source>Your settings have been saved.
You can now press (%1) whenever you want to capture a new image.</source>
        <translation>Your settings have been saved.
You can now press %1 whenever you want to capture a new image.</translation>
    </message>
</context>
<context>
    <name>ExportImageDialog</name>
    <message>
        <source>No Screenshot Hotkey has been set. You cannot setup a hotkey screenshot until set one in Options -&gt; Keyboard Shortcuts.</source>
        <translation>No screenshot hotkey has been set. Please set one first, on the page &quot;Keyboard Shortcuts&quot; of the options.</translation>
    </message>
</context>
<context>
    <name>ExportMidiFileDialog</name>
    <message>
        <source>Export Midi File</source>
        <translation>Export MIDI File</translation>
    </message>
</context>
<context>
    <name>ExportMp3OptionsDialog</name>
    <message>
        <source>Mp3 Export Options</source>
        <translation>MP3 Export Options</translation>
    </message>
</context>
<context>
    <name>FundamentalPage</name>
    <message>
        <source>Specify amount:</source>
        <translation>Specify number:</translation>
    </message>
    <message>
        <source>Specify the amount of overtones, which can range from 1 (just the fundamental), to all that fall below the maximum frequency.</source>
        <translation>Specify the number of overtones, which can range from 1 (just the fundamental), to all that fall below the maximum frequency.</translation>
    </message>
    <message>
        <source>Half intensity/Octave</source>
        <translation>Half amplitude/Octave</translation>
    </message>
    <message>
        <source>Set the amplitude, or intensity, of successive overtones. The values are measured in decibel (dB). A value of -6 dB corresponds to a reduction of the intensity by half. If the dropoff by octave or overtone is zero, all overtones will have the same intensity. If it is negative, higher overtones will be quieter than the lower ones.</source>
        <translation>Set the amplitude, or intensity, of successive overtones. The values are measured in decibel (dB). A value of -6 dB corresponds to a reduction of the amplitude by half. If the dropoff by octave or overtone is zero, all overtones will have the same intensity. If it is negative, higher overtones will be quieter than the lower ones.</translation>
    </message>
</context>
<context>
    <name>LevelMeterSlider</name>
    <message>
        <source>Enable monitoring</source>
        <translation>Enable level meter</translation>
    </message>
</context>
<context>
    <name>MainWindow</name>
    <message>
        <source>Preferences</source>
        <translation>Options</translation>
    </message>
</context>
<context>
    <name>MainWindowBase</name>
    <message>
        <source>S&amp;ort sliders by pitch</source>
        <translation>Sort sliders &amp;by pitch</translation>
    </message>
    <message>
        <source>Insert silence at the current cursor location.
Insert silence</source>
        <translation>Insert silence at the cursor, or behind sound that has just been pasted.
Insert silence</translation>
    </message>
    <message>
        <source>If checked, clicking on the vowel chart will create rulers on the spectrogram or spectrum.</source>
        <translation>If checked, clicking on the vowel chart will move the rulers on the spectrogram or spectrum there, or create them.</translation>
    </message>
    <message>
        <source>Change the settings of the program
Options</source>
        <translation>Change the options of the program
Options</translation>
    </message>
    <message>
        <source>Switch between the Modern and Classic Tessaline Window Layouts.</source>
        <translation>Choose between the Log and the Lin window layout.</translation>
    </message>
    <message>
        <source>Display the spectrogram in the primary analyzer view.
Display spectrogram</source>
        <translation>Display the spectrogram in the long-term view.
Display spectrogram</translation>
    </message>
    <message>
        <source>Display pitch line in the primary analyzer view.
Display pitch line</source>
        <translation>Display the pitch line in the long-term view.
Display pitch line</translation>
    </message>
    <message>
        <source>If checked, use the sharp (#) accident symbol. Otherwise, use the flat symbol.
Toggle sharp or flat accidental</source>
        <translation>If checked, use the sharp symbol (♯) as accidental. Otherwise, use the flat symbol (♭).
Toggle sharp or flat accidental</translation>
    </message>
    <message>
        <source>Open the folder that contains this file in Windows Explorer.
Open this file in Explorer</source>
        <translation>Open the folder that contains this file in the file manager.
Show this file in the file manager</translation>
    </message>
    <message>
        <source>&amp;Vibrato</source>
        <translation>Vibrato</translation>
    </message>
    <message>
        <source>&amp;Piano</source>
        <translation>Pia&amp;no</translation>
    </message>
    <message>
        <source>S&amp;taff View</source>
        <translation>Staff View</translation>
    </message>
    <message>
        <source>hide Staff view</source>
        <translation>Hide Staff view</translation>
    </message>
    <message>
        <source>hide Vowel Chart</source>
        <translation>Hide Vowel Chart</translation>
    </message>
    <message>
        <source>hide File / Marker List</source>
        <translation>Hide File / Marker List</translation>
    </message>
    <message>
        <source>hide Waveform</source>
        <translation>Hide Waveform</translation>
    </message>
    <message>
        <source>hide Timeline</source>
        <translation>Hide Timeline</translation>
    </message>
    <message>
        <source>hide Short-term Audio/EGG</source>
        <translation>Hide Short-term Audio/EGG</translation>
    </message>
    <message>
        <source>hide EGG History</source>
        <translation>Hide EGG History</translation>
    </message>
    <message>
        <source>hide Vibrato view</source>
        <translation>Hide Vibrato view</translation>
    </message>
    <message>
        <source>Secondary Time Scales</source>
        <translation>Waveform Time Scale</translation>
    </message>
    <message>
        <source>Delete the current selected overtone sliders
Delete overtone slider</source>
        <translation>Delete the currently selected overtone sliders
Delete overtone slider</translation>
    </message>
    <message>
        <source>Display the nearest tempered tone to a slider, and the difference in cent.
Display note name</source>
        <translation>Display the nearest tempered tone to a slider, and the difference in cents.
Display note name</translation>
    </message>
</context>
<context>
    <name>ModulationPage</name>
    <message>
        <source>Effective Range: %1 to %2 cent</source>
        <translation>Effective Range: %1 to %2 cents</translation>
    </message>
</context>
<context>
    <name>NavigationOptionsDialog</name>
    <message>
        <source>Selection &amp; Pointer Settings</source>
        <translation>Pointer &amp; Selection Settings</translation>
    </message>
</context>
<context>
    <name>NewVersionDialog</name>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
</context>
<context>
    <name>NormalizeDialog</name>
    <message>
        <source>Normalizing time range %1 to %2.</source>
        <translation>Time range: %1 to %2</translation>
    </message>
</context>
<context>
    <name>NumericEditSpinBox</name>
    <message>
        <source> cent</source>
        <translation> cents</translation>
    </message>
</context>
<context>
    <name>OvertoneGraphView</name>
    <message>
        <source>The file &quot;%1&quot; has been removed. Do you want to save its sound again?</source>
        <translation>The file &quot;%1&quot; has been removed. Do you want to save the recording again?</translation>
    </message>
</context>
<context>
    <name>ProfileManagerDlg</name>
    <message>
        <source>Profile Settings</source>
        <comment>window title</comment>
        <translation>Manage Profiles</translation>
    </message>
    <message>
        <source>Check the settings to be stored in this profile. Consult the help manual for detailed descriptions of each option.</source>
        <translation>Check the settings to be stored in this profile. The help tells what each of them includes.</translation>
    </message>
</context>
<context>
    <name>QDateTimeEdit2</name>
    <message>
        <source>hh&apos;h&apos;mm&apos;m&apos;ss&apos;s&apos;.zzz</source>
        <translation>hh&apos;h&apos;mm&apos;m&apos;ss.zzz&apos;s&apos;</translation>
    </message>
</context>
<context>
    <name>RecordingSettingsDialog</name>
    <message>
        <source>Select the audio line from which to record the analyzer input.</source>
        <translation>Select the device from which to record.</translation>
    </message>
</context>
<context>
    <name>ResonancesPage</name>
    <message>
        <source>Set all resonances to the default bandwith.</source>
        <translation>Set all resonances to the default bandwidth.</translation>
    </message>
    <message>
        <source>%1s</source>
        <translation>%1 s</translation>
    </message>
    <message>
        <source>Set how gradual the resonances will change from this resonance path node to the next.</source>
        <translation>Set how gradually the resonances will change from this resonance path node to the next.</translation>
    </message>
</context>
<context>
    <name>SaveProfileDialog</name>
    <message>
        <source>Check the settings to be stored in this profile. Consult the help manual for detailed descriptions of each option.</source>
        <translation>Check the settings to be stored in this profile. The help tells what each of them includes.</translation>
    </message>
    <message>
        <source>Write application settings to profile..</source>
        <translation>Write application settings to profile...</translation>
    </message>
</context>
<context>
    <name>Screenshots</name>
    <message>
        <source>Export Image</source>
        <translation>Export Screenshot</translation>
    </message>
    <message>
        <source>Image Export created the following file:
</source>
        <translation>The screenshot was saved in this file:
</translation>
    </message>
</context>
<context>
    <name>SliderOptionsDialog</name>
    <message>
        <source>fixate sliders on screen</source>
        <translation>fix sliders on screen</translation>
    </message>
    <message>
        <source>If enabled, sliders will be fixated on the screen, even while the recording is scrolled.&lt;br/&gt;If disabled, sliders will be placed at specific times in the recording.</source>
        <translation>If enabled, sliders will stay in place on the screen, even while the recording is scrolled.&lt;br/&gt;If disabled, sliders will be placed at specific times in the recording.</translation>
    </message>
    <message>
        <source>If checked, only the fundamental and highest harmonic of a slider will be shown with notename and frequency.&lt;br/&gt;The other harmonics will only have their number shown.</source>
        <translation>If checked, only the fundamental and highest harmonic of a slider will be shown with note name and frequency.&lt;br/&gt;The other harmonics will only have their number shown.</translation>
    </message>
    <message>
        <source>If set, sliders can only be moved on well-tempered tones.&lt;br/&gt;Hold ALT while moving sliders to reverse snapping behavior temporarily.</source>
        <translation>If set, sliders can only be moved on well-tempered tones.&lt;br/&gt;Hold Alt while moving sliders to reverse snapping behavior temporarily.</translation>
    </message>
    <message>
        <source>When moving sliders, snap to the nearest spectral peak in the current recording at the current cursor pos.</source>
        <translation>When moving sliders, snap to the nearest spectral peak in the current recording at the cursor position.</translation>
    </message>
    <message>
        <source>&lt;b&gt;Slider Playback&lt;/b&gt;&lt;br/&gt;Play sliders during playback of the recording.&lt;br/&gt;This only works for sliders that are bound to the recording, and not for sliders that are fixated on the screen.&lt;br/&gt;&lt;br/&gt;Select top labels (highest overtone) and fundamental label to be played with the checkboxes below.</source>
        <translation>&lt;b&gt;Slider Playback&lt;/b&gt;&lt;br/&gt;Play sliders during playback of the recording.&lt;br/&gt;This only works for sliders that are bound to the recording, and not for sliders that are fixed on the screen.&lt;br/&gt;&lt;br/&gt;Select top labels (highest overtone) and fundamental label to be played with the checkboxes below.</translation>
    </message>
    <message>
        <source>If enabled, when clicking on the fundamental tone of an overtone slider, the highest tone will be played together with the fundmental.</source>
        <translation>If enabled, when clicking on the fundamental tone of an overtone slider, the highest tone will be played together with the fundamental.</translation>
    </message>
    <message>
        <source>If enabled, play multiple slider in stereo. For example, if there are four sliders, the left two sliders will be played by the left channel, and the right two sliders will be played by the right channel.&lt;br/&gt;
If not enabled, all sliders will be played together in mono.</source>
        <translation>If enabled, play multiple sliders in stereo. For example, if there are four sliders, the left two sliders will be played by the left channel, and the right two sliders will be played by the right channel.&lt;br/&gt;
If not enabled, all sliders will be played together in mono.</translation>
    </message>
    <message>
        <source>set single slider when playing tones in other view</source>
        <translation>practice the tones that are played in the other view</translation>
    </message>
    <message>
        <source>This allows to practice single tones taken from a longer piece.&lt;br/&gt; When two views are active, and one view has only a single slider, clicking on a slider in the other view, or on the piano, will set the fundamental for the single slider.</source>
        <translation>This allows you to practice single tones taken from a longer piece.&lt;br/&gt; When two views are active, and one view has only a single slider, clicking on a slider in the other view, or on the piano, will set the fundamental for the single slider.</translation>
    </message>
</context>
<context>
    <name>StringTableQt</name>
    <message>
        <source>Die Datei qnMetaData.db stammt aus einer früheren Betaversion dieser Software und ist nicht mit dieser Version kompatibel. Bitte lösche die Datei oder benenne sie um. Falls sich schon wichtige Daten darin befinden; kann ich sie gerne manuell upgraden.</source>
        <translation>The file qnMetaData.db comes from an earlier beta version of this software and is not compatible with this version. Please delete or rename the file. If it already holds important data, I will gladly upgrade it manually.</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>: Thickness</translation>
    </message>
    <message>
        <source>SliderLabel</source>
        <translation>Slider Label</translation>
    </message>
    <message>
        <source>StaffView</source>
        <translation>Staff View</translation>
    </message>
    <message>
        <source>PitchDisplay</source>
        <translation>Pitch Display</translation>
    </message>
    <message>
        <source>PlaybackPositionLine</source>
        <translation>Playback Position Line</translation>
    </message>
    <message>
        <source>TimeCursorLine</source>
        <translation>Time Cursor Line</translation>
    </message>
    <message>
        <source>SelectionLine</source>
        <translation>Selection Line</translation>
    </message>
    <message>
        <source>EmptyBackground</source>
        <translation>Empty Background</translation>
    </message>
    <message>
        <source>SelectedBackground</source>
        <translation>Selected Background</translation>
    </message>
    <message>
        <source>SpectrumLine</source>
        <translation>Spectrum Line</translation>
    </message>
    <message>
        <source>SpectrumFill</source>
        <translation>Spectrum Fill</translation>
    </message>
    <message>
        <source>UnfilteredSpectrumLine</source>
        <translation>Unfiltered Spectrum Line</translation>
    </message>
    <message>
        <source>AverageSpectrumLine</source>
        <translation>Average Spectrum Line</translation>
    </message>
    <message>
        <source>PitchLine</source>
        <translation>Pitch Line</translation>
    </message>
    <message>
        <source>PitchText</source>
        <translation>Pitch Text</translation>
    </message>
    <message>
        <source>TemperedLine</source>
        <translation>Tempered Line</translation>
    </message>
    <message>
        <source>IntensityLine</source>
        <translation>Intensity Line</translation>
    </message>
    <message>
        <source>MeanPitchLine</source>
        <translation>Mean Pitch Line</translation>
    </message>
    <message>
        <source>OszillogramLine</source>
        <translation>Oscillogram Line</translation>
    </message>
    <message>
        <source>TimeRulerMinMax</source>
        <translation>Time Ruler Peaks</translation>
    </message>
    <message>
        <source>TimeRulerRMS</source>
        <translation>Time Ruler RMS</translation>
    </message>
    <message>
        <source>WaveViewMinMax</source>
        <translation>Waveform Peaks</translation>
    </message>
    <message>
        <source>WaveViewRMS</source>
        <translation>Waveform RMS</translation>
    </message>
    <message>
        <source>TimeRulerBackground</source>
        <translation>Time Ruler Background</translation>
    </message>
    <message>
        <source>WaveformBackground</source>
        <translation>Waveform Background</translation>
    </message>
    <message>
        <source>StaffViewBackground</source>
        <translation>Staff View Background</translation>
    </message>
    <message>
        <source>StaffViewFont</source>
        <translation>Staff View Font</translation>
    </message>
    <message>
        <source>StaffViewFont2</source>
        <translation>Staff View Font 2</translation>
    </message>
    <message>
        <source>LabelBackground</source>
        <translation>Label Background</translation>
    </message>
    <message>
        <source>FundamentalLabelBackground</source>
        <translation>Fundamental Label Background</translation>
    </message>
    <message>
        <source>LabelText</source>
        <translation>Label Text</translation>
    </message>
    <message>
        <source>NormalLine</source>
        <translation>Normal Line</translation>
    </message>
    <message>
        <source>OctaveLine</source>
        <translation>Octave Line</translation>
    </message>
    <message>
        <source>MatchingLine</source>
        <translation>Matching Line</translation>
    </message>
    <message>
        <source>SizerHandleFill</source>
        <translation>Sizer Handle Fill</translation>
    </message>
    <message>
        <source>ActiveHandleFill</source>
        <translation>Active Handle Fill</translation>
    </message>
    <message>
        <source>SizerHandleFrame</source>
        <translation>Sizer Handle Frame</translation>
    </message>
    <message>
        <source>NoteBoundary</source>
        <translation>Note Boundary</translation>
    </message>
    <message>
        <source>HighlightedNoteBoundary</source>
        <translation>Highlighted Note Boundary</translation>
    </message>
    <message>
        <source>RulerLine</source>
        <translation>Ruler Line</translation>
    </message>
    <message>
        <source>FrequencyFilter</source>
        <translation>Frequency Filter</translation>
    </message>
    <message>
        <source>DisabledFrequencyFilter</source>
        <translation>Disabled Frequency Filter</translation>
    </message>
    <message>
        <source>FileMarkerText</source>
        <translation>File Marker Text</translation>
    </message>
    <message>
        <source>AutoMarker</source>
        <translation>Auto Marker</translation>
    </message>
    <message>
        <source>AutoMarkerEdgeLine</source>
        <translation>Auto Marker Edge Line</translation>
    </message>
    <message>
        <source>PointMarker</source>
        <translation>Point Marker</translation>
    </message>
    <message>
        <source>PointMarkerEdgeLine</source>
        <translation>Point Marker Edge Line</translation>
    </message>
    <message>
        <source>RangeMarker</source>
        <translation>Range Marker</translation>
    </message>
    <message>
        <source>RangeMarkerEdgeLine</source>
        <translation>Range Marker Edge Line</translation>
    </message>
    <message>
        <source>SelectedMarkerEdgeLine</source>
        <translation>Selected Marker Edge Line</translation>
    </message>
    <message>
        <source>MarkerViewBackground</source>
        <translation>Marker View Background</translation>
    </message>
    <message>
        <source>MarkerViewText</source>
        <translation>Marker View Text</translation>
    </message>
    <message>
        <source>MarkerViewGroupText</source>
        <translation>Marker View Group Text</translation>
    </message>
    <message>
        <source>ScaleBackground</source>
        <translation>Scale Background</translation>
    </message>
    <message>
        <source>SelectedScaleBackground</source>
        <translation>Selected Scale Background</translation>
    </message>
    <message>
        <source>ScaleFont</source>
        <translation>Scale Font</translation>
    </message>
    <message>
        <source>ScaleTicks</source>
        <translation>Scale Ticks</translation>
    </message>
    <message>
        <source>ScaleCenterLine</source>
        <translation>Scale Center Line</translation>
    </message>
    <message>
        <source>TimeRangeSlider</source>
        <translation>Time Range Slider</translation>
    </message>
    <message>
        <source>WindowDivider</source>
        <translation>Window Divider</translation>
    </message>
    <message>
        <source>VowelChartBackground</source>
        <translation>Vowel Chart Background</translation>
    </message>
    <message>
        <source>VowelChartInvalidBackground</source>
        <translation>Vowel Chart Invalid Background</translation>
    </message>
    <message>
        <source>CursorLine</source>
        <translation>Cursor Line</translation>
    </message>
    <message>
        <source>BackgroundLine</source>
        <translation>Background Line</translation>
    </message>
    <message>
        <source>WhiteKeys</source>
        <translation>White Keys</translation>
    </message>
    <message>
        <source>BlackKeys</source>
        <translation>Black Keys</translation>
    </message>
    <message>
        <source>KeyText</source>
        <translation>Key Text</translation>
    </message>
    <message>
        <source>VibratoRateLine</source>
        <translation>Vibrato Rate Line</translation>
    </message>
    <message>
        <source>VibratoExtentLine</source>
        <translation>Vibrato Extent Line</translation>
    </message>
    <message>
        <source>Shortterm Audio EGG</source>
        <translation>Short-term Audio and EGG</translation>
    </message>
    <message>
        <source>ShortTermAudioEGG Background</source>
        <translation>Short-term Audio and EGG Background</translation>
    </message>
    <message>
        <source>EGGandAudioLine</source>
        <translation>EGG and Audio Line</translation>
    </message>
    <message>
        <source>DerivativeLine</source>
        <translation>Derivative Line</translation>
    </message>
    <message>
        <source>DEGGMinimumLine</source>
        <translation>DEGG Minimum Line</translation>
    </message>
    <message>
        <source>DEGGMaximumLine</source>
        <translation>DEGG Maximum Line</translation>
    </message>
    <message>
        <source>MeasurementLine</source>
        <translation>Measurement Line</translation>
    </message>
    <message>
        <source>CriterionLevelLine</source>
        <translation>Criterion Level Line</translation>
    </message>
    <message>
        <source>CQHistoryLine</source>
        <translation>CQ History Line</translation>
    </message>
    <message>
        <source>DEGGMinimumHistoryLine</source>
        <translation>DEGG Minimum History Line</translation>
    </message>
    <message>
        <source>DEGGMaximumHistoryLine</source>
        <translation>DEGG Maximum History Line</translation>
    </message>
    <message>
        <source>ExportAreaFrameLine</source>
        <translation>Export Area Frame Line</translation>
    </message>
    <message>
        <source>WindowCornerBackground</source>
        <translation>Window Corner Background</translation>
    </message>
    <message>
        <source>LoadedFileInfo</source>
        <translation>Loaded File Info</translation>
    </message>
    <message>
        <source>FadeIn</source>
        <translation>Fade In</translation>
    </message>
    <message>
        <source>FadeOut</source>
        <translation>Fade Out</translation>
    </message>
    <message>
        <source>FileMarkerList</source>
        <translation>File Marker List</translation>
    </message>
    <message>
        <source>VowelChart</source>
        <translation>Vowel Chart</translation>
    </message>
    <message>
        <source>AnalysisView</source>
        <translation>Analysis View</translation>
    </message>
    <message>
        <source>UseVideo</source>
        <translation>Use Video</translation>
    </message>
    <message>
        <source>Show Notename</source>
        <translation>Show Note Name</translation>
    </message>
    <message>
        <source>ProfileManager</source>
        <translation>Profile Manager</translation>
    </message>
    <message>
        <source>NewWindowOnCurrentSelection</source>
        <translation>New Window on Current Selection</translation>
    </message>
    <message>
        <source>Seconds</source>
        <translation>s</translation>
    </message>
    <message>
        <source>Minutes</source>
        <translation>min</translation>
    </message>
    <message>
        <source>Hours</source>
        <translation>h</translation>
    </message>
    <message>
        <source>%d hours and %d minutes</source>
        <translation>%d h %d min</translation>
    </message>
    <message>
        <source>1 hour and %d minutes</source>
        <translation>1 h %d min</translation>
    </message>
    <message>
        <source>%d minutes</source>
        <translation>%d min</translation>
    </message>
    <message>
        <source>The source file and the target file have different channel numbers or sampling rates;
and pasting across those files is not yet supported.
For example; you cannot paste from a stereo to a mono file and vice versa.</source>
        <translation>The source file and the target file have different channel numbers or sampling rates,
and pasting across those files is not yet supported.
For example, you cannot paste from a stereo to a mono file and vice versa.</translation>
    </message>
    <message>
        <source>Audio left; EGG right</source>
        <translation>Audio left, EGG right</translation>
    </message>
    <message>
        <source>EGG left; Audio right</source>
        <translation>EGG left, Audio right</translation>
    </message>
    <message>
        <source>Nuttal</source>
        <translation>Nuttall</translation>
    </message>
    <message>
        <source>&lt;p&gt;&lt;b&gt;File:&lt;/b&gt;&lt;br/&gt;%s&lt;b&gt;%s&lt;/b&gt;&lt;/p&gt;&lt;p&gt;&lt;table&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Sampling Rate:&lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%i Hz&lt;/td&gt;&lt;/tr&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Bits:  &lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s   &lt;/td&gt;&lt;/tr&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Channels:     &lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s   &lt;/td&gt;&lt;/tr&gt;&lt;/table&gt;&lt;/p&gt;&lt;p&gt;&lt;table&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Length:&lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s (%s Frames)&lt;/td&gt;&lt;/tr&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Size:  &lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s&lt;/td&gt;&lt;/tr&gt;&lt;/table&gt;&lt;/p&gt;</source>
        <translation>&lt;p&gt;&lt;b&gt;File:&lt;/b&gt;&lt;br/&gt;%s&lt;b&gt;%s&lt;/b&gt;&lt;/p&gt;&lt;p&gt;&lt;table&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Sampling Rate:&lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%i Hz&lt;/td&gt;&lt;/tr&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Sample Size:  &lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s   &lt;/td&gt;&lt;/tr&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Channels:     &lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s   &lt;/td&gt;&lt;/tr&gt;&lt;/table&gt;&lt;/p&gt;&lt;p&gt;&lt;table&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Length:&lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s (%s samples)&lt;/td&gt;&lt;/tr&gt;&lt;tr&gt;&lt;td&gt;&lt;b&gt;Size:  &lt;/b&gt;&lt;/td&gt;&lt;td&gt;&amp;nbsp;&lt;/td&gt;&lt;td&gt;%s&lt;/td&gt;&lt;/tr&gt;&lt;/table&gt;&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Export Image</source>
        <translation>Export Screenshot</translation>
    </message>
    <message>
        <source>Screenshot Hotkey</source>
        <translation>Screenshot without dialog</translation>
    </message>
    <message>
        <source>Enable monitoring</source>
        <translation>Enable level meter</translation>
    </message>
</context>
<context>
    <name>ToneGeneratorDialog</name>
    <message>
        <source>Generate Sound</source>
        <translation>Sound Generator</translation>
    </message>
    <message>
        <source>Generate the sound with the selected parameters and append it to the current recording.</source>
        <translation>Generate the sound with the selected parameters and append it to the current recording. An opened file stays as it is.</translation>
    </message>
</context>
<context>
    <name>UndoRedoMenu</name>
    <message numerus="yes">
        <source>%1 %n action(s)</source>
        <translation>
            <numerusform>%1 %n action</numerusform>
            <numerusform>%1 %n actions</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>UpdateCheck</name>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
</context>
</TS>

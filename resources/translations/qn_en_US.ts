<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="en_US">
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
        <source>ProfileManager</source>
        <translation>Profile Manager</translation>
    </message>
    <message>
        <source>NewWindowOnCurrentSelection</source>
        <translation>New Window on Current Selection</translation>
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
</TS>

#include "texts/WindowTable.h"

QString WindowTable::windowName(unsigned index)
{
    static constexpr const char *kNames[kWindowCount] = {QT_TR_NOOP("Piano"),           QT_TR_NOOP("Staff View"),
                                                         QT_TR_NOOP("Time Scale"),      QT_TR_NOOP("Timeline"),
                                                         QT_TR_NOOP("WaveViewScale"),   QT_TR_NOOP("Intensity Scale"),
                                                         QT_TR_NOOP("Frequency Scale"), QT_TR_NOOP("Waveform"),
                                                         QT_TR_NOOP("Analyzer Window"), QT_TR_NOOP("ToolBar"),
                                                         QT_TR_NOOP("Status Bar"),      QT_TR_NOOP("Amplitude Scale"),
                                                         QT_TR_NOOP("Video"),           QT_TR_NOOP("Spectrogram"),
                                                         QT_TR_NOOP("Spectrum"),        QT_TR_NOOP("EGG"),
                                                         QT_TR_NOOP("EGG History"),     QT_TR_NOOP("Scales")};
    return index < kWindowCount ? tr(kNames[index]) : QString();
}

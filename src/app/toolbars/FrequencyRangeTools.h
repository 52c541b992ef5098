#pragma once

#include "colours/CustomUIListener.h"
#include "options/OptionListeners.h"

#include <QObject>
#include <QPointer>

class NumericEditWidget;
class QComboBox;
class QWidget;
class ScaleWidgetController;

/// The lowest and the highest frequency of all documents, each as a note and as a number. A toolbar may hold any of the
/// four.
class FrequencyRangeTools : public QObject, public CustomUIListener, public Options::OutputZoomListener
{
    Q_OBJECT

public:
    explicit FrequencyRangeTools(QObject *parent);
    ~FrequencyRangeTools() override;

    enum Bound { Lowest, Highest };
    QWidget *addNote(Bound bound, QWidget *parent);
    NumericEditWidget *addFrequency(Bound bound, QWidget *parent);
    /// Once, after the last one was added.
    void start();
    /// Shows the range when it has changed.
    void refresh();

    void onCustomUIChanged() override;
    void onOutputZoomChanged() override {}
    void onFrequencyZoomChanged() override { refresh(); }

private:
    QPointer<QComboBox> m_notes[2];
    QPointer<NumericEditWidget> m_frequencies[2];
    ScaleWidgetController *m_controller = nullptr; ///< child of this object
    double m_shownMin = 0;
    double m_shownMax = 0;
};

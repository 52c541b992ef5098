#include "core/AppEngine.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "valueeditors/FreqRangeWidgetController.h"
#include "valueeditors/HarmonicAmplitudeEditor.h"
#include "valueeditors/MusicSymbolLabel.h"
#include "valueeditors/NoteCombo.h"
#include "valueeditors/NumericEditButton.h"
#include "valueeditors/NumericEditWidget.h"
#include "valueeditors/QNSlider.h"
#include "valueeditors/ScaleWidgetController.h"
#include "valueeditors/ToolTipLabel.h"

#include <QCheckBox>
#include <QComboBox>
#include <QContextMenuEvent>
#include <QLineEdit>
#include <QMenu>
#include <QMouseEvent>
#include <QPushButton>
#include <QtTest>

namespace
{
void sendMouse(QWidget &widget, QEvent::Type type, int dx)
{
    const QPoint position = widget.rect().center() + QPoint(dx, 0);
    QMouseEvent event(type, position, widget.mapToGlobal(position), Qt::LeftButton, Qt::LeftButton, Qt::NoModifier);
    QCoreApplication::sendEvent(&widget, &event);
}

int positionOf(int semitone)
{
    return FrequencyConverter::instance().noteListPosition(
        FrequencyConverter::instance().semitoneFrequencies[std::size_t(semitone)]);
}
} // namespace

class ValueEditorsTest : public QObject
{
    Q_OBJECT

private slots:
    void draggingChangesTheNumber_data();
    void draggingChangesTheNumber();
    void spinBoxLeadsItsButton();
    void keepsTheCaretOutOfTheUnit();
    void understandsBothDecimalSigns();
    void numbersAreNotCutWhileTyped_data();
    void numbersAreNotCutWhileTyped();
    void unitsHaveOtherNames_data();
    void unitsHaveOtherNames();
    void tipStaysOnTheScreen_data();
    void tipStaysOnTheScreen();
    void sliderShowsItsValue();
    void notesHaveMusicSigns();
    void frequencyRange_data();
    void frequencyRange();
    void scaleWidgets();
    void symbolIsDrawn();
    void harmonicEditorOpensItsMenu();
};

void ValueEditorsTest::draggingChangesTheNumber_data()
{
    QTest::addColumn<bool>("logarithmic");
    QTest::addColumn<double>("min");
    QTest::addColumn<double>("max");
    QTest::addColumn<double>("step");
    QTest::addColumn<double>("start");
    QTest::addColumn<int>("distance");
    QTest::addColumn<double>("expected");
    QTest::newRow("a click alone") << false << 0.0 << 10.0 << 0.5 << 3.5 << 0 << 3.5;
    QTest::newRow("to the right end") << false << 0.0 << 10.0 << 0.5 << 3.5 << 2000 << 10.0;
    QTest::newRow("to the left end") << false << -60.0 << 0.0 << 1.0 << -20.0 << -2000 << -60.0;
    QTest::newRow("logarithmic, lowest position") << true << 0.1 << 20000.0 << 1.0 << 440.0 << -2000 << 1.1;
    QTest::newRow("logarithmic, right end") << true << 0.1 << 20000.0 << 1.0 << 440.0 << 2000 << 20000.0;
}

void ValueEditorsTest::draggingChangesTheNumber()
{
    QFETCH(bool, logarithmic);
    QFETCH(double, min);
    QFETCH(double, max);
    QFETCH(double, step);
    QFETCH(double, start);
    QFETCH(int, distance);
    QFETCH(double, expected);
    NumericEditWidget widget(nullptr);
    widget.setup(NumericEditSpinBox::Hertz, 1, logarithmic, min, max, start, step);
    QSignalSpy changes(&widget, &NumericEditWidget::valueChanged);
    widget.show();
    sendMouse(*widget.button(), QEvent::MouseButtonPress, 0);
    QVERIFY(widget.button()->isSliderVisible());
    sendMouse(*widget.button(), QEvent::MouseMove, distance);
    sendMouse(*widget.button(), QEvent::MouseButtonRelease, distance);
    QVERIFY(!widget.button()->isSliderVisible());
    QCOMPARE(widget.value(), expected);
    QCOMPARE(changes.count(), distance == 0 ? 0 : 1);
}

void ValueEditorsTest::spinBoxLeadsItsButton()
{
    NumericEditWidget widget(nullptr);
    widget.setup(NumericEditSpinBox::Seconds, 3, false, 0, 10, 0.125, 0.001);
    QCOMPARE(widget.value(), 0.125);
    widget.show();
    widget.spinBox()->setToolTip("Length");
    QCOMPARE(widget.button()->toolTip(), QString("Length"));
    static_cast<QWidget *>(widget.spinBox())->setEnabled(false);
    QVERIFY(!widget.button()->isEnabled());
    widget.spinBox()->hide();
    QVERIFY(widget.button()->isHidden());

    QSignalSpy changes(&widget, &NumericEditWidget::valueChanged);
    widget.setValue(2);
    QCOMPARE(changes.count(), 0);
}

void ValueEditorsTest::keepsTheCaretOutOfTheUnit()
{
    NumericEditWidget widget(nullptr);
    widget.setup(NumericEditSpinBox::Hertz, 0, false, 0, 1000, 440, 1);
    auto *edit = widget.findChild<QLineEdit *>();
    edit->setCursorPosition(6);
    QCOMPARE(edit->cursorPosition(), 3);
    edit->selectAll();
    QCOMPARE(edit->selectedText(), QString("440"));
    edit->deselect();
    QTest::mouseDClick(edit, Qt::LeftButton);
    QCOMPARE(edit->selectedText(), QString("440"));
    QTest::mousePress(edit, Qt::LeftButton); // the third click
    QCOMPARE(edit->selectedText(), QString("440"));
    QTest::keyClick(widget.spinBox(), Qt::Key_Space);
    QCOMPARE(edit->selectedText(), QString("440"));
}

void ValueEditorsTest::understandsBothDecimalSigns()
{
    NumericEditWidget edit(nullptr);
    edit.setup(NumericEditSpinBox::Hertz, 1, false, 0, 1000, 0, 1);
    for (const QLocale::Language language : {QLocale::German, QLocale::English}) {
        for (const char *text : {"804.5", "804,5"}) {
            edit.spinBox()->setLocale(QLocale(language));
            edit.spinBox()->setValue(0);
            edit.spinBox()->selectAll();
            QTest::keyClicks(edit.spinBox(), text);
            edit.spinBox()->interpretText();
            QCOMPARE(edit.spinBox()->value(), 804.5);
        }
    }
}

void ValueEditorsTest::numbersAreNotCutWhileTyped_data()
{
    QTest::addColumn<double>("lowest");
    QTest::addColumn<double>("highest");
    QTest::addColumn<QString>("typed");
    QTest::addColumn<double>("expected");
    QTest::newRow("above the range") << 20.0 << 200.0 << "220" << 200.0; // not 22
    QTest::newRow("below the range") << 20.0 << 200.0 << "10" << 20.0;
    QTest::newRow("decimals") << 20.0 << 200.0 << "65.4" << 65.0; // not 654, and so 200
    QTest::newRow("without its minus") << -100.0 << 0.0 << "45" << -45.0;
    QTest::newRow("with its unit") << 20.0 << 20000.0 << "5000 Hz" << 5000.0;
    QTest::newRow("thousands") << 20.0 << 20000.0 << "4k" << 4000.0;
    QTest::newRow("another unit") << 20.0 << 20000.0 << "4,5 kHz" << 4500.0;
    QTest::newRow("as the language writes it") << 20.0 << 20000.0 << "5,000" << 5000.0;
    QTest::newRow("too many for that") << 20.0 << 20000.0 << "220,400" << 220.0;
    QTest::newRow("too few for that") << -60.0 << 60.0 << "-12,000" << -12.0;
    QTest::newRow("no number") << 20.0 << 200.0 << "50,,1" << 20.0;
    QTest::newRow("no unit of it") << 20.0 << 200.0 << "50 cm" << 20.0;
    QTest::newRow("a note") << 2.0 << 200.0 << "C3" << 2.0;
}

/// Another number than the user typed would count without a word.
void ValueEditorsTest::numbersAreNotCutWhileTyped()
{
    QFETCH(double, lowest);
    QFETCH(double, highest);
    QFETCH(QString, typed);
    QFETCH(double, expected);
    NumericEditWidget edit(nullptr);
    edit.setup(NumericEditSpinBox::Hertz, 0, true, lowest, highest, lowest, 1);
    edit.show();
    QTest::mouseClick(edit.findChild<QLineEdit *>(), Qt::LeftButton, {}, QPoint(8, 8));
    QTest::keyClicks(edit.spinBox(), typed);
    QTest::keyClick(edit.spinBox(), Qt::Key_Return);
    QCOMPARE(edit.value(), expected);
    QCOMPARE(edit.spinBox()->cleanText(), QString::number(expected));
}

void ValueEditorsTest::unitsHaveOtherNames_data()
{
    QTest::addColumn<int>("unit");
    QTest::addColumn<QString>("typed");
    QTest::addColumn<double>("expected");
    QTest::newRow("cents") << int(NumericEditSpinBox::Cents) << "50 cents" << 50.0;
    QTest::newRow("frequency") << int(NumericEditSpinBox::Hertz) << "440 hertz" << 440.0;
    QTest::newRow("level") << int(NumericEditSpinBox::Decibels) << "-3 dBFS" << -3.0;
}

/// Where they begin as the one shown, the caret leaves that before they end.
void ValueEditorsTest::unitsHaveOtherNames()
{
    QFETCH(int, unit);
    QFETCH(QString, typed);
    QFETCH(double, expected);
    NumericEditWidget edit(nullptr);
    edit.setup(static_cast<NumericEditSpinBox::Unit>(unit), 0, false, -1000, 1000, 7, 1);
    edit.spinBox()->selectAll();
    QTest::keyClicks(edit.spinBox(), typed);
    QTest::keyClick(edit.spinBox(), Qt::Key_Return);
    QCOMPARE(edit.value(), expected);
}

void ValueEditorsTest::tipStaysOnTheScreen_data()
{
    QTest::addColumn<QPoint>("wanted");
    QTest::addColumn<QPoint>("corner");
    QTest::newRow("room") << QPoint(500, 300) << QPoint(500, 300);
    QTest::newRow("right edge") << QPoint(950, 300) << QPoint(846, 300);
    QTest::newRow("bottom") << QPoint(500, 590) << QPoint(500, 546);
    QTest::newRow("upper left corner") << QPoint(-20, -20) << QPoint(0, 0);
}

void ValueEditorsTest::tipStaysOnTheScreen()
{
    QFETCH(QPoint, wanted);
    QFETCH(QPoint, corner);
    QCOMPARE(ToolTipLabel::tipCorner(wanted, QSize(100, 20), QRect(0, 0, 1000, 600)), corner);
}

void ValueEditorsTest::sliderShowsItsValue()
{
    QNSlider slider(nullptr);
    slider.setRange(0, 500);
    setSliderFraction(&slider, 0.3f);
    QCOMPARE(slider.value(), 150);
    QCOMPARE(sliderFraction(&slider), 0.3f);

    connect(&slider, &QNSlider::updateLabel, [&] { slider.setLabelText(QString::number(slider.value())); });
    slider.show();
    const auto label = [] {
        for (QWidget *window : QApplication::topLevelWidgets()) {
            if (auto *tip = qobject_cast<ToolTipLabel *>(window); tip && tip->isVisible())
                return tip->text();
        }
        return QString();
    };
    slider.setSliderDown(true);
    QCOMPARE(label(), QString("150"));
    slider.setSliderPosition(200);
    QCOMPARE(label(), QString("200"));
    slider.setSliderDown(false);
    QCOMPARE(label(), QString());

    slider.setEnabled(false);
    QContextMenuEvent menu(QContextMenuEvent::Mouse, QPoint());
    QVERIFY(QCoreApplication::sendEvent(&slider, &menu));
}

void ValueEditorsTest::notesHaveMusicSigns()
{
    QComboBox combo;
    FrequencyConverter &notes = FrequencyConverter::instance();
    fillNoteCombo(&combo, positionOf(58));
    QCOMPARE(combo.currentText(), QString::fromUtf8("A♯4"));
    QVERIFY(qvariant_cast<QFont>(combo.itemData(positionOf(48), Qt::FontRole)).bold());
    // Octaves alternate; the C belongs to the notes above it.
    const auto colour = [&](int semitone) { return combo.itemData(positionOf(semitone), Qt::BackgroundRole); };
    QCOMPARE(colour(48), colour(59));
    QVERIFY(colour(48) != colour(47));

    notes.setNotation(FrequencyConverter::Helmholtz);
    notes.rebuildTables();
    fillNoteCombo(&combo, positionOf(59));
    QCOMPARE(combo.currentText().left(1), QString::fromStdString(notes.noteName(59)).left(1));
    notes.setNotation(FrequencyConverter::Scientific);
    notes.rebuildTables();
}

void ValueEditorsTest::frequencyRange_data()
{
    QTest::addColumn<double>("lower");
    QTest::addColumn<double>("upper");
    QTest::addColumn<bool>("setsLower");
    QTest::addColumn<double>("entered");
    QTest::addColumn<double>("newLower");
    QTest::addColumn<double>("newUpper");
    QTest::newRow("lower") << 220.0 << 440.0 << true << 300.0 << 300.0 << 600.0;
    QTest::newRow("lower of a falling range") << 440.0 << 220.0 << true << 300.0 << 300.0 << 150.0;
    QTest::newRow("upper") << 220.0 << 440.0 << false << 500.0 << 250.0 << 500.0;
    QTest::newRow("upper of a falling range") << 440.0 << 220.0 << false << 300.0 << 600.0 << 300.0;
}

void ValueEditorsTest::frequencyRange()
{
    QFETCH(double, lower);
    QFETCH(double, upper);
    QFETCH(bool, setsLower);
    QFETCH(double, entered);
    QFETCH(double, newLower);
    QFETCH(double, newUpper);
    QWidget form;
    QComboBox lowerNote, upperNote;
    NumericEditSpinBox lowerBox(&form), upperBox(&form);
    NumericEditButton lowerButton(&form), upperButton(&form);
    QCheckBox octaves;
    QPushButton swap;
    FreqRangeWidgetController range(&form, &lowerNote, &upperNote, &lowerBox, &lowerButton, &upperBox, &upperButton,
                                    &octaves, &swap);
    range.initControls(lower, upper);
    QSignalSpy changes(&range, &FreqRangeWidgetController::hasChanged);
    octaves.click();
    QCOMPARE(changes.count(), 1);
    (setsLower ? lowerBox : upperBox).setValue(entered);
    QCOMPARE(changes.count(), 2);
    QCOMPARE(range.lower(), newLower);
    QCOMPARE(range.upper(), newUpper);
    QCOMPARE(lowerBox.value(), newLower);
    QCOMPARE(upperNote.currentIndex(), FrequencyConverter::instance().noteListPosition(newUpper));
    swap.click();
    QCOMPARE(range.lower(), newUpper);
}

void ValueEditorsTest::scaleWidgets()
{
    AppEngine engine(true);
    LinLogConverter &scale = engine.getFrequencyScale();
    scale.setRange(65.4, 4186, true);
    const double reference = scale.reference;
    QWidget form;
    QComboBox minNote, maxNote;
    NumericEditSpinBox minBox(&form), maxBox(&form);
    NumericEditButton minButton(&form), maxButton(&form);
    ScaleWidgetController controller(&form, &minNote, &maxNote, &minBox, &minButton, &maxBox, &maxButton);
    controller.setConverter(&scale);
    controller.connectWidgets();
    QSignalSpy commits(&controller, &ScaleWidgetController::commitScaleChange);

    // Showing a scale does not change it, nor does leaving a field.
    controller.onChangeScaleText(false, false);
    emit minBox.editingFinished();
    QCOMPARE(scale.reference, reference);
    QCOMPARE(commits.count(), 0);

    minNote.setCurrentIndex(positionOf(57));
    maxNote.setCurrentIndex(positionOf(57));
    QCOMPARE(commits.count(), 2);
    QCOMPARE(minBox.value(), 440.0);
    QCOMPARE(maxBox.value(), 466.0);

    maxBox.setValue(20000);
    emit maxBox.editingFinished();
    QCOMPARE(commits.count(), 3);
    QCOMPARE(scale.requiredMax, 20000.0);
    QCOMPARE(scale.reference, 440.0);

    // A note for one bound leaves a number for the other.
    maxBox.setValue(5000);
    emit maxBox.editingFinished();
    minNote.setCurrentIndex(positionOf(45));
    QCOMPARE(scale.requiredMin, 220.0);
    QCOMPARE(scale.requiredMax, 5000.0);
    QCOMPARE(maxBox.value(), 5000.0);
    minBox.setValue(100);
    emit minBox.editingFinished();
    maxNote.setCurrentIndex(positionOf(81));
    QCOMPARE(scale.requiredMin, 100.0);
    QCOMPARE(scale.requiredMax, 1760.0);
}

void ValueEditorsTest::symbolIsDrawn()
{
    MusicSymbolLabel label(nullptr);
    const QImage empty = label.grab().toImage();
    label.setText("#");
    QVERIFY(label.grab().toImage() != empty);
}

void ValueEditorsTest::harmonicEditorOpensItsMenu()
{
    HarmonicAmplitudeEditor editor(nullptr);
    editor.resize(300, 60);
    editor.show();
    QTest::mouseClick(&editor, Qt::RightButton);
    QMenu menu;
    menu.addAction("Reset");
    editor.setContextMenu(&menu);
    QTest::mousePress(&editor, Qt::RightButton);
    QVERIFY(menu.isVisible());
}

QTEST_MAIN(ValueEditorsTest)
#include "ValueEditorsTest.moc"

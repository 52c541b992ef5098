/*
 * Drives the colour map page of the options dialog in the running program, with real mouse and key
 * events, and looks at the results in the stored schemas, the options and the picture in the main
 * window. The tests share one program, one open document and the global schema lists, so what one
 * test changes is there for the next. Opening the page selects the same shipped map each time,
 * which gives every test that uses it a known start. Much of the checking concerns shipped maps,
 * which must stay as they are while edits go to a copy.
 */
#include "colourmaps/ColorGradientEditor.h"
#include "colourmaps/ColorPanelButton.h"
#include "colourmaps/ColorSchemeCombo.h"
#include "colourmaps/ColorSchemeDialog.h"
#include "colourmaps/MarkPanelButton.h"
#include "colours/ColorHelpers.h"
#include "colours/FontAndColorSchema.h"
#include "framework/ViewId.h"
#include "optionsdialog/OptionsSheet.h"
#include "schemas/SchemaManager.h"
#include "support/TestProgram.h"
#include "texts/LanguageManager.h"
#include "toolbars/DisplayRangeSlider.h"

#include <QCheckBox>
#include <QColorDialog>
#include <QDoubleSpinBox>
#include <QMenu>

namespace
{
// Handed to runProgramTest() by main(). It has to be set before the first test runs, since the
// tests use it without a check.
TestProgram *program;
constexpr int kColourMapPage = 5;

// Two schemas count as equal when their saved texts are equal, which covers whatever a schema
// stores without naming its fields here.
template <class T>
std::string textOf(const T &schema)
{
    std::string text;
    schema.saveToString(text);
    return text;
}

/// The page in its dialog, with the shipped map.
struct OpenPage {
    OpenPage()
    {
        // Must come before the sheet is made. An earlier test may have left its own copy as the
        // current map.
        colorGradientSchemas().setCurrent("Ember");
        sheet = std::make_unique<OptionsSheet>(program->window.get(), kColourMapPage);
        // The spectrogram must stay visible.
        sheet->move(program->window->geometry().bottomRight() - QPoint(200, 50));
        sheet->show();
        // Both pointers belong to the sheet and are dead once it is reset or closed for good.
        editor = sheet->findChild<ColorGradientEditor *>();
        combo = sheet->findChild<ColorSchemeCombo *>("schemeList");
    }
    // Looks the marker up anew on every call, because an edit can switch the editor to a copy of
    // the map.
    ColorGradientModel::Slider &marker(int index) { return *std::next(editor->map().sliders.begin(), index); }
    // Five pixels inside the right edge of the handle, at the height of its centre, so a press
    // there hits that handle.
    QPoint place(int index) { return {marker(index).right - 5, marker(index).center}; }
    // The point is a position in the editor, not a distance. The event names no button as its
    // cause but has the left one held, which is how Qt describes a move during a drag.
    void moveBy(const QPoint &point, Qt::KeyboardModifiers keys = {})
    {
        QMouseEvent event(QEvent::MouseMove, point, editor->mapToGlobal(point), Qt::NoButton, Qt::LeftButton, keys);
        QCoreApplication::sendEvent(editor, &event);
    }

    std::unique_ptr<OptionsSheet> sheet;
    ColorGradientEditor *editor;
    ColorSchemeCombo *combo;
};

// Call this before the action that opens the dialog. The dialog runs its own event loop and blocks
// the caller, and the timer fires inside that loop to choose the colour and accept.
void pickInNextColourDialog(const QColor &colour)
{
    QTimer::singleShot(0, qApp, [colour] {
        auto *dialog = qobject_cast<QColorDialog *>(QApplication::activeModalWidget());
        QVERIFY(dialog);
        dialog->setCurrentColor(colour);
        dialog->accept();
    });
}
} // namespace

class ColorMapPageTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void dragRecoloursSpectrogram();
    void deadZoneAndFineMovement();
    void addColourAndRemovePoint();
    void peakCountsOnlyWhenChosen();
    void functionBecomesPoints();
    void namesFollowLanguage();
    void colourButtons();

private:
    QTemporaryDir m_folder;
};

// QTest runs this before the other tests. Loading goes on after openDocument() returns, so the
// length is awaited before anything relies on the sound.
void ColorMapPageTest::initTestCase()
{
    program->show();
    const QString path = m_folder.filePath("voice.wav");
    writeSine(path, 3, 220, 8000);
    QVERIFY(program->window->openDocument(path));
    QTRY_VERIFY(program->length() > 0);
    program->engine.waitForDevices();
}

/// One drag, begun on a shipped map: it makes a copy, goes on in it, and is seen at every move.
void ColorMapPageTest::dragRecoloursSpectrogram()
{
    const std::string shipped = textOf(*colorGradientSchemas().find("Ember"));
    const std::size_t count = colorGradientSchemas().schemas().size();
    OpenPage page;
    QVERIFY(QTest::qWaitForWindowExposed(page.sheet.get()));
    const QRect spectrogram = program->place(ViewId::Spectrogram);
    // Takes only the spectrogram's part of the window, so a change elsewhere cannot pass for a
    // recoloured picture.
    const auto picture = [&] { return program->host()->grabFramebuffer().copy(spectrogram); };

    QPoint point = page.place(4);
    QTest::mousePress(page.editor, Qt::LeftButton, {}, point);
    for (int step = 0; step < 3; ++step) {
        const QImage before = picture();
        const double position = page.editor->map().selected->pos;
        // Up on the screen means a higher position on the map, so each step of 40 pixels must
        // raise it.
        point.ry() -= 40;
        page.moveBy(point);
        // The map and its selection are read again after each move, because the first one turns
        // the shipped map into a copy.
        QVERIFY(page.editor->map().selected);
        QVERIFY(page.editor->map().selected->pos > position);
        QTRY_VERIFY(picture() != before);
    }
    QTest::mouseRelease(page.editor, Qt::LeftButton, {}, point);
    QCOMPARE(page.combo->currentText(), QString("Ember1"));
    const double dragged = page.editor->map().selected->pos;

    QVERIFY(page.sheet->close());
    // Three moves but only one new schema: the later moves must go on in the copy made by the
    // first.
    QCOMPARE(colorGradientSchemas().schemas().size(), count + 1);
    QCOMPARE(textOf(*colorGradientSchemas().find("Ember")), shipped);
    const auto &points = colorGradientSchemas().find("Ember1")->sliders;
    // An exact comparison is right here, since the position was read from the map that was then
    // stored.
    QVERIFY(std::any_of(points.begin(), points.end(), [&](const auto &slider) { return slider.pos == dragged; }));
}

// A press with a slight tremble must neither move the marker nor make a copy: 3 pixels are
// ignored. With Shift held, 30 pixels move the marker by less than 0.01.
void ColorMapPageTest::deadZoneAndFineMovement()
{
    OpenPage page;
    QVERIFY(QTest::qWaitForWindowExposed(page.sheet.get()));
    const QPoint point = page.place(4);
    const double before = page.marker(4).pos;
    QTest::mousePress(page.editor, Qt::LeftButton, {}, point);
    page.moveBy(point - QPoint(0, 3));
    QCOMPARE(page.marker(4).pos, before);
    QCOMPARE(page.combo->currentText(), QString("Ember"));
    page.moveBy(point - QPoint(0, 30), Qt::ShiftModifier);
    // The move has started an edit by now, so the marker is reached through the selection.
    const double way = page.editor->map().selected->pos - before;
    QVERIFY(way > 0 && way < 0.01);
}

void ColorMapPageTest::addColourAndRemovePoint()
{
    OpenPage page;
    QVERIFY(QTest::qWaitForWindowExposed(page.sheet.get()));
    // This reference is used after the edits below, so the editor has to keep the same model
    // object when a shipped map gives way to its copy.
    ColorGradientModel &map = page.editor->map();
    const std::size_t count = map.sliders.size();
    // An end of the map stays, and that is no edit.
    QTest::mouseClick(page.editor, Qt::LeftButton, {}, page.place(0));
    QTest::keyClick(page.editor, Qt::Key_Delete);
    QCOMPARE(page.combo->currentText(), QString("Ember"));

    pickInNextColourDialog(Qt::green);
    // Halfway between two handles, so that the double click adds a point instead of hitting one
    // that exists.
    const QPoint between = (page.place(5) + page.place(6)) / 2;
    QTest::mouseDClick(page.editor, Qt::LeftButton, {}, between);
    QCOMPARE(map.sliders.size(), count + 1);
    QCOMPARE(map.selected->color, packColor(Qt::green));
    // The new point is selected as soon as it is added, so Delete takes away that one.
    QTest::keyClick(page.editor, Qt::Key_Delete);
    QCOMPARE(map.sliders.size(), count);
}

// The top of the colour range is either set by hand or follows the peak of the sound. Switching
// between the two must give back the level that was set by hand.
void ColorMapPageTest::peakCountsOnlyWhenChosen()
{
    Options::SorvaneGraphOptions &options = program->engine.getOptions();
    options.analyzerData.setColorMapTop(-20);
    OpenPage page;
    page.sheet->findChild<QWidget *>("m_colorMapRange")->findChild<QDoubleSpinBox *>()->setValue(70);
    QCOMPARE(options.analyzerData.colorMapRange, 70.0);
    QCOMPARE(options.analyzerData.colorMapTop, -20.0);
    auto *usePeak = page.sheet->findChild<QCheckBox *>("m_useCurrentPeak");
    usePeak->click();
    // A sine of half amplitude.
    QCOMPARE(options.analyzerData.colorMapTop, -6.0);
    usePeak->click();
    QCOMPARE(options.analyzerData.colorMapTop, -20.0);

    // It is that of the document in front, also after an edit.
    usePeak->click();
    auto *shownTop = page.sheet->findChild<QWidget *>("m_colorMapTop")->findChild<QDoubleSpinBox *>();
    program->session().normalize(-1);
    QCOMPARE(options.analyzerData.colorMapTop, -1.0);
    QCOMPARE(shownTop->value(), -1.0);
    const QString path = m_folder.filePath("quieter.wav");
    writeSine(path, 3, 220, 8000);
    QVERIFY(program->window->openDocument(path));
    QTRY_COMPARE(options.analyzerData.colorMapTop, -6.0);
    // With the second document closed, the first is in front again, still with the -1 dB it was
    // normalized to.
    QVERIFY(program->window->closeDocumentView(program->view()));
    QTRY_COMPARE(options.analyzerData.colorMapTop, -1.0);
    // A level that is set by hand stays.
    DisplayRangeSlider slider(DisplayRangeSlider::Brightness, nullptr);
    // The slider counts the other way: 30 stands for a top of -30. Moving it also ends following
    // the peak, or the next update would overwrite the chosen level.
    slider.setValue(30);
    program->engine.updateViews();
    QCOMPARE(options.analyzerData.colorMapTop, -30.0);
    QVERIFY(!usePeak->isChecked());
    QCOMPARE(shownTop->value(), -30.0);
}

// Switching to the function empties the list of points and disables the interpolation, which works
// between points. Switching back makes 16 points from what the function showed; two of them are
// compared to make sure that they did not all get one colour.
void ColorMapPageTest::functionBecomesPoints()
{
    OpenPage page;
    auto *useFunction = page.sheet->findChild<QCheckBox *>("m_useFunction");
    useFunction->click();
    QVERIFY(page.editor->map().sliders.empty());
    QVERIFY(!page.sheet->findChild<QWidget *>("m_interpolationMethod")->isEnabled());
    useFunction->click();
    QCOMPARE(int(page.editor->map().sliders.size()), 16);
    QVERIFY(page.marker(3).color != page.marker(8).color);
}

/// While the page is open. A user's own map keeps its name, even one that could be translated.
void ColorMapPageTest::namesFollowLanguage()
{
    OpenPage page;
    std::string own = "Black on White Background 3";
    colorGradientSchemas().storeSchema(own, *colorGradientSchemas().find("Ember"), false);
    // The list is built when the page opens, so the page is opened again to show the map just
    // stored.
    page.sheet.reset();
    OpenPage again;
    // findText() looks for the whole name, so the maps numbered 2 and 3 cannot be taken for each
    // other.
    const auto shows = [&](const char *name) { return again.combo->findText(name) >= 0; };
    QVERIFY(shows("Black on White Background 2"));
    program->application.chooseLanguage(LanguageManager::German);
    // Lets events that the change of language has posted reach the open page before its list is
    // read.
    QCoreApplication::processEvents();
    QVERIFY(shows("Schwarz auf weißem Hintergrund 2"));
    QVERIFY(shows("Black on White Background 3"));
    // The language belongs to the whole program, so it goes back to English for the tests that
    // follow.
    program->application.chooseLanguage(LanguageManager::English);
    QCoreApplication::processEvents();
    QVERIFY(shows("Black on White Background 2"));
}

void ColorMapPageTest::colourButtons()
{
    // The name is kept because the current schema is another one after the click: the shipped
    // schema still has its old text while the current one holds the new colour.
    const std::string shipped = textOf(*fontAndColorSchemas().current());
    const std::string shippedName = fontAndColorSchemas().currentName();
    ColorPanelButton button(nullptr);
    button.setColorId(ColorTable::PitchLine);
    button.show();
    pickInNextColourDialog(Qt::magenta);
    QTest::mouseClick(&button, Qt::LeftButton);
    QCOMPARE(ColorTable::getQColor(ColorTable::PitchLine), QColor(Qt::magenta));
    QCOMPARE(textOf(*fontAndColorSchemas().find(shippedName)), shipped);
    QCOMPARE(fontAndColorSchemas().current()->colors.color(ColorTable::PitchLine), packColor(Qt::magenta));

    MarkPanelButton mark(nullptr);
    mark.setValue(int(packColor(Qt::red)), MarkPanelButton::Circle);
    mark.show();
    QSignalSpy chosen(&mark, &MarkPanelButton::chosen);
    // The menu also blocks until it is closed, so the timer is set before the click. It picks the
    // second entry with the keyboard.
    QTimer::singleShot(0, &mark, [] {
        auto *menu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
        QVERIFY(menu);
        menu->setActiveAction(menu->actions()[1]);
        QTest::keyClick(menu, Qt::Key_Return);
    });
    QTest::mouseClick(&mark, Qt::LeftButton);
    // One value holds either a colour or a symbol: the red set above is replaced by the symbol's
    // number. The signal must come once for one choice.
    QCOMPARE(mark.value(), int(MarkPanelButton::ThumbUp));
    QCOMPARE(chosen.size(), 1);
}

// A main function of its own, because these tests need the whole program and not just a Qt
// application object.
int main(int argc, char *argv[])
{
    return runProgramTest<ColorMapPageTest>(argc, argv, program);
}

#include "ColorMapPageTest.moc"

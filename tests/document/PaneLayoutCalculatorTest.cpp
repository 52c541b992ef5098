#include "document/PaneLayoutCalculator.h"

#include "framework/ViewId.h"
#include "spectrogram/AnalyzerDisplayMode.h"

#include <QtTest>

using Options::WindowVisibility;

namespace
{
constexpr quint32 kAllViews = 0x0816054F | WindowVisibility::WaveView | WindowVisibility::IntensityScale;
enum Orientation { BothUpright, SpectrumLyingAbove, SpectrumLyingBeside, BothLying };

PaneLayoutCalculator::Input makeInput(int mode, int orientation, const QSize &size)
{
    PaneLayoutCalculator::Input input;
    input.page = QRect(QPoint(7, 11), size);
    input.mode = &AnalyzerDisplayModes::getDisplayMode(mode);
    input.layout.windowVisibility = WindowVisibility(kAllViews);
    input.layout.spectrogramFrequencyVertical = orientation != BothLying;
    input.layout.spectrumFrequencyVertical = orientation == BothUpright;
    input.layout.horzSpectrumSideBySide = orientation == SpectrumLyingBeside;
    return input;
}

QSize extentOf(const PaneLayoutCalculator &layout, int view)
{
    return layout.view(view).size();
}
} // namespace

class PaneLayoutCalculatorTest : public QObject
{
    Q_OBJECT

private slots:
    void viewsTileThePage_data();
    void viewsTileThePage();
    void tinyPageKeepsEveryView();
    void keyboardBetweenThePanesLeavesRoomForBoth();
    void panesShareTheirAxes();
    void dividerFollowsTheMouse_data();
    void dividerFollowsTheMouse();
    void tiledPanesHaveEqualSpectrograms();
};

void PaneLayoutCalculatorTest::viewsTileThePage_data()
{
    QTest::addColumn<int>("mode");
    QTest::addColumn<int>("orientation");
    QTest::addColumn<bool>("timeRulerOnTop");
    for (const int mode : {0, 1, 2, 3}) {
        for (const int orientation : {BothUpright, SpectrumLyingAbove, SpectrumLyingBeside, BothLying}) {
            for (const bool onTop : {false, true})
                QTest::addRow("mode %d orientation %d on top %d", mode, orientation, onTop)
                    << mode << orientation << onTop;
        }
    }
}

/// A view that overlaps another one or leaves the page would be painted over or get the other's mouse events.
void PaneLayoutCalculatorTest::viewsTileThePage()
{
    QFETCH(int, mode);
    QFETCH(int, orientation);
    QFETCH(bool, timeRulerOnTop);
    PaneLayoutCalculator::Input input = makeInput(mode, orientation, QSize(1200, 800));
    input.layout.timeRulerOnTop = timeRulerOnTop;
    const PaneLayoutCalculator layout(input);

    QCOMPARE(layout.hasView(ViewId::Spectrogram), mode >= 2);
    QCOMPARE(layout.hasView(ViewId::Spectrum), mode % 2 == 1);
    QCOMPARE(layout.hasView(ViewId::Waveform), mode != 1);
    QVERIFY(layout.hasView(ViewId::TimeRuler));
    QCOMPARE(layout.view(ViewId::Filler), input.page);
    const std::map<int, QRect> &views = layout.views();
    for (auto a = std::next(views.begin()); a != views.end(); ++a) {
        QVERIFY2(input.page.contains(a->second), qPrintable(QString::number(a->first)));
        for (auto b = std::next(a); b != views.end(); ++b)
            QVERIFY2(!a->second.intersects(b->second), qPrintable(QString("%1 and %2").arg(a->first).arg(b->first)));
    }
}

void PaneLayoutCalculatorTest::tinyPageKeepsEveryView()
{
    for (const QSize &size : {QSize(1, 1), QSize(60, 40), QSize(300, 3)}) {
        for (const int orientation : {BothUpright, SpectrumLyingAbove, BothLying}) {
            const PaneLayoutCalculator::Input input = makeInput(3, orientation, size);
            const PaneLayoutCalculator layout(input);
            QVERIFY(layout.hasView(ViewId::Spectrogram) && layout.hasView(ViewId::Waveform));
            for (const auto &[id, rect] : layout.views())
                QVERIFY2(!rect.isEmpty() && input.page.contains(rect.topLeft()), qPrintable(QString::number(id)));
        }
    }
}

void PaneLayoutCalculatorTest::keyboardBetweenThePanesLeavesRoomForBoth()
{
    PaneLayoutCalculator::Input input = makeInput(3, SpectrumLyingAbove, QSize(1200, 800));
    const auto share = [&input] {
        const PaneLayoutCalculator layout(input);
        return double(layout.view(ViewId::Spectrum).height()) / layout.view(ViewId::Spectrogram).height();
    };
    const double before = share();
    input.layout.windowVisibility.setSecondPianoVisible(true);
    input.layout.windowVisibility.setSecondAmbitusViewVisible(true);
    QVERIFY(PaneLayoutCalculator(input).hasView(ViewId::Keyboard + ViewId::SecondAxis));
    QVERIFY2(std::abs(share() - before) < 0.1, qPrintable(QString("%1, %2").arg(before).arg(share())));
}

/// One column of the waveform stands for one of the spectrogram, and one frequency scale serves both panes.
void PaneLayoutCalculatorTest::panesShareTheirAxes()
{
    const PaneLayoutCalculator layout(makeInput(3, BothUpright, QSize(1200, 800)));
    const QRect spectrogram = layout.view(ViewId::Spectrogram);
    const QRect spectrum = layout.view(ViewId::Spectrum);
    const QRect waveform = layout.view(ViewId::Waveform);
    QCOMPARE(waveform.left(), spectrogram.left());
    QCOMPARE(waveform.width(), spectrogram.width());
    QCOMPARE(layout.view(ViewId::TimeRuler).left(), spectrogram.left());
    for (const QRect &rect : {spectrum, layout.view(ViewId::FrequencyScale), layout.view(ViewId::Keyboard)}) {
        QCOMPARE(rect.top(), spectrogram.top());
        QCOMPARE(rect.height(), spectrogram.height());
    }
    QVERIFY(qAbs(spectrum.width() / double(spectrogram.width()) - 0.618) < 0.005);

    const PaneLayoutCalculator lying(makeInput(3, BothLying, QSize(1200, 800)));
    QCOMPARE(lying.view(ViewId::Spectrum).left(), lying.view(ViewId::Spectrogram).left());
    QCOMPARE(lying.view(ViewId::Spectrum).width(), lying.view(ViewId::Spectrogram).width());
    QCOMPARE(lying.view(ViewId::FrequencyScale).width(), lying.view(ViewId::Spectrogram).width());
}

void PaneLayoutCalculatorTest::dividerFollowsTheMouse_data()
{
    QTest::addColumn<int>("orientation");
    QTest::addColumn<int>("divider");
    QTest::addColumn<int>("upperView");
    QTest::addColumn<bool>("alongX");
    QTest::newRow("time ruler") << int(BothUpright) << int(PaneLayoutCalculator::TimeRulerDivider)
                                << int(ViewId::Waveform) << false;
    QTest::newRow("waveform") << int(BothUpright) << int(PaneLayoutCalculator::WaveformDivider)
                              << int(ViewId::SpectrogramTimeScale) << false;
    QTest::newRow("spectrum beside") << int(BothUpright) << int(PaneLayoutCalculator::SpectrumDivider)
                                     << int(ViewId::Spectrogram) << true;
    QTest::newRow("lying spectrum beside")
        << int(SpectrumLyingBeside) << int(PaneLayoutCalculator::SpectrumDivider) << int(ViewId::Spectrogram) << true;
    QTest::newRow("spectrum above") << int(SpectrumLyingAbove) << int(PaneLayoutCalculator::SpectrumDivider)
                                    << int(ViewId::Ambitus + ViewId::SecondAxis) << false;
    QTest::newRow("both lying") << int(BothLying) << int(PaneLayoutCalculator::SpectrumDivider) << int(ViewId::Spectrum)
                                << false;
}

void PaneLayoutCalculatorTest::dividerFollowsTheMouse()
{
    QFETCH(int, orientation);
    QFETCH(int, divider);
    QFETCH(int, upperView);
    QFETCH(bool, alongX);
    PaneLayoutCalculator::Input input = makeInput(3, orientation, QSize(1200, 800));
    input.layout.windowVisibility.set(WindowVisibility::SecondAmbitusView, true);
    const PaneLayoutCalculator layout(input);

    // In the gap behind the view.
    const QRect view = layout.view(upperView);
    const QPoint handle =
        alongX ? QPoint(view.right() + 2, view.center().y()) : QPoint(view.center().x(), view.bottom() + 2);
    bool sideBySide = !alongX;
    QCOMPARE(layout.dividerAt(handle, &sideBySide), divider);
    QCOMPARE(sideBySide, alongX);

    const QPoint way = alongX ? QPoint(-30, 0) : QPoint(0, -30);
    layout.dragDivider(divider, handle + way, input.layout);
    const PaneLayoutCalculator moved(input);
    const QRect after = moved.view(upperView);
    const int distance = alongX ? after.right() - view.right() : after.bottom() - view.bottom();
    QVERIFY2(qAbs(distance + 30) <= 1, qPrintable(QString::number(distance)));
}

void PaneLayoutCalculatorTest::tiledPanesHaveEqualSpectrograms()
{
    PaneLayoutCalculator::Input input = makeInput(2, BothUpright, QSize(600, 800));
    const int extent = PaneLayoutCalculator::sharedStripExtent(input, true);
    QCOMPARE(extent, input.extents.keyboard + input.extents.staff);
    const PaneLayoutCalculator carrier(input);
    input.carriesSharedStrip = false;
    input.page.setWidth(600 - extent);
    const PaneLayoutCalculator other(input);
    QCOMPARE(extentOf(other, ViewId::Spectrogram), extentOf(carrier, ViewId::Spectrogram));
    QVERIFY(!other.hasView(ViewId::Keyboard));

    input = makeInput(2, BothLying, QSize(600, 800));
    input.sharedHeight = PaneLayoutCalculator::sharedStripExtent(input, false);
    QCOMPARE(input.sharedHeight, input.extents.keyboard + input.extents.staff);
    const PaneLayoutCalculator lower(input);
    input.carriesSharedStrip = false;
    input.page.setHeight(800 - input.sharedHeight);
    input.sharedHeight = 0;
    const PaneLayoutCalculator upper(input);
    for (const int view : {ViewId::Spectrogram, ViewId::Spectrum, ViewId::Waveform})
        QCOMPARE(upper.view(view).size(), lower.view(view).size());
}

QTEST_MAIN(PaneLayoutCalculatorTest)
#include "PaneLayoutCalculatorTest.moc"

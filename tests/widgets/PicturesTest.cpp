#include "commands/CommandTable.h"
#include "system/Platform.h"
#include "widgets/IconStrip.h"

#include <QFontDatabase>
#include <QRawFont>
#include <QtTest>

/// Finds pictures that are missing, or that a command expects at another place of its strip.
class PicturesTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void everyCommandHasItsIcon();
    void fontsHoldTheirSigns_data();
    void fontsHoldTheirSigns();
};

namespace
{
bool showsSomething(const QImage &image)
{
    for (int y = 0; y < image.height(); ++y) {
        for (int x = 0; x < image.width(); ++x) {
            if (qAlpha(image.pixel(x, y)) > 64)
                return true;
        }
    }
    return false;
}
} // namespace

void PicturesTest::initTestCase()
{
    Q_INIT_RESOURCE(resources);
}

void PicturesTest::everyCommandHasItsIcon()
{
    for (const CommandTable::Command &command : CommandTable::commands()) {
        if (const char *path = command.strip) {
            const QIcon icon = iconFromTile(loadIconStrip(path), command.tile);
            QVERIFY2(showsSomething(icon.pixmap(17, 17).toImage()), command.name);
        }
    }
}

void PicturesTest::fontsHoldTheirSigns_data()
{
    QTest::addColumn<QString>("family");
    QTest::addColumn<QString>("signs");
    QTest::newRow("TessalineMusic.ttf") << "Tessaline Music" << QString::fromUtf16(u"\uF023\uF062");
    QTest::newRow("TessalineAccidentals.ttf")
        << "Tessaline Accidentals" << QString::fromUtf16(u"Aä\u0142\u266D\u266E\u266F");
    QTest::newRow("DoulosSILR.ttf") << "Doulos SIL" << QString::fromUtf16(u"a\u0259\u0254");
}

void PicturesTest::fontsHoldTheirSigns()
{
    QFETCH(QString, family);
    QFETCH(QString, signs);
    const int id = QFontDatabase::addApplicationFont(findResourceFile(QTest::currentDataTag()));
    QCOMPARE(QFontDatabase::applicationFontFamilies(id).value(0), family);
    const QRawFont font = QRawFont::fromFont(QFont(family));
    for (const QChar sign : signs)
        QVERIFY(font.supportsCharacter(sign));
}

QTEST_MAIN(PicturesTest)
#include "PicturesTest.moc"

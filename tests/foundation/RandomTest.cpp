/*
 * Checks the random generator and the names and folders made unique with its help or beside it.
 * Most generators here get a fixed seed, so the statistical limits give the same verdict in every
 * run. The exceptions are the test of clock seeds and the random names, where the checks hold for
 * whatever is drawn.
 */
#include "foundation/MersenneTwister.h"
#include "foundation/UniqueNames.h"

#include <QFileInfo>
#include <QTemporaryDir>
#include <QtTest>

#include <sstream>

class RandomTest : public QObject
{
    Q_OBJECT

private slots:
    void sequencesOfSeeds_data();
    void sequencesOfSeeds();
    void clockSeedsDiffer();
    void boundedDrawsReachEveryValue();
    void normalDeviates();
    void stateCanBeStored();
    void namesUseTheAlphabet();
    void uniqueFoldersArePrivate();
};

void RandomTest::sequencesOfSeeds_data()
{
    QTest::addColumn<quint32>("seed");
    QTest::addColumn<QVector<quint32>>("values");
    // Pins the exact sequence of a seed. A change to seeding or drawing shows here even if the
    // numbers stay evenly spread.
    QTest::newRow("1") << 1u << QVector<quint32>{3556162021u, 4012392791u, 221657543u};
    QTest::newRow("5489") << 5489u << QVector<quint32>{3526893021u, 1211545710u, 1184872949u};
}

void RandomTest::sequencesOfSeeds()
{
    QFETCH(quint32, seed);
    QFETCH(QVector<quint32>, values);
    MersenneTwister generator(seed);
    for (quint32 value : values)
        QCOMPARE(generator.randInt(), value);
}

void RandomTest::clockSeedsDiffer()
{
    // Equal arguments must not give equal results in two calls, so that generators made within the
    // same clock tick still differ.
    QVERIFY(MersenneTwister::hash(1, 1) != MersenneTwister::hash(1, 1));
    QVERIFY(MersenneTwister().randInt() != MersenneTwister().randInt());
}

void RandomTest::boundedDrawsReachEveryValue()
{
    MersenneTwister generator(7);
    int counts[6] = {};
    for (int i = 0; i < 6000; ++i)
        ++counts[generator.randInt(5)];
    for (int count : counts)
        QVERIFY(count > 800 && count < 1200);
}

void RandomTest::normalDeviates()
{
    MersenneTwister generator(3);
    double sum = 0.0, squares = 0.0;
    for (int i = 0; i < 20000; ++i) {
        const double value = generator.randNorm();
        sum += value;
        squares += value * value;
    }
    // The mean of 20000 deviates has a standard error of about 0.007 and their mean square one of
    // about 0.01, so both limits leave ample room.
    QVERIFY(std::abs(sum / 20000) < 0.03);
    QVERIFY(std::abs(squares / 20000 - 1.0) < 0.05);

    // A new seed drops the value that waits from the last pair.
    generator.seed(3);
    const double first = generator.randNorm();
    // The single draw above leaves the second value of its pair waiting. Without dropping it, the
    // next line would get that value instead of the first.
    generator.seed(3);
    QCOMPARE(generator.randNorm(), first);
}

void RandomTest::stateCanBeStored()
{
    MersenneTwister generator(11);
    // Moves the generator away from its start, so that its position has to be stored as well.
    for (int i = 0; i < 1000; ++i)
        generator.randInt();
    std::stringstream stream;
    writeGeneratorState(stream, generator);
    // Seeded differently, so equal numbers can come from the stored state alone.
    MersenneTwister copy(1);
    readGeneratorState(stream, copy);
    for (int i = 0; i < 700; ++i)
        QCOMPARE(copy.randInt(), generator.randInt());

    std::istringstream damaged("1\t2\t3");
    readGeneratorState(damaged, copy);
    QVERIFY(damaged.fail());
    // Both generators stand at the same place after the loop. They still agree, so a failed read
    // leaves the old state whole.
    QCOMPARE(copy.randInt(), generator.randInt());
}

void RandomTest::namesUseTheAlphabet()
{
    QVERIFY(randomName(0).empty());
    QVERIFY(randomName(-3).empty());
    const QString name = QString::fromStdString(randomName(200));
    QVERIFY(QRegularExpression("^[A-Za-z0-9]{200}$").match(name).hasMatch());
}

void RandomTest::uniqueFoldersArePrivate()
{
    const QTemporaryDir parent;
    const std::string missing = parent.filePath("new/folder").toStdString();
    const std::string first = createUniqueFolder(missing.c_str());
    // A slash at the end makes no difference, and an existing folder still gets a new one beside
    // the first.
    const std::string second = createUniqueFolder((missing + "/").c_str());
    QVERIFY(first != second);
    QCOMPARE(first.size(), missing.size() + 12);
    const QFileInfo info(QString::fromStdString(first));
    QVERIFY(info.isDir());
    QVERIFY(!(info.permissions() & (QFile::ReadGroup | QFile::ReadOther)));
    // No folder can be made there, and failure is reported as an empty string.
    QVERIFY(createUniqueFolder("/proc/nowhere").empty());
}

QTEST_APPLESS_MAIN(RandomTest)
#include "RandomTest.moc"

#include "optionsdialog/OptionsSheet.h"

#include "blocks/CommandHistory.h"
#include "devices/DeviceOptionsManager.h"
#include "optionframe/OptionsPage.h"
#include "optionpages/MidiInstrumentCombo.h"
#include "options/OptionListeners.h"
#include "optionsdialog/OptionsSelectorWnd.h"
#include "support/TestProgram.h"

#include <QCheckBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QMessageBox>

namespace
{
TestProgram *program;

struct UpdateCounter : Options::OptionsChangeListener {
    void onOptionsChanged() override { ++count; }
    int count = 0;
};

std::string storedOptions()
{
    std::string options;
    std::string devices;
    program->engine.getOptions().saveToString(options);
    program->engine.getDeviceOptionsManager().saveToString(devices);
    return options + devices;
}

template <class Control>
Control *find(const OptionsSheet &sheet, const char *name)
{
    return sheet.findChild<Control *>(name);
}
} // namespace

class OptionsDialogTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void lookingChangesNothing();
    void changeActsWhileOpen();
    void everyWayOfClosingApplies_data();
    void everyWayOfClosingApplies();
    void halfTypedFolderIsNotTaken();
    void missingFolderKeepsDialogOpen();
    void refillKeepsWaitingChoice();
    void resolutionsFollowSampleRate();
    void instrumentList_data();
    void instrumentList();
    void takeGoesOn();

private:
    QTemporaryDir m_folder;
};

void OptionsDialogTest::initTestCase()
{
    program->show();
    const QString path = m_folder.filePath("voice.wav");
    writeSine(path, 3, 220, 8000);
    QVERIFY(program->window->openDocument(path));
    QTRY_VERIFY(program->length() > 0);
    // The dialog finishes the search for devices.
    program->engine.waitForDevices();
}

void OptionsDialogTest::lookingChangesNothing()
{
    program->engine.getOptions().lastOptionsPage = 0;
    QTest::qWait(0);
    const std::string before = storedOptions();
    UpdateCounter updates;
    {
        OptionsSheet sheet(program->window.get(), 0);
        sheet.show();
        QVERIFY(QTest::qWaitForWindowExposed(&sheet));
        auto *selector = sheet.findChild<OptionsSelectorWnd *>();
        for (int row = selector->count() - 1; row >= 0; --row) {
            selector->setCurrentRow(row);
            QCoreApplication::processEvents();
        }
        for (const OptionsPage *page : sheet.findChildren<OptionsPage *>())
            QVERIFY2(!page->isModified(), page->metaObject()->className());
        QVERIFY(sheet.close());
    }
    QCoreApplication::processEvents();
    QCOMPARE(storedOptions(), before);
    QCOMPARE(updates.count, 0);
    QVERIFY(program->session().isClean());
}

void OptionsDialogTest::changeActsWhileOpen()
{
    bool &hover = program->engine.getOptions().enableHoverCursor;
    OptionsSheet sheet(nullptr, 13);
    const bool before = hover;
    find<QCheckBox>(sheet, "m_enableHover")->click();
    QCOMPARE(hover, before);
    QTRY_COMPARE(hover, !before);
    QVERIFY(!sheet.currentPage()->isModified());
}

void OptionsDialogTest::everyWayOfClosingApplies_data()
{
    QTest::addColumn<bool>("withEscape");
    QTest::newRow("window button") << false;
    QTest::newRow("Escape") << true;
}

/// Edits younger than the delay, and a number that is still being typed.
void OptionsDialogTest::everyWayOfClosingApplies()
{
    QFETCH(bool, withEscape);
    const Options::AnalyzerData &live = program->engine.getOptions().analyzerData;
    const double wanted = withEscape ? 80 : 90;
    OptionsSheet sheet(nullptr, 3);
    sheet.show();
    QVERIFY(QTest::qWaitForWindowActive(&sheet));
    auto *box = find<QWidget>(sheet, "m_lowestFrequency")->findChild<QDoubleSpinBox *>();
    box->setFocus();
    box->selectAll();
    QTest::keyClicks(box, QString::number(wanted));
    QVERIFY(live.lowestFrequency != wanted);
    if (withEscape)
        QTest::keyClick(&sheet, Qt::Key_Escape);
    else
        sheet.close();
    QVERIFY(!sheet.isVisible());
    QCOMPARE(live.lowestFrequency, wanted);
}

void OptionsDialogTest::halfTypedFolderIsNotTaken()
{
    const std::string &folder = program->engine.getDeviceOptionsManager().recordingTempFolder;
    const std::string before = folder;
    OptionsSheet sheet(nullptr, 1);
    auto *edit = find<QLineEdit>(sheet, "m_tempFolderControl");
    OptionsPage *const page = qobject_cast<OptionsPage *>(edit->parentWidget()->parentWidget());
    QVERIFY(page);
    edit->setText(m_folder.path() + "/not yet");
    QTRY_VERIFY(!page->isModified());
    QCOMPARE(folder, before);
    edit->setText(m_folder.path());
    QTRY_VERIFY(!page->isModified());
    QCOMPARE(folder, m_folder.path().toStdString() + "/");
}

void OptionsDialogTest::missingFolderKeepsDialogOpen()
{
    OptionsSheet sheet(nullptr, 13);
    sheet.show();
    const QString missing = m_folder.path() + "/a/b";
    find<QLineEdit>(sheet, "m_tempFolderControl")->setText(missing);
    const auto closeAndAnswer = [&](QMessageBox::StandardButton answer) {
        QTimer::singleShot(0, this, [answer] {
            auto *box = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
            QVERIFY(box);
            box->button(answer)->click();
        });
        return sheet.close();
    };
    QVERIFY(!closeAndAnswer(QMessageBox::No));
    QVERIFY(sheet.isVisible());
    QCOMPARE(sheet.currentPage()->windowTitle(), QString("Recording"));
    QVERIFY(!QFileInfo::exists(missing));
    QVERIFY(closeAndAnswer(QMessageBox::Yes));
    QCOMPARE(program->engine.getDeviceOptionsManager().recordingTempFolder, missing.toStdString() + "/");
}

/// Devices that come and go must not undo what the user has just chosen.
void OptionsDialogTest::refillKeepsWaitingChoice()
{
    DeviceOptionsManager &devices = program->engine.getDeviceOptionsManager();
    OptionsSheet sheet(nullptr, 1);
    auto *rates = find<QComboBox>(sheet, "m_inputSamplingRate");
    const int index = rates->findText("48000");
    QVERIFY(index >= 0 && index != rates->currentIndex());
    rates->setCurrentIndex(index);
    devices.inputDevices.push_back(std::make_unique<DeviceInfo>());
    devices.inputDevices.back()->name = "New microphone";
    sheet.deviceChanged(true, 0);
    QVERIFY(find<QComboBox>(sheet, "m_inputSources")->findText("New microphone") > 0);
    QCOMPARE(rates->currentIndex(), index);
    devices.inputDevices.pop_back();
    QTRY_COMPARE(devices.inputSamplingRate2, 48000);
}

void OptionsDialogTest::resolutionsFollowSampleRate()
{
    OptionsSheet sheet(nullptr, 3);
    auto *coarse = find<QComboBox>(sheet, "m_frequencyResolution");
    auto *fine = find<QComboBox>(sheet, "m_frequencyResolutionHD");
    // The open file has 8000 Hz.
    QCOMPARE(coarse->itemText(coarse->findData(8192)), QString("0.98 Hz"));
    QCOMPARE(coarse->itemText(coarse->findData(4096)), QString("2.0 Hz"));
    coarse->setCurrentIndex(coarse->findData(1024));
    fine->setCurrentIndex(fine->findData(512));
    QCOMPARE(fine->currentData().toInt(), 512);
    coarse->setCurrentIndex(coarse->findData(2048));
    QCOMPARE(fine->currentData().toInt(), 2048);
    QVERIFY(sheet.close());
    QCOMPARE(program->engine.getOptions().analyzerData.numPointsPerHDTransform, 2048);
}

void OptionsDialogTest::instrumentList_data()
{
    QTest::addColumn<int>("program");
    QTest::addColumn<QString>("name");
    QTest::newRow("sine") << -1 << "Pure Sine Wave";
    QTest::newRow("first") << 0 << "Acoustic Grand Piano";
    QTest::newRow("first of a family") << 8 << "Celesta";
    QTest::newRow("last") << 127 << "Gunshot";
}

void OptionsDialogTest::instrumentList()
{
    QFETCH(int, program);
    QFETCH(QString, name);
    MidiInstrumentCombo combo(nullptr);
    combo.fill(program);
    QCOMPARE(combo.currentText(), name);
    QCOMPARE(combo.currentProgram(), program);
    // A heading gives the first instrument of its family.
    combo.setCurrentText("Organs");
    QCOMPARE(combo.currentText(), QString("Drawbar Organ"));
}

/// Another resolution must not cut a take, and what would cut it can't be changed.
void OptionsDialogTest::takeGoesOn()
{
    AppEngine &engine = program->engine;
    engine.startRecording();
    QTRY_VERIFY(engine.getCurrentState()->isRecording());
    {
        OptionsSheet sheet(nullptr, 3);
        for (const char *name : {"m_inputSources", "m_inputSamplingRate", "m_channels", "m_waveOutputDevice"})
            QVERIFY2(!find<QWidget>(sheet, name)->isEnabled(), name);
        find<QComboBox>(sheet, "m_frequencyResolution")->setCurrentIndex(5);
        QTRY_VERIFY(!sheet.currentPage()->isModified());
        QVERIFY(engine.getCurrentState()->isRecording());
        engine.stop(true, false);
        QTRY_VERIFY(find<QWidget>(sheet, "m_inputSources")->isEnabled());
    }
    QCOMPARE(program->session().getCommandHistory()->getUndoNames().size(), 1);
}

int main(int argc, char *argv[])
{
    return runProgramTest<OptionsDialogTest>(argc, argv, program);
}

#include "OptionsDialogTest.moc"

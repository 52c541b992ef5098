#include "exports/ExportMidiFileDialog.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "schemaeditor/SaveFileDialog.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDir>
#include <QFileDialog>
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>
#include <QShowEvent>
#include <QTimer>
#include <QToolButton>

namespace
{
constexpr int kPathWidth = 360;
} // namespace

ExportMidiFileDialog::ExportMidiFileDialog(const QString &proposedPath, QWidget *parent)
    : DialogBase("ExportMidiFileDialog", parent)
    , m_proposedPath(proposedPath)
    , m_fileLabel(new QLabel(this))
    , m_contentLabel(new QLabel(this))
    , m_fileNameEdit(new QLineEdit(this))
    , m_fileNameBrowse(new QToolButton(this))
    , m_optionsList(new QComboBox(this))
    , m_roundToPianoNotesButton(new QCheckBox(this))
{
    m_fileLabel->setObjectName("label");
    m_contentLabel->setObjectName("label_2");
    m_fileNameEdit->setObjectName("fileNameEdit");
    m_fileNameBrowse->setObjectName("fileNameBrowse");
    m_optionsList->setObjectName("m_optionsList");
    m_roundToPianoNotesButton->setObjectName("m_roundToPianoNotesButton");
    // It reads like a label.
    m_fileNameEdit->setReadOnly(true);
    m_fileNameEdit->setMinimumWidth(kPathWidth);
    QPalette colors = m_fileNameEdit->palette();
    colors.setColor(QPalette::Base, colors.color(QPalette::Window));
    m_fileNameEdit->setPalette(colors);
    m_fileNameBrowse->setText("...");
    m_contentLabel->setBuddy(m_optionsList);

    const Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    m_optionsList->addItems({QString(), QString()});
    m_optionsList->setCurrentIndex(options.midiExport);
    m_roundToPianoNotesButton->setChecked(options.midiExportRoundToPianoNotes);

    auto *grid = new QGridLayout;
    grid->addWidget(m_fileLabel, 0, 0);
    grid->addWidget(m_fileNameEdit, 0, 1);
    grid->addWidget(m_fileNameBrowse, 0, 2);
    grid->addWidget(m_contentLabel, 1, 0);
    grid->addWidget(m_optionsList, 1, 1);
    grid->addWidget(m_roundToPianoNotesButton, 2, 1);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(grid);
    layout->addStretch();
    layout->addWidget(createButtons(QDialogButtonBox::Save | QDialogButtonBox::Cancel));
    connect(m_fileNameBrowse, &QToolButton::clicked, this, &ExportMidiFileDialog::chooseFile);
    retranslateUi();
}

void ExportMidiFileDialog::retranslateUi()
{
    setWindowTitle(tr("Export Midi File"));
    m_fileLabel->setText(tr("File name:"));
    m_contentLabel->setText(tr("MIDI Export:"));
    m_optionsList->setItemText(0, tr("Only fundamental pitch"));
    m_optionsList->setItemText(1, tr("Fundamental and overtones"));
    m_roundToPianoNotesButton->setText(tr("Adjust pitch to nearest piano note"));
}

void ExportMidiFileDialog::showEvent(QShowEvent *event)
{
    DialogBase::showEvent(event);
    if (!event->spontaneous() && fileName().isEmpty())
        QTimer::singleShot(0, this, &ExportMidiFileDialog::chooseFile);
}

void ExportMidiFileDialog::chooseFile()
{
    QFileDialog dialog(this, tr("Save"), {}, tr("MIDI Files (*.mid);;All Files (*.*)"));
    const QFileInfo start(fileName().isEmpty() ? m_proposedPath : fileName());
    dialog.setDirectory(start.absolutePath());
    dialog.selectFile(start.fileName());
    const QString path = askSavePath(dialog, {"mid", "midi"});
    if (!path.isEmpty())
        m_fileNameEdit->setText(QDir::toNativeSeparators(path));
    else
        reject();
}

QString ExportMidiFileDialog::fileName() const
{
    return QDir::fromNativeSeparators(m_fileNameEdit->text());
}

void ExportMidiFileDialog::accept()
{
    Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    options.midiExport = m_optionsList->currentIndex();
    options.midiExportRoundToPianoNotes = m_roundToPianoNotesButton->isChecked();
    DialogBase::accept();
}

#include "exports/ExportMidiFileDialog.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "schemaeditor/SaveFileDialog.h"
#include "widgets/Named.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDir>
#include <QFileDialog>
#include <QGridLayout>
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
    , m_fileNameEdit(named(new QLineEdit(this), "fileNameEdit"))
{
    setWindowTitle(tr("Export Midi File"));
    // It reads like a label.
    m_fileNameEdit->setReadOnly(true);
    m_fileNameEdit->setMinimumWidth(kPathWidth);
    QPalette colors = m_fileNameEdit->palette();
    colors.setColor(QPalette::Base, colors.color(QPalette::Window));
    m_fileNameEdit->setPalette(colors);
    auto *browse = named(new QToolButton(this), "fileNameBrowse");
    browse->setText("...");
    connect(browse, &QToolButton::clicked, this, &ExportMidiFileDialog::chooseFile);

    const Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    m_optionsList = named(new QComboBox(this), "m_optionsList");
    m_optionsList->addItems({tr("Only fundamental pitch"), tr("Fundamental and overtones")});
    m_optionsList->setCurrentIndex(options.midiExport);
    m_roundToPianoNotesButton =
        named(new QCheckBox(tr("Adjust pitch to nearest piano note"), this), "m_roundToPianoNotesButton");
    m_roundToPianoNotesButton->setChecked(options.midiExportRoundToPianoNotes);

    auto *grid = new QGridLayout;
    grid->addWidget(createLabel(tr("File name:"), m_fileNameEdit), 0, 0);
    grid->addWidget(m_fileNameEdit, 0, 1);
    grid->addWidget(browse, 0, 2);
    grid->addWidget(createLabel(tr("MIDI Export:"), m_optionsList), 1, 0);
    grid->addWidget(m_optionsList, 1, 1);
    grid->addWidget(m_roundToPianoNotesButton, 2, 1);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(grid);
    layout->addStretch();
    layout->addWidget(createButtons(QDialogButtonBox::Save | QDialogButtonBox::Cancel));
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
    else if (fileName().isEmpty())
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

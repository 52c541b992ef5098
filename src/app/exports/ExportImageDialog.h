#pragma once

#include "dialogs/DialogBase.h"
#include "schemas/ImageData.h"

class CaptureFrame;
class MainView;
class QCheckBox;
class QGroupBox;
class QLineEdit;
class QListWidget;
class QRadioButton;

/// Sets up the image export: the area, which is outlined on the screen meanwhile, folder and name of the file. The
/// settings are stored with either button, and when the window is closed, but not with Escape. The caller exports.
class ExportImageDialog : public DialogBase
{
    Q_OBJECT

public:
    enum Answer { Cancelled, ExportNow, WithKey, KeyPressed };

    /// The view is that of the active document.
    ExportImageDialog(QWidget &mainWindow, MainView *view);

    Answer answer() const { return m_answer; }

protected:
    void showEvent(QShowEvent *event) override;
    void hideEvent(QHideEvent *event) override;
    void moveEvent(QMoveEvent *event) override;
    void resizeEvent(QResizeEvent *event) override;
    void closeEvent(QCloseEvent *event) override;

private:
    QGroupBox *createAreaGroup();
    QGroupBox *createFileGroup();
    void loadOptions();

    void updateFolder();
    void updateName();
    void updateSize();
    void checkAll(bool on);
    void chooseFolder();
    void chooseFile();
    void setWindowSize();

    bool checkInput();
    bool checkImageFileName();
    void storeOptions();
    void exportNow();
    void exportWithKey();

    QWidget &m_mainWindow;
    MainView *m_view;
    Options::ImageData m_imageData; ///< the working copy
    QString m_outputFolder;         ///< as typed before, for when "location of current recording" is switched off
    QString m_imageName;
    Answer m_answer = Cancelled;

    CaptureFrame *m_frame;
    QRadioButton *m_exportEntireWindowControl;
    QRadioButton *m_exportSelectedViewsControl;
    QListWidget *m_exportAreasControl;
    QLineEdit *m_originalSizeControl;
    QLineEdit *m_outputFolderControl;
    QCheckBox *m_useRecordingFolderControl;
    QLineEdit *m_imageNameCtrl;
    QCheckBox *m_useFilenameControl;
};

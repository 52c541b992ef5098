#pragma once

#include "dialogs/DialogBase.h"

#include <QPointer>

class FileSession;
class GeneratorPage;
class MainWindowBase;
class QCheckBox;
class QDateTimeEdit2;
class QLabel;
class QSlider;
class QTabWidget;
class QToolBar;
class FundamentalPage;
class ModulationPage;
class ResonancesPage;
class ToneGeneratorProfiles;

namespace Options
{
class ToneGeneratorOptions;
}

/// The window of the tone generator. It edits the settings that the engine plays with, so every change is heard while
/// the generator sounds, and appends the generated sound to the recording. While it is open, the vowel chart plays the
/// whole sound in place of its plain vowel.
class ToneGeneratorDialog final : public DialogBase
{
    Q_OBJECT

public:
    /// Shows the one window, which deletes itself when it is closed. Where no document is open, it begins one.
    static void open(MainWindowBase &window);
    /// Null while there is none.
    static ToneGeneratorDialog *current() { return s_current; }

    ~ToneGeneratorDialog() override;

public slots:
    void reject() override { close(); }

protected:
    void retranslateUi() override;
    void showEvent(QShowEvent *event) override;
    void closeEvent(QCloseEvent *event) override;
    bool event(QEvent *event) override;
    bool focusNextPrevChild(bool next) override;
    void keyPressEvent(QKeyEvent *event) override;

private:
    explicit ToneGeneratorDialog(MainWindowBase &window);

    QWidget *createProfilePanel();
    QToolBar *createToolbar();
    QLayout *createBottomRow();
    std::vector<GeneratorPage *> pages() const;

    void loadData();
    void saveData();
    /// An empty one, or one that new recordings would be appended to, for a sound with one channel.
    static FileSession *sessionForSound(bool prepare);

    void onHasChanged();
    void onHasChangedFundamental();
    void onChangeDuration();
    void onProfileApplied(bool withResonances);
    void onClickGenerate();
    void updateOpacity();

    static inline QPointer<ToneGeneratorDialog> s_current;

    MainWindowBase &m_window;
    Options::ToneGeneratorOptions &m_settings;
    QTabWidget *m_tabWidget;
    FundamentalPage *m_fundamentalPage;
    ModulationPage *m_modulationPage;
    ResonancesPage *m_resonancesPage;
    ToneGeneratorProfiles *m_profiles;
    QCheckBox *m_enableTransparency;
    QSlider *m_transparencySlider;
    QLabel *m_durationLabel;
    QDateTimeEdit2 *m_duration;
    QPushButton *m_listenButton; ///< the sound goes on and follows every change
    QPushButton *m_generateButton;
    QAbstractButton *m_helpButton;
    const QWidget *m_reachedWithTab = nullptr;
};

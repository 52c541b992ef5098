#include "dialogs/WelcomeDialogTSL.h"

#include "colours/FontTable.h"
#include "core/AppEngine.h"
#include "notes/LinLogConverter.h"
#include "widgets/Named.h"

#include <QCoreApplication>
#include <QGridLayout>
#include <QLabel>
#include <QToolButton>

namespace
{
constexpr int kTitlePoints = 12;
constexpr QSize kPictureSize(427, 240);
constexpr int kGap = 12;
constexpr double kOpacity = 0.95;
} // namespace

WelcomeDialogTSL::WelcomeDialogTSL(QWidget *parent)
    : DialogBase("WelcomeDialogTSL", parent)
{
    const QString program = QCoreApplication::applicationName();
    setWindowTitle(program);
    setWindowOpacity(kOpacity);
    const QString greeting = tr("Welcome to %1.").arg("<b>" + program + "</b>");
    const QString question = tr("Please select the initial layout of the program.<br>You can always change this again "
                                "later by clicking on <b>Help / Select Window Layout</b>.");
    const QString text = QString("<p style=\"font-size: %1px\">%2</p><p>%3</p>")
                             .arg(pointsToPixels(kTitlePoints))
                             .arg(greeting, question);

    auto *grid = new QGridLayout;
    grid->setHorizontalSpacing(kGap);
    QToolButton *modern =
        addLayout(grid, "m_modernLayoutButton", ":/res/modern_layout@2x.png", "Tessaline Log Layout", tr("Log Layout"),
                  {tr("Logarithmic Frequency Scale"), tr("Spectrogram and Spectrum have same orientation"),
                   tr("Show musical staff, piano, and fundamental pitch line")});
    QToolButton *classic = addLayout(
        grid, "m_classicLayoutButton", ":/res/classic_layout@2x.png", "Tessaline Lin Layout", tr("Lin Layout"),
        {tr("Linear Frequency Scale"), tr("Spectrogram and Spectrum have different orientations"),
         tr("Hide staff, piano, and fundamental pitch")});
    const bool linear = AppEngine::instance()->getFrequencyScale().scaleMode == LinLogConverter::Linear;
    QToolButton *framed = linear ? classic : modern;
    framed->setChecked(true);
    // Who wants it back need not click it first.
    const auto restoring = connect(this, &QDialog::accepted, framed, &QToolButton::click);
    connect(this, &WelcomeDialogTSL::layoutChosen, this, [restoring] { disconnect(restoring); });

    QDialogButtonBox *buttons = createButtons(QDialogButtonBox::Ok);
    buttons->setCenterButtons(true);
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(new QLabel(text, this));
    layout->addLayout(grid);
    layout->addSpacing(kGap);
    layout->addWidget(buttons);
    layout->setSizeConstraint(QLayout::SetFixedSize);
}

QToolButton *WelcomeDialogTSL::addLayout(QGridLayout *grid, const char *name, const char *picture,
                                         const QString &profile, const QString &title, const QStringList &features)
{
    auto *button = named(new QToolButton(this), name);
    button->setToolTip(title);
    button->setIcon(QIcon(picture));
    button->setIconSize(kPictureSize);
    button->setStyleSheet("QToolButton { padding: 10px; border: 3px solid transparent; }"
                          "QToolButton:checked { border-color: palette(highlight); }");
    button->setCheckable(true);
    button->setAutoExclusive(true);
    connect(button, &QToolButton::clicked, this, [this, profile] { emit layoutChosen(profile); });

    const int column = grid->count() / 2;
    const QString text = "<b>" + title + "</b><br>\u2022 " + features.join("<br>\u2022 ");
    grid->addWidget(button, 0, column);
    grid->addWidget(new QLabel(text, this), 1, column, Qt::AlignTop);
    return button;
}

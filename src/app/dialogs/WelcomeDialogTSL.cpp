#include "dialogs/WelcomeDialogTSL.h"

#include "colours/FontTable.h"
#include "core/AppEngine.h"
#include "notes/LinLogConverter.h"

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

QString bulletList(const QString &title, const QStringList &lines)
{
    return "<b>" + title + "</b><br>\u2022 " + lines.join("<br>\u2022 ");
}
} // namespace

WelcomeDialogTSL::WelcomeDialogTSL(QWidget *parent)
    : DialogBase("WelcomeDialogTSL", parent)
    , m_topLabel(new QLabel(this))
    , m_modernLayoutButton(createButton("m_modernLayoutButton", ":/res/modern_layout@2x.png", "Tessaline Log Layout"))
    , m_classicLayoutButton(
          createButton("m_classicLayoutButton", ":/res/classic_layout@2x.png", "Tessaline Lin Layout"))
    , m_modernLabel(new QLabel(this))
    , m_classicLabel(new QLabel(this))
{
    m_topLabel->setObjectName("m_topLabel");
    m_modernLabel->setObjectName("label_2");
    m_classicLabel->setObjectName("label_3");
    const bool linear = AppEngine::instance()->getFrequencyScale().scaleMode == LinLogConverter::Linear;
    (linear ? m_classicLayoutButton : m_modernLayoutButton)->setChecked(true);
    setWindowOpacity(kOpacity);

    auto *grid = new QGridLayout;
    grid->setHorizontalSpacing(kGap);
    grid->addWidget(m_modernLayoutButton, 0, 0);
    grid->addWidget(m_classicLayoutButton, 0, 1);
    grid->addWidget(m_modernLabel, 1, 0, Qt::AlignTop);
    grid->addWidget(m_classicLabel, 1, 1, Qt::AlignTop);
    QDialogButtonBox *buttons = createButtons(QDialogButtonBox::Ok);
    buttons->setCenterButtons(true);
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(m_topLabel);
    layout->addLayout(grid);
    layout->addSpacing(kGap);
    layout->addWidget(buttons);
    layout->setSizeConstraint(QLayout::SetFixedSize);
    retranslateUi();
}

QToolButton *WelcomeDialogTSL::createButton(const char *name, const char *picture, const QString &layout)
{
    auto *button = new QToolButton(this);
    button->setObjectName(name);
    button->setIcon(QIcon(picture));
    button->setIconSize(kPictureSize);
    button->setStyleSheet("QToolButton { padding: 10px; border: 3px solid transparent; }"
                          "QToolButton:checked { border-color: palette(highlight); }");
    button->setCheckable(true);
    button->setAutoExclusive(true);
    connect(button, &QToolButton::clicked, this, [this, layout] { emit layoutChosen(layout); });
    return button;
}

void WelcomeDialogTSL::retranslateUi()
{
    const QString program = QCoreApplication::applicationName();
    setWindowTitle(program);
    const QString greeting = tr("Welcome to %1.").arg("<b>" + program + "</b>");
    const QString question = tr("Please select the initial layout of the program.<br>You can always change this again "
                                "later by clicking on <b>Help / Select Window Layout</b>.");
    m_topLabel->setText(QString("<p style=\"font-size: %1px\">%2</p><p>%3</p>")
                            .arg(pointsToPixels(kTitlePoints))
                            .arg(greeting, question));
    m_modernLabel->setText(bulletList(tr("Log Layout"), {tr("Logarithmic Frequency Scale"),
                                                         tr("Spectrogram and Spectrum have same orientation"),
                                                         tr("Show musical staff, piano, and fundamental pitch line")}));
    m_classicLabel->setText(bulletList(tr("Lin Layout"), {tr("Linear Frequency Scale"),
                                                          tr("Spectrogram and Spectrum have different orientations"),
                                                          tr("Hide staff, piano, and fundamental pitch")}));
    m_modernLayoutButton->setToolTip(tr("Log Layout"));
    m_classicLayoutButton->setToolTip(tr("Lin Layout"));
}

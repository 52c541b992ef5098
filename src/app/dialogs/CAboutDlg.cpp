/*
 * Shows a text browser over a painted picture whose size fixes that of the dialog. The constructor
 * lays out the browser and fills it once with the page from credits, which puts names, version and
 * translations into an HTML resource.
 */
#include "dialogs/CAboutDlg.h"

#include "colours/FontTable.h"
#include "dialogs/AutoscrollTextBrowser.h"
#include "foundation/DateText.h"

#include <QCoreApplication>
#include <QFile>
#include <QPainter>

#include <utility>

namespace
{
constexpr int kTextPoints = 8;
constexpr QColor kPaper(255, 255, 255, 220); ///< the picture shines through
} // namespace

CAboutDlg::CAboutDlg(QWidget *parent)
    : QDialog(parent)
    , m_background(":/res/tsl-dlg@2x.jpg")
{
    setObjectName("CAboutDlg");
    setWindowTitle(tr("About %1").arg(QCoreApplication::applicationName()));
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);
    m_background.setDevicePixelRatio(2);
    // QPixmap::size still counts device pixels after the ratio is set, so half of it is the size
    // in logical pixels.
    const QSize size = m_background.size() / 2;
    setFixedSize(size);

    // The name at the top of the picture stays free.
    constexpr double kWidth = 0.93;
    constexpr double kHeight = 0.64;
    constexpr double kLower = 1.12;
    auto *text = new AutoscrollTextBrowser(this);
    const int width = int(size.width() * kWidth);
    const int height = int(size.height() * kHeight);
    // Centred across, but a little below the middle. With a picture 400 high the text is 256 high;
    // half the rest is 72, and 72 * 1.12 puts its top at 80.
    text->setGeometry((size.width() - width) / 2, int((size.height() - height) / 2 * kLower), width, height);
    text->setFrameShape(QFrame::NoFrame);
    text->setOpenExternalLinks(true);
    // Only the viewport gets the translucent base colour, which leaves the palette of the browser
    // itself as it was.
    QPalette colors = text->viewport()->palette();
    colors.setColor(QPalette::Base, kPaper);
    text->viewport()->setPalette(colors);
    text->setHtml(credits());
}

QString CAboutDlg::credits() const
{
    QFile file(":/res/credits-en.html");
    // Without the resource the text stays empty, and the dialog still opens.
    if (!file.open(QFile::ReadOnly))
        return {};
    QString page = QString::fromUtf8(file.readAll());
    const std::pair<const char *, QString> replacements[] = {
        {"APP_NAME", QCoreApplication::applicationName()},
        {"Version APP_VERSION", tr("Version %1").arg(QCoreApplication::applicationVersion())},
        {"BUILD_DATE", dateToString(2021, 3, 2)},
        {"FONT_SIZE", QString::number(pointsToPixels(kTextPoints), 'f', 1)},
        {"Developed by", tr("Developed by")},
        {"Conception and Design", tr("Conception and Design")},
        {"Software Development &amp; Testing", tr("Software Development &amp; Testing")},
        {"Libraries and Modules", tr("Libraries and Modules")},
    };
    // The pairs run in order over the whole page, and the search is case-sensitive. A key must
    // match the HTML to the letter, entities such as &amp; included, or its English text stays.
    // The version is replaced together with its word, so that a translation may order the two
    // differently.
    for (const auto &[placeholder, text] : replacements)
        page.replace(placeholder, text);
    return page;
}

void CAboutDlg::paintEvent(QPaintEvent *event)
{
    QDialog::paintEvent(event);
    QPainter painter(this);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    painter.drawPixmap(rect(), m_background);
}

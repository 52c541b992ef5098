#pragma once

#include <QCoreApplication>
#include <QRect>

class MainView;
class QPixmap;
class QWidget;
namespace Options
{
class ImageData;
class ImageExportOptions;
} // namespace Options

/// What an export tells the user: a line for each file.
struct ExportReport {
    QString lines;
    bool failed = false; ///< at least one file is missing
};

/// Writes pictures of the program as PNG or JPEG, by the suffix of the file: of the window and its views just as the
/// screen shows them, or of one dialog. GUI thread only.
class ScreenCapture
{
    Q_DECLARE_TR_FUNCTIONS(ScreenCapture)

public:
    /// The view is that of the active document.
    ScreenCapture(const QWidget &mainWindow, MainView &view);

    void setCaptureCursor(bool on) { m_captureCursor = on; }

    /// Global coordinates; empty when none of the chosen views is shown.
    static QRect area(const QWidget &mainWindow, MainView *view, const Options::ImageData &job);
    ExportReport capture(const QString &folder, const Options::ImageData &job) const;
    /// With the folder, names and cursor of the current settings.
    static ExportReport captureWidget(QWidget &widget, const Options::ImageExportOptions &options);

private:
    const QWidget &m_mainWindow;
    MainView &m_view;
    bool m_captureCursor = false;
};

/// Nothing when the position, in logical pixels, lies outside.
void drawMouseCursor(QPixmap &pixmap, const QPoint &position);

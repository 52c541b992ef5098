/*
 * Collects facts about the system, its hardware, screens and OpenGL, and logs each report as one
 * message. The two log methods build their text through a stream, with the help of the local
 * functions above them. Hardware and network facts are read from the kernel's files under /proc
 * and /sys. The single instance keeps the hardware address once one is found. logOpenGLInfo needs
 * a context that is current on the calling thread.
 */
#include "system/SystemInfo.h"

#include "foundation/Logger.h"
#include "system/CDPI.h"

#include <QDir>
#include <QFile>
#include <QGuiApplication>
#include <QOpenGLContext>
#include <QOpenGLFunctions>
#include <QProcess>
#include <QScreen>
#include <QSysInfo>
#include <QTextStream>

#include <cmath>

#include <net/if.h>
#include <net/if_arp.h>
#include <sndfile.h>

namespace
{

constexpr double kMmPerInch = 25.4;
// Applies to the start and to the end of a program separately, so runProcessOutput can block for
// about 10 s.
constexpr int kProcessTimeoutMs = 5000;

/// A small file of the kernel, which reports no size.
QString readSystemFile(const QString &path)
{
    QFile file(path);
    // A file that cannot be opened gives an empty string, which the callers' number conversions
    // turn into 0. Trimming drops the line break at the end, so a value can be used as it is.
    return file.open(QIODevice::ReadOnly) ? QString::fromLatin1(file.readAll()).trimmed() : QString();
}

/// The lines that begin with one of the keys, the first of each.
QString selectedLines(const QString &path, const QStringList &keys)
{
    const QStringList lines = readSystemFile(path).split('\n');
    QString selected;
    // The keys are the outer loop, so the result follows their order and not that of the file. A
    // key without a line adds nothing.
    for (const QString &key : keys) {
        for (const QString &line : lines) {
            if (line.startsWith(key)) {
                // Collapses tabs and runs of spaces: "MemTotal:       16 kB" becomes "MemTotal: 16
                // kB".
                selected += line.simplified() + '\n';
                // /proc/cpuinfo repeats its block for each processor; the first one is enough.
                break;
            }
        }
    }
    return selected;
}

QString hardwareText()
{
    // Counts the blocks by their first line, "processor", a tab and the number. The tab keeps
    // other uses of the word out of the count.
    const int processors = readSystemFile("/proc/cpuinfo").count("processor\t");
    return selectedLines("/proc/cpuinfo", {"model name", "cpu MHz", "cache size"}) +
           QString("processors: %1\n").arg(processors) + selectedLines("/proc/meminfo", {"MemTotal", "MemAvailable"});
}

void writeScreen(QTextStream &out, int number, const QScreen &screen)
{
    // In millimetres, hence the division by 25.4 for inches. A width of 508 mm at 96 dpi is 20 in,
    // so the physical resolution reads 1920.
    const QSizeF size = screen.physicalSize();
    const double dpiX = screen.physicalDotsPerInchX();
    const double dpiY = screen.physicalDotsPerInchY();
    // QRect's right and bottom are the last pixel inside: a screen 1920 wide that begins at 0
    // prints 1919.
    const QRect geometry = screen.geometry();
    out << "Screen " << number << ": " << screen.name() << "\n"
        << "devicePixelRatio  :  " << screen.devicePixelRatio() << "\n"
        << "logicalDotsPerInch:  " << screen.logicalDotsPerInchX() << "*" << screen.logicalDotsPerInchY() << "\n"
        << "physicalDotsPerInch: " << dpiX << "*" << dpiY << "\n"
        << "physicalSize:        " << size.width() << "*" << size.height()
        << "mm  Diagonal: " << std::hypot(size.width(), size.height()) / kMmPerInch << "in\n"
        << "logicalSize:         " << screen.virtualSize().width() << "*" << screen.virtualSize().height() << "\n"
        << "availableSize:       " << screen.availableSize().width() << "*" << screen.availableSize().height() << "\n"
        << "logical resolution:  " << screen.size().width() << "*" << screen.size().height() << "\n"
        << "physical resolution: " << size.width() / kMmPerInch * dpiX << "*" << size.height() / kMmPerInch * dpiY
        << "\n"
        << "refresh rate:        " << screen.refreshRate() << "\n"
        << "geometry:            " << geometry.left() << "," << geometry.top() << "," << geometry.right() << ","
        << geometry.bottom() << "\n\n";
}

void writeSurfaceFormat(QTextStream &out, const QSurfaceFormat &format)
{
    static constexpr struct {
        QSurfaceFormat::FormatOption option;
        const char *text;
    } kOptions[] = {{QSurfaceFormat::DeprecatedFunctions, "deprecated functions (not forward compatible)"},
                    {QSurfaceFormat::DebugContext, "debug context"},
                    {QSurfaceFormat::StereoBuffers, "stereo buffers"}};
    // Indexed by the value of QSurfaceFormat's profile, as kTypes is by that of its renderable
    // type, so the order of the entries must stay. The range checks below leave out the line for a
    // value without an entry, such as OpenVG, which is 4.
    static constexpr const char *kProfiles[] = {"none", "core", "compatibility"};
    static constexpr const char *kTypes[] = {"default", "OpenGL", "OpenGL ES"};

    out << "OpenGL version: " << format.majorVersion() << "." << format.minorVersion() << "\n";
    if (const int profile = format.profile(); profile >= 0 && profile < int(std::size(kProfiles)))
        out << "Profile: " << kProfiles[profile] << "\n";
    out << "Options: ";
    for (const auto &entry : kOptions) {
        if (format.testOption(entry.option))
            out << entry.text << " ";
    }
    out << "\n";
    if (const int type = format.renderableType(); type >= 0 && type < int(std::size(kTypes)))
        out << "Renderable type: " << kTypes[type] << "\n";
    out << "Depth buffer size:   " << format.depthBufferSize() << "\n"
        << "Stencil buffer size: " << format.stencilBufferSize() << "\n"
        << "Samples:             " << format.samples() << "\n"
        << "Red buffer size:     " << format.redBufferSize() << "\n"
        << "Green buffer size:   " << format.greenBufferSize() << "\n"
        << "Blue buffer size:    " << format.blueBufferSize() << "\n"
        << "Alpha buffer size:   " << format.alphaBufferSize() << "\n"
        << "Swap interval:       " << format.swapInterval() << "\n";
}

} // namespace

SystemInfo &SystemInfo::instance()
{
    // Made at the first call and kept until the program ends, and the cached address with it.
    static SystemInfo info;
    return info;
}

void SystemInfo::logSystemInfo()
{
    char sndfileVersion[128] = "";
    // The library's version belongs to no open file, so the handle is null. The buffer starts
    // empty and prints as nothing if it is not filled.
    sf_command(nullptr, SFC_GET_LIB_VERSION, sndfileVersion, sizeof sndfileVersion);
    CDPI &dpi = CDPI::getInstance();

    QString text;
    QTextStream out(&text);
    out << "System Info:\n"
        << "Running on " << QSysInfo::prettyProductName() << "\n"
        << "Version: " << QSysInfo::productVersion() << "\n"
        << hardwareText() << "Kernel type: " << QSysInfo::kernelType() << " " << QSysInfo::kernelVersion() << "\n"
        << "CPU (build / current): " << QSysInfo::buildCpuArchitecture() << " / " << QSysInfo::currentCpuArchitecture()
        << "\n"
        << "buildAbi: " << QSysInfo::buildAbi() << "\n\n"
        << "libsndfile version: " << sndfileVersion << "\n"
        << "M1: " << macAddress() << "\n"
        << "User: " << qEnvironmentVariable("USER") << "\n"
        << "DpiX: " << dpi.dpiX() << "   DpiY: " << dpi.dpiY() << "\n\n"
        << "Enumerating Screens:\n";
    int number = 0;
    const QList<QScreen *> screens = QGuiApplication::screens();
    for (const QScreen *screen : screens)
        writeScreen(out, ++number, *screen);
    out << "\n";
    out.flush();
    logMessage(text);
}

void SystemInfo::logOpenGLInfo()
{
    QOpenGLContext *const context = QOpenGLContext::currentContext();
    // Null when no context is current on this thread. Without one there are no functions to call,
    // so only a message is logged.
    if (!context) {
        logMessage("no valid GL context available for SystemInfo::logOpenGLInfo");
        return;
    }
    QOpenGLFunctions *const gl = context->functions();
    const auto glText = [gl](GLenum name) {
        // Copies the driver's text; a null result of glGetString becomes an empty string.
        return QString::fromLatin1(reinterpret_cast<const char *>(gl->glGetString(name)));
    };
    // Starts at 0, which is what the log shows if the query fails.
    GLint maxTextureSize = 0;
    gl->glGetIntegerv(GL_MAX_TEXTURE_SIZE, &maxTextureSize);

    QString text;
    QTextStream out(&text);
    out << "*** Context information ***\n"
        << "Vendor: " << glText(GL_VENDOR) << "\n"
        << "Renderer: " << glText(GL_RENDERER) << "\n"
        << "OpenGL version: " << glText(GL_VERSION) << "\n"
        << "GLSL version: " << glText(GL_SHADING_LANGUAGE_VERSION) << "\n"
        << "Max Texture Size: " << maxTextureSize << "\n"
        << "\n*** QSurfaceFormat from context ***\n";
    writeSurfaceFormat(out, context->format());
    out << "\n*** Qt build information ***\n"
        << "Qt OpenGL configuration: "
        << (QOpenGLContext::openGLModuleType() == QOpenGLContext::LibGL ? "Desktop" : "GLES 2") << "\n";
    out.flush();
    logMessage(text);
}

// Scans the network devices until an address is found and keeps that one for later calls. The text
// "no-mac-addr" is not stored, so a call after a failed scan looks again.
QString SystemInfo::macAddress()
{
    if (m_macAddress.isEmpty()) {
        int bestRank = 0;
        const QDir devices("/sys/class/net");
        // The entries are links to folders, which QDir::Dirs includes. They come sorted by name,
        // which decides between devices of equal rank.
        const QStringList names = devices.entryList(QDir::Dirs | QDir::NoDotAndDotDot);
        for (const QString &name : names) {
            const QString device = devices.filePath(name);
            // The flags are hexadecimal text such as "0x1003"; base 0 makes toUInt heed the
            // prefix. Here the lowest bit, IFF_UP, is set, so the device counts. An unreadable
            // file gives 0 and the device is skipped.
            if (!(readSystemFile(device + "/flags").toUInt(nullptr, 0) & IFF_UP))
                continue;
            const bool isWireless = QFile::exists(device + "/wireless");
            const bool isWired = readSystemFile(device + "/type").toInt() == ARPHRD_ETHER;
            // Wireless is tested first, because such devices commonly report the Ethernet type as
            // well.
            const int rank = isWireless ? 3 : isWired ? 2 : 1;
            // Only a higher rank replaces the choice, so the first of equals stays. With eth0,
            // eth1, lo and wlan0 all up, eth0 is taken with 2, eth1 and lo change nothing, and
            // wlan0 wins with 3.
            if (rank > bestRank) {
                bestRank = rank;
                // A device of rank 1, such as the loopback, gives no address; if nothing better is
                // up, the result is "no-mac-addr".
                m_macAddress = rank > 1 ? readSystemFile(device + "/address").toUpper() : QString();
            }
        }
    }
    return m_macAddress.isEmpty() ? QStringLiteral("no-mac-addr") : m_macAddress;
}

bool SystemInfo::runProcessOutput(const QString &program, const QStringList &arguments, QString &output)
{
    QProcess process;
    process.start(program, arguments);
    // After a timeout the return destroys the QProcess, which kills a program that still runs. The
    // exit code is not looked at, so a program that ends with an error code still gives true.
    if (!process.waitForStarted(kProcessTimeoutMs) || !process.waitForFinished(kProcessTimeoutMs))
        return false;
    // Reads up to the first null byte; what the program wrote to standard error is not included.
    output = QString::fromUtf8(process.readAllStandardOutput().constData());
    return true;
}

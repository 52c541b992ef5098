#include "online/MultipartForm.h"

#include <QFile>
#include <QFileInfo>
#include <QHttpMultiPart>

namespace
{
/// A quotation mark or a line break in a file's name would end the header.
QString quoted(QString text)
{
    return '"' + text.remove('\r').remove('\n').replace('\\', "\\\\").replace('"', "\\\"") + '"';
}
} // namespace

QHttpMultiPart *buildMultipartForm(const QMap<QString, QString> &texts, const QMap<QString, QString> &files)
{
    auto *form = new QHttpMultiPart(QHttpMultiPart::FormDataType);
    for (auto field = files.begin(); field != files.end(); ++field) {
        QFile file(field.value());
        if (field.value().isEmpty() || !file.open(QIODevice::ReadOnly))
            continue;
        QHttpPart part;
        part.setHeader(QNetworkRequest::ContentTypeHeader, "application/octet-stream");
        part.setRawHeader("Content-Disposition", QString("form-data; name=%1; filename=%2")
                                                     .arg(quoted(field.key()), quoted(QFileInfo(file).fileName()))
                                                     .toUtf8());
        part.setBody(file.readAll());
        form->append(part);
    }
    for (auto field = texts.begin(); field != texts.end(); ++field) {
        QHttpPart part;
        part.setRawHeader("Content-Disposition", QString("form-data; name=%1").arg(quoted(field.key())).toUtf8());
        part.setBody(field.value().toUtf8());
        form->append(part);
    }
    return form;
}

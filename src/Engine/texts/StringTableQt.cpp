#include "texts/StringTableQt.h"

#include "texts/CatalogueTexts.h"

#include <QRegularExpression>
#include <QStringList>

#include <cstdarg>

namespace
{
/// What each printf conversion of the text takes from the arguments: its length and type, and a "*" for a width or
/// precision that is an argument too.
QStringList printfArguments(const QString &text)
{
    static const QRegularExpression conversion(
        R"(%[-+ #0']*(\*|\d+\$|\d+)?(?:\.(\*|\d*))?(hh|h|ll|l|L|z|j|t)?([diouxXeEfFgGaAcspn%]))");
    QStringList arguments;
    auto match = conversion.globalMatch(text);
    while (match.hasNext()) {
        const QRegularExpressionMatch found = match.next();
        if (found.captured(4) == "%")
            continue;
        QString argument = found.captured(3) + found.captured(4);
        for (int group : {1, 2}) {
            if (found.captured(group).endsWith('*') || found.captured(group).endsWith('$'))
                argument.prepend(found.captured(group));
        }
        arguments << argument;
    }
    return arguments;
}
} // namespace

StringTableQt::StringTableQt()
{
    setInstance(this);
    StringTableQt::reload();
}

StringTableQt::~StringTableQt()
{
    setInstance(nullptr);
}

void StringTableQt::reload()
{
    m_texts.clear();
    m_texts.reserve(Count);
    for (const char *source : kCatalogueTexts) {
        const QString translation = tr(source);
        const QString original = QString::fromUtf8(source);
        // A translation with other conversions would read arguments that are not there.
        m_texts << (printfArguments(translation) == printfArguments(original) ? translation : original);
    }
}

void StringTableQt::formatText(StringID id, std::string *text, ...) const
{
    const QByteArray format = getString(id).toUtf8();
    va_list values;
    va_start(values, text);
    *text = QString::vasprintf(format.constData(), values).toStdString();
    va_end(values);
}

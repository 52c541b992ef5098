#pragma once

#include "texts/StringTable.h"
#include "texts/UserContentTranslator.h"

#include <QObject>
#include <QVector>

/// The live catalogue: texts through the installed translators, user content through a translation file.
/// Registers itself as the instance for as long as it lives.
class StringTableQt : public QObject, public StringTable
{
    Q_OBJECT

public:
    StringTableQt();
    ~StringTableQt() override;

    using StringTable::getString;
    void getString(StringID id, std::string &text) const override;
    std::string translate(const std::string &text) const override;
    void getQString(StringID id, QString &text) const override;
    QString getString(StringID id) const override;
    void reload() override;

    UserContentTranslator &userContentTranslator() { return m_translator; }

protected:
    void formatText(StringID id, std::string *text, ...) const override;

private:
    QVector<QString> m_texts;
    UserContentTranslator m_translator;
};

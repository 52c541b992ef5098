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
    void getString(StringID id, std::string &text) const override { text = getString(id).toStdString(); }
    std::string translate(const std::string &text) const override { return m_translator.translate(text); }
    void getQString(StringID id, QString &text) const override { text = getString(id); }
    QString getString(StringID id) const override { return m_texts.value(id); }
    void reload() override;

    UserContentTranslator &userContentTranslator() { return m_translator; }

protected:
    void formatText(StringID id, std::string *text, ...) const override;

private:
    QVector<QString> m_texts;
    UserContentTranslator m_translator;
};

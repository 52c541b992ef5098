#pragma once

#include <QObject>

/// Names of the inner windows and bars of a document window, in the present interface language.
class WindowTable : public QObject
{
    Q_OBJECT

public:
    static constexpr unsigned kWindowCount = 18;

    /// Empty for an index of kWindowCount or above.
    static QString windowName(unsigned index);
};

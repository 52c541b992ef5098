#pragma once

#include <QObject>

class QUrl;

/// Hands pages and folders to the desktop for all of the program, and tells the user when nothing can show them.
class DesktopOpener final : public QObject
{
    Q_OBJECT

public:
    explicit DesktopOpener(QObject *parent);
    ~DesktopOpener() override;

public slots:
    void open(const QUrl &url);
};

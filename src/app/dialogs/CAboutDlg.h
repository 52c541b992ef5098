#pragma once

#include <QDialog>
#include <QPixmap>

/// Name, version and credits of the program, on a picture.
class CAboutDlg : public QDialog
{
    Q_OBJECT

public:
    explicit CAboutDlg(QWidget *parent = nullptr);

protected:
    void paintEvent(QPaintEvent *event) override;

private:
    QString credits() const;

    QPixmap m_background;
};

#pragma once

#include "colours/CustomUIListener.h"
#include "interfaces/FileSessionManager.h"
#include "schemaeditor/SchemaEditorBase.h"
#include "schemas/AmbitusData.h"

#include <QObject>
#include <QPointer>
#include <QTimer>

#include <memory>

class QPoint;
class TopLevelWidgetContainer;

/// Floats over the staff view while the mouse is there, and chooses the ranges that it shows.
class AmbitusSchemaChooser final
    : public QObject,
      public CustomUIListener,
      public FileSessionManager::MainWindowListener,
      private SchemaEditorBase<Options::AmbitusData, FontStyleComboBox, AmbitusDataSchemaManager>
{
    Q_OBJECT

public:
    AmbitusSchemaChooser();
    ~AmbitusSchemaChooser() override;

    /// At a point of the screen.
    void show(const QPoint &position);
    /// Soon, unless the mouse is over the chooser by then.
    void hideLater();

    /// A dialog that stays above the chooser, or null.
    static void setDialogAbove(QWidget *dialog) { s_dialogAbove = dialog; }

    void onCustomUIChanged() override;
    /// It is shown at the new place when the mouse comes back.
    void mainWindowMoved() override { hide(); }
    void applicationDeactivated() override { hide(); }
    void menuAboutToShow() override { hide(); }

private:
    void hide();
    void applySchema(const Options::AmbitusData &schema) override;
    void notifySchemaChanged() override {}

    static inline QPointer<QWidget> s_dialogAbove;

    std::unique_ptr<TopLevelWidgetContainer> m_container;
    QTimer m_hideTimer;
};

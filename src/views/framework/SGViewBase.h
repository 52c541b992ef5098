#pragma once

class QAction;

/// The commands of a document view, as the main window forwards them. Each runs on the GUI thread while the view is the
/// active one; an update handler sets what its action shows. A view overrides what it offers.
class SGViewBase
{
public:
    virtual ~SGViewBase() = default;

#define VIEW_COMMAND(id, name, word, ...)                                                                              \
    virtual void On##word() {}
#define VIEW_STATE_COMMAND(id, name, word, ...)                                                                        \
    virtual void On##word() {}                                                                                         \
    virtual void OnUpdate##word(QAction *) {}
#include "commands/Commands.def"

    /// Starts or ends a take.
    virtual void OnTransportRecord() {}
};

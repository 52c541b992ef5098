#pragma once

#include <functional>
#include <map>

class DocumentCommands;
class MainWindow;
class QAction;

/// What the commands do, as data: each row binds a command to its action and its state. A command without a row is grey
/// and does nothing. The rows are in src/app/actions, where Actions.h tells how to add one. GUI thread only.
///
/// Actions and states take the MainWindow& or the DocumentCommands& of the active document. The latter are grey while
/// no document is open.
class CommandBindings
{
public:
    using WindowAction = std::function<void(MainWindow &)>;
    using WindowState = std::function<bool(MainWindow &)>;
    using DocumentAction = std::function<void(DocumentCommands &)>;
    using DocumentState = std::function<bool(DocumentCommands &)>;

    /// Without a state the command is always enabled.
    void bind(int commandId, WindowAction action, WindowState enabled = {});
    void bind(int commandId, DocumentAction action, DocumentState enabled = {});
    /// A command that shows a check mark.
    void bindToggle(int commandId, WindowAction action, WindowState checked, WindowState enabled = {});
    void bindToggle(int commandId, DocumentAction action, DocumentState checked, DocumentState enabled = {});
    /// For a bound command whose text or icon changes; runs with every refresh.
    void bindLook(int commandId, std::function<void(MainWindow &, QAction &)> look);

    /// Makes the window's actions run their commands.
    void connectActions(MainWindow &window) const;
    /// Brings the state of all actions up to date.
    void updateActions(MainWindow &window) const;

private:
    /// Tells the user why when it fails.
    void run(int commandId, MainWindow &window) const;
    void refresh(int commandId, MainWindow &window, QAction &action) const;

    struct Binding {
        WindowAction action;
        WindowState enabled;
        WindowState checked; ///< empty for a command without a mark
        std::function<void(MainWindow &, QAction &)> look;
    };

    std::map<int, Binding> m_bindings;
};

/// Fills in the rows of all topics. The window does not know them: src/app/actions, which builds on it, defines this.
void bindCommands(CommandBindings &commands);

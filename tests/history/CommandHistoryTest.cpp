/*
 * Checks the undo history with commands that write each redo, undo and deletion into a journal, so
 * that the order of events can be compared as well as the remaining names. Every test starts with
 * a history limited to three that already holds a, b and c, and with an empty journal. Names to
 * undo are listed newest first, names to redo with the next one first.
 */
#include "history/CommandHistory.h"

#include <QTest>

namespace
{

/// Writes what happens to it into a common journal.
class Step : public Command
{
public:
    Step(QStringList &journal, const QString &name)
        : m_journal(journal)
        , m_name(name)
    {
    }
    ~Step() override { m_journal += "deleted " + m_name; }

    // A failing step returns before Command::execute(), which is what calls redo(), so it leaves
    // no "redo" entry.
    bool execute() override { return !fails && Command::execute(); }
    void redo() override { m_journal += "redo " + m_name; }
    void undo() override { m_journal += "undo " + m_name; }
    QString getName() const override { return m_name; }

    bool fails = false;

private:
    QStringList &m_journal;
    QString m_name;
};

struct OneStep : CommandVisitor {
    bool visit(Command *command) override
    {
        names += command->getName();
        // Ends the walk after the first command, which shows that the history starts with the
        // newest.
        return false;
    }
    QStringList names;
};

} // namespace

class CommandHistoryTest : public QObject
{
    Q_OBJECT

private slots:
    void init()
    {
        m_journal.clear();
        m_history = std::make_unique<CommandHistory>(3);
        for (const char *name : {"a", "b", "c"})
            QVERIFY(m_history->execute(step(name)));
        // Removes the entries of a, b and c, and also the deletions written when the history of
        // the previous test was replaced.
        m_journal.clear();
    }
    void keepsTheNewest();
    void newCommandForgetsWhatCouldBeRedone();
    void failedCommandsLeaveNoTrace();
    void takesOverWhatIsDone();
    void knowsTheWayBackToWhatWasSaved();

private:
    std::unique_ptr<Step> step(const char *name, bool fails = false)
    {
        auto command = std::make_unique<Step>(m_journal, name);
        command->fails = fails;
        return command;
    }

    // Has to be declared before the history: members are destroyed in reverse order, and the steps
    // still write into the journal when they are deleted.
    QStringList m_journal;
    std::unique_ptr<CommandHistory> m_history;
};

void CommandHistoryTest::keepsTheNewest()
{
    m_history->execute(step("d"));
    QCOMPARE(m_history->getUndoNames(), QStringList({"d", "c", "b"}));
    // Room is made before the new command runs, so a is deleted first.
    QCOMPARE(m_journal, QStringList({"deleted a", "redo d"}));
    OneStep visitor;
    m_history->accept(visitor);
    QCOMPARE(visitor.names, QStringList("d"));

    m_history->limit = 0; // the command that runs always stays
    m_history->execute(step("e"));
    QCOMPARE(m_history->getUndoNames(), QStringList("e"));
}

void CommandHistoryTest::newCommandForgetsWhatCouldBeRedone()
{
    m_history->undo();
    m_history->undo();
    QCOMPARE(m_history->getRedoNames(), QStringList({"b", "c"}));
    m_history->redo();
    m_history->undo();
    m_history->execute(step("d"));
    // The commands that could be redone are deleted, in the order of their redo, before the new
    // one runs.
    QCOMPARE(m_journal, QStringList({"undo c", "undo b", "redo b", "undo b", "deleted b", "deleted c", "redo d"}));
    QVERIFY(!m_history->canRedo());
    // With nothing to redo, this must change nothing.
    m_history->redo();
    QCOMPARE(m_history->getUndoNames(), QStringList({"d", "a"}));
}

void CommandHistoryTest::failedCommandsLeaveNoTrace()
{
    QVERIFY(!m_history->execute(step("d", true)));
    // The oldest command, a, gives way even though d then fails.
    QCOMPARE(m_history->getUndoNames(), QStringList({"c", "b"}));

    auto unsteady = step("e");
    // The history takes ownership, so this pointer is usable only while it keeps the command, here
    // up to the failing redo.
    Step *command = unsteady.get();
    m_history->execute(std::move(unsteady));
    m_history->undo();
    command->fails = true;
    m_history->redo();
    QVERIFY(!m_history->canRedo());
    QCOMPARE(m_history->getUndoNames(), QStringList({"c", "b"}));
}

void CommandHistoryTest::takesOverWhatIsDone()
{
    // With true, the command counts as already done: it is not run, but can be undone.
    m_history->execute(step("d"), true);
    QVERIFY(!m_journal.contains("redo d"));
    m_history->undo();
    QVERIFY(m_journal.contains("undo d"));
    QCOMPARE(CommandHistory::commandTypeName(*step("x")), QStringLiteral("Step"));
}

void CommandHistoryTest::knowsTheWayBackToWhatWasSaved()
{
    m_history->markSaved();
    m_history->execute(step("d"));
    QVERIFY(!m_history->isAtSaved());
    m_history->undo();
    QVERIFY(m_history->isAtSaved());
    m_history->undo();
    QVERIFY(!m_history->isAtSaved());
    m_history->redo();
    QVERIFY(m_history->isAtSaved());
    // Behind a new command, the place is as far away, but another one.
    m_history->undo();
    // Now b and e are done, as many as b and c when saved, yet c is gone.
    m_history->execute(step("e"));
    QVERIFY(!m_history->isAtSaved());

    m_history->markSaved();
    m_history->execute(step("harmless"));
    // Applies to the newest command, so it follows execute().
    m_history->markHarmless();
    QVERIFY(m_history->isAtSaved());
    // The limit drops b here, and the saved place after e must still be found.
    m_history->execute(step("f"));
    QVERIFY(!m_history->isAtSaved());
    m_history->undo();
    QVERIFY(m_history->isAtSaved() && m_history->isNewestHarmless());
    m_history->undo();
    QVERIFY(m_history->isAtSaved() && !m_history->isNewestHarmless());
    m_history->execute(step("g"));
    QVERIFY(!m_history->isAtSaved());
}

// Commands need no window, so the test runs without a GUI application.
QTEST_GUILESS_MAIN(CommandHistoryTest)
#include "CommandHistoryTest.moc"

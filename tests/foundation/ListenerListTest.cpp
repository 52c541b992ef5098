// Listeners that add, remove and delete each other while they are told.

#include "foundation/ListenerList.h"

#include <QtTest>

#include <functional>
#include <memory>

namespace
{
// Joins the list when built and leaves it when destroyed, so deleting one during a call is a
// removal too. The list has to outlive its listeners, which is why the tests declare it before
// them.
struct Listener {
    Listener(ListenerList<Listener> &owner, QString &target, char letter)
        : list(owner)
        , log(target)
        , name(letter)
    {
        list.add(this);
    }
    ~Listener() { list.remove(this); }
    void told(int depth)
    {
        // Logged before the reaction runs, so whatever a nested call adds comes after this entry.
        log += QLatin1Char(name) + QString::number(depth);
        // It may delete this object, and the function with it.
        if (const std::function<void(int)> copy = reaction)
            copy(depth);
    }

    ListenerList<Listener> &list;
    QString &log;
    char name;
    std::function<void(int)> reaction;
};
} // namespace

class ListenerListTest : public QObject
{
    Q_OBJECT

private slots:
    void tellsEachOnceInOrder();
    void changesDuringNestedCalls();
    void endsWithItsOwner();
};

void ListenerListTest::tellsEachOnceInOrder()
{
    ListenerList<Listener> list;
    QString log;
    Listener a(list, log, 'a'), b(list, log, 'b'), c(list, log, 'c');
    // Neither a second add nor a second removal has an effect: a is told once, at its old place.
    list.add(&a);
    list.remove(&b);
    list.remove(&b);
    list.call(&Listener::told, 0);
    QCOMPARE(log, QString("a0c0"));
    QVERIFY(list.contains(&a) && !list.contains(&b) && !list.empty());
    // The destructors of a, b and c still call remove() on the emptied list after this.
    list.clear();
    QVERIFY(list.empty());
}

void ListenerListTest::changesDuringNestedCalls()
{
    ListenerList<Listener> list;
    QString log;
    auto a = std::make_unique<Listener>(list, log, 'a');
    auto b = std::make_unique<Listener>(list, log, 'b');
    auto c = std::make_unique<Listener>(list, log, 'c');
    auto d = std::make_unique<Listener>(list, log, 'd');
    std::unique_ptr<Listener> e;
    // Starts the inner call at depth 0 alone; otherwise a would call itself without end.
    a->reaction = [&](int depth) {
        if (depth == 0)
            list.call(&Listener::told, 1);
    };
    // Inside the inner call: the next one goes, this one goes, a new one comes, one leaves and comes again.
    b->reaction = [&](int) {
        c.reset();
        e = std::make_unique<Listener>(list, log, 'e');
        list.remove(d.get());
        list.add(d.get());
        b.reset();
    };
    list.call(&Listener::told, 0);
    // After b1 both calls find nobody left to tell: b and c are gone, and e and d joined after the
    // calls had begun. d counts as new although it was on the list before.
    QCOMPARE(log, QString("a0a1b1"));
    log.clear();
    a->reaction = nullptr;
    list.call(&Listener::told, 0);
    // e stands before d because d was added again after e was created.
    QCOMPARE(log, QString("a0e0d0"));
}

void ListenerListTest::endsWithItsOwner()
{
    struct Plain {
        std::function<void()> reaction;
        int calls = 0;
    };
    auto list = std::make_unique<ListenerList<Plain>>();
    Plain first, second;
    // Destroys the list while its call() is still running, so call() must not touch its members
    // afterwards or go on to second.
    first.reaction = [&list] { list.reset(); };
    list->add(&first);
    list->add(&second);
    list->call([](Plain &listener) {
        ++listener.calls;
        if (listener.reaction)
            listener.reaction();
    });
    QVERIFY(!list);
    QCOMPARE(first.calls, 1);
    QCOMPARE(second.calls, 0);
}

QTEST_APPLESS_MAIN(ListenerListTest)
#include "ListenerListTest.moc"

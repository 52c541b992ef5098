/// Tells the thread sanitizer about Qt's mutexes, which it does not see: the Qt libraries are not built for it.
/// Without this it reports races between threads that Qt locks keep apart. What a call carries that is posted to
/// another thread may still be reported: the lock of Qt's event queue is inlined.
///
///     g++ -shared -fPIC tests/support/QtMutexForTsan.cpp -o qtmutex.so -ldl
///     TSAN_OPTIONS=ignore_noninstrumented_modules=1 LD_PRELOAD=./qtmutex.so ./SomeTest

#include <dlfcn.h>

namespace
{
template <typename Function>
Function original(const char *symbol)
{
    return reinterpret_cast<Function>(dlsym(RTLD_NEXT, symbol));
}
} // namespace

extern "C" {
// Weak, since the servers that a test starts load this file too, without the sanitizer.
__attribute__((weak)) void __tsan_acquire(void *address);
__attribute__((weak)) void __tsan_release(void *address);

/// QMutex::lock()
void _ZN6QMutex4lockEv(void *mutex)
{
    static const auto lock = original<void (*)(void *)>("_ZN6QMutex4lockEv");
    lock(mutex);
    __tsan_acquire(mutex);
}

/// QMutex::tryLock(int)
bool _ZN6QMutex7tryLockEi(void *mutex, int timeout)
{
    static const auto tryLock = original<bool (*)(void *, int)>("_ZN6QMutex7tryLockEi");
    const bool locked = tryLock(mutex, timeout);
    if (locked)
        __tsan_acquire(mutex);
    return locked;
}

/// QMutex::unlock()
void _ZN6QMutex6unlockEv(void *mutex)
{
    static const auto unlock = original<void (*)(void *)>("_ZN6QMutex6unlockEv");
    __tsan_release(mutex);
    unlock(mutex);
}

/// QBasicMutex::lockInternal(), behind the inlined fast path
void _ZN11QBasicMutex12lockInternalEv(void *mutex)
{
    static const auto lock = original<void (*)(void *)>("_ZN11QBasicMutex12lockInternalEv");
    lock(mutex);
    __tsan_acquire(mutex);
}

/// QBasicMutex::unlockInternal()
void _ZN11QBasicMutex14unlockInternalEv(void *mutex)
{
    static const auto unlock = original<void (*)(void *)>("_ZN11QBasicMutex14unlockInternalEv");
    __tsan_release(mutex);
    unlock(mutex);
}
}

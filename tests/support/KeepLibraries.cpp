/// Libraries stay loaded until the process ends: the leak sanitizer knows the names of no others, which leaks.supp
/// needs.
extern "C" int dlclose(void *)
{
    return 0;
}

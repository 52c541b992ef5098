#pragma once

/// Something that advances in steps of a timer. GUI thread only.
class Tickable
{
public:
    virtual ~Tickable() = default;
    /// One step; answers whether more steps are wanted.
    virtual bool tick() = 0;
};

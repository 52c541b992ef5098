#pragma once

/// The commands of a document view, as its session hands them out.
class SGViewBase
{
public:
    virtual ~SGViewBase() = default;

    /// Starts or ends a take.
    virtual void OnTransportRecord() = 0;
};

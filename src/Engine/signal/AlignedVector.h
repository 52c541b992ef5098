/*
 * Lets `AlignedVector` start its elements at an address divisible by 64, through an allocator
 * without state.
 */
#pragma once

#include <cstddef>
#include <limits>
#include <new>
#include <stdexcept>
#include <vector>

/// Storage on cache-line borders, where the FFT and the vector loops run fastest.
template <typename T>
class AlignedAllocator
{
public:
    using value_type = T;
    static constexpr std::align_val_t kAlignment{64};

    AlignedAllocator() = default;
    template <typename Other>
    AlignedAllocator(const AlignedAllocator<Other> &) noexcept
    {
    }

    T *allocate(std::size_t count)
    {
        // Without this check the product below could wrap and yield a block that is too small.
        // With 4-byte elements and a 64-bit size_t, counts from 2^62 on throw.
        if (count > std::numeric_limits<std::size_t>::max() / sizeof(T))
            throw std::length_error("AlignedAllocator: integer overflow");
        return static_cast<T *>(::operator new(count * sizeof(T), kAlignment));
    }
    // Memory from the aligned new must go back through delete with the same alignment.
    void deallocate(T *memory, std::size_t) noexcept { ::operator delete(memory, kAlignment); }

    // Any instance may free what another allocated, so vectors can hand over their storage when
    // moved or swapped.
    friend bool operator==(const AlignedAllocator &, const AlignedAllocator &) { return true; }
    friend bool operator!=(const AlignedAllocator &, const AlignedAllocator &) { return false; }
};

template <typename T>
using AlignedVector = std::vector<T, AlignedAllocator<T>>;

/*
 * Packs and unpacks strings in memory with zlib. Both functions set up a stream, give run a step
 * that calls deflate or inflate, and free the stream whatever the outcome.
 */
#include "foundation/Compression.h"

#include <algorithm>
#include <limits>

#include <zlib.h>

namespace
{

constexpr std::size_t kChunk = 32768;

/// Runs one of zlib's two engines until it stops asking for more. Input beyond 4 GiB is fed in pieces.
template <typename Step>
bool run(z_stream &stream, const std::string &input, std::string &output, Step step)
{
    constexpr std::size_t kMaxInput = std::numeric_limits<uInt>::max();
    // Input and output must be different strings, as this would empty the input.
    output.clear();
    std::size_t fed = 0;
    int result = Z_OK;
    while (result == Z_OK) {
        // 5 GiB go in as 4294967295 bytes and then 1073741825.
        if (stream.avail_in == 0 && fed < input.size()) {
            stream.next_in = reinterpret_cast<Bytef *>(const_cast<char *>(input.data() + fed));
            stream.avail_in = uInt(std::min(kMaxInput, input.size() - fed));
            fed += stream.avail_in;
        }
        unsigned char buffer[kChunk];
        stream.next_out = buffer;
        stream.avail_out = kChunk;
        // The step learns when the whole input has been handed over, which is deflate's cue to
        // finish. On a stream that was cut off inflate can't go on and returns Z_BUF_ERROR, which
        // ends the loop.
        result = step(&stream, fed == input.size());
        output.append(reinterpret_cast<const char *>(buffer), kChunk - stream.avail_out);
    }
    return result == Z_STREAM_END;
}

} // namespace

bool compressString(const std::string &input, std::string &output)
{
    z_stream stream{};
    if (deflateInit(&stream, Z_BEST_COMPRESSION) != Z_OK)
        return false;
    const bool done =
        run(stream, input, output, [](z_stream *s, bool last) { return deflate(s, last ? Z_FINISH : Z_NO_FLUSH); });
    deflateEnd(&stream);
    return done;
}

bool uncompressString(const std::string &input, std::string &output)
{
    z_stream stream{};
    if (inflateInit(&stream) != Z_OK)
        return false;
    const bool done = run(stream, input, output, [](z_stream *s, bool) { return inflate(s, Z_NO_FLUSH); });
    inflateEnd(&stream);
    return done;
}

/*
 * Finds how long a sound lasts from its headers, without decoding the audio. Read picks the parser
 * by the first 64 bytes, and both parsers then jump through the stream by Position and Length, so
 * it must be seekable. Unknown or incomplete content throws InvalidDataException.
 */
using System.Buffers.Binary;

namespace Diorama.Sounds;

internal static class SoundLength
{
    private const byte LastPage = 4;

    // The maximum size of an Ogg page.
    private const int LongestPage = 0x10000;

    public static (double Seconds, bool IsVorbis) Read(Stream file)
    {
        Span<byte> start = stackalloc byte[64];
        start = start[..file.ReadAtLeast(start, start.Length, throwOnEndOfStream: false)];
        if (start.StartsWith("RIFF"u8))
            return (ReadWav(file), false);
        if (SoundSamples.IsVorbis(start))
            return (ReadOgg(start, file), true);
        throw new InvalidDataException("It is no WAV or Ogg sound.");
    }

    private static double ReadWav(Stream file)
    {
        Span<byte> head = stackalloc byte[24];
        var bytesPerSecond = 0;
        for (long at = 12; at + 8 <= file.Length;)
        {
            file.Position = at;
            file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);
            var size = BinaryPrimitives.ReadInt32LittleEndian(head[4..]);
            // A chunk that reaches past the end of the file, or whose size reads as negative, ends
            // the search.
            if (size < 0 || at + 8 + size > file.Length)
                break;
            if (head.StartsWith("fmt "u8))
                bytesPerSecond = BinaryPrimitives.ReadInt32LittleEndian(head[16..]);
            if (head.StartsWith("data"u8) && bytesPerSecond > 0)
                return (double)size / bytesPerSecond;
            // Chunks are padded to an even size: one at 12 with 17 bytes puts the next at 12 + 8 +
            // 17 + 1 = 38.
            at += 8 + size + size % 2;
        }
        throw new InvalidDataException("The WAV sound is cut off.");
    }

    // The last page contains the number of samples, the first one the sample rate.
    private static double ReadOgg(ReadOnlySpan<byte> start, Stream file)
    {
        var end = new byte[Math.Min(LongestPage, file.Length)];
        file.Position = file.Length - end.Length;
        file.ReadExactly(end);
        var first = start.IndexOf("\u0001vorbis"u8);
        var last = end.AsSpan().LastIndexOf("OggS"u8);
        // The rate follows the 7-byte marker, a 4-byte version and a 1-byte channel count, so it
        // fills bytes 12 to 15. In the page, byte 5 holds the flags and bytes 6 to 13 the sample
        // count.
        if (first < 0 || first + 16 > start.Length || last < 0 || last + 14 > end.Length || (end[last + 5] & LastPage) == 0)
            throw new InvalidDataException("The Ogg sound is cut off.");
        var rate = BinaryPrimitives.ReadInt32LittleEndian(start[(first + 12)..]);
        return (double)BinaryPrimitives.ReadInt64LittleEndian(end.AsSpan(last + 6)) / rate;
    }
}

/*
 * Reads the size of a PNG or JPG picture from a few bytes, without decoding it. Read checks the
 * start and the end of the file, then takes the size from the PNG header or lets ReadJpg search
 * for it. The stream must be seekable, since TryRead jumps to each position.
 */
using System.Buffers.Binary;

namespace Diorama.Content;

internal static class PictureSize
{
    private static ReadOnlySpan<byte> PngStart => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];
    private static ReadOnlySpan<byte> JpgStart => [0xFF, 0xD8];
    private static ReadOnlySpan<byte> JpgEnd => [0xFF, 0xD9];

    public static (int Width, int Height) Read(Stream file)
    {
        // Reaches just to the end of the PNG size: width at 16, height at 20.
        Span<byte> start = stackalloc byte[24];
        // A PNG ends with "IEND" and a checksum of four bytes. A file shorter than 24 bytes fails
        // at the start already, so the position of the end can't become negative.
        Span<byte> end = stackalloc byte[8];
        // The end is read, too, to find files that were cut off.
        if (TryRead(file, 0, start) && TryRead(file, file.Length - end.Length, end))
        {
            if (start.StartsWith(PngStart) && end.StartsWith("IEND"u8))
                return (BinaryPrimitives.ReadInt32BigEndian(start[16..]), BinaryPrimitives.ReadInt32BigEndian(start[20..]));
            if (start.StartsWith(JpgStart) && end.EndsWith(JpgEnd))
                return ReadJpg(file);
        }
        throw new InvalidDataException("It is no whole PNG or JPG picture.");
    }

    private static (int Width, int Height) ReadJpg(Stream file)
    {
        Span<byte> part = stackalloc byte[9];
        // Steps from segment to segment. The stored length counts itself but not the two marker
        // bytes: a segment at 2 with length 16 is followed by one at 20.
        for (var at = 2L; TryRead(file, at, part) && part[0] == 0xFF; at += 2 + BinaryPrimitives.ReadUInt16BigEndian(part[2..]))
        {
            var isFrame = part[1] is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC); // the others are tables or reserved
            // The height comes before the width, after marker, length and one byte of precision.
            if (isFrame)
                return (BinaryPrimitives.ReadUInt16BigEndian(part[7..]), BinaryPrimitives.ReadUInt16BigEndian(part[5..]));
        }
        throw new InvalidDataException("The JPG picture has no frame.");
    }

    private static bool TryRead(Stream file, long at, Span<byte> bytes)
    {
        file.Position = at;
        return file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == bytes.Length;
    }
}

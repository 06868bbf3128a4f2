using System.Buffers.Binary;

namespace Diorama.Content;

/// <summary>Reads the size of a PNG or JPG file without decoding it.</summary>
internal static class PictureSize
{
    private static ReadOnlySpan<byte> PngStart => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];
    private static ReadOnlySpan<byte> JpgStart => [0xFF, 0xD8];
    private static ReadOnlySpan<byte> JpgEnd => [0xFF, 0xD9];

    /// <exception cref="InvalidDataException">It is no picture, or its end is missing.</exception>
    public static (int Width, int Height) Read(ReadOnlySpan<byte> file)
    {
        if (file.StartsWith(PngStart) && file.Length > 45 && file[^8..^4].SequenceEqual("IEND"u8))
            return (BinaryPrimitives.ReadInt32BigEndian(file[16..]), BinaryPrimitives.ReadInt32BigEndian(file[20..]));
        if (file.StartsWith(JpgStart) && file.EndsWith(JpgEnd))
            return ReadJpg(file);
        throw new InvalidDataException("It is no whole PNG or JPG picture.");
    }

    private static (int Width, int Height) ReadJpg(ReadOnlySpan<byte> file)
    {
        for (var at = 2; at + 9 < file.Length && file[at] == 0xFF; at += 2 + BinaryPrimitives.ReadUInt16BigEndian(file[(at + 2)..]))
        {
            var isFrame = file[at + 1] is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC);
            if (isFrame)
                return (BinaryPrimitives.ReadUInt16BigEndian(file[(at + 7)..]), BinaryPrimitives.ReadUInt16BigEndian(file[(at + 5)..]));
        }
        throw new InvalidDataException("The JPG picture has no frame.");
    }
}

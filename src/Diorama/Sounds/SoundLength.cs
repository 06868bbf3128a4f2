using System.Buffers.Binary;

namespace Diorama.Sounds;

/// <summary>Reads how long a WAV or Ogg Vorbis file plays, without decoding it.</summary>
internal static class SoundLength
{
    private const byte LastPage = 4;

    /// <exception cref="InvalidDataException">It is no such file, or its end is missing.</exception>
    public static double Read(ReadOnlySpan<byte> file)
    {
        if (file.StartsWith("RIFF"u8))
            return ReadWav(file);
        if (SoundSamples.IsVorbis(file))
            return ReadOgg(file);
        throw new InvalidDataException("It is no WAV or Ogg sound.");
    }

    private static double ReadWav(ReadOnlySpan<byte> file)
    {
        var bytesPerSecond = 0;
        for (var at = 12; at + 8 <= file.Length;)
        {
            var kind = file.Slice(at, 4);
            var size = BinaryPrimitives.ReadInt32LittleEndian(file[(at + 4)..]);
            if (size < 0 || at + 8 + size > file.Length)
                break;
            if (kind.SequenceEqual("fmt "u8))
                bytesPerSecond = BinaryPrimitives.ReadInt32LittleEndian(file[(at + 16)..]);
            if (kind.SequenceEqual("data"u8) && bytesPerSecond > 0)
                return (double)size / bytesPerSecond;
            at += 8 + size + size % 2;
        }
        throw new InvalidDataException("The WAV sound is cut off.");
    }

    /// <summary>The last page knows the number of samples, the first one their rate.</summary>
    private static double ReadOgg(ReadOnlySpan<byte> file)
    {
        var start = file.IndexOf("\u0001vorbis"u8);
        var last = file.LastIndexOf("OggS"u8);
        if (start < 0 || start + 16 > file.Length || last + 14 > file.Length || (file[last + 5] & LastPage) == 0)
            throw new InvalidDataException("The Ogg sound is cut off.");
        var rate = BinaryPrimitives.ReadInt32LittleEndian(file[(start + 12)..]);
        return (double)BinaryPrimitives.ReadInt64LittleEndian(file[(last + 6)..]) / rate;
    }
}

/*
 * Builds a WAV file in memory: a 44-byte header, then the samples.
 */
namespace Testing;

public static class WavFile
{
    /// <summary>A mono 16-bit file with constant samples; level 0 is silence.</summary>
    public static byte[] Tone(double seconds, short level = 0, int rate = 44100)
    {
        // The cast drops a partial sample before doubling, so size stays even: 0.5 seconds at
        // 44100 give 22050 samples, 44100 bytes.
        var size = (int)(seconds * rate) * 2;
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write("RIFF"u8);
        // 36 header bytes follow this field.
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(rate);
        writer.Write(rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);
        for (var i = 0; i < size / 2; i++)
            writer.Write(level);
        return stream.ToArray();
    }
}

/*
 * Decodes a whole WAV or Ogg file in memory through raylib, and converts it to 16-bit stereo at
 * one common rate, so that the mixer needn't convert anything.
 */
using Raylib_cs;

namespace Diorama.Sounds;

internal static class SoundSamples
{
    public const int Rate = 44100; // samples a second

    static SoundSamples() => Raylib.SetTraceLogLevel(TraceLogLevel.Warning);

    public static bool IsVorbis(ReadOnlySpan<byte> file) => file.StartsWith("OggS"u8);

    // Returns stereo samples, left and right alternating. Works on any thread and without a sound device.
    public static short[] Decode(Func<Stream> open)
    {
        using var stream = open();
        var file = new byte[stream.Length];
        stream.ReadExactly(file);
        return Decode(file);
    }

    public static unsafe short[] Decode(byte[] file)
    {
        // raylib picks its decoder by this ending. UTF-8 literals are followed by a zero byte, as
        // a C string needs.
        var kind = IsVorbis(file) ? ".ogg"u8 : ".wav"u8;
        fixed (byte* data = file, ending = kind)
        {
            var wave = Raylib.LoadWaveFromMemory((sbyte*)ending, data, file.Length);
            if (wave.Data == null)
                throw new InvalidDataException("The sound cannot be decoded.");
            Raylib.WaveFormat(&wave, Rate, 16, 2);
            // One second gives 44100 * 2 = 88200 values. They must be copied before UnloadWave
            // frees the native memory.
            var samples = new ReadOnlySpan<short>(wave.Data, (int)wave.SampleCount * 2).ToArray();
            Raylib.UnloadWave(wave);
            return samples;
        }
    }
}

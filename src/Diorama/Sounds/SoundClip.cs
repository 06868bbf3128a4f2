using Diorama.Content;

namespace Diorama.Sounds;

/// <summary>A sound to be played any number of times at once. Its samples are decoded when they are needed, and again after <see cref="Assets.Trim"/>.</summary>
public sealed class SoundClip : IHeavy
{
    private readonly Func<short[]> _decode;
    private readonly Lock _decoding = new();
    private volatile short[]? _samples;

    internal SoundClip(string name, double seconds, Func<short[]> decode)
    {
        Name = name;
        Length = (float)seconds;
        Frames = seconds * SoundSamples.Rate;
        _decode = decode;
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    internal double Frames { get; }

    /// <summary>Null while they are not decoded.</summary>
    internal short[]? Samples => _samples;

    /// <summary><see cref="Clock.AlwaysNow"/> when it was last heard.</summary>
    internal double UsedAt { get; set; }

    /// <summary>Decodes the samples, on any thread but the main one.</summary>
    internal void Prepare()
    {
        lock (_decoding)
            _samples ??= _decode();
    }

    /// <summary>Decodes beside the main thread. Voices wait for it; what can't be decoded stays silent.</summary>
    internal void PrepareSoon() => Task.Run(() =>
    {
        try
        {
            Prepare();
        }
        catch (Exception error)
        {
            Log.Error($"The sound '{Name}' is damaged: {error.Message}");
            _samples = [];
        }
    });

    void IHeavy.Trim(double usedBefore)
    {
        if (UsedAt < usedBefore)
            _samples = null;
    }
}

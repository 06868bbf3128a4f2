using Diorama.Content;
using Diorama.Tools;

namespace Diorama.Sounds;

/// <summary>A sound that can be played several times at once. It is decoded when needed, and again after <see cref="Assets.Trim"/>.</summary>
public sealed class SoundClip : IHeavy, ILoaded
{
    // In seconds. Longer sounds count as music.
    private const float LongestEffect = 10;

    // In seconds. Shorter sounds respond to taps, so they are decoded in advance.
    private const float LongestAnswer = 0.6f;

    private readonly Func<Stream> _open; // works on any thread
    private readonly Lock _decoding = new();
    private volatile short[]? _samples;

    internal SoundClip(string name, Func<Stream> open)
    {
        _open = open;
        using var file = open();
        (var seconds, IsMusic) = SoundLength.Read(file);
        Name = name;
        Length = (float)seconds;
        Frames = seconds * SoundSamples.Rate;
        IsMusic &= Length > LongestEffect;
    }

    public string Name { get; }
    public float Length { get; } // seconds

    internal double Frames { get; }
    internal bool IsMusic { get; } // decoded while playing, so there are no samples
    internal bool IsAnswer => Length <= LongestAnswer;
    internal short[]? Samples => _samples; // null until decoded
    internal double UsedAt { get; set; } // in Clock.AlwaysNow

    internal MusicStream OpenStream() => new(Name, _open);

    // Slow: on the main thread, use PrepareSoon.
    internal void Prepare()
    {
        lock (_decoding)
            _samples ??= SoundSamples.Decode(_open);
    }

    // Voices wait for it; damaged sounds stay silent.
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

    LoadedObject ILoaded.Describe() => new(LoadedKind.Sound, Name, nameof(SoundClip), (_samples?.Length ?? 0) * 2L);

    void IHeavy.Trim(double usedBefore)
    {
        if (UsedAt < usedBefore)
            _samples = null;
    }
}

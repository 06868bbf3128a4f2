using Diorama.Content;
using Diorama.Tools;
using Diorama.Tools.Figures;

namespace Diorama.Sounds;

/// <summary>A sound that can be played several times at once. It is decoded when needed, and again after <see cref="Assets.Trim"/>.</summary>
public sealed class SoundClip : IHeavy, ILoaded
{
    // In seconds. Longer sounds count as music.
    private const float LongestEffect = 10;

    // In seconds. Shorter sounds respond to taps, so they are decoded in advance.
    private const float LongestAnswer = 0.6f;

    private readonly Func<Stream> _open;
    private readonly Lock _decoding = new();
    private volatile short[]? _samples;

    /// <param name="open">Opens the file, on any thread.</param>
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

    /// <summary>In seconds.</summary>
    public float Length { get; }

    internal double Frames { get; }

    /// <summary>Whether it is decoded while playing, by a <see cref="MusicStream"/>. Then <see cref="Samples"/> is always null.</summary>
    internal bool IsMusic { get; }

    internal bool IsAnswer => Length <= LongestAnswer;

    /// <summary>Null until it has been decoded.</summary>
    internal short[]? Samples => _samples;

    /// <summary>When it was last played (<see cref="Clock.AlwaysNow"/>).</summary>
    internal double UsedAt { get; set; }

    internal MusicStream OpenStream() => new(Name, _open);

    /// <summary>Decodes the samples. Slow, so don't call it on the main thread.</summary>
    internal void Prepare()
    {
        lock (_decoding)
            _samples ??= SoundSamples.Decode(_open);
    }

    /// <summary>Decodes in the background. Voices wait for it; damaged sounds stay silent.</summary>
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

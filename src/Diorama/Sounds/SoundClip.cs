using Diorama.Content;
using Diorama.Tools;
using Diorama.Tools.Figures;

namespace Diorama.Sounds;

/// <summary>A sound to be played any number of times at once. Its samples are decoded when they are needed, and again after <see cref="Assets.Trim"/>.</summary>
public sealed class SoundClip : IHeavy, ILoaded
{
    /// <summary>Seconds. Longer ones are music.</summary>
    private const float LongestEffect = 10;

    /// <summary>Seconds. Shorter ones answer a tap, so they are decoded before anybody asks for them.</summary>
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

    /// <summary>Seconds.</summary>
    public float Length { get; }

    internal double Frames { get; }

    /// <summary>Whether it is decoded while it plays, by a <see cref="MusicStream"/>. It never has samples of its own.</summary>
    internal bool IsMusic { get; }

    internal bool IsAnswer => Length <= LongestAnswer;

    /// <summary>Null while they are not decoded.</summary>
    internal short[]? Samples => _samples;

    /// <summary><see cref="Clock.AlwaysNow"/> when it was last heard.</summary>
    internal double UsedAt { get; set; }

    internal MusicStream OpenStream() => new(Name, _open);

    /// <summary>Decodes the samples, on any thread but the main one.</summary>
    internal void Prepare()
    {
        lock (_decoding)
            _samples ??= SoundSamples.Decode(_open);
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

    LoadedObject ILoaded.Describe() => new(LoadedKind.Sound, Name, nameof(SoundClip), (_samples?.Length ?? 0) * 2L);

    void IHeavy.Trim(double usedBefore)
    {
        if (UsedAt < usedBefore)
            _samples = null;
    }
}

using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Sounds;

/// <summary>Mixes all voices. Without a sound device they run silently and end at the right time.</summary>
internal sealed class Mixer : IDisposable
{
    private const int MaxHeard = 48; // the quietest voices beyond these are muted

    // Seconds without a request after which the sound device counts as missing.
    private const double MaxPause = 0.3;

    // Seconds between two attempts to open a missing sound device. They become rarer, since libpulse keeps a file handle after each.
    private const double FirstRetry = 10, SlowestRetry = 600;

    // Louder samples are compressed softly instead of clipped.
    private const float Knee = 0.7f;

    private static readonly Comparison<Voice> LoudestFirst = static (a, b) => b.Volume.CompareTo(a.Volume);

    private readonly Lock _gate = new();
    private readonly List<Voice> _voices = [];
    private readonly List<Voice> _ended = [];
    private readonly List<Voice> _fading = [];
    private readonly List<Voice> _byVolume = [];
    private readonly Speaker? _speaker;
    private double _unasked = double.MaxValue;
    private double _retryDelay = FirstRetry;
    private double _retryAt = FirstRetry;

    public Mixer(AppOptions options) => _speaker = options.Host == HostKind.Desktop ? new Speaker(this) : null;

    public float Volume { get; set; } = 1;

    public Node? Listener { get; set; }

    public Voice Play(SoundClip? clip, float volume, bool loops, float from)
    {
        var voice = new Voice(_gate, clip) { Volume = volume, Loops = loops, Time = from, GoesOn = App.IsSuspended };
        if (clip != null)
            clip.UsedAt = Clock.AlwaysNow; // otherwise Trim could free the samples before the first frame of the voice
        if (_speaker != null && clip is { Samples: null, IsMusic: false })
            clip.PrepareSoon();
        lock (_gate)
            _voices.Add(voice);
        return voice;
    }

    public void Locate(Voice voice)
    {
        var ear = Ear;
        lock (_gate)
            voice.Locate(ear?.Position ?? Vector3.Zero, ear?.Rotation ?? Quaternion.Identity);
    }

    public void StopAll() => _voices.ForEach(static voice => voice.Stop());

    public void Deliver()
    {
        LookForDevice();
        lock (_gate)
        {
            var isSuspended = App.IsSuspended;
            _unasked += Math.Min(Session.Current.Time.AlwaysDelta, MaxPause); // a single long frame doesn't mean that the device is missing
            foreach (var voice in _voices)
            {
                voice.GoesOn &= isSuspended;
                voice.IsHeld = isSuspended && !voice.GoesOn && voice.Clip?.IsAnswer != true;
                if (voice.Source != null)
                    Locate(voice);
                Follow(voice);
            }
            _voices.RemoveAll(static voice => voice.IsOver);
        }
        foreach (var voice in _ended)
            voice.TellEnd();
        _ended.Clear();
    }

    // Called on the sound device's own thread. Left and right samples alternate.
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (_gate)
        {
            _unasked = 0;
            foreach (var voice in _fading)
            {
                voice.Mix(output, 0);
                voice.Close();
            }
            _fading.Clear();
            _byVolume.AddRange(_voices);
            if (_byVolume.Count > MaxHeard)
                _byVolume.Sort(LoudestFirst);
            for (var i = 0; i < _byVolume.Count; i++)
                _byVolume[i].Mix(output, i < MaxHeard ? Volume : 0);
            _byVolume.Clear();
        }
        foreach (ref var sample in output)
            sample = Bend(sample);
    }

    public void Record(Span<float> output)
    {
        foreach (var voice in _voices)
            voice.Prepare();
        Mix(output);
    }

    public void Dispose() => _speaker?.Dispose();

    private Node? Ear => Listener.OrNull() ?? (Session.Current.Scenery.Cameras is [var first, ..] ? first.Node : null);

    private static float Bend(float sample)
    {
        var over = MathF.Abs(sample) - Knee;
        return over <= 0 ? sample : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh(over / (1 - Knee)), sample);
    }

    private void LookForDevice()
    {
        if (_unasked <= MaxPause)
            (_retryDelay, _retryAt) = (FirstRetry, Clock.AlwaysNow + FirstRetry);
        else if (Clock.AlwaysNow >= _retryAt)
        {
            _retryDelay = Math.Min(_retryDelay * 2, SlowestRetry);
            _retryAt = Clock.AlwaysNow + _retryDelay;
            _speaker?.OpenAgain();
        }
    }

    private void Follow(Voice voice)
    {
        if (_unasked > MaxPause)
            voice.Skip(Session.Current.Time.AlwaysDelta * SoundSamples.Rate);
        if (voice.Clip != null)
            voice.Clip.UsedAt = Clock.AlwaysNow;
        if (!voice.IsOver)
            return;
        _ended.Add(voice);
        if (voice.IsSilent)
            voice.Close();
        else
            _fading.Add(voice);
    }
}

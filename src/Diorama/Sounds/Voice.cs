using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Sounds;

public sealed class Voice : IAlive
{
    private readonly Lock _gate; // held while the sound device requests samples
    private readonly SoundClip? _clip;
    private readonly MusicStream? _music;
    private double _frame;
    private Vector2? _level;
    private float _pitch = 1;
    private bool _isOver;

    internal Voice(Lock gate, SoundClip? clip)
    {
        _gate = gate;
        _clip = clip;
        _music = clip is { IsMusic: true } ? clip.OpenStream() : null;
        _isOver = clip == null;
    }

    public event Action? Ended; // once, after the last sample or after Stop

    public bool IsAlive { get; private set; } = true;
    public bool IsPlaying => IsAlive && !IsPaused;
    public bool IsPaused { get; set; }
    public float Volume { get; set; } = 1;

    public float Pitch { get => _pitch; set => _pitch = Math.Clamp(value, 0.05f, 20); } // 2 is twice as fast and an octave higher

    public bool Loops { get; set; }

    // The voice is heard from this node's position. Null: equally loud everywhere.
    public Node? Source
    {
        get;
        set
        {
            field = value;
            // The device may request samples before the next frame.
            Session.CurrentOrNull?.Sounds.Locate(this);
        }
    }

    public float Near { get; set; } = 1; // up to here the volume is full, at twice the distance half, and so on
    public float Far { get; set; } = 500; // beyond this distance the volume stays constant

    public float Time // seconds
    {
        get => (float)(_frame / SoundSamples.Rate);
        set
        {
            lock (_gate)
                _frame = Math.Clamp(value * (double)SoundSamples.Rate, 0, _clip?.Frames ?? 0);
        }
    }

    internal SoundClip? Clip => _clip;

    // A voice that was started while the game was suspended belongs to the screen above the game, and is not paused.
    internal bool GoesOn { get; set; }
    internal bool IsHeld { get; set; } // paused by a suspension of the game
    internal bool IsOver => _isOver; // Ended is raised in the next frame
    internal bool IsSilent => _level is null || _level == Vector2.Zero; // the fade-out has finished
    internal Vector2 Sides { get; private set; } = Vector2.One; // volume in the left and right ear

    public void Stop()
    {
        if (!IsAlive)
            return;
        IsAlive = false;
        lock (_gate)
            _isOver = true;
    }

    internal void Prepare()
    {
        if (_music != null && Volume > 0 && !StandsStill)
            _music.Await((int)_frame);
        else if (_music == null)
            _clip?.Prepare();
    }

    // Must be called after the last sample.
    internal void Close() => _music?.Dispose();

    internal void TellEnd()
    {
        IsAlive = false;
        Guard.Raise(Ended);
        Ended = null;
    }

    internal void Locate(Vector3 ear, Quaternion facing)
    {
        if (Source is not { IsAlive: true } source)
        {
            // The source has been destroyed. The voice continues from its last position.
            Sides = Source == null ? Vector2.One : Sides;
            return;
        }
        var way = source.Position - ear;
        var distance = way.Length();
        var near = Math.Max(Near, 0.001f);
        var loudness = near / Math.Clamp(distance, near, Math.Max(near, Far));
        var right = distance < 0.001f ? 0 : Vector3.Dot(way, Vector3.Transform(Vector3.UnitX, facing)) / distance;
        Sides = loudness * new Vector2(Math.Min(1, 1 - right), Math.Min(1, 1 + right));
    }

    internal void Skip(double frames)
    {
        if (!StandsStill && !_isOver)
            MoveOn(frames * Pitch);
    }

    // The volume changes gradually, to avoid clicks.
    internal void Mix(Span<float> output, float master)
    {
        var goal = _isOver || StandsStill ? Vector2.Zero : Volume * master * Sides;
        var level = _level ?? goal;
        _level = goal;
        // Read once, since another thread may change the property meanwhile.
        var samples = _clip?.Samples;
        if ((level == Vector2.Zero && goal == Vector2.Zero) || samples is [])
        {
            Skip(output.Length / 2);
            return;
        }
        if (samples == null && _music?.IsNear((int)_frame) != true)
            return;

        var slope = (goal - level) / output.Length * 2;
        var last = (samples?.Length / 2 ?? (int)_clip!.Frames) - 1;
        for (var i = 0; i < output.Length; i += 2, level += slope)
        {
            var frame = Math.Min((int)_frame, last);
            var next = frame < last ? frame + 1 : Loops && _music == null ? 0 : last;
            var sound = level * Vector2.Lerp(SampleAt(samples, frame), SampleAt(samples, next), (float)(_frame - frame));
            output[i] += sound.X;
            output[i + 1] += sound.Y;
            if (!MoveOn(Pitch))
                break;
        }
    }

    private bool StandsStill => IsPaused || IsHeld;

    private Vector2 SampleAt(short[]? samples, int frame) =>
        samples != null ? new Vector2(samples[frame * 2], samples[frame * 2 + 1]) / short.MaxValue : _music!.At(frame);

    private bool MoveOn(double frames) // false at the end
    {
        _frame += frames;
        var length = _clip!.Frames;
        if (_frame < length - Timekeeper.Slack * SoundSamples.Rate)
            return true;
        if (Loops && length > 0)
        {
            _frame %= length;
            return true;
        }
        _frame = length;
        _isOver = true;
        return false;
    }
}

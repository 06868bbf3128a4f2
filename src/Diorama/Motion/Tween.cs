using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>Changes a value over time. Starts by itself in the frame after its creation.</summary>
public class Tween : IAlive
{
    private readonly Change? _change;
    private readonly float _seconds;
    private readonly List<Action> _then = [];
    private Action<float>? _each;
    private TaskCompletionSource<bool>? _ended;
    private Ease _ease = Ease.OutQuad;
    private bool _goesBack;
    private double _delay;
    private TimeKind? _time;
    private IAlive? _owner;
    private bool _isOver;
    private bool _reachedEnd;

    internal Tween(Change? change, float seconds)
    {
        _change = change;
        _seconds = Math.Max(seconds, 0);
    }

    public bool IsAlive => !_isOver && HasLivingTies;
    public bool IsPaused { get; set; }

    /// <summary>True if the tween reached its end, false if it was stopped early.</summary>
    public Task<bool> Ended
    {
        get
        {
            if (_isOver)
                return Task.FromResult(_reachedEnd);
            return (_ended ??= new TaskCompletionSource<bool>()).Task;
        }
    }

    /// <summary>The frame of its creation. It starts in the next one.</summary>
    internal long Birth { get; } = Session.Current.Time.Frame;

    /// <summary>Whether it belongs to a timeline.</summary>
    internal bool IsPart { get; set; }

    /// <summary>Seconds since the start, including the delay.</summary>
    internal double Age { get; private set; }

    internal IAlive? Target => _change?.Target;
    internal bool IsOver => _isOver;
    internal bool HasLivingTies => _change?.Target is not { IsAlive: false } && _owner is not { IsAlive: false };
    internal TimeKind Time => _time ?? (RealmOf(Anchor) == Realm.System ? TimeKind.Always : TimeKind.Game);

    /// <summary>Seconds from the start of the delay to the end. Endless repetitions count once.</summary>
    internal double FullLength => _delay + RoundLength * Math.Max(Times, 1);

    private protected virtual double RoundLength => _seconds;
    private protected virtual IAlive? Anchor => _change?.Target ?? _owner;
    private protected int Times { get; private set; } = 1;
    private protected Loop Loop { get; private set; }
    private protected bool HasBegun { get; private set; }

    public Tween With(Ease ease)
    {
        _ease = ease;
        return this;
    }

    public Tween After(float delay)
    {
        _delay = Math.Max(delay, 0);
        return this;
    }

    /// <param name="times">Total number of repetitions; -1: endless.</param>
    public Tween Repeat(int times, Loop loop = Loop.Restart)
    {
        Times = times == 0 ? 1 : times;
        Loop = loop;
        return this;
    }

    /// <summary>Sets the given value at once and returns to the original one.</summary>
    public Tween From()
    {
        _goesBack = true;
        if (!HasBegun && HasLivingTies)
            Begin();
        Play(0);
        return this;
    }

    public Tween On(TimeKind time)
    {
        _time = time;
        return this;
    }

    /// <summary>Ends the tween when the owner is destroyed.</summary>
    public Tween OwnedBy(IAlive owner)
    {
        _owner = owner;
        return this;
    }

    /// <summary>Runs a callback at the end. Can be called several times.</summary>
    public Tween Then(Action call)
    {
        _then.Add(call);
        return this;
    }

    /// <summary>Runs a callback after every step, with the elapsed share of the time from 0 to 1.</summary>
    public Tween Each(Action<float> call)
    {
        _each += call;
        return this;
    }

    /// <param name="finish">Jumps to the end and runs the <see cref="Then"/> callbacks, instead of stopping at the current value.</param>
    public void End(bool finish = false)
    {
        if (_isOver)
            return;
        if (finish && HasLivingTies)
        {
            if (!HasBegun)
                Begin();
            Play(Times < 0 ? Math.Max(1, Math.Ceiling(Rounds(Age))) : Times);
        }
        Close(finish && HasLivingTies);
    }

    internal void Advance(double seconds) => Seek(Age + seconds);

    /// <summary>Moves to a time in seconds from the start, including the delay.</summary>
    internal void Seek(double age)
    {
        Age = age;
        if (_isOver || age < _delay - Timekeeper.Slack)
            return;
        if (!HasLivingTies)
        {
            Close(false);
            return;
        }
        if (!HasBegun)
            Begin();
        var isDone = RoundLength <= 0 || (Times > 0 && age >= FullLength - Timekeeper.Slack);
        Play(isDone ? Math.Max(Times, 1) : Rounds(age));
        if (isDone)
            Close(true);
    }

    /// <summary>Resets the tween for the next repetition of its timeline. Tweens that were stopped early stay stopped.</summary>
    internal void Rewind()
    {
        if (_isOver && !_reachedEnd)
            return;
        if (HasBegun && HasLivingTies)
            Play(0);
        _isOver = false;
        Age = 0;
    }

    /// <summary>Shows the values at a time, without callbacks.</summary>
    internal void Show(double age)
    {
        if (HasBegun && HasLivingTies && (!_isOver || _reachedEnd))
            Play(Math.Clamp(Rounds(age), 0, Math.Max(Times, 1)));
    }

    /// <summary>Stops if another tween starts to change the same property.</summary>
    internal virtual void Yield(IAlive target, Channels channels, Tween to)
    {
        if (this != to && HasBegun && !_isOver && _change?.Target == target && (_change.Channels & channels) != 0)
            Close(false);
    }

    /// <summary>Ends the tween, or the parts of a timeline with this target.</summary>
    internal virtual void EndFor(IAlive target, bool finish)
    {
        if (_change?.Target == target)
            End(finish);
    }

    /// <summary>Shows the values after some repetitions: 1.5 is the middle of the second.</summary>
    private protected virtual void Move(double rounds)
    {
        var share = ShareOf(rounds);
        var way = Easing.Apply(_ease, share);
        _change?.Apply(_goesBack ? 1 - way : way);
    }

    private protected virtual void Close(bool reachedEnd)
    {
        _isOver = true;
        _reachedEnd = reachedEnd;
        if (!reachedEnd && HasBegun && _change?.Target is { IsAlive: true })
            _change.Leave();
        if (reachedEnd)
            foreach (var call in _then.ToArray())
                Guard.Run(call);
        _ended?.TrySetResult(reachedEnd);
    }

    /// <summary>The position within a repetition, from 0 to 1. With <see cref="Loop.Swing"/>, every second one runs backwards.</summary>
    private protected float ShareOf(double rounds)
    {
        var whole = Math.Floor(rounds);
        // A whole number means the end of a repetition, not the start of the next.
        if (whole == rounds && rounds > 0)
            whole--;
        var share = (float)(rounds - whole);
        return Loop == Loop.Swing && whole % 2 == 1 ? 1 - share : share;
    }

    private static Realm RealmOf(IAlive? item) => item switch { Node node => node.Realm, Component component => component.Node.Realm, _ => Realm.World };

    private double Rounds(double age)
    {
        if (RoundLength <= 0)
            return 0;
        var rounds = Math.Max(0, age - _delay) / RoundLength;
        var whole = Math.Round(rounds);
        return Math.Abs(rounds - whole) * RoundLength < Timekeeper.Slack ? whole : rounds;
    }

    private void Begin()
    {
        HasBegun = true;
        if (_change == null)
            return;
        if (_change.Target != null && _change.Channels != Channels.None)
            Session.Current.Motions.MakeRoom(_change.Target, _change.Channels, this);
        _change.Begin();
    }

    private void Play(double rounds)
    {
        try
        {
            Move(rounds);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
        if (_each != null)
            Guard.Raise(_each, ShareOf(rounds));
    }
}

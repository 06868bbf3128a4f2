/*
 * Moves a Change from start to end over time, with delay, easing, repetition and callbacks.
 * Motions calls Advance, and a Timeline calls Seek on its parts. Seek begins the change once the
 * delay is over, converts the age to rounds for Play, and closes the tween at the end. Play calls
 * Move, which Timeline overrides together with Close and RoundLength to drive its parts.
 */
using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>Changes a value over time. Starts by itself in the frame after its creation.</summary>
public class Tween : IAlive
{
    /// <summary>
    /// Timelines and bare callbacks have none.
    /// </summary>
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
    /// <summary>
    /// Tells a finished tween, which Rewind may restart, from one that was stopped early.
    /// </summary>
    private bool _reachedEnd;

    internal Tween(Change? change, float seconds)
    {
        _change = change;
        _seconds = Math.Max(seconds, 0);
    }

    public bool IsAlive => !_isOver && HasLivingTies;
    public bool IsPaused { get; set; }

    public Task<bool> Ended // true if the tween reached its end
    {
        get
        {
            if (_isOver)
                return Task.FromResult(_reachedEnd);
            return (_ended ??= new TaskCompletionSource<bool>()).Task;
        }
    }

    internal long Birth { get; } = Session.Current.Time.Frame; // it starts in the next frame
    internal bool IsPart { get; set; } // of a timeline
    internal double Age { get; private set; } // seconds since the start, including the delay

    internal IAlive? Target => _change?.Target;
    internal bool IsOver => _isOver;
    internal bool HasLivingTies => _change?.Target is not { IsAlive: false } && _owner is not { IsAlive: false };
    /// <summary>
    /// Unless On has chosen a clock, tweens anchored in the system realm use Always, and others
    /// Game.
    /// </summary>
    internal TimeKind Time => _time ?? (RealmOf(Anchor) == Realm.System ? TimeKind.Always : TimeKind.Game);

    /// <summary>
    /// A delay of 1, rounds of 2 seconds and 3 repetitions give 7.
    /// </summary>
    internal double FullLength => _delay + RoundLength * Math.Max(Times, 1); // endless repetitions count once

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

    public Tween Repeat(int times, Loop loop = Loop.Restart) // -1: endless
    {
        Times = times == 0 ? 1 : times;
        Loop = loop;
        return this;
    }

    /// <summary>Sets the given value at once and returns to the original one.</summary>
    public Tween From()
    {
        _goesBack = true;
        // Begins before the delay is over, so that the target shows the given value at once. The
        // start must be read before Play changes it.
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

    public Tween OwnedBy(IAlive owner) // the tween ends with its owner
    {
        _owner = owner;
        return this;
    }

    public Tween Then(Action call)
    {
        _then.Add(call);
        return this;
    }

    public Tween Each(Action<float> call) // after every step, with the elapsed share of the time
    {
        _each += call;
        return this;
    }

    // With finish, it jumps to the end and runs the Then callbacks, instead of stopping at the current value.
    public void End(bool finish = false)
    {
        if (_isOver)
            return;
        if (finish && HasLivingTies)
        {
            if (!HasBegun)
                Begin();
            // An endless tween finishes its current round: at 2.3 rounds it jumps to 3, and before
            // the first round to 1.
            Play(Times < 0 ? Math.Max(1, Math.Ceiling(Rounds(Age))) : Times);
        }
        // Asks again, since a callback in Play may have ended the target or owner.
        Close(finish && HasLivingTies);
    }

    internal void Advance(double seconds) => Seek(Age + seconds);

    internal void Seek(double age) // seconds from the start, including the delay
    {
        Age = age;
        if (_isOver || age < _delay - Timekeeper.Slack)
            return;
        // Losing the target or owner counts as an early stop, so no Then callbacks run.
        if (!HasLivingTies)
        {
            Close(false);
            return;
        }
        if (!HasBegun)
            Begin();
        // A round without length is done at once, even if it repeats endlessly.
        var isDone = RoundLength <= 0 || (Times > 0 && age >= FullLength - Timekeeper.Slack);
        // The end is played as a whole number of rounds, so a late frame doesn't go past it.
        Play(isDone ? Math.Max(Times, 1) : Rounds(age));
        if (isDone)
            Close(true);
    }

    // Tweens that were stopped early stay stopped.
    internal void Rewind()
    {
        if (_isOver && !_reachedEnd)
            return;
        if (HasBegun && HasLivingTies)
            Play(0);
        // HasBegun stays set, so that the next round uses the same start values instead of reading
        // them again.
        _isOver = false;
        Age = 0;
    }

    internal void Show(double age)
    {
        // Shows a state without ending the tween or running Then. A tween that hasn't begun has no
        // start value to show yet.
        if (HasBegun && HasLivingTies && (!_isOver || _reachedEnd))
            Play(Math.Clamp(Rounds(age), 0, Math.Max(Times, 1)));
    }

    internal virtual void Yield(IAlive target, Channels channels, Tween to)
    {
        // A tween that hasn't begun stays, since it will displace others itself when it begins.
        if (this != to && HasBegun && !_isOver && _change?.Target == target && (_change.Channels & channels) != 0)
            Close(false);
    }

    internal virtual void EndFor(IAlive target, bool finish)
    {
        if (_change?.Target == target)
            End(finish);
    }

    private protected virtual void Move(double rounds) // 1.5 is the middle of the second repetition
    {
        var share = ShareOf(rounds);
        var way = Easing.Apply(_ease, share);
        _change?.Apply(_goesBack ? 1 - way : way);
    }

    private protected virtual void Close(bool reachedEnd)
    {
        // Set before the callbacks, so that a call of End from one of them returns at once.
        _isOver = true;
        _reachedEnd = reachedEnd;
        // Lets a change such as a shake restore its target.
        if (!reachedEnd && HasBegun && _change?.Target is { IsAlive: true })
            _change.Leave();
        // Loops over a copy, because a callback may call Then on this tween.
        if (reachedEnd)
            foreach (var call in _then.ToArray())
                Guard.Run(call);
        // Comes last, so that awaiting code continues after the Then callbacks.
        _ended?.TrySetResult(reachedEnd);
    }

    private protected float ShareOf(double rounds)
    {
        var whole = Math.Floor(rounds);
        // A whole number means the end of a repetition, not the start of the next.
        if (whole == rounds && rounds > 0)
            whole--;
        var share = (float)(rounds - whole);
        // With Swing, 1.25 rounds give 0.75, and 2 rounds give 0, the end of the way back.
        return Loop == Loop.Swing && whole % 2 == 1 ? 1 - share : share;
    }

    private static Realm RealmOf(IAlive? item) => item switch { Node node => node.Realm, Component component => component.Node.Realm, _ => Realm.World };

    private double Rounds(double age)
    {
        if (RoundLength <= 0)
            return 0;
        var rounds = Math.Max(0, age - _delay) / RoundLength;
        var whole = Math.Round(rounds);
        // Snaps to a whole round within the slack, so that rounding errors don't show the start of
        // the next round. With a delay of 1 and rounds of 2 seconds, an age of 4 gives 1.5.
        return Math.Abs(rounds - whole) * RoundLength < Timekeeper.Slack ? whole : rounds;
    }

    private void Begin()
    {
        HasBegun = true;
        if (_change == null)
            return;
        // Older tweens must end first, since closing a shake restores the value that Begin reads
        // as the start.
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
            // One failing change must not keep Motions.Step from advancing the other tweens.
            Log.Error(error);
        }
        // Passes the share before easing, which falls during a swing back.
        if (_each != null)
            Guard.Raise(_each, ShareOf(rounds));
    }
}

/*
 * Plays tweens and callbacks at planned times, as if they were one tween. Put stores each part
 * with its start and marks it, so that Motions leaves it to the timeline. Tween.Play calls Move,
 * which completes the passed rounds with EndRound and then either runs forwards with RunTo, where
 * parts begin, end and call back, or swings back with ShowAt, which only shows their values.
 */
using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>A sequence of tweens and callbacks. Parts that are stopped or lose their target still take their time, so the length stays as planned.</summary>
public sealed class Timeline : Tween
{
    private readonly List<Part> _parts = [];
    private double _gapEnd;
    private double _lastStart;
    private double _place = -1; // before the start, so that parts at 0 run, too
    /// <summary>
    /// The number of completed rounds, so an odd one means a swing back.
    /// </summary>
    private long _round;

    public Timeline() : base(null, 0) => Session.Current.Motions.Add(this);

    public float Length => (float)RoundLength; // of one repetition, in seconds

    private protected override double RoundLength
    {
        get
        {
            var end = _gapEnd;
            foreach (var part in _parts)
                end = Math.Max(end, part.End);
            return end;
        }
    }

    /// <summary>
    /// Without an owner, the target of the first part decides which clock is used.
    /// </summary>
    private protected override IAlive? Anchor => base.Anchor ?? (_parts.Count > 0 ? _parts[0].Tween.Target : null);

    public Timeline Add(Tween part) => Put(RoundLength, part);

    public Timeline Join(Tween part) => Put(_lastStart, part); // starts together with the part that was added last

    public Timeline At(float time, Tween part) => Put(time, part);

    public Timeline Call(Action call) => Put(RoundLength, new Tween(null, 0).Then(call));

    public Timeline CallAt(float time, Action call) => Put(time, new Tween(null, 0).Then(call));

    public Timeline Gap(float seconds)
    {
        _gapEnd = RoundLength + Math.Max(seconds, 0);
        return this;
    }

    internal override void Yield(IAlive target, Channels channels, Tween to)
    {
        foreach (var part in _parts)
            part.Tween.Yield(target, channels, to);
    }

    internal override void EndFor(IAlive target, bool finish)
    {
        for (var i = 0; i < _parts.Count; i++)
            _parts[i].Tween.EndFor(target, finish);
    }

    private protected override void Move(double rounds)
    {
        // At 2.5 rounds, two are completed and half of the third is played below. At exactly 2,
        // only one is completed, and the second runs to its end below.
        for (; _round < Math.Ceiling(rounds) - 1; _round++)
            EndRound();
        if (IsSwingingBack)
            ShowAt(ShareOf(rounds) * RoundLength);
        else
            RunTo((rounds - _round) * RoundLength);
    }

    private protected override void Close(bool reachedEnd)
    {
        // Parts that still run stop where they are, without their Then callbacks.
        foreach (var part in _parts)
            part.Tween.End();
        base.Close(reachedEnd);
    }

    private bool IsSwingingBack => Loop == Loop.Swing && _round % 2 == 1;

    private Timeline Put(double start, Tween part)
    {
        part.IsPart = true;
        _lastStart = Math.Max(start, 0);
        _parts.Add(new Part(_lastStart, part));
        return this;
    }

    private void EndRound()
    {
        if (IsSwingingBack)
            ShowAt(0);
        else
            RunTo(RoundLength);
        _place = -1;
        // The swing back starts from the end values, so the parts are not rewound yet.
        if (Loop == Loop.Swing && !IsSwingingBack)
            return;
        // The part added first is rewound last, so that its start value remains if several parts
        // change the same thing.
        for (var i = _parts.Count - 1; i >= 0; i--)
            _parts[i].Tween.Rewind();
    }

    // Advances from one start or end to the next, so that callbacks run in the right order even in a long frame.
    private void RunTo(double time)
    {
        // With parts from 0 to 1 and from 1 to 2, a step from 0.5 to 1.5 stops at 1, where the
        // first part ends before the second begins.
        while (_place < time)
        {
            _place = NextEvent(time);
            for (var i = 0; i < _parts.Count; i++)
                if (_parts[i].Start <= _place + Timekeeper.Slack)
                    _parts[i].Tween.Seek(_place - _parts[i].Start);
        }
    }

    private double NextEvent(double limit)
    {
        var next = limit;
        foreach (var part in _parts)
        {
            if (part.Tween.IsOver)
                continue;
            if (part.Start > _place && part.Start < next)
                next = part.Start;
            else if (part.End > _place && part.End < next)
                next = part.End;
        }
        return next;
    }

    private void ShowAt(double time)
    {
        for (var i = _parts.Count - 1; i >= 0; i--)
            _parts[i].Tween.Show(time - _parts[i].Start);
    }

    private readonly record struct Part(double Start, Tween Tween)
    {
        /// <summary>
        /// Computed anew each time, so a delay or repetition that is set after adding still counts.
        /// </summary>
        public double End => Start + Tween.FullLength;
    }
}

using Diorama.Motion;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>An animation of a layout, defined in its file.</summary>
public sealed class Transition
{
    private readonly TransitionPlan _plan;
    private readonly LayoutScope _scope;
    private readonly List<Tween> _endless = [];
    private Timeline? _timeline;

    internal Transition(TransitionPlan plan, LayoutScope scope)
    {
        _plan = plan;
        _scope = scope;
        Length = MathF.Max(plan.Tracks.Select(static track => track.End).DefaultIfEmpty().Max(), plan.Marks.Select(static mark => mark.At).DefaultIfEmpty().Max());
    }

    public event Action<TransitionMark>? Marked;

    public string Name => _plan.Name;
    public IReadOnlyList<TransitionMark> Marks => _plan.Marks;

    public bool Loops => _plan.Loops;

    public TimeKind? Time { get; set; } // the clock for the next start; null: that of its nodes
    public float Length { get; } // in seconds; endless tracks count once

    public bool IsPlaying => _timeline is { IsAlive: true } || _endless.Exists(static tween => tween.IsAlive);

    internal IReadOnlyList<TrackPlan> Tracks => _plan.Tracks;

    // Starts anew if it is playing. Done runs at the end, and after each repetition, but not after Stop or another start.
    public void Play(Action? done = null) => Play(Loops, done, null);

    public void Stop() // at the current values
    {
        _timeline?.End();
        _timeline = null;
        _endless.ForEach(static tween => tween.End());
        _endless.Clear();
    }

    internal void Play(bool loops, Action? done, Action<TransitionMark>? marked)
    {
        Stop();
        var timeline = _timeline = new Timeline();
        var begun = new HashSet<(string, string)>();
        foreach (var track in _plan.Tracks)
        {
            if (_scope.Named<Node>(track.Node) is { IsAlive: true } node)
                Add(timeline, track, node, isFirst: begun.Add((track.Node, track.Value)));
        }
        foreach (var mark in _plan.Marks)
            timeline.CallAt(mark.At, () =>
            {
                marked?.Invoke(mark);
                Guard.Raise(Marked, mark);
            });
        timeline.CallAt(Length, () => done?.Invoke());
        if (loops)
            timeline.Repeat(-1);
        if (_scope.Root != null)
            timeline.OwnedBy(_scope.Root);
        if (Time is { } time)
        {
            timeline.On(time);
            _endless.ForEach(tween => tween.On(time));
        }
    }

    private void Add(Timeline timeline, TrackPlan track, Node node, bool isFirst)
    {
        // The first track of a value sets its start value at once, even if the track begins later. Further tracks set it when they begin.
        if (track.From is { } from && isFirst)
            TrackValue.Set(node, track.Value, from);
        else if (track.From is { } later)
            timeline.CallAt(track.At, () => TrackValue.Set(node, track.Value, later));
        if (track.Times < 0)
            _endless.Add(TrackValue.Move(node, track).After(track.At));
        else
            timeline.At(track.At, TrackValue.Move(node, track));
    }
}

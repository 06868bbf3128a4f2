using Diorama.Motion;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>An animation from a layout file.</summary>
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
        Length = plan.Tracks.Count == 0 ? 0 : plan.Tracks.Max(static track => track.End);
    }

    public string Name => _plan.Name;

    /// <summary>Seconds. Tracks that go on for ever count once.</summary>
    public float Length { get; }

    public bool IsPlaying => _timeline is { IsAlive: true } || _endless.Exists(static tween => tween.IsAlive);

    /// <summary>Plays from the start, also when it is playing.</summary>
    /// <param name="done">Runs at the end, but not after <see cref="Stop"/> or another start.</param>
    public void Play(Action? done = null)
    {
        Stop();
        var timeline = _timeline = new Timeline();
        var begun = new HashSet<(string, string)>();
        foreach (var track in _plan.Tracks)
        {
            if (_scope.Named<Node>(track.Node) is not { IsAlive: true } node)
                continue;
            // What starts later already waits where it will begin.
            if (track.From is { } from && begun.Add((track.Node, track.Value)))
                TrackValue.Set(node, track.Value, from);
            if (track.Times < 0)
                _endless.Add(TrackValue.Move(node, track).After(track.At));
            else
                timeline.At(track.At, TrackValue.Move(node, track));
        }
        timeline.CallAt(Length, () => done?.Invoke());
        if (_scope.Root != null)
            timeline.OwnedBy(_scope.Root);
    }

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop()
    {
        _timeline?.End();
        _timeline = null;
        _endless.ForEach(static tween => tween.End());
        _endless.Clear();
    }
}

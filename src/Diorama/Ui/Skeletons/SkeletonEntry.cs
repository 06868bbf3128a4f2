/*
 * Tracks one playback and reports its events, first to its own listeners and then to the
 * skeleton's. Skeleton.Play creates the entry and hands Complete and Mark to the transition as
 * callbacks. The skeleton calls Start in each frame, but only the first call raises the event.
 */
namespace Diorama.Ui;

/// <summary>A single playback of an animation.</summary>
public sealed class SkeletonEntry
{
    private readonly Skeleton _skeleton;
    private bool _hasStarted;

    internal SkeletonEntry(Skeleton skeleton, Transition transition, bool loops, int track)
    {
        _skeleton = skeleton;
        Transition = transition;
        Loops = loops;
        Track = track;
    }

    public SkeletonEvents Events { get; } = new(); // raised before those of the skeleton

    public string Animation => Transition.Name;
    public bool Loops { get; }
    public int Track { get; }

    internal Transition Transition { get; }

    internal void Start()
    {
        if (_hasStarted)
            return;
        // Set before the events, so that a listener that stops the playback doesn't raise Start
        // twice.
        _hasStarted = true;
        Events.Start(this);
        _skeleton.Events.Start(this);
    }

    internal void Interrupt()
    {
        Start();
        Events.Interrupt(this);
        _skeleton.Events.Interrupt(this);
    }

    internal void Complete()
    {
        Events.Complete(this);
        _skeleton.Events.Complete(this);
    }

    internal void Mark(TransitionMark mark)
    {
        Events.Mark(this, mark);
        _skeleton.Events.Mark(this, mark);
    }

    internal void End()
    {
        // A playback that ends before its first frame still reports its start first.
        Start();
        Events.End(this);
        _skeleton.Events.End(this);
        Events.Dispose(this);
        _skeleton.Events.Dispose(this);
    }
}

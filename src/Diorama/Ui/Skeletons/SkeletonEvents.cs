namespace Diorama.Ui;

/// <summary>Events of animations, in this order.</summary>
public sealed class SkeletonEvents
{
    public event Action<SkeletonEntry>? Started; // in the first frame, so that listeners can still be added after Play
    public event Action<SkeletonEntry, TransitionMark>? Marked;
    public event Action<SkeletonEntry>? Completed; // after each repetition; the figure keeps its pose
    public event Action<SkeletonEntry>? Interrupted; // another animation replaces this one on its track
    public event Action<SkeletonEntry>? Ended; // the animation no longer affects the figure
    public event Action<SkeletonEntry>? Disposed; // always the last event

    internal void Start(SkeletonEntry entry) => Guard.Raise(Started, entry);
    internal void Mark(SkeletonEntry entry, TransitionMark mark) => Guard.Raise(Marked, entry, mark);
    internal void Complete(SkeletonEntry entry) => Guard.Raise(Completed, entry);
    internal void Interrupt(SkeletonEntry entry) => Guard.Raise(Interrupted, entry);
    internal void End(SkeletonEntry entry) => Guard.Raise(Ended, entry);
    internal void Dispose(SkeletonEntry entry) => Guard.Raise(Disposed, entry);
}

namespace Diorama.Ui;

/// <summary>Events of animations, in this order.</summary>
public sealed class SkeletonEvents
{
    /// <summary>Raised in the first frame, so that listeners can still be added after <see cref="Skeleton.Play"/>.</summary>
    public event Action<SkeletonEntry>? Started;

    public event Action<SkeletonEntry, TransitionMark>? Marked;

    /// <summary>Raised at the end of each repetition. The figure keeps its pose.</summary>
    public event Action<SkeletonEntry>? Completed;

    /// <summary>Raised when another animation replaces this one on its track.</summary>
    public event Action<SkeletonEntry>? Interrupted;

    /// <summary>Raised when the animation no longer affects the figure.</summary>
    public event Action<SkeletonEntry>? Ended;

    /// <summary>Always the last event.</summary>
    public event Action<SkeletonEntry>? Disposed;

    internal void Start(SkeletonEntry entry) => Guard.Raise(Started, entry);
    internal void Mark(SkeletonEntry entry, TransitionMark mark) => Guard.Raise(Marked, entry, mark);
    internal void Complete(SkeletonEntry entry) => Guard.Raise(Completed, entry);
    internal void Interrupt(SkeletonEntry entry) => Guard.Raise(Interrupted, entry);
    internal void End(SkeletonEntry entry) => Guard.Raise(Ended, entry);
    internal void Dispose(SkeletonEntry entry) => Guard.Raise(Disposed, entry);
}

namespace Diorama.Ui;

/// <summary>What happens to animations, in this order.</summary>
public sealed class SkeletonEvents
{
    /// <summary>In its first frame, so that whoever has just started it may still begin to listen.</summary>
    public event Action<SkeletonEntry>? Started;

    /// <summary>A mark of the animation has been passed.</summary>
    public event Action<SkeletonEntry, TransitionMark>? Marked;

    /// <summary>At the end of each round. The figure then stays as it stands.</summary>
    public event Action<SkeletonEntry>? Completed;

    /// <summary>Another animation takes its track.</summary>
    public event Action<SkeletonEntry>? Interrupted;

    /// <summary>It moves nothing any more.</summary>
    public event Action<SkeletonEntry>? Ended;

    /// <summary>The very last one.</summary>
    public event Action<SkeletonEntry>? Disposed;

    internal void Start(SkeletonEntry entry) => Guard.Raise(Started, entry);
    internal void Mark(SkeletonEntry entry, TransitionMark mark) => Guard.Raise(Marked, entry, mark);
    internal void Complete(SkeletonEntry entry) => Guard.Raise(Completed, entry);
    internal void Interrupt(SkeletonEntry entry) => Guard.Raise(Interrupted, entry);
    internal void End(SkeletonEntry entry) => Guard.Raise(Ended, entry);
    internal void Dispose(SkeletonEntry entry) => Guard.Raise(Disposed, entry);
}

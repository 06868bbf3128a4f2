/*
 * Wraps one skeleton and forwards six of its events to empty virtual methods, so that a subclass
 * overrides just those it needs. PlayAnimation and FindEvent pass straight through to the same
 * skeleton.
 */
using Diorama.Ui;

namespace Brevonet;

public class SkeletonUtil
{
    private readonly Skeleton _skeleton;

    public SkeletonUtil(Skeleton skeleton)
    {
        _skeleton = skeleton;
        // Subscribed before the body of a subclass's constructor runs, so an override mustn't rely
        // on fields set there if an event can come that early.
        skeleton.Events.Started += OnSkeletonAnimationStart;
        skeleton.Events.Interrupted += OnSkeletonAnimationInterrupt;
        skeleton.Events.Ended += OnSkeletonAnimationEnd;
        skeleton.Events.Disposed += OnSkeletonAnimationDispose;
        skeleton.Events.Completed += OnSkeletonAnimationComplete;
        skeleton.Events.Marked += OnUserDefinedEvent;
    }

    public void PlayAnimation(string name, bool loop) => _skeleton.Play(name, loop);

    public TransitionMark? FindEvent(string name) => _skeleton.FindMark(name);

    protected virtual void OnSkeletonAnimationStart(SkeletonEntry entry) { }

    protected virtual void OnSkeletonAnimationInterrupt(SkeletonEntry entry) { }

    protected virtual void OnSkeletonAnimationEnd(SkeletonEntry entry) { }

    protected virtual void OnSkeletonAnimationDispose(SkeletonEntry entry) { }

    protected virtual void OnSkeletonAnimationComplete(SkeletonEntry entry) { }

    protected virtual void OnUserDefinedEvent(SkeletonEntry entry, TransitionMark mark) { }
}

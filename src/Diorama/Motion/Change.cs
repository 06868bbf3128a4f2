using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>The effect of a tween on its target, independent of time.</summary>
internal abstract class Change(IAlive? target, Channels channels)
{
    public IAlive? Target => target;
    public Channels Channels => channels;

    public abstract void Begin();

    public abstract void Apply(float way); // 0: start, 1: end; some easings overshoot

    public virtual void Leave() { } // the tween was stopped early
}

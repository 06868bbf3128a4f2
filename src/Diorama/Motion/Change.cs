using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>The effect of a tween on its target, independent of time.</summary>
internal abstract class Change(IAlive? target, Channels channels)
{
    public IAlive? Target => target;
    public Channels Channels => channels;

    /// <summary>Stores the start value.</summary>
    public abstract void Begin();

    /// <param name="way">0: start, 1: end. Some easings overshoot.</param>
    public abstract void Apply(float way);

    /// <summary>Called when the tween is stopped early. By default the target stays as it is.</summary>
    public virtual void Leave() { }
}

using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>What a tween does to its target, without any notion of time.</summary>
internal abstract class Change(IAlive? target, Channels channels)
{
    public IAlive? Target => target;
    public Channels Channels => channels;

    /// <summary>Remembers where the change starts.</summary>
    public abstract void Begin();

    /// <param name="way">0: the start, 1: the end. Some movements go beyond.</param>
    public abstract void Apply(float way);

    /// <summary>It was cut short. Most changes leave things as they stand.</summary>
    public virtual void Leave() { }
}

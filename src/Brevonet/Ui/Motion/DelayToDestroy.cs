using Diorama.Scenes;

namespace Brevonet;

/// <summary>Removes its node after a while.</summary>
public sealed class DelayToDestroy : Component
{
    /// <summary>Seconds.</summary>
    public float DelayTime { get; init; } = 3;

    protected override void OnAdded() => Node.DestroyAfter(DelayTime);
}

using Diorama.Scenes;

namespace Brevonet;

/// <summary>Removes its node after a delay. The countdown pauses while the node is inactive.</summary>
public sealed class DelayToDestroy : Component
{
    private float _age;

    /// <summary>Seconds.</summary>
    public float DelayTime { get; set; } = 3;

    protected override void OnFrame(float delta)
    {
        _age += delta;
        if (_age > DelayTime)
            Node.Destroy();
    }
}

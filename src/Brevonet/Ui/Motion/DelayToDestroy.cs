/*
 * Adds up the frame times and destroys its node once the sum exceeds DelayTime.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed class DelayToDestroy : Component
{
    private float _age;

    public float DelayTime { get; set; } = 3; // seconds

    protected override void OnFrame(float delta)
    {
        _age += delta;
        if (_age > DelayTime)
            Node.Destroy();
    }
}

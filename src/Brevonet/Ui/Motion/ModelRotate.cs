/*
 * Turns a node steadily about Y, starting from the angles it has in OnStart.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

public class ModelRotate : Component
{
    private Vector3 _angles;

    public float speed { get; set; } = 50; // degrees per second

    protected override void OnStart() => _angles = Node.Angles;

    protected override void OnFrame(float delta)
    {
        // The remainder keeps the angle small: 350 + 20 becomes 10. X and Z keep their starting
        // values.
        _angles.Y = (_angles.Y + speed * delta) % 360;
        Node.Angles = _angles;
    }
}

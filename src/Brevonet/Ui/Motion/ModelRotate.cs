using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Rotates an object about the vertical axis.</summary>
public class ModelRotate : Component
{
    private Vector3 _angles;

    /// <summary>Degrees per second.</summary>
    public float speed { get; set; } = 50;

    protected override void OnStart() => _angles = Node.Angles;

    protected override void OnFrame(float delta)
    {
        _angles.Y = (_angles.Y + speed * delta) % 360;
        Node.Angles = _angles;
    }
}

using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Looks along its node's +z.</summary>
public sealed class Camera : Component
{
    /// <summary>In degrees, from the lower to the upper edge.</summary>
    public float FieldOfView { get; set; } = 60;

    public bool IsFlat { get; set; }
    public float HalfHeight { get; set; } = 5;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;
    public int Depth { get; set; }
    public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>Null: what the cameras before it have drawn stays.</summary>
    public Rgba? Background { get; set; }

    internal Viewpoint Viewpoint => new(
        Node.Position, Node.Rotation, IsFlat, IsFlat ? HalfHeight : MathF.Tan(FieldOfView * MathF.PI / 360), Near, Far, new Vector2(View.Width, View.Height));

    public Ray RayAt(Vector2 screen) => Viewpoint.RayAt(screen);
    public Vector3 ToScreen(Vector3 world) => Viewpoint.ToScreen(world);
    public Vector3 ToWorld(Vector3 screen) => Viewpoint.ToWorld(screen);

    public Vector3? OnPlane(Vector2 screen, Plane plane)
    {
        var ray = RayAt(screen);
        return ray.Hit(plane) is { } distance ? ray.At(distance) : null;
    }

    protected override void OnEnabled() => Session.Current.Scenery.Cameras.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Cameras.Remove(this);
}

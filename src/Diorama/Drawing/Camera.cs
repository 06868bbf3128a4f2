using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Draws the scene, looking along its node's +z.</summary>
public sealed class Camera : Component
{
    public float FieldOfView { get; set; } = 60; // vertical, in degrees
    public bool IsFlat { get; set; }
    public float HalfHeight { get; set; } = 5;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;
    public int Depth { get; set; }
    public uint Layers { get; set; } = uint.MaxValue;
    public Rgba? Background { get; set; } // null: keeps what earlier cameras have drawn

    public Surface? Surface // takes the figures instead of the screen; its sprite can be shown in a window
    {
        get;
        set
        {
            var isOn = IsOn;
            if (isOn)
                OnDisabled();
            field = value;
            if (isOn)
                OnEnabled();
        }
    }

    public bool ShowsShapes { get; set; } // figures are plain white, as masks for effects; only with a surface

    private List<Camera> Company => Surface == null ? Session.Current.Scenery.Cameras : Session.Current.Scenery.SideCameras;

    private Vector2 Screen => Surface == null ? new Vector2(View.Width, View.Height) : new Vector2(Surface.Width, Surface.Height);

    internal Viewpoint Viewpoint => new(
        Node.Position, Node.Rotation, IsFlat, IsFlat ? HalfHeight : MathF.Tan(FieldOfView * MathF.PI / 360), Near, Far, Screen);

    public Ray RayAt(Vector2 screen) => Viewpoint.RayAt(screen);
    public Vector3 ToScreen(Vector3 world) => Viewpoint.ToScreen(world);
    public Vector3 ToWorld(Vector3 screen) => Viewpoint.ToWorld(screen);

    public Vector3? OnPlane(Vector2 screen, Plane plane)
    {
        var ray = RayAt(screen);
        return ray.Hit(plane) is { } distance ? ray.At(distance) : null;
    }

    internal bool Shows(Node node) => node.Realm == Realm.World && (Layers >> node.Layer & 1) != 0;

    protected override void OnEnabled() => Company.Add(this);
    protected override void OnDisabled() => Company.Remove(this);
}

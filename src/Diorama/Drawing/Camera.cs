#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Drawing;

public sealed class Camera : Component
{
    public float FieldOfView { get; set; } = default!;
    public bool IsFlat { get; set; } = default!;
    public float HalfHeight { get; set; } = default!;
    public float Near { get; set; } = default!;
    public float Far { get; set; } = default!;
    public int Depth { get; set; } = default!;
    public uint Layers { get; set; } = default!;
    public Rgba? Background { get; set; } = default!;
    public Ray RayAt(Vector2 screen) => throw new NotImplementedException();
    public Vector3 ToScreen(Vector3 world) => throw new NotImplementedException();
    public Vector3 ToWorld(Vector3 screen) => throw new NotImplementedException();
    public Vector3? OnPlane(Vector2 screen, Plane plane) => throw new NotImplementedException();
}

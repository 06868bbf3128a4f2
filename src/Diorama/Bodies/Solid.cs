#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Bodies;

public sealed class Solid : Component
{
    public SolidKind Kind { get; set; } = default!;
    public bool Collides { get; set; } = default!;
    public bool Falls { get; set; } = default!;
    public IReadOnlyList<Form> Forms { get; set; } = default!;
    public float Mass { get; set; } = default!;
    public float Friction { get; set; } = default!;
    public float Bounce { get; set; } = default!;
    public float Damping { get; set; } = default!;
    public float TurnDamping { get; set; } = default!;
    public Vector3 Velocity { get; set; } = default!;
    public Vector3 TurnSpeed { get; set; } = default!;
    public void Push(Vector3 impulse) { }
    public bool IsAsleep { get; } = default!;
    public Bounds Bounds { get; } = default!;
}

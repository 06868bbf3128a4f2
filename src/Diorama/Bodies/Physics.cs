#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama.Bodies;

public static class Physics
{
    public static Vector3 Gravity { get; set; } = default!;
    public static void SetCollides(int layerA, int layerB, bool on) { }
    public static bool Collides(int layerA, int layerB) => throw new NotImplementedException();
    public static bool Cast(Ray ray, float length, uint layers, out RayHit hit) => throw new NotImplementedException();
}

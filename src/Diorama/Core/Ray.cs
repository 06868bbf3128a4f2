#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama;

public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => throw new NotImplementedException();
    public float? Hit(Plane plane) => throw new NotImplementedException();
}

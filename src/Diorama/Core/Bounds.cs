using System.Numerics;

namespace Diorama;

public readonly record struct Bounds(Vector3 Center, Vector3 Size);

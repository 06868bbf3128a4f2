/*
 * An axis-aligned box stored as its middle and full edge lengths.
 */
using System.Numerics;

namespace Diorama;

public readonly record struct Bounds(Vector3 Center, Vector3 Size)
{
    /// <summary>
    /// Bits 0, 1 and 2 of the index (0 to 7) choose the X, Y and Z side: 5 gives +X, -Y, +Z.
    /// </summary>
    internal Vector3 Corner(int index) => Center + new Vector3((index & 1) - 0.5f, (index >> 1 & 1) - 0.5f, (index >> 2) - 0.5f) * Size;
}

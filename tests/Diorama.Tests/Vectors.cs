/*
 * Compares vectors by their distance, so the tolerance limits the whole error, not each axis.
 */
using System.Numerics;

namespace Diorama.Tests;

internal static class Vectors
{
    public static void AssertNear(Vector3 expected, Vector3 actual, float tolerance = 0.001f) =>
        Assert.Equal(expected, actual, (one, other) => Vector3.Distance(one, other) < tolerance);
}

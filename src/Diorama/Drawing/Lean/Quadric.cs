/*
 * Keeps the ten distinct coefficients of a symmetric 4×4 matrix, so measuring the distance to many
 * planes costs no more than to one. Of starts with a single triangle, + joins the planes of
 * several, and DistanceTo evaluates the result.
 */
using System.Numerics;

namespace Diorama.Drawing.Lean;

/// <summary>The sum of squared distances to some planes, weighted by the size of the triangles that lie in them.</summary>
internal readonly record struct Quadric(
    double XX, double XY, double XZ, double XW, double YY, double YZ, double YW, double ZZ, double ZW, double WW, double Weight)
{
    public static Quadric Of(Vector3 a, Vector3 b, Vector3 c)
    {
        var cross = Vector3.Cross(b - a, c - a);
        double length = cross.Length();
        // A triangle without area has no plane and contributes nothing.
        if (length < 1e-12)
            return default;
        var (x, y, z) = (cross.X / length, cross.Y / length, cross.Z / length);
        var w = -(x * a.X + y * a.Y + z * a.Z);
        // The length is twice the area. The weight grows by the same factor, which therefore
        // cancels out in DistanceTo.
        return new Quadric(x * x, x * y, x * z, x * w, y * y, y * z, y * w, z * z, z * w, w * w, 1) * length;
    }

    /// <summary>The mean distance of a point to the planes.</summary>
    public double DistanceTo(Vector3 point)
    {
        var (x, y, z) = ((double)point.X, (double)point.Y, (double)point.Z);
        var sum = XX * x * x + YY * y * y + ZZ * z * z + WW + 2 * (XY * x * y + XZ * x * z + XW * x + YZ * y * z + YW * y + ZW * z);
        // This is the root of the mean square: distances 0 and 2 with weights 1 and 3 give √(12 /
        // 4) ≈ 1.73. Rounding can push the sum slightly below 0.
        return Weight == 0 ? 0 : Math.Sqrt(Math.Max(sum, 0) / Weight);
    }

    public static Quadric operator +(Quadric a, Quadric b) => new(
        a.XX + b.XX, a.XY + b.XY, a.XZ + b.XZ, a.XW + b.XW, a.YY + b.YY, a.YZ + b.YZ, a.YW + b.YW, a.ZZ + b.ZZ, a.ZW + b.ZW, a.WW + b.WW, a.Weight + b.Weight);

    public static Quadric operator *(Quadric a, double by) => new(
        a.XX * by, a.XY * by, a.XZ * by, a.XW * by, a.YY * by, a.YZ * by, a.YW * by, a.ZZ * by, a.ZW * by, a.WW * by, a.Weight * by);
}

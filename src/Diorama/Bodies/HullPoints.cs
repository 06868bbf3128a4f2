using System.Numerics;

namespace Diorama.Bodies;

/// <summary>Picks the few points of a model that span nearly the same convex hull as all of them.</summary>
internal static class HullPoints
{
    private const int Directions = 300;

    // Stops adding points when the largest remaining gap is below this share of the model's size.
    private const float Tolerance = 0.002f;

    // The hull is enlarged by this share of the average gap, so that round things touch where it looks right.
    private const float Growth = 1.5f;

    private static readonly Vector3[] Around = [.. Enumerable.Range(0, Directions).Select(Direction)];

    public static Vector3[] Pick(Vector3[] points, int count)
    {
        var farthest = Array.ConvertAll(Around, direction => Farthest(points, direction));
        var reach = new float[Directions];
        Array.Fill(reach, float.MinValue);
        var tolerance = Tolerance * Enumerable.Range(0, Directions).Max(i => Vector3.Dot(farthest[i], Around[i]) - Vector3.Dot(points[0], Around[i]));
        var picked = new List<Vector3>();
        // Adds the farthest point in the direction with the largest gap.
        while (picked.Count < count)
        {
            var (worst, gap) = (0, 0f);
            for (var i = 0; i < Directions; i++)
            {
                var missing = Vector3.Dot(farthest[i], Around[i]) - reach[i];
                if (missing > gap)
                    (worst, gap) = (i, missing);
            }
            if (gap <= tolerance)
                break;
            picked.Add(farthest[worst]);
            for (var i = 0; i < Directions; i++)
                reach[i] = MathF.Max(reach[i], Vector3.Dot(farthest[worst], Around[i]));
        }
        var dents = Enumerable.Range(0, Directions).Average(i => Vector3.Dot(farthest[i], Around[i]) - reach[i]);
        return picked.Count < 4 ? [.. picked] : Grow(picked, dents * Growth);
    }

    private static Vector3[] Grow(List<Vector3> points, float length)
    {
        var middle = points.Aggregate(Vector3.Add) / points.Count;
        return [.. points.Select(point => point + Vector3.Normalize(point - middle) * length)];
    }

    private static Vector3 Farthest(Vector3[] points, Vector3 direction)
    {
        var (farthest, distance) = (points[0], float.MinValue);
        foreach (var point in points)
        {
            var along = Vector3.Dot(point, direction);
            if (along > distance)
                (farthest, distance) = (point, along);
        }
        return farthest;
    }

    // Spreads the directions evenly over the sphere, along a spiral.
    private static Vector3 Direction(int index)
    {
        var (y, angle) = (1 - 2 * (index + 0.5f) / Directions, index * MathF.PI * (3 - MathF.Sqrt(5)));
        var radius = MathF.Sqrt(1 - y * y);
        return new Vector3(radius * MathF.Cos(angle), y, radius * MathF.Sin(angle));
    }
}

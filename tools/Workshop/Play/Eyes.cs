using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;
using Ternalis;

namespace Workshop.Play;

/// <summary>Looks at the board through its camera: what lies under others stays unseen.</summary>
internal static class Eyes
{
    /// <summary>Looks from the left to the right edge of the view. An object is about three of them wide.</summary>
    private const int Looks = 27;

    /// <summary>What shows less than that is not recognised.</summary>
    private const int LeastSize = 2;

    private const float Reach = 300;

    public static List<Sight> See()
    {
        var camera = Stage.First<Camera>()!;
        var step = View.Width / (float)Looks;
        var points = new Dictionary<Item, List<Vector2>>();
        for (var x = step / 2; x < View.Width; x += step)
            for (var y = View.Height * 0.3f; y < View.Height * 0.85f; y += step)
            {
                var point = new Vector2(x, y);
                if (!Physics.Cast(camera.RayAt(point), Reach, 1u << Consts.LAYER_ITEMS, out var hit) || hit.Node.Get<Item>() is not { State: ItemState.Normal } item)
                    continue;
                if (!points.TryGetValue(item, out var seen))
                    points[item] = seen = [];
                seen.Add(point);
            }
        return [.. points.Where(seen => seen.Value.Count >= LeastSize).Select(seen => new Sight(seen.Key, Middle(seen.Value), seen.Value.Count))];
    }

    /// <summary>The point that lies best among the others.</summary>
    private static Vector2 Middle(List<Vector2> points)
    {
        var center = points.Aggregate(Vector2.Add) / points.Count;
        return points.MinBy(point => Vector2.DistanceSquared(point, center));
    }
}

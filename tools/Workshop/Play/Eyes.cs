using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Ui;
using Ternalis;

namespace Workshop.Play;

/// <summary>Finds the visible objects through the board's camera.</summary>
internal sealed class Eyes
{
    // Number of rays across an upright window. An object is about three rays wide, in wide windows too.
    private const int Looks = 25;
    private const float UnitsAcross = 1080;

    // Objects hit by fewer rays are too small to recognise.
    private const int LeastSize = 2;

    private const float Reach = 300;

    // The most rays that have hit one object of a kind, as the size of an unhidden one.
    private readonly Dictionary<string, int> _wholes = [];

    private static float Step => View.PixelsPerUnit * UnitsAcross / Looks;

    public List<Sight> See()
    {
        var camera = GameHelper.GetMainCamera()!;
        var cloud = (UiNode?)UiRoot.Of(UiLayer.UIMain).First<CloudMove>()?.Node;
        var points = new Dictionary<Item, List<Vector2>>();
        foreach (var point in Points())
            if (!Hides(cloud, point) && ItemAt(camera, point) is { State: ItemState.Normal } item)
            {
                if (!points.TryGetValue(item, out var seen))
                    points[item] = seen = [];
                seen.Add(point);
            }
        foreach (var (item, seen) in points)
            _wholes[item.myName] = Math.Max(_wholes.GetValueOrDefault(item.myName), seen.Count);
        return [.. points.Where(seen => seen.Value.Count >= LeastSize)
            .Select(seen => new Sight(seen.Key, Middle(seen.Value), seen.Value.Count / (float)_wholes[seen.Key.myName], Step * MathF.Sqrt(seen.Value.Count)))];
    }

    public static Item? ItemAt(Camera camera, Vector2 point) =>
        Physics.Cast(camera.RayAt(point), Reach, 1u << Consts.LAYER_ITEMS, out var hit) ? hit.Node.Get<Item>() : null;

    // Spreads the rays evenly over the board and its rim, which objects can overlap. The offset is random, so that no object is missed forever.
    private static IEnumerable<Vector2> Points()
    {
        var borders = Player.GameArea;
        var step = Step;
        var (left, low) = (Rng.Game.Next(0, step), borders[1].Y - Rng.Game.Next(step, 2 * step));
        for (var x = left; x < View.Width; x += step)
            for (var y = low; y < borders[0].Y + 2 * step; y += step)
                yield return new Vector2(x, y);
    }

    // The cloud is roughly an ellipse, and transparent until it has arrived.
    private static bool Hides(UiNode? cloud, Vector2 point) => cloud is { Opacity: > 0.5f } && (cloud.FromScreen(point) * 2 / cloud.Size).LengthSquared() < 1;

    // The point closest to the centre.
    private static Vector2 Middle(List<Vector2> points)
    {
        var center = points.Aggregate(Vector2.Add) / points.Count;
        return points.MinBy(point => Vector2.DistanceSquared(point, center));
    }
}

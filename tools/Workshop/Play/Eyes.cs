using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis;

namespace Workshop.Play;

/// <summary>Looks at the board through its camera: what lies under others stays unseen.</summary>
internal sealed class Eyes
{
    /// <summary>Looks from the left to the right edge of the view. An object is about three of them wide.</summary>
    private const int Looks = 25;

    /// <summary>What shows less than that can't be made out.</summary>
    private const int LeastSize = 2;

    private const float Reach = 300;

    /// <summary>The most looks that have hit one of a kind: that is what it looks like when nothing hides it.</summary>
    private readonly Dictionary<string, int> _wholes = [];

    private static float Step => View.Width / (float)Looks;

    public List<Sight> See()
    {
        var camera = Stage.First<Camera>()!;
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

    /// <summary>Evenly spread over the board and its rim, over which the tray reaches a little; elsewhere each time, so that nothing slips through for ever.</summary>
    private static IEnumerable<Vector2> Points()
    {
        var borders = Models.Get<GameModel>().GameArea;
        var step = Step;
        var (left, low) = (Rng.Game.Next(0, step), borders[1].Y - Rng.Game.Next(step, 2 * step));
        for (var x = left; x < View.Width; x += step)
            for (var y = low; y < borders[0].Y + 2 * step; y += step)
                yield return new Vector2(x, y);
    }

    /// <summary>It is about as round as an ellipse, and can be seen through until it has come.</summary>
    private static bool Hides(UiNode? cloud, Vector2 point) => cloud is { Opacity: > 0.5f } && (cloud.FromScreen(point) * 2 / cloud.Size).LengthSquared() < 1;

    private static Item? ItemAt(Camera camera, Vector2 point) =>
        Physics.Cast(camera.RayAt(point), Reach, 1u << Consts.LAYER_ITEMS, out var hit) ? hit.Node.Get<Item>() : null;

    /// <summary>The point that lies best among the others.</summary>
    private static Vector2 Middle(List<Vector2> points)
    {
        var center = points.Aggregate(Vector2.Add) / points.Count;
        return points.MinBy(point => Vector2.DistanceSquared(point, center));
    }
}

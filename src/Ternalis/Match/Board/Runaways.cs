using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Drops toys that have left the board onto it again, so that the level can always be won.</summary>
public sealed class Runaways : Component
{
    private const float Pause = 1; // seconds between checks
    private const float Margin = 2;

    private float _wait = Pause;

    protected override void OnFrame(float delta)
    {
        _wait -= delta;
        if (_wait > 0)
            return;
        _wait = Pause;
        var area = BoardArea.Within(Player.GameWall);
        foreach (var node in Node.Children)
            if (IsOutside(node.Position, area) && node.Get<Item>() is { State: ItemState.Normal } item)
                BringBack(item, area);
    }

    private static bool IsOutside(Vector3 place, BoardArea area) =>
        place.X < area.Left || place.X > area.Right || place.Z < area.Near || place.Z > area.Far || place.Y is < 0 or > Tray.WallHeight;

    // Returns the toy to its starting place, or near it if the board has become smaller.
    private static void BringBack(Item item, BoardArea area)
    {
        item.Node.Position = new Vector3(
            Math.Clamp(item.initPos.X, area.Left + Margin, area.Right - Margin), MathF.Max(item.initPos.Y, Margin), Math.Clamp(item.initPos.Z, area.Near + Margin, area.Far - Margin));
        item.Body.Velocity = default;
    }
}

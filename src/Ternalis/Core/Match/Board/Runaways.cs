using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Looks once a second for objects that have left the board, and lets them fall onto it again: none may be lost.</summary>
public sealed class Runaways : Component
{
    private const float Pause = 1;
    private const float Lowest = -2;

    private float _wait = Pause;

    protected override void OnFrame(float delta)
    {
        _wait -= delta;
        if (_wait > 0)
            return;
        _wait = Pause;
        var walls = Models.Get<GameModel>().GameWall;
        foreach (var node in Node.Children)
            if (IsOutside(node.Position, walls) && node.Get<Item>() is { State: ItemState.Normal } item)
                BringBack(item, walls);
    }

    /// <param name="walls">The far, near, left and right one.</param>
    private static bool IsOutside(Vector3 place, Vector3[] walls) =>
        place.X < walls[2].X || place.X > walls[3].X || place.Z > walls[0].Z || place.Z < walls[1].Z || place.Y < Lowest || place.Y > Tray.WallHeight;

    /// <summary>To where it was born, or near it, when the board has become smaller since.</summary>
    private static void BringBack(Item item, Vector3[] walls)
    {
        var low = new Vector3(walls[2].X, 0, walls[1].Z) + new Vector3(2, 1, 2);
        var high = new Vector3(walls[3].X, Tray.WallHeight, walls[0].Z) - new Vector3(2);
        item.Node.Position = Vector3.Clamp(item.Home, low, Vector3.Max(low, high));
        item.Body.Velocity = default;
    }
}

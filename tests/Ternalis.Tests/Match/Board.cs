using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis.Tests.Match;

/// <summary>What tests see of the board, and do on it.</summary>
internal static class Board
{
    public static SlotItemModel Slots => Models.Get<SlotItemModel>();

    public static IReadOnlyList<Item> Row => Slots.Row.Items;

    public static IReadOnlyList<Item> Items => Stage.Find("container")!.All<Item>();

    /// <summary>The game at a level whose objects have come to rest.</summary>
    public static Game Open(int level)
    {
        var game = Game.InLevel(level);
        App.Advance(4);
        return game;
    }

    /// <summary>The object that nothing lies on.</summary>
    public static Item Top() => Items.MaxBy(item => item.Node.Position.Y)!;

    public static Vector2 Seen(Item item)
    {
        var place = Stage.First<Camera>()!.ToScreen(item.Body.Bounds.Center);
        return new Vector2(place.X, place.Y);
    }

    /// <summary>Sends objects of these kinds to the row, by their letters: A is the first kind of the level.</summary>
    public static void Pick(string kinds)
    {
        foreach (var kind in kinds)
            Slots.MoveItemToSlot(Items.Where(item => item is { State: ItemState.Normal, IsOrdinary: true }).GroupBy(item => item.Kind).OrderBy(group => group.Key).ElementAt(kind - 'A').First());
    }
}

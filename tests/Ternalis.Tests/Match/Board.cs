using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;

namespace Ternalis.Tests.Match;

/// <summary>Letters stand for kinds of toys: A is the first one in the level's table.</summary>
internal static class Board
{
    public static SlotItemModel Slots => Models.Get<SlotItemModel>();

    public static IReadOnlyList<Item> Row => Slots.Row.Items;

    public static string RowText => string.Concat(Row.Select(item => (char)('A' + Array.IndexOf(Kinds, item.myName))));

    public static IReadOnlyList<Item> Items => Stage.Find("container")?.All<Item>() ?? [];

    public static IReadOnlyList<Item> InRow => Stage.Find("Container_Remove")?.All<Item>() ?? []; // also those that are still flying there

    public static string[] Kinds =>
        [.. Game.Control.CurIndentLvConfig.Toys.Select(toy => toy.Name).Distinct()];

    public static Game Open(int level)
    {
        var game = Game.InLevel(level);
        // Until the toys have come to rest.
        App.Advance(4);
        return game;
    }

    // The highest toy, so that no other covers it.
    public static Item Top() => Items.MaxBy(item => item.Node.Position.Y)!;

    public static Vector2 Seen(Item item)
    {
        var place = GameHelper.GetMainCamera()!.ToScreen(item.Body.Bounds.Center);
        return new Vector2(place.X, place.Y);
    }

    public static void Clear()
    {
        foreach (var item in Items)
            ResourceManager.Instance.RecycleItemResource(item.Node);
    }

    public static void Tap(Item item)
    {
        Pilot.Tap(Seen(item));
        App.Advance(0.1);
    }

    /// <param name="kinds">Several letters, or the name of one kind.</param>
    public static void Pick(string kinds)
    {
        foreach (var kind in kinds.All(char.IsUpper) ? kinds.Select(letter => Kinds[letter - 'A']) : [kinds])
            Slots.MoveItemToSlot(Items.First(item => item.State == ItemState.Normal && item.myName == kind));
    }
}

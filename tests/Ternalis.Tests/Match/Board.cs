using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;

namespace Ternalis.Tests.Match;

/// <summary>What tests see of the board, and do on it.</summary>
internal static class Board
{
    public static SlotItemModel Slots => Models.Get<SlotItemModel>();

    public static IReadOnlyList<Item> Row => Slots.Row.Items;

    /// <summary>The letters of the kinds in the row.</summary>
    public static string RowText => string.Concat(Row.Select(item => (char)('A' + Array.IndexOf(Kinds, item.myName))));

    /// <summary>Those on the board, and those that fly or lie in the row. At home there are none.</summary>
    public static IReadOnlyList<Item> Items => Stage.Find("container")?.All<Item>() ?? [];
    public static IReadOnlyList<Item> InRow => Stage.Find("Container_Remove")?.All<Item>() ?? [];

    /// <summary>All kinds of the level, in the order of its table.</summary>
    public static string[] Kinds =>
        [.. Game.Control.CurIndentLvConfig.stepInfo.Select(step => ConfigMgr.Instance.dicIndentPrefabSize[step[0]].name).Distinct()];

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
        var place = GameHelper.GetMainCamera()!.ToScreen(item.Body.Bounds.Center);
        return new Vector2(place.X, place.Y);
    }

    public static void Tap(Item item)
    {
        Pilot.Tap(Seen(item));
        App.Advance(0.1);
    }

    /// <summary>Sends an object of a kind to the row. Letters stand for kinds: A is the first one of the level.</summary>
    public static void Pick(string kinds)
    {
        foreach (var kind in kinds.All(char.IsUpper) ? kinds.Select(letter => Kinds[letter - 'A']) : [kinds])
            Slots.MoveItemToSlot(Items.First(item => item.State == ItemState.Normal && item.myName == kind));
    }
}

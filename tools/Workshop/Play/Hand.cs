using Diorama;
using Ternalis;

namespace Workshop.Play;

/// <summary>A way to play. It knows only what a player sees: the board from above, the row, and what is wanted.</summary>
internal abstract class Hand
{
    protected static SlotRow<Item> Row => Models.Get<SlotItemModel>().Row;

    protected static int FreePlaces => Models.Get<SlotItemModel>().FreePlaces;

    public abstract Move Choose(List<Sight> seen);

    protected static int InRow(string kind) => Row.OfKind(kind).Count;

    protected static bool IsWanted(string kind) => GameControl.I.CleanModelDic.GetValueOrDefault(kind) > 0;

    protected static bool CanUse(PropType prop)
    {
        var player = Models.Get<GameModel>();
        return player.GetPropCount(prop) > 0 && player.getPropConfig((int)prop)!.unlockedLevel <= player.CurLevel;
    }

    /// <summary>Times of people scatter: most are near the usual one, a few are much longer.</summary>
    protected static float Around(float seconds) => seconds * (0.7f + 0.6f * MathF.Pow(Rng.Game.Next(0f, 1f), 2));
}

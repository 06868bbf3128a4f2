using System.Numerics;
using Diorama;
using Ternalis;

namespace Workshop.Play;

/// <summary>A way to play. It knows only what a player can notice, and takes as long as a player with a mouse.</summary>
internal abstract class Hand
{
    /// <summary>Seconds for which the eyes rest on a place, with the way there.</summary>
    private const float GlanceTime = 0.25f;

    /// <summary>Seconds to press, and more for each doubling of the way there.</summary>
    private const float PressTime = 0.1f, ReachTime = 0.13f;

    /// <summary>The width of an object, as a share of the view's.</summary>
    private const float ObjectWidth = 0.12f;

    /// <summary>After looking over the whole board so often, anything will do.</summary>
    private const int Patience = 4;

    /// <summary>Some people are half as fast again as others.</summary>
    private readonly float _pace = MathF.Exp(0.4f * (Chance() + Chance() + Chance() - 1.5f));
    private readonly Attention _attention = new();
    private Vector2 _place;

    /// <summary>Seconds from finding an object to moving there.</summary>
    protected abstract float DecisionTime { get; }

    protected static int FreePlaces => Models.Get<SlotItemModel>().FreePlaces;

    protected IReadOnlyList<Sight> Known => _attention.Known;

    public Move Choose(List<Sight> seen)
    {
        _attention.Follow(seen);
        var seconds = 0f;
        for (var searches = 0; searches < Patience;)
        {
            if (Decide(searches) is { } move)
                return move with { Seconds = _pace * (seconds + DecisionTime + (move.Tap is { } sight ? Reach(sight.Point) : PressTime)) };
            if (!_attention.Glance(seen, IsLookedFor))
                searches++;
            seconds += GlanceTime;
        }
        return new Move(_pace * seconds);
    }

    /// <summary>Looks at what is known: null is to look for more.</summary>
    /// <param name="searches">How often the whole board has been looked over for this move.</param>
    protected abstract Move? Decide(int searches);

    protected static int InRow(string kind) => Models.Get<SlotItemModel>().Row.OfKind(kind).Count;

    protected static bool IsWanted(string kind) => GameControl.I.CleanModelDic.GetValueOrDefault(kind) > 0;

    /// <summary>Cubes and finds go at once, and are worth a tap.</summary>
    protected static bool IsGift(Sight sight) => !sight.Item.IsOrdinary;

    protected static bool CanUse(PropType prop)
    {
        var player = Models.Get<GameModel>();
        return player.GetPropCount(prop) > 0 && player.getPropConfig((int)prop)!.unlockedLevel <= player.CurLevel;
    }

    private static float Chance() => Rng.Game.Next(0f, 1f);

    private static bool IsLookedFor(Sight sight) => IsWanted(sight.Kind) || InRow(sight.Kind) > 0 || IsGift(sight);

    private float Reach(Vector2 place)
    {
        var way = Vector2.Distance(_place, place) / (ObjectWidth * View.Width);
        _place = place;
        return PressTime + ReachTime * MathF.Log2(1 + way);
    }
}

using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

/// <param name="Kind">Of the toy.</param>
/// <param name="Toy">It stands inside the ring.</param>
public readonly record struct RingCatch(string Kind, Node Toy, Node Ring);

/// <summary>What the booth and the play screen of a ring level tell each other.</summary>
public static class RingMessages
{
    /// <summary>A ring lies around a toy.</summary>
    public static readonly Message<RingCatch> Caught = new(GameEvent.RingItem);

    /// <summary>A ring has been thrown that counts.</summary>
    public static readonly Message Cost = new(GameEvent.CostOneRing);

    /// <summary>Whether rings may be thrown.</summary>
    public static readonly Message<bool> CanThrow = new(GameEvent.RingCanCreate);

    /// <summary>The last ring lies still. What it carries is always false.</summary>
    public static readonly Message<bool> CheckFail = new(GameEvent.CheckRingFail);

    /// <summary>The player needs to be shown how to throw. It comes every frame until somebody does.</summary>
    public static readonly Message ShowHand = new(GameEvent.Set_RingLeadObj);

    /// <summary>He has thrown, and needs no hand.</summary>
    public static readonly Message HideHand = new(GameEvent.Destroy_RingLeadIcon_1);

    /// <summary>The words go before the hand does.</summary>
    public static readonly Message HideWords = new(GameEvent.Destroy_RingLeadIcon_2);
}

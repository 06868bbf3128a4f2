using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

/// <param name="Kind">Kind of the toy.</param>
/// <param name="Toy">The toy inside the ring.</param>
public readonly record struct RingCatch(string Kind, Node Toy, Node Ring);

public static class RingMessages
{
    /// <summary>Sent when a ring has landed around a toy.</summary>
    public static readonly Message<RingCatch> Caught = new(GameEvent.RingItem);

    /// <summary>Sent when a ring has been used. Practice throws are free.</summary>
    public static readonly Message Cost = new(GameEvent.CostOneRing);

    /// <summary>Whether rings can be thrown.</summary>
    public static readonly Message<bool> CanThrow = new(GameEvent.RingCanCreate);

    /// <summary>Sent when the last ring has come to rest. The argument is always false.</summary>
    public static readonly Message<bool> CheckFail = new(GameEvent.CheckRingFail);

    /// <summary>Sent every frame while the tutorial is needed, until it is shown.</summary>
    public static readonly Message ShowHand = new(GameEvent.Set_RingLeadObj);

    /// <summary>Sent after a throw, when the tutorial's hand is no longer needed.</summary>
    public static readonly Message HideHand = new(GameEvent.Destroy_RingLeadIcon_1);

    /// <summary>Hides the tutorial's text, which disappears before the hand.</summary>
    public static readonly Message HideWords = new(GameEvent.Destroy_RingLeadIcon_2);
}

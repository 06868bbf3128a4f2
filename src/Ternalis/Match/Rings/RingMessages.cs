using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

public readonly record struct RingCatch(string Kind, Node Toy, Node Ring);

public static class RingMessages
{
    public static readonly Message<RingCatch> Caught = new(GameEvent.RingItem);
    public static readonly Message Cost = new(GameEvent.CostOneRing); // practice throws are free
    public static readonly Message<bool> CanThrow = new(GameEvent.RingCanCreate);
    public static readonly Message<bool> CheckFail = new(GameEvent.CheckRingFail); // the last ring has come to rest; always false
    public static readonly Message ShowHand = new(GameEvent.Set_RingLeadObj); // every frame while the tutorial is needed, until it is shown
    public static readonly Message HideHand = new(GameEvent.Destroy_RingLeadIcon_1);
    public static readonly Message HideWords = new(GameEvent.Destroy_RingLeadIcon_2); // the tutorial's text disappears before the hand
}

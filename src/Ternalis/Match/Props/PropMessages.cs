using Brevonet;

namespace Ternalis;

/// <param name="Added">False after a use.</param>
/// <param name="Count">How many were added, or how many are left after a use.</param>
public readonly record struct PropChange(bool Added, int Id, int Count);

/// <param name="IsFree">It has been granted and takes nothing from the stock.</param>
public readonly record struct PropWish(bool IsFree);

/// <param name="Paid">1 when the first step takes an undo from the stock.</param>
public readonly record struct UndoWish(int Paid);

/// <summary>What board, play screen and stock tell each other about props.</summary>
public static class PropMessages
{
    public static readonly Message<PropChange> Changed = new(GameEvent.PROP_CHANGE);

    /// <summary>A prop acts at once and costs nothing: it came out of a cube, or its first use is being explained.</summary>
    public static readonly Message<PropType> Granted = new(GameEvent.ExecuteCubeProp);

    public static readonly Message<PropWish> UseHint = new(GameEvent.Try_Use_Notice);
    public static readonly Message<PropWish> UseFan = new(GameEvent.Try_Use_Fan);
    public static readonly Message<PropWish> UseThunder = new(GameEvent.Try_Use_Thunder);
    public static readonly Message<PropWish> UseFreeThunder = new(GameEvent.Try_Use_Thunder_Free);
    public static readonly Message<PropWish> UseClock = new(GameEvent.Try_Use_Clock);
    public static readonly Message<UndoWish> UseUndo = new(GameEvent.Try_Use_Back);
    public static readonly Message UseFreeUndo = new(GameEvent.Try_Use_Back_Free);

    /// <summary>The ice is paid for already.</summary>
    public static readonly Message UseIce = new(GameEvent.USE_PROP_ICE);

    /// <summary>Shows which objects a hint would take.</summary>
    public static readonly Message PointOut = new(GameEvent.Try_Use_OutLine);
}

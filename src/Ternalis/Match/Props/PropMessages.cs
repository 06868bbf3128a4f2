using Brevonet;

namespace Ternalis;

/// <param name="Added">False after a use.</param>
/// <param name="Count">How many were added, or how many are left after a use.</param>
public readonly record struct PropChange(bool Added, int Id, int Count);

/// <param name="IsFree">It has been granted and takes nothing from the stock.</param>
public readonly record struct PropWish(bool IsFree);

/// <param name="Paid">1: takes an undo from the stock.</param>
public readonly record struct UndoWish(int Paid);

/// <param name="Then">Is called once, when the row holds so many objects.</param>
public readonly record struct RowWait(Action? Then, int Count);

/// <summary>What board, play screen and stock tell each other about props.</summary>
public static class PropMessages
{
    public static readonly Message<PropChange> Changed = new(GameEvent.PROP_CHANGE);

    /// <summary>A prop has acted and took nothing from the stock.</summary>
    public static readonly Message<PropType> UsedFree = new("FreePropUsed");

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

    public static readonly Message<RowWait> AwaitRow = new(GameEvent.SetTunderTip);

    public static readonly Message FirecrackerFound = new(GameEvent.ACTIVITY_PROP_COLLECT);

    /// <summary>The fan has blown and can't be used for a while.</summary>
    public static readonly Message FanRests = new(GameEvent.SetReformCD);

    /// <summary>The player has done something, and needs no prompt for a while.</summary>
    public static readonly Message RestTips = new(GameEvent.ResetTipInterval);

    /// <summary>Lets the hint or the undo button call for attention, or stops that.</summary>
    public static readonly Message<bool> PromptHint = new(GameEvent.TopTipProp);
    public static readonly Message<bool> PromptUndo = new(GameEvent.TopBackProp);

    /// <summary>Explains the props that this level brings; the undo only when there is something to take back.</summary>
    public static readonly Message ExplainNew = new(GameEvent.NewPlayerPropTip);
    public static readonly Message ExplainUndo = new(GameEvent.CHECK_PROP_BACK_TIPS);

    /// <summary>Tells beside the meter that a lightning has been earned.</summary>
    public static readonly Message ExplainLightning = new(GameEvent.ThunderTextTip);

    /// <summary>The row is full: points at the undo button, which opens it again.</summary>
    public static readonly Message OfferUndo = new(GameEvent.SetTipRevive);
}

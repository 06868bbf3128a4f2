using Brevonet;

namespace Ternalis;

/// <param name="Added">False after using a prop.</param>
/// <param name="Count">The number added, or the number left after using one.</param>
public readonly record struct PropChange(bool Added, int Id, int Count);

/// <param name="IsFree">True uses none of the player's props.</param>
public readonly record struct PropWish(bool IsFree);

/// <param name="Paid">1 uses one of the player's undos.</param>
public readonly record struct UndoWish(int Paid);

/// <param name="Then">Runs once, when the slot row contains <paramref name="Count"/> toys.</param>
public readonly record struct RowWait(Action? Then, int Count);

public static class PropMessages
{
    public static readonly Message<PropChange> Changed = new(GameEvent.PROP_CHANGE);

    /// <summary>Sent after a prop has worked without being taken from the stock.</summary>
    public static readonly Message<PropType> UsedFree = new("FreePropUsed");

    /// <summary>Triggers a free prop, either from a cube or while explaining its first use.</summary>
    public static readonly Message<PropType> Granted = new(GameEvent.ExecuteCubeProp);

    public static readonly Message<PropWish> UseHint = new(GameEvent.Try_Use_Notice);
    public static readonly Message<PropWish> UseFan = new(GameEvent.Try_Use_Fan);
    public static readonly Message<PropWish> UseThunder = new(GameEvent.Try_Use_Thunder);
    public static readonly Message<PropWish> UseFreeThunder = new(GameEvent.Try_Use_Thunder_Free);
    public static readonly Message<PropWish> UseClock = new(GameEvent.Try_Use_Clock);
    public static readonly Message<UndoWish> UseUndo = new(GameEvent.Try_Use_Back);
    public static readonly Message UseFreeUndo = new(GameEvent.Try_Use_Back_Free);

    /// <summary>Uses ice that has already been paid for.</summary>
    public static readonly Message UseIce = new(GameEvent.USE_PROP_ICE);

    /// <summary>Highlights the toys that a hint would pick.</summary>
    public static readonly Message PointOut = new(GameEvent.Try_Use_OutLine);

    public static readonly Message<RowWait> AwaitRow = new(GameEvent.SetTunderTip);

    public static readonly Message FirecrackerFound = new(GameEvent.ACTIVITY_PROP_COLLECT);

    /// <summary>Sent when the fan has been used and its cooldown starts.</summary>
    public static readonly Message FanRests = new(GameEvent.SetReformCD);

    /// <summary>Sent when the player has done something, to restart the timer for hints.</summary>
    public static readonly Message RestTips = new(GameEvent.ResetTipInterval);

    /// <summary>Starts or stops highlighting the hint or undo button.</summary>
    public static readonly Message<bool> PromptHint = new(GameEvent.TopTipProp);
    public static readonly Message<bool> PromptUndo = new(GameEvent.TopBackProp);

    /// <summary>Explains the props that this level unlocks. Undo follows once there is something to undo.</summary>
    public static readonly Message ExplainNew = new(GameEvent.NewPlayerPropTip);
    public static readonly Message ExplainUndo = new(GameEvent.CHECK_PROP_BACK_TIPS);

    /// <summary>Shows beside the meter that a lightning has been earned.</summary>
    public static readonly Message ExplainLightning = new(GameEvent.ThunderTextTip);

    /// <summary>Points at the undo button, because the slot row is full.</summary>
    public static readonly Message OfferUndo = new(GameEvent.SetTipRevive);
}

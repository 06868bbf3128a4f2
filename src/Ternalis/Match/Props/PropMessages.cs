using Brevonet;

namespace Ternalis;

// The count is the number added, or the number left after using one.
public readonly record struct PropChange(bool Added, int Id, int Count);

public readonly record struct PropWish(bool IsFree); // free ones aren't taken from the player's stock

public readonly record struct UndoWish(int Paid); // 1 uses one of the player's undos

public readonly record struct RowWait(Action? Then, int Count); // Then runs once, when the slot row contains Count toys

public static class PropMessages
{
    public static readonly Message<PropChange> Changed = new(GameEvent.PROP_CHANGE);
    public static readonly Message<PropType> UsedFree = new("FreePropUsed"); // it has worked without being taken from the stock
    public static readonly Message<PropType> Granted = new(GameEvent.ExecuteCubeProp); // free: from a cube, or while explaining its first use
    public static readonly Message<PropWish> UseHint = new(GameEvent.Try_Use_Notice);
    public static readonly Message<PropWish> UseFan = new(GameEvent.Try_Use_Fan);
    public static readonly Message<PropWish> UseThunder = new(GameEvent.Try_Use_Thunder);
    public static readonly Message<PropWish> UseFreeThunder = new(GameEvent.Try_Use_Thunder_Free);
    public static readonly Message<PropWish> UseClock = new(GameEvent.Try_Use_Clock);
    public static readonly Message<UndoWish> UseUndo = new(GameEvent.Try_Use_Back);
    public static readonly Message UseFreeUndo = new(GameEvent.Try_Use_Back_Free);
    public static readonly Message UseIce = new(GameEvent.USE_PROP_ICE); // already paid for
    public static readonly Message PointOut = new(GameEvent.Try_Use_OutLine); // highlights the toys that a hint would pick
    public static readonly Message<RowWait> AwaitRow = new(GameEvent.SetTunderTip);
    public static readonly Message FirecrackerFound = new(GameEvent.ACTIVITY_PROP_COLLECT);
    public static readonly Message FanRests = new(GameEvent.SetReformCD); // the fan's cooldown starts
    public static readonly Message RestTips = new(GameEvent.ResetTipInterval); // the player has done something, so hints wait again
    public static readonly Message<bool> PromptHint = new(GameEvent.TopTipProp); // starts or stops highlighting the button
    public static readonly Message<bool> PromptUndo = new(GameEvent.TopBackProp);
    public static readonly Message ExplainNew = new(GameEvent.NewPlayerPropTip);
    public static readonly Message ExplainUndo = new(GameEvent.CHECK_PROP_BACK_TIPS);
    public static readonly Message ExplainLightning = new(GameEvent.ThunderTextTip);
    public static readonly Message OfferUndo = new(GameEvent.SetTipRevive);
}

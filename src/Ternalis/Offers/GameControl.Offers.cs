namespace Ternalis;

public sealed partial class GameControl
{
    public string ADSTime => TimeUtil.GetNormolTimeFormat(NoAdsOffer.SecondsLeft); // until the offer opens or closes, such as "01:00:00"

    public int GetADSGrftTime() => NoAdsOffer.SecondsLeft; // in the current phase

    public void ResetADEfficacyTime() => Player.ADSstate = ADS_GiftType.None; // restarts the offer
}

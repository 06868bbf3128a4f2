using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>No ads at a reduced price, as long as it is reduced.</summary>
internal sealed class NoAdsEntry : RoundEntry
{
    /// <summary>Whoever has just begun hasn't met an advertisement yet.</summary>
    private const int FirstLevel = 10;

    public override HomePlace Place => HomePlace.Left;

    public override int Order => 4;

    public override string Name => "NoADS";

    public override string Icon => "common/no_ads";

    public override string Text => GameControl.I.ADSTime;

    public override bool IsDue => NoAdsOffer.IsOpen && Models.Get<GameModel>().CurLevel >= FirstLevel;

    public override void Open() => Models.Get<PopGiftModel>().ShowADGiftByButton();
}

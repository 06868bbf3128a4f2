using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>The home button of the open ring level. Hidden during a festival, which uses its place.</summary>
internal sealed class RingEntry : RoundEntry
{
    public override HomePlace Place => HomePlace.Right;

    public override int Order => 9;

    public override bool IsDue => !Rings.IsLock && !GameHelper.IsFestival;

    public override string Name => "Ring";

    public override string Icon => "levels/rings";

    public override string Text => Rings.LeftTime;

    public override void Open() => SpecialLevelUI.Open();
}

/*
 * Lists the ring level on the right-hand side of the home screen, due only while Rings isn't
 * locked, and opens SpecialLevelUI in its main menu mode.
 */
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class RingEntry : RoundEntry
{
    public override HomePlace Place => HomePlace.Right;

    public override int Order => 9;

    public override bool IsDue => !Rings.IsLock && !GameHelper.IsFestival; // a festival uses its place

    public override string Name => "Ring";

    public override string Icon => "levels/rings";

    public override string Text => Rings.LeftTime;

    public override void Open() => SpecialLevelUI.Open();
}

/*
 * Supplies what the wheel's button on the home page shows and when it is due. Its state is read
 * from TurntableModel and the player on each access, so no copy can go stale. CreateItem hands the
 * entry to a WheelEntryItem, which reads News to drive the icon's animation.
 */
using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class WheelEntry : RoundEntry
{
    private const int FirstLevel = 6;

    public override HomePlace Place => HomePlace.Right;

    public override int Order => 1;

    public override string Name => "TurnTable";

    public override string Icon => "home/luck_wheel";

    /// <summary>
    /// The order of the cases matters: 2 free spins with SpinsLeft at 0 show the free text, not
    /// "Open". An ordinary count such as 3 is shown as a number.
    /// </summary>
    public override string Text => Model switch
    {
        { FreeSpins: > 0 } => Word("Home.Free"),
        { SpinsLeft: 0 } => Word("Open"),
        { SpinsLeft: int.MaxValue } => Word("Spin"),
        { SpinsLeft: var left } => $"{left}",
    };

    public override int News => Model.FreeSpins;

    public override bool IsDue => Player.CurLevel >= FirstLevel && (Model.SpinsLeft > 0 || Model.IsBoxFull);

    private static TurntableModel Model => Models.Get<TurntableModel>();

    public override BaseItem CreateItem() => new WheelEntryItem(this);

    public override void Open() => FUIManager.Instance.Show<FTurntableUI>();

    private static string Word(string key) => Texts.Get(key);
}

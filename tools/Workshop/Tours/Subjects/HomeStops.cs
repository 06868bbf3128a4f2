/*
 * Lists home screen windows; LodingUI comes twice, first through OpenAtStart and then without an
 * opener of its own.
 */
using Ternalis.UI.MineGameMain;

namespace Workshop.Tours;

internal sealed class HomeStops : Stops
{
    public override IReadOnlyList<Stop> AtHome =>
    [
        new("LodingUI", static () => LodingUI.OpenAtStart()),
        new("LodingUI"),
        new("SettingUI"),
        new("GetHPUI"),
        new("ShareUI"),
        new("GameRegisterUI"),
        new("GameReadyUI"),
    ];
}

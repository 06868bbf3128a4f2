using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class HomeSamples : WindowSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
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

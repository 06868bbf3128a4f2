/*
 * Lists sample windows for the home screen; only the first entry brings an action of its own, the
 * others leave Open null.
 */
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class HomeSamples : SubjectSamples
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

/*
 * Lists sample windows for a running level, with made-up arguments where a window is opened with
 * data. The hint sample waits for the game screen in Prepare, and PointAtHint then places the tip
 * at that screen's button.
 */
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class LevelSamples : SubjectSamples
{
    public override IReadOnlyList<WindowSample> InLevel =>
    [
        // The level may have just begun, without its screen.
        new("AttachTipUI", PointAtHint) { Prepare = static () => Windows.GetUI<GamePlayUI>()?.Await() ?? Task.CompletedTask },
        new("GameSettingUI"),
        new("GameMaskUI"),
        new("StayQuitUI"),
        new("BuyPropUI", static () => BuyPropUI.Open(PropType.NOTICE, inLevel: true)),
        new("TimeoutUI"),
        new("BackHoldUI"),
        new("LoseUI", static () => LoseUI.Open(static () => { }, ConfigMgr.Instance.settingConfig.BackReviveCoin)),
        new("FreeMagnetUI"),
        new("HardInfo_FallUI"),
        new("HardInfo_ShelterUI"),
    ];

    private static void PointAtHint()
    {
        // Testers can open it at home, too, where this button is missing.
        var button = UiRoot.Of(UiLayer.UIMain).Find("BtnNotice");
        // XX is replaced after the lookup, so the text that Texts.Get returns must still contain
        // it.
        var text = Texts.Get("Use items to eliminate XX models! !").Replace("XX", $"{LevelRules.GroupSize}");
        // Without the button, the tip gets the default position and a scale of 1. The parent is
        // read only if the button exists.
        AttachTipUI.Open(button?.Position ?? default, text, static () => { }, button?.Parent!.LocalScale.X ?? 1);
    }
}

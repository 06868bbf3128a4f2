using System.Numerics;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class LevelSamples : SubjectSamples
{
    public override IReadOnlyList<WindowSample> InLevel =>
    [
        new("AttachTipUI", static () => AttachTipUI.Open(new Vector3(-3.9f, -7.86f, 0), "Clears 3 toys at once!", static () => { })),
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
}

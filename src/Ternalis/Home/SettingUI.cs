using Brevonet;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

/// <summary>Sound, help, and the pages that the device offers.</summary>
public sealed class SettingUI : BaseUI
{
    public SettingUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public override void OnInitialized()
    {
        var mute = Get<Toggle>("AudioToggle");
        mute.On = GlobalData.MusicGameVolume == 0;
        mute.AddChange(static (isMute, _) => AudioManager.Instance.SetGameVolume(isMute ? 0 : 1));

        Get<Button>("HelpBtn").AddClick(() => TurnTo("help", "HelpInBg"));
        Get<Button>("closeHelp_Btn").AddClick(() => TurnTo("settings", "InBg"));
        Get<Button>("closeSetting_Btn").AddClick(CloseSelf);

        var share = Get<Button>("ShareBtn");
        share.Active = LaterWindows.Exists("ShareUI");
        share.AddClick(() =>
        {
            LaterWindows.Open("ShareUI");
            CloseSelf();
        });
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowFeedback, Get<Button>("Event"));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowPolicy, Get<Button>("Game_Guide"));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowUserProtocol, Get<Button>("team_Guide"));
        Listen(GameEvent.REGISTER_SUCCEED, _ => CloseSelf());
    }

    private void TurnTo(string page, string frame)
    {
        sceneObject.State("Page")!.Page = page;
        UIModule.UIAnim(Get(frame), EUIAnim.ScaleIn);
    }
}

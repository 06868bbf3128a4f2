using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>The pause window: continue, restart or leave, and switches for sound and vibration.</summary>
public sealed class GameSettingUI : HoldingUI
{
    private Toggle _mute = null!;
    private Toggle _still = null!;

    public GameSettingUI() => (UINode, OpenAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn);

    public override void InitializeComponent() => (_mute, _still) = (Get<Toggle>("ToggleMute"), Get<Toggle>("ToggleShake"));

    public override void OnInitialized()
    {
        _mute.On = AudioManager.Instance.IsMuted;
        _still.On = GlobalData.Vibration == 0;

        _mute.AddChange(static (isOn, _) => AudioManager.Instance.IsMuted = isOn);
        _still.AddChange((isOn, _) => GlobalData.Vibration = isOn ? 0 : 1);
        // Ring levels have no restart button, because another attempt costs a video.
        sceneObject.State("Kind")!.Page = GameControl.I.GameType == GameType.Ring ? "rings" : "level";
        Get<Button>("BtnClose").AddClick(ResumeFromPause);
        Get<Button>("BtnContinue").AddClick(ResumeFromPause);
        Get<Button>("BtnHome").AddClick(OnHomeClick);
        Get<Button>("BtnReset").AddClick(OnRestartClick);
    }

    private static void ResumeFromPause()
    {
        MoudleManager.Instance.CallEvent(NOTFICTION.Level_Pause_Close);
        ViewQueneManager.Instance.Close<GameSettingUI>();
    }

    private static void OnHomeClick()
    {
        if (Player.CurLevel == 1)
            return;
        ViewQueneManager.Instance.Close<GameSettingUI>();
        if (GameControl.I.GameType == GameType.Ring && !Rings.IsLost)
            ConfirmQuitToHome();
        else
            StayQuitUI.Open(ConfirmQuitToHome);
    }

    private static void ConfirmQuitToHome()
    {
        GameControl.I.Quit();
        MoudleManager.Instance.CallEvent(NOTFICTION.Level_Pause_Home);
        CustomReportManager.Instance.ReportGameSettingHome();
    }

    // Asks first if it costs a life or something that was found.
    private static void OnRestartClick()
    {
        if (!StayQuitUI.RestartCostsLife && !FoundBadges.Any)
        {
            Restart();
            return;
        }
        ViewQueneManager.Instance.Close<GameSettingUI>();
        StayQuitUI.OpenForRestart(Restart);
    }

    private static void Restart()
    {
        MoudleManager.Instance.CallEvent(NOTFICTION.Level_Pause_Restart);
        // If the player has no lives, another window offers some. Keep the level paused meanwhile.
        GameControl.I.Pause(nameof(GamePlayUI));
        ViewQueneManager.Instance.Close<GameSettingUI>();
        GameControl.I.RestartGame(ReturnToPause, GameControl.I.GameType);
    }

    // Called if the player didn't get a life.
    private static void ReturnToPause()
    {
        GameControl.I.Resume(nameof(GamePlayUI));
        ViewQueneManager.Instance.Show<GameSettingUI>();
    }
}

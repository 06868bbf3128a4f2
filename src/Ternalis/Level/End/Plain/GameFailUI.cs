using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>A plain end for a lost level. It holds the level until the next attempt begins, not only until it closes.</summary>
public sealed class GameFailUI : BaseUI
{
    private const int FirstLevel = 1;

    public GameFailUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static GameFailUI Open() => Show<GameFailUI>([]);

    public override void OnInitialized()
    {
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_GIVEUP);
        GameControl.I.Pause(nameof(GameFailUI));
        Models.Get<PopGiftModel>().FailCount++;
        Listen(GameEvent.RestartGame, _ => GameControl.I.Resume(nameof(GameFailUI)));
        Get<Button>("BtnHome").AddClick(OnHomeClick);
        Get<Button>("BtnReset").AddClick(OnRetryClick);
        Get<Button>("First_BtnReset ").AddClick(OnRetryClick);
        // Before the first level is won there is no way home, so the button is missing.
        sceneObject.State("Level")!.Page = Player.CurLevel == FirstLevel ? "first" : "later";
    }

    private void OnHomeClick()
    {
        sceneObject.Touchable = false;
        GameControl.I.GoBackHomeUI(true);
        MoudleManager.Instance.CallEvent(NOTFICTION.Level_Fail_Home);
    }

    private void OnRetryClick()
    {
        MoudleManager.Instance.CallEvent(NOTFICTION.Level_Fail_Restart);
        GameControl.I.RestartGame(type: GameControl.I.GameType, checkHp: false);
        CloseSelf();
    }
}

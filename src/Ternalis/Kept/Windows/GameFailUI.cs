using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>A simple window for a lost level. The level stays paused until the next attempt starts.</summary>
public sealed class GameFailUI : BaseUI
{
    private const int FirstLevel = 1;

    public GameFailUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static GameFailUI Open() => Show<GameFailUI>([]);

    public override void OnInitialized()
    {
        Sounds.Play(AudioParams.AUDIO_GIVEUP);
        GameControl.I.Pause(nameof(GameFailUI));
        Models.Get<PopGiftModel>().FailCount++;
        Listen(LevelMessages.Restarted, () => GameControl.I.Resume(nameof(GameFailUI)));
        Get<Button>("BtnHome").AddClick(OnHomeClick);
        Get<Button>("BtnReset").AddClick(OnRetryClick);
        Get<Button>("First_BtnReset ").AddClick(OnRetryClick); // the name ends with a blank
        ShowToys();
        // There is no home button until the first level has been won.
        sceneObject.State("Level")!.Page = Player.CurLevel == FirstLevel ? "first" : "later";
    }

    // Shows two of the kinds that were still needed.
    private void ShowToys()
    {
        string[] kinds = [.. GameControl.I.CleanModelDic.Where(static pair => pair.Value > 0).Select(static pair => pair.Key).Take(2)];
        for (var i = 0; i < kinds.Length; i++)
        {
            var box = Get<ModelBox>($"Toy{i + 1}");
            Assets.Load<Template>($"prefabs/{kinds[i]}", model => box.OrNull()?.Show(model));
        }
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

/*
 * Shows the won level and the progress of the level box when opened, then leaves in one of two
 * ways. BtnHome goes back home. BtnNext closes the window and starts the next game, unless
 * CurLevel equals Consts.SignLevel: then it goes home too, without an announcement.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>A simple window for a won level, with buttons for home and the next level.</summary>
public sealed class GameWinUI : BaseUI
{
    public GameWinUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static GameWinUI Open() => Show<GameWinUI>([]);

    public override void OnInitialized()
    {
        Get<Button>("BtnHome").AddClick(OnHomeClick);
        Get<Button>("BtnNext").AddClick(OnNextClick);
        Get("ChestIcon").AddEnter(() => Get("RewardBg_Level").Active = true);
        Get("ChestIcon").AddExit(() => Get("RewardBg_Level").Active = false);
        // CurLevel has already moved on: after a win in level 7 it is 8, and the title shows 7.
        Get<Label>("TxtWin").Text = Texts.Get("Level XX Clear").Replace("XX", $"{Player.CurLevel - 1}", StringComparison.Ordinal);
        ShowChest();
    }

    private void ShowChest()
    {
        // Without the cast, whole numbers would divide to 0 until the box is full; with it, 3 of
        // 10 gives 0.3.
        Get<Picture>("ChestProgressFill").Fill = (float)Activities.LevelCount / Activities.LevelBox.Lv;
        Get<Label>("ChestFillText").Text = $"{Activities.LevelCount}/{Activities.LevelBox.Lv}";
        foreach (var gift in Reward.All(Activities.LevelBox.Gift))
        {
            var slot = (UiNode)Get("Gift").Duplicate(Get("RewardPreview"));
            slot.Named<Picture>("Icon")!.ShowProp(gift.Prop);
            slot.Named<Label>("Count")!.Text = GiftText.Of(gift);
        }
    }

    private void OnHomeClick()
    {
        // Keeps a second tap from running this again while the window goes.
        sceneObject.Touchable = false;
        RunCloseAction();
        GameControl.I.GoBackHomeUI(false);
        Announce(NOTFICTION.Level_Win_Home);
    }

    private void OnNextClick()
    {
        // The first daily gift is waiting at home.
        if (Player.CurLevel == Consts.SignLevel)
        {
            RunCloseAction();
            GameControl.I.GoBackHomeUI(false);
            return;
        }
        sceneObject.Touchable = false;
        Announce(NOTFICTION.Level_Win_Next);
        CloseSelf();
        GameControl.I.RestartGame(type: GameType.None, checkHp: false);
    }

    private static void Announce(NOTFICTION moment)
    {
        if (Player.IsWinShowInterest)
            MoudleManager.Instance.CallEvent(moment);
    }
}

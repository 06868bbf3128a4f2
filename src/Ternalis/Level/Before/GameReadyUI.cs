/*
 * Prepares the next level: shows its number, the helpers to choose and, from a certain level on,
 * the winning streak. OnInitialized creates the helpers and connects the buttons, while Refresh
 * fills in what depends on the player's progress. Refresh uses _props, so the helpers must exist
 * before it runs.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

public sealed class GameReadyUI : BaseUI
{
    private const string WithStreak = "streak";
    private const float OtherTier = 0.4f; // only the helpers of the reached tier are in the pile

    private StartProps _props = null!;

    public GameReadyUI() => UINode = EUINode.UIPopup;

    public override void OnInitialized()
    {
        _props = new StartProps(this, Buy);
        Get<Button>("GameReadyCloseBtn").AddClick(CloseSelf);
        Get<Button>("StartGame").AddClick(Start);
        Get<Button>("MagicBox").AddClick(() => MagicBoxInfoUI.Open(Start));
        // Progress from another computer may have another level and other helpers.
        Listen(PlayerMessages.Replaced, Refresh);
    }

    public override void Refresh()
    {
        Get<Label>("Title").Text = $"{Texts.Get("Level")} {Player.CurLevel}";
        // ShowStreak may replace this page, so it has to run after this line.
        sceneObject.State("Kind")!.Page = Unlocking.HasStartProps ? "ready" : "locked";
        ShowStreak();
        _props.Refresh();
    }

    private void ShowStreak()
    {
        if (Player.CurLevel < Player.MagicStartLevel)
            return;
        sceneObject.State("Kind")!.Page = WithStreak;
        var pairs = ConfigMgr.Instance.settingConfig.Winningstreak;
        // Tiers count from 1 and the array from 0, so tier 2 shows pairs[1].
        for (var tier = 1; tier <= pairs.Length; tier++)
        {
            Get<Label>($"TxtWin{tier}Propnum1").Text = Get<Label>($"TxtWin{tier}Propnum2").Text = $"{pairs[tier - 1]}";
            Get($"Tier{tier}").Opacity = tier == Player.MagicBoxLevel ? 1 : OtherTier;
        }
        UILangText.Of(Get("StreakTitle")).Show(Player.MagicBoxLevel > 0 ? "Ready.InPile" : "Ready.Streak");
        Get<Label>("TxtStreak").Text = $"{Player.MagicBoxLevel}/{pairs.Length}";
        // Tier 2 fills the bar to 0.66. Tier 0, or one above 3, leaves it empty.
        Get<Picture>("ImgWinBar").Fill = Player.MagicBoxLevel switch { 1 => 0.33f, 2 => 0.66f, 3 => 1, _ => 0 };
    }

    private void Start()
    {
        // The window closes even if the check below refuses the start.
        CloseSelf();
        if (GameControl.I.CheckGameEnter())
            GameControl.I.StartGame("");
    }

    // Opens the shop window for the helper. This window opens again afterwards, and a bought helper is selected automatically.
    private void Buy(StartProp prop)
    {
        CloseSelf();
        BuyPropUI.Open(prop.Prop, inLevel: false, left: () =>
        {
            // The choice is stored outside this window, so the next one shows it. An earlier
            // choice stays even if nothing was bought.
            prop.IsChosen |= prop.Count > 0;
            GameControl.I.ShowGameReadyUI();
        });
    }
}

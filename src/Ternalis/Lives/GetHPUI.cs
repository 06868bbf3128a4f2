using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

/// <summary>Lives: when the next one comes, and a refill for coins.</summary>
public sealed class GetHPUI : BaseUI
{
    private const string Guild = "FGuildHallUI";

    private Label _count = null!;
    private Label _countdown = null!;
    private int _timer;

    public GetHPUI() => (UINode, OpenAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn);

    private static GameModel Player => Models.Get<GameModel>();

    private static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    private static TimeModule Timers => GameFrameEntry.GetModule<TimeModule>();

    private static bool IsInLevel => Windows.GetUI<GamePlayUI>() is not null;

    /// <param name="left">Runs when the player leaves it, with or without more lives.</param>
    public static GetHPUI Open(Action? left = null) => Show<GetHPUI>([left]);

    public override void InitializeComponent() => (_count, _countdown) = (Get<Label>("HPCount"), Get<Label>("DownTime"));

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter());
        Get<Label>("Price").Text = $"{Player.GetPropPrice_OnNum(1, (int)PropType.HP)}";
        Get<Button>("BtnClose").AddClick(Leave);
        Get<Button>("BuyHP").AddClick(Buy);
        Get<Button>("RequestBtn").AddClick(AskGuild);
        if (!IsInLevel && LaterWindows.Exists(Guild))
            sceneObject.State("Friends")!.Page = "yes";
        ShowLives();
        _timer = Timers.AddEngineEverySecondTimer(false, ShowLives);
    }

    public override void Dispose()
    {
        Timers.RemoveEngineTimer(_timer);
        base.Dispose();
    }

    private void ShowLives()
    {
        _count.Text = $"{Player.HpValue}";
        _countdown.Text = TimeUtil.GetLastHpTime();
        sceneObject.State("Lives")!.Page = Player.HpValue < Player.MAX_HP() ? "some" : "full";
    }

    private void Leave()
    {
        if (IsClosing)
            return;
        Windows.Close<GetHPUI>();
        GetArg<Action>(0)?.Invoke();
    }

    private void Buy()
    {
        var missing = Player.MAX_HP() - Player.HpValue;
        if (missing <= 0)
        {
            Toast.Instance.Show("Lives is full");
            return;
        }
        if (!GameControl.I.GoldBuyHP(true))
        {
            LeadToShop();
            return;
        }
        if (!IsInLevel)
        {
            CustomReportManager.Instance.ReportGetHp();
            GameControl.I.PlayStarEffect("Fly/Hp", missing, null, Get("Icon_1").Middle, GameControl.I.LivesPos, sound: true);
        }
        Leave();
    }

    private static void LeadToShop()
    {
        Toast.Instance.Show("Lack of gold");
        if (IsInLevel)
        {
            LaterWindows.OpenSmallShop(back: null, PropType.HP);
        }
        else if (LaterWindows.HasShop)
        {
            MsgDispatcher.SendMessage(GameEvent.Open_ShopUIOnLackMoney);
            Windows.Close<GetHPUI>();
            Windows.Close<GameReadyUI>();
        }
    }

    private void AskGuild()
    {
        Leave();
        MsgDispatcher.SendMessage(GameEvent.MAINTOGGLE_CHANGE, Guild);
    }
}

using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public sealed class GetHPUI : BaseUI
{
    // How much of the heart is red at the start and just before the life arrives. It should look neither empty nor full.
    private const float EmptyHeart = 0.08f;
    private const float FullHeart = 0.92f;

    // Seconds until the refill can be bought. Players who are used to the two taps that start a level make the second one before they have seen this window.
    private const float TimeToSee = 1;

    private Label _count = null!;
    private Label _countdown = null!;
    private Picture _heart = null!;

    // Awaits rest because it opens instead of GameReadyUI if no lives are left, and its refill for coins lies partly where that window has "Start".
    public GetHPUI() => (UINode, OpenAnim, OwesCloseAction, AwaitsRest) = (EUINode.UIPopup, EUIAnim.ScaleIn, true, true);

    protected override double LongestWait => double.PositiveInfinity;

    private static bool IsInLevel => Windows.GetUI<GamePlayUI>() is not null;

    // The action runs when the player closes the window, with or without more lives.
    public static GetHPUI Open(Action? left = null, HpUIType kind = HpUIType.Normal) => Show<GetHPUI>([kind, left]);

    public static void OpenForCounter() // for taps on the lives counter
    {
        if (Player.HpValue < Player.MAX_HP())
            Open();
        else if (!Guilds.HaveGuild())
            Windows.Show<JoinGuildUI>();
        else if (Guilds.GetWaitingGifts().Count > 0)
            Windows.Show<HpListUI>();
        else
            Windows.Show<RequestHpUI>();
    }

    public override void InitializeComponent() => (_count, _countdown, _heart) = (Get<Label>("HPCount"), Get<Label>("DownTime"), Get<Picture>("Icon_1"));

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter());
        Get<Label>("Price").Text = $"{Player.GetPropPrice_OnNum(1, (int)PropType.HP)}";
        Get<Button>("BtnClose").AddClick(Leave);
        Get<Button>("BuyHP").AddClick(Buy);
        Get("BuyHP").Touchable = false;
        Delay.Call(sceneObject, TimeToSee, () => Get("BuyHP").Touchable = true);
        Get<Button>("RequestBtn").AddClick(AskGuild);
        Get<UIVideoBtn>("BtnVideo").AddVideoPlayCallBack(TakeFromVideo);
        ShowLives();
        EverySecond(ShowLives);
    }

    // During a level the guild page isn't available, but lives sent by members can be taken.
    private static string FriendsPage() =>
        Guilds.GetWaitingGifts().Count > 0 ? "gifts"
        : IsInLevel ? "none"
        : Guilds.HaveGuild() ? "ask" : "join";

    private void ShowLives()
    {
        var (lives, most) = (Player.HpValue, Player.MAX_HP());
        var page = lives == 0 ? "none" : lives < most ? "some" : "full";
        sceneObject.State("Lives")!.Page = page;
        sceneObject.State("Friends")!.Page = FriendsPage();
        sceneObject.State("Video")!.Page = lives < most && !Player.HideVideoBtn && Player.GetVideoLimit(VideoLimitType.HpGift, perDay: true) ? "yes" : "no";
        _count.Text = $"{lives}";
        _countdown.Text = TimeUtil.GetLastHpTime();
        Get<Label>("GiftCount").Text = $"{Guilds.GetWaitingGifts().Count}";
        var wait = 1 - Player.SecondsToNextHp / (float)Math.Max(1, Player.HP_Calculated_Recovery_Speed);
        _heart.Fill = lives > 0 ? 1 : EmptyHeart + (FullHeart - EmptyHeart) * wait;
    }

    private void Leave()
    {
        if (IsClosing)
            return;
        Windows.Close<GetHPUI>();
        GetArg<Action>(1)?.Invoke();
    }

    private void Buy()
    {
        var missing = Player.MAX_HP() - Player.HpValue;
        if (missing <= 0)
        {
            Toast.Instance.Refuse("Lives is full");
            return;
        }
        if (!GameControl.I.GoldBuyHP(true))
        {
            LeadToShop();
            return;
        }
        if (!IsInLevel)
            CustomReportManager.Instance.ReportGetHp();
        ShowGain(missing);
        Leave();
    }

    private void TakeFromVideo(bool isWatched)
    {
        if (!isWatched || !Player.AddHp())
            return;
        Player.SetVideoLimit(VideoLimitType.HpGift, 1, perDay: true);
        ShowGain(1);
        Leave();
    }

    private void ShowGain(int lives)
    {
        if (!IsInLevel)
            GameControl.I.PlayStarEffect("Fly/Life", lives, null, _heart.Middle, GameControl.I.LivesPos, sound: true);
    }

    // Called when the player returns from the shop.
    private static void OfferLives()
    {
        if (Windows.GetUI<ShopUI>() is not { isBuy: true })
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.Prop_Less, (int)PropType.HP);
    }

    private static void LeadToShop()
    {
        Toast.Instance.Refuse("Lack of gold");
        if (Player.GetNeiGouModel())
            return;
        if (IsInLevel)
        {
            Little_ShopUI.Open(static () => { }, PropType.HP);
        }
        else
        {
            HomeMessages.OpenShop.Send(OfferLives);
            Windows.Close<GetHPUI>();
            Windows.Close<GameReadyUI>();
        }
    }

    private void AskGuild()
    {
        if (Guilds.GetWaitingGifts().Count > 0)
        {
            Windows.Show<HpListUI>();
            return;
        }
        Leave();
        // Close the start window, because the level can't start without a life.
        Windows.Close<GameReadyUI>();
        FGuildHallUI.GoTo(Guilds.HaveGuild() ? "GuildChatView" : null);
        GuildChatView.AskForLives();
    }
}

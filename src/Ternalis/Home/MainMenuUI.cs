using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using VyrSDK;

namespace Ternalis.UI.MineGameMain;

/// <summary>The home screen: next level, lives, coins, and buttons for everything else.</summary>
public sealed class MainMenuUI : BaseUI
{
    private const float TabBarDelay = 0.1f;
    private const float TabBarHeight = 214;

    // Messages after which the entries may have changed.
    private static readonly Message[] EntryChanges =
    [
        OfferMessages.TimersChanged, BoxMessages.ModelCollectChanged, BoxMessages.CoinHuntChanged, BoxMessages.StarBoxEmptied, BoxMessages.LevelBoxEmptied,
    ];

    private Label _level = null!;
    private UiNode _mask = null!;
    private UiNode _coinIcon = null!;
    private UiNode _lifeIcon = null!;
    private UiNode _coinButton = null!;
    private UiNode _topRight = null!;
    private HomeEntries _entries = null!;

    public MainMenuUI() => UINode = EUINode.UIMain;

    public ShopMessageConfig? firstShopMessage { get; private set; } // with the store's current price

    public override void InitializeComponent()
    {
        (_level, _mask) = (Get<Label>("TxtLevel"), Get("Mask"));
        (_coinIcon, _lifeIcon) = (Get("CoinIcon"), Get("HpIcon"));
        (_coinButton, _topRight) = (Get("BtnCoin"), Get("topRight"));
    }

    public override void OnInitialized()
    {
        GameControl.I.ChangeBgm(true);
        TimeUtil.RequestServerTime(static _ => { });
        GameFrameEntry.EnterHomeUI();
        if (ConfigMgr.Instance.dicShopMessage.Values.MinBy(static row => row.id) is { } first)
            firstShopMessage = ShopConfigManager.Instance.UpdateRealTimeShopMessageConfig(first, refresh: true);
        NoteVisit();
        Models.Get<TimeModel>().CheckGoBackHome();

        sceneObject.Add(new ResourceCenter());
        _coinButton.Add(new PageCoins());
        TellPlaces();
        View.Resized += TellPlaces;
        TimeUtil.SequenceCallBack(TabBarDelay, () => Windows.Show<TagUI>()).OwnedBy(sceneObject);

        Get<Button>("BtnStart").AddClick(() => HomeMessages.Play.Send());
        Get<Button>("HPAdd").AddClick(GetHPUI.OpenForCounter);
        Get("BtnHp").AddClick(GetHPUI.OpenForCounter);
        Get<Button>("BtnSetting").AddClick(() => Windows.Show<SettingUI>());
        Get<Button>("CoinAdd").AddClick(() => HomeMessages.OpenShop.Send(null));
        // The notice about healthy play is only shown in countries that require it. Opening the shop also closes it.
        AppUserManager.Instance.ShowAntiAddiction(IsTop: false, -TabBarHeight, ContentCorlor: "", txtContent: "");
        Get<Button>("BtnSetting").AddClick(AppUserManager.Instance.CloseAntiAddiction);
        Get("CoinAdd").Active = !Player.GetNeiGouModel();
        // Events and offers are hidden while a store reviews the game.
        Get("LeftContent").Active = Get("RightContent").Active = !Player.IsIOS || Player.GetDesignMode();
        Get("Front").Add(new HomeFront());
        _entries = sceneObject.Add(new HomeEntries(this));
        Models.Get<PopGiftModel>().CallEvent(PopMomentType.Gift_Timer);
        ListenToMessages();
    }

    public override void Refresh()
    {
        _level.Text = $"{Player.CurLevel}";
        _entries.Refresh();
    }

    public override void OpenLater() => Routine.Run(async stop =>
    {
        await Wait.Frame(stop);
        await Wait.Frame(stop);
        HomeMessages.Loaded.Send();
        ShopMessages.CheckSubscription.Send();
        HomeMessages.Refresh.Send();
        ShopMessages.NoAdsChanged.Send();
        var boxes = sceneObject.Add(new BoxProgress(this, isCovered => _mask.Active = isCovered));
        sceneObject.Add(new HomeGreetings(boxes));
        // With software rendering, creating the first toy takes a moment. Show the home screen before that.
        await Wait.Frame(stop);
        await Wait.Frame(stop);
        sceneObject.Add(new FallingToys(Get("Toy"), Get("Heap"), Player.CurLevel));
    }, sceneObject);

    public Vector3 GetCoinPos() => _coinIcon.Middle;

    public void RefreshGiftMenu() => _entries.Refresh();

    public void RefreshReturnTime(object[] args) // opens the gift for returning players at once, not in its turn
    {
        if (Player.HasReturnGift)
            new ReturnGreeting().Open();
    }

    public void RefreshSignTime(object[] args) => GameControl.I.RefreshSignDay_Lock(); // the daily gift, also at once

    public override void Dispose()
    {
        View.Resized -= TellPlaces;
        AppUserManager.Instance.CloseAntiAddiction();
        Windows.Close<TagUI>();
        base.Dispose();
    }

    private void RefreshHome()
    {
        Refresh();
        ShopMessages.NoAdsChanged.Send();
        ShowStreak();
    }

    private void CheckNoAds()
    {
        NoAdsOffer.Check();
        _entries.Refresh();
    }

    private static void ShowStreak()
    {
        Activities.CheckContinuousState();
        if (Activities.ContinuousStepCount == ActivityModel.WinsForReward)
            GameControl.I.ShowContinuousRewardUI();
    }

    // The first level starts immediately. Before other levels, the player can choose helpers.
    private void StartLevel()
    {
        // The daily gift opens some seconds after home. Quick players would miss it.
        if (sceneObject.Get<HomeGreetings>()?.Open(new SignInGreeting()) == true)
            return;
        var hasLife = GameControl.I.CheckGameEnter();
        if (!hasLife && !Player.HideVideoBtn)
            return;
        if (Player.CurLevel != 1)
            GameControl.I.ShowGameReadyUI();
        else if (hasLife)
            GameControl.I.StartGame();
    }

    // A visit isn't progress, so it must not make this data newer than that of another computer.
    private static void NoteVisit() => DataManagerPool.Instance.ChangeByRoutine(Player.NoteVisit);

    private void ListenToMessages()
    {
        Listen(LevelMessages.FocusLost, static isLost =>
        {
            if (!isLost)
                NoteVisit();
        });
        Listen(HomeMessages.Play, StartLevel);
        Listen(HomeMessages.Close, CloseSelf);
        Listen(PlayerMessages.Replaced, RefreshHome);
        Listen(HomeMessages.Refresh, RefreshHome);
        Listen(HomeMessages.RefreshGifts, RefreshGiftMenu);
        foreach (var change in EntryChanges)
            Listen(change, _entries.Refresh);
        Listen(ShopMessages.NoAdsChanged, CheckNoAds);
        Listen(HomeMessages.Mask, isMasked => _mask.Active = isMasked);
    }

    private void TellPlaces()
    {
        GameControl.I.CoinPos = GetCoinPos();
        GameControl.I.LivesPos = _lifeIcon.Middle;
        GameControl.I.CoinBtnPos = _coinButton.Position;
        GameControl.I.TopRightPos = _topRight.Position;
    }
}

/*
 * Sells a pack of one prop for coins or for a video. Open passes the prop, a callback and whether
 * a level is running, and OnInitialized looks up the prop's row and fills the window. Buy either
 * celebrates and leaves, or leads to a shop that can open the same offer again. TakeForVideo gives
 * the pack and leaves at once. Both ways set _isPaid, which blocks a second purchase and lets
 * Leave run getPropAction.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class BuyPropUI : BaseUI
{
    private const int Burst = 1;
    private const int FlyingCoins = 3;
    private const float TimeToEnjoy = 0.5f;
    private const int TapsToSkip = 2;

    private PropsConfig _row = null!;
    private UiNode _coins = null!;
    private Button _buy = null!;
    private UIVideoBtn _video = null!;
    private bool _isPaid;
    private bool _isForVideo;

    public BuyPropUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public Action? getPropAction { get; set; } // runs after a purchase

    public Action? closeAction { get; set; } // runs when the player skips the animation

    public int directTapCount { get; private set; }

    private Action? CloseCallback => GetArg<Action>(1);

    private bool IsInLevel => GetArg<bool>(2);

    private PropType Prop => (PropType)_row.id;

    /// <summary>
    /// A prop without a HelperKind shares the limit of Clock.
    /// </summary>
    private VideoLimitType VideoKind => HelperKind.Find(Prop)?.Limit ?? VideoLimitType.Clock;

    /// <param name="left">Runs when the window closes, with or without a purchase.</param>
    public static BuyPropUI Open(PropType prop, bool inLevel, Action? left = null) => Show<BuyPropUI>([(int)prop, left, inLevel]);

    public override void InitializeComponent() => (_coins, _buy, _video) = (Get("BtnCoin").Named<UiNode>("Icon")!, Get<Button>("BuyProp_3"), Get<UIVideoBtn>("VideoGet"));

    public override void OnInitialized()
    {
        _row = Player.getPropConfig(GetArg<int>(0)) ?? throw new InvalidOperationException($"There is no prop {GetArg<int>(0)} to buy.");
        // Sent only once the row has been found, and undone by ReleaseCombo in CloseBefore.
        LevelMessages.HoldCombo.Send();
        CustomReportManager.Instance.ReportItemGet(_row.id);
        Get("BtnCoin").Add(new CoinCounter());
        ShowPack();
        OfferVideo();

        _buy.AddClick(Buy);
        Get<Button>("BuyPropCloseBtn").AddClick(Leave);
        Get<Button>("BtnDirect").AddClick(OnDirectTap);
    }

    public override void CloseBefore()
    {
        LevelMessages.ReleaseCombo.Send();
        base.CloseBefore();
    }

    /// <summary>
    /// Adds to closeAction instead of replacing it, so actions set earlier still run.
    /// </summary>
    public void SetDirectBtn(Action action)
    {
        closeAction += action;
        // An invisible button above the whole window. The second tap on it skips the animation.
        Get("BtnDirect").Active = true;
    }

    private void ShowPack()
    {
        // The table's numbers are, in order, the count, the price, the discount and whether a
        // video may pay for the pack (0: no).
        var (count, price, discount) = (_row.wholesalePrice[0], _row.wholesalePrice[1], _row.wholesalePrice[2]);
        foreach (var (number, fault) in ((int, string)[])[(count, "购买道具数量是零"), (price, "购买道具价格是零"), (discount, "购买道具折扣是零")])
            if (number <= 0)
                CLog.LogByColor(LogTAG.GameTAG1, "FF0000", fault);
        // For these two props the text shows itemvalue times the group size: with groups of 3, an
        // itemvalue of 2 reads as 6.
        var strength = Prop is PropType.MAGNET or PropType.NOTICE ? _row.itemvalue * LevelRules.GroupSize : _row.itemvalue;

        Get<Label>("Title").Text = Texts.Get(_row.language[0]);
        Get<Label>("des").Text = Texts.Get(_row.describe).Replace("XX", $"{strength}");
        Get<Picture>("icon_2").ShowProp(_row.id);
        Get<Picture>("icon_3").ShowProp(_row.id);
        Get<Label>("prop_3_Text").Text = Get<Label>("prop_2_Text").Text = GiftText.Times(count);
        Get<Label>("price_3").Text = $"{price}";
        Get<Label>("discount").Text = $"{discount}%";
    }

    private void OfferVideo()
    {
        if (_row.wholesalePrice[3] == 0 || !GameControl.I.Prop_videoID_Dic.TryGetValue(_row.id, out var video))
            return;
        _video.ResetVideoBtnData(video);
        _video.AddVideoPlayCallBack(TakeForVideo);
        // The button is hidden if there are no videos.
        if (!_video.Node.Active)
            return;
        // When the day's videos are used up, the button answers a tap with a refusal instead.
        var isLeft = Player.GetVideoLimit(VideoKind, perDay: true);
        sceneObject.State("Offer")!.Page = isLeft ? "video" : "used";
        if (!isLeft)
            Get<Button>("VideoGet").ClickGate = static _ => Toast.Instance.Refuse("tomorrow");
    }

    private void Buy()
    {
        // Further taps during the animation must not charge the player again.
        if (_isPaid || IsClosing)
            return;
        _isPaid = Player.TryBuyPropForm_BuyPropUI(_row);
        if (_isPaid)
            Celebrate();
        else
            LeadToShop();
    }

    private void TakeForVideo(bool isWatched)
    {
        // An unfinished video gives nothing, and neither does one that ends after the pack has
        // been paid for.
        if (!isWatched || _isPaid)
            return;
        _isPaid = _isForVideo = true;
        Player.SetVideoLimit(VideoKind, 1, perDay: true);
        new Reward(Prop, _row.wholesalePrice[0]).Give();
        Leave();
    }

    private void Celebrate()
    {
        _buy.Touchable = Get("prop_2").Touchable = false;
        // Two taps now leave early. Otherwise ShowPaid leaves half a second after the last coin
        // has arrived.
        SetDirectBtn(Leave);
        // The pack is already paid for and given. The coins are only an animation.
        GameControl.I.PlayBuildStarEffect(GameControl.CoinPath, FlyingCoins, sceneObject, _coins.Position, _buy.Position, onLast: ShowPaid);
    }

    // Shows the bought helpers when the coins have arrived or the animation has been skipped.
    private void ShowPaid()
    {
        // After a skip the window may already be closing when the last coin lands.
        if (IsClosing)
            return;
        Sounds.Play(AudioParams.AUDIO_GET_REWORD);
        GameFrameEntry.GetModule<EffectModule>().Show(Burst, _buy);
        // If the player skips during this time, the second call of Leave finds the window closing
        // and returns, so the callbacks run once.
        new Timeline().CallAt(TimeToEnjoy, Leave).OwnedBy(sceneObject);
    }

    private void OnDirectTap()
    {
        // Compares for inequality, so that a third tap does nothing and closeAction runs only on
        // the second.
        if (++directTapCount != TapsToSkip)
            return;
        Get("BtnDirect").Touchable = false;
        closeAction?.Invoke();
    }

    // Resume the level before calling back, so that it can use the helper immediately.
    private void Leave()
    {
        if (IsClosing)
            return;
        Windows.Close<BuyPropUI>();
        CloseCallback?.Invoke();
        if (!_isPaid)
            return;

        getPropAction?.Invoke();
        if (!_isForVideo)
            Toast.Instance.Show("Purchase Successful");
        if (Prop == PropType.BACK && Slots.fail)
            LevelMessages.UndoBought.Send();
    }

    // The same offer opens again afterwards.
    private void LeadToShop()
    {
        Toast.Instance.Refuse("Lack of gold");
        if (IsInLevel)
            Little_ShopUI.Open(Reopen, Prop);
        else
            HomeMessages.OpenShop.Send(ReopenFromShop);
        // Doesn't go through Leave, so CloseCallback isn't run yet. Reopen hands it to the next
        // window instead.
        Windows.Close<BuyPropUI>();
    }

    private void ReopenFromShop()
    {
        Reopen();
        // If no shop window is found, this counts as leaving without a purchase, and the gift
        // event is raised too.
        if (Windows.GetUI<ShopUI>() is not { isBuy: true })
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.Prop_Less, (int)Prop);
    }

    /// <summary>
    /// Runs when the shop calls back, and still reads this window's row and arguments.
    /// getPropAction isn't one of the arguments, so it has to be copied separately.
    /// </summary>
    private void Reopen() => Open(Prop, IsInLevel, CloseCallback).getPropAction = getPropAction;
}

using Brevonet;
using Brevonet.Console;
using Diorama.Motion;
using Ternalis.UI;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis;

/// <summary>Moments of the game vote for offers. At home, the possible offer with the highest priority opens, see <see cref="OfferGreeting"/>.</summary>
[ModelRegister("Ternalis")]
public sealed class PopGiftModel : SavedModel<PopGiftDate>
{
    // Every fifth ad break suggests the offer to remove ads.
    private const int BreaksForOffer = 5;

    private const int MostFails = 3;

    private readonly Dictionary<BundleType, int> _votes = [];
    private CancellationTokenSource _listening = new();
    private int _normalCursor;
    private int _coinCursor;
    private int _dayCursor;
    private int _breaks;

    public bool HasVotes => _votes.Count > 0;

    public int FailCount // lost levels, counted up to three
    {
        get => data.failCount;
        set
        {
            if (data.hasFail_3)
                return;
            data.failCount = value;
            data.hasFail_3 = value >= MostFails;
            SaveSoon();
        }
    }

    // Whether the player has bought coins. Offers of coins are only shown then.
    public bool HasBuy_LittlePig { get => data.hasBuy_LittlePig; set => Save(ref data.hasBuy_LittlePig, value); }

    public List<PopGiftItem> PopGiftList { get => data.popGiftList; set => data.popGiftList = value; }

    private static int TableVersion => ConfigMgr.Instance.dicPopBundle.TryGetValue((int)BundleType.HP, out var row) ? row.version : 0;

    public override void OnInit()
    {
        base.OnInit();
        ClearLevelDic();
        _listening.Cancel();
        _listening = new();
        foreach (var moment in Enum.GetValues<PopMomentType>())
            new Message<PropType>($"{moment}").ListenUntil(_listening.Token, prop => Hear(moment, prop));
        ShopMessages.Delivered.ListenUntil(_listening.Token, delivery => ResetGiftConfigByShop(delivery.Product));
    }

    /// <param name="args">The prop that the moment is about, if any.</param>
    public void CallEvent(PopMomentType moment, params object[] args)
    {
        if (Player.GetDesignMode() && !Player.GetNeiGouModel())
            new Message<object[]>($"{moment}").Send(args);
    }

    public void InitDate_FirstTime()
    {
        var now = TimeUtil.DeviceNow;
        data.popGiftList = [.. ConfigMgr.Instance.dicPopBundle.Values.Select(row => PopGiftItem.Of(row, now))];
        if (CLog.IsShowLog)
            foreach (var item in data.popGiftList)
                NLogger.Log($"商品表ID：{item.productID}当前数量：{item.count}最大数量：{item.countMax}优先级：{item.level}第一次打开时间：{item.firstTime}总时长：{item.totalDuration}是否被打开过：{item.isOpen}");
        data.version = TableVersion;
        data.hasBuy_LittlePig = data.hasFail_3 = false;
        data.failCount = 0;
    }

    public PopGiftItem? GetPopGiftItem(BundleType bundle) => PopGiftList.FindLast(item => item.ID == bundle);

    public PropType GetPropTypeByBundleType(BundleType bundle) => OfferMoments.PropOf(bundle);

    public bool IsGiftActive(BundleType bundle) => GetPopGiftItem(bundle)?.MayCome(TimeUtil.DeviceNow) == true;

    /// <summary>Also starts the offer, unless it is already running.</summary>
    public OfferTerms? GetGiftConfig(BundleType bundle)
    {
        if (GetPopGiftItem(bundle) is not { } item || ShopConfigManager.Instance.GetShopMessageConfigByProductID(item.productID) is not { } product)
            return null;
        if (!item.isOpen || !IsRunning(item))
            item.firstTime = TimeUtil.DeviceNow;
        item.isOpen = true;
        SaveSoon();
        return new(product, EndOf(item), bundle);
    }

    public List<BundleType> GetGiftMenuRequestList() =>
    [
        .. PopGiftList.Where(item => item.isOpen && item.ID != BundleType.PassGift && item.bundleMainType is BundleMainType.DayGiftType or BundleMainType.PropType && IsRunning(item))
            .Select(item => item.ID),
    ];

    public void ResetGiftConfig(BundleType bundle)
    {
        if (GetPopGiftItem(bundle) is { } item)
            Close(item);
    }

    public void ResetGiftConfigByShop(string productId)
    {
        foreach (var item in PopGiftList)
            if (item.productID == productId)
                Close(item);
    }

    public void AddLevelDic(BundleType bundle)
    {
        if (GetPopGiftItem(bundle) is not null)
            _votes[bundle] = _votes.GetValueOrDefault(bundle) + 1;
    }

    public void ClearLevelDic() => _votes.Clear();

    /// <summary>Opens the possible offer with the highest priority that has votes, and resets all votes.</summary>
    public bool ShowLevelDic()
    {
        BundleType[] voted = [.. PopGiftList.OrderBy(item => item.level).SelectMany(item => Enumerable.Repeat(item.ID, _votes.GetValueOrDefault(item.ID)))];
        ClearLevelDic();
        return voted.Any(ShowGiftAllType);
    }

    /// <returns>True if a window has opened, or a pass has taken its turn.</returns>
    public bool ShowGiftAllType(BundleType bundle) => GetPopGiftItem(bundle)?.bundleMainType switch
    {
        BundleMainType.PropType => ShowPropGiftByType(bundle),
        BundleMainType.ADType => ShowADGiftByType(),
        BundleMainType.DayGiftType => ShowDayGift(),
        BundleMainType.NormalGiftType => ShowNormalGift(),
        BundleMainType.CoinGiftType => ShowCoinGift(),
        BundleMainType.VideoType => ShowVideoGiftByType(bundle),
        BundleMainType.TimerGift => AskForTimerGifts(),
        _ => false,
    };

    public bool ShowPropGiftByType(BundleType bundle)
    {
        if (IsGiftActive(bundle))
            Count(bundle);
        return false; // the offer only appears in the gift menu
    }

    public bool ShowADGiftByType()
    {
        if (++_breaks % BreaksForOffer != 0)
            return false;
        var isReduced = Player.ADSstate == ADS_GiftType.Efficacy;
        var bundle = IsForADay ? isReduced ? BundleType.AD_TemporaryDiscount : BundleType.AD_TemporaryFull : isReduced ? BundleType.AD_Discount : BundleType.AD_Full;
        return IsGiftActive(bundle) && ShowADGift(bundle);
    }

    public bool ShowADGiftByButton() => ShowADGift(IsForADay ? BundleType.AD_TemporaryDiscount : BundleType.AD_Discount);

    public bool ShowCoinGift() => HasBuy_LittlePig && IsFamilyOpen(BundleType.CoinGift_1) && ShowNext<CoinGiftUI>(BundleMainType.CoinGiftType, ref _coinCursor);

    public bool ShowNormalGift() => IsFamilyOpen(BundleType.NormalGift_1) && ShowNext<NormalGiftUI>(BundleMainType.NormalGiftType, ref _normalCursor);

    public bool ShowDayGift()
    {
        if (!IsFamilyOpen(BundleType.DayGift))
            return false;
        var family = FamilyOf(BundleMainType.DayGiftType);
        var bundle = family[_dayCursor++ % family.Length];
        // The window is only for the daily package. A pass is sold in the shop, and just takes its turn here.
        return IsGiftActive(bundle) && (bundle == BundleType.DayGift ? Show<DayGiftUI>(bundle) : Count(bundle) is not null);
    }

    public bool ShowVideoGiftByType(BundleType bundle)
    {
        // Also counts if today's videos are used up.
        if (!IsGiftActive(bundle) || Count(bundle) is not { } terms || !VideoGiftUI.MayWatchFor(terms.Product))
            return false;
        OfferUI.Open<VideoGiftUI>(terms);
        return true;
    }

    public bool ShowAttachGift()
    {
        if (FamilyOf(BundleMainType.NormalGiftType) is not { Length: > 0 } family || GetGiftConfig(family[_normalCursor++ % family.Length]) is not { } terms)
            return false;
        OfferUI.Open<AttachGiftUI>(terms);
        return true;
    }

    // A new version of the table restarts all offers.
    protected override void Complete()
    {
        if (data.version != TableVersion || data.popGiftList.Count == 0)
            InitDate_FirstTime();
    }

    private static bool IsForADay => (ADGiftType)Player.adGiftType == ADGiftType.Short;

    // End of the offer; null: no end.
    private static DateTime? EndOf(PopGiftItem item) => item.bundleMainType switch
    {
        BundleMainType.NormalGiftType => null,
        BundleMainType.DayGiftType => GameDay.MidnightAfter(item.firstTime, 1),
        BundleMainType.ADType => item.ID is BundleType.AD_Discount or BundleType.AD_TemporaryDiscount ? TimeUtil.DeviceNow.AddSeconds(GameControl.I.GetADSGrftTime()) : null,
        _ => item.firstTime.AddHours(item.totalDuration),
    };

    // Also false if the clock is earlier than the offer's start, so setting the clock back doesn't prolong an offer.
    private static bool IsRunning(PopGiftItem item) => TimeUtil.DeviceNow is var now && now >= item.firstTime && !(now >= EndOf(item));

    private void Hear(PopMomentType moment, PropType prop)
    {
        if (moment == PopMomentType.AttachGift)
            ShowAttachGift();
        else if (moment == PopMomentType.Gift_Timer)
            AskForTimerGifts();
        foreach (var bundle in OfferMoments.VotesOf(moment, prop, Player.IsIOS))
            AddLevelDic(bundle);
    }

    // Waits a frame, because the home screen only starts listening after this call.
    private static bool AskForTimerGifts()
    {
        Routine.Run(static async stop =>
        {
            await Wait.Frame(stop);
            if (TimeUtil.severTime > 100)
                OfferMessages.TimersChanged.Send();
        });
        return false;
    }

    private BundleType[] FamilyOf(BundleMainType kind) => [.. PopGiftList.Where(item => item.bundleMainType == kind).Select(item => item.ID)];

    // Offers of a kind unlock with the level in their first row, and only after a level has been played since the start.
    private bool IsFamilyOpen(BundleType first) => Player.HasPlayedGame && GetPopGiftItem(first) is { } item && Player.CurLevel > item.startLevel;

    // Offers of a kind take turns. After the last row nothing is shown, and the next moment starts with the first row again.
    private bool ShowNext<T>(BundleMainType kind, ref int cursor) where T : OfferUI, new()
    {
        var family = FamilyOf(kind);
        BundleType bundle;
        do
        {
            bundle = family[cursor++ % family.Length];
            if (IsGiftActive(bundle))
                return Show<T>(bundle);
        }
        while (bundle != family[^1]);
        return false;
    }

    private bool ShowADGift(BundleType bundle) =>
        Player.ADSstate != ADS_GiftType.None && MoudleManager.AreBreaksOn && !AdsManager.Instance.IsOpenRemoveAds_Override() && Show<ADGiftUI>(bundle);

    private bool Show<T>(BundleType bundle) where T : OfferUI, new()
    {
        if (Count(bundle) is not { } terms)
            return false;
        OfferUI.Open<T>(terms);
        return true;
    }

    // Counts the offer as shown, and starts it. Null if its product is not for sale.
    private OfferTerms? Count(BundleType bundle)
    {
        if (GetGiftConfig(bundle) is not { } terms)
            return null;
        GetPopGiftItem(bundle)!.count++;
        return terms;
    }

    private void Close(PopGiftItem item)
    {
        item.Close();
        SaveSoon();
        HomeMessages.RefreshGifts.Send();
    }
}

/*
 * Opens the state of this class to outside callers through small properties and methods. Many only
 * read a setting, pass the call on to a helper such as _lives, _purse, _offers or _props, or store
 * a saved field through Save. A few do more: CheckStarBoxLevel starts a new round of chests,
 * SetMainTexture fills mainDic once, and Remove_MoveGiftItem empties objs.
 */
using Brevonet;
using Diorama;
using Diorama.Content;

namespace Ternalis;

// Members for outside callers. The game itself doesn't use them.
public sealed partial class GameModel
{
    // Sprites in the atlas "skin".
    private static readonly string[] Skin = ["bg", "jdt_d", "jdt", "anniu_ks", "jt", "xz_d", "db_d", "sz", "tl", "jb", "anniu_gm", "bx_d", "bxjdt_d", "bxjdt_gk"];

    /// <summary>
    /// Reset by ReadOnce, which gets it by reference, so even a look at the property in a debugger
    /// can change it.
    /// </summary>
    private bool _isShowSpecialLevelUI = true;

    /// <summary>
    /// Together with CostStar this bounds the current chest: the difference between the two is what
    /// this chest alone costs.
    /// </summary>
    public int TargetStar => StarsUpTo(StarBoxLevel + 1); // needed in total for the current chest

    public int CostStar => StarsUpTo(StarBoxLevel); // needed for the chests before it

    public PropsConfig GetStarChestConfig => GetStarChestConfigByID(StarBoxLevel);

    public GetRankResponseData Last_WEEKLYRankResponseData { get => data._Last_WEEKLYRankResponseData; set => Save(ref data._Last_WEEKLYRankResponseData, value); }

    public void SetRankStars_Info() { } // the rank lists read the stars themselves

    public void VIPGetProp(int id) => _props.Add(id, 1);

    public bool isFirstLoad { get; set; } = true; // kept for callers; the game doesn't read it

    public bool USE_MAGNET { get; set; }

    /// <summary>After being set to false, it returns false once and then true again.</summary>
    public bool IsShowSpecialLevelUI { get => ReadOnce(ref _isShowSpecialLevelUI); set => _isShowSpecialLevelUI = value; }

    public List<PropType> UnlockedProps { get; } = []; // always empty

    public float ScreenWidth => View.Width;

    public float ScreenHeight => View.Height;

    public string ModelFullText { get => data.modelFullText; set => Save(ref data.modelFullText, value); }

    public void RemoveProp(int id) => _props.Remove(id);

    public const float RingMultiScale = 1.4f;

    public bool IsDynamicHardOpen => Settings.DynamicHardOpen == 1;

    public float DynamicHardFactor_Low => (float)Settings.DynamicHardFactor[0];

    public float DynamicHardFactor_High => (float)Settings.DynamicHardFactor[1];

    /// <summary>
    /// Index 0 holds VideoPropFactor_1, so the positions are one lower than the numbers in the
    /// settings. Each read builds a new array.
    /// </summary>
    public int[] VideoPropFactor => [Settings.VideoPropFactor_1, Settings.VideoPropFactor_2, Settings.VideoPropFactor_3, Settings.VideoPropFactor_4];

    public bool IsUseBuildStarAD => Settings.UseBuildStarAD == 1;

    /// <summary>
    /// Constant, as is CurLevelType: callers see every level as not hard and of type 0.
    /// </summary>
    public bool IsCurLevelHard => false;

    public int CurLevelType => 0;

    public LevelsAConfig GetCurLevelConfig() => CurLeveCfg;

    public (int Stars, int CurLevel, int Coin) GetLevelInfo() => (Stars, CurLevel, Coins);

    public void InitVideoLimit() => _videoLimits.Renew();

    /// <summary>
    /// The getter asks ShowFreeGift about the shop rows of kind FreeCoins and stops at the first
    /// that qualifies. The setter only writes the flag in _offers.
    /// </summary>
    public bool IsCanGetFreeCoin
    {
        get => ConfigMgr.Instance.dicShopMessage.Values.Any(row => row.Kind == ShopType.FreeCoins && ShowFreeGift(row.id, take: false));
        set => _offers.HasFreeCoins = value;
    }

    public bool IsFirstLookVideoGift { get => data.isFirstLookVideoGift; set => Save(ref data.isFirstLookVideoGift, value); }

    public string LastDYGiftTime { get => data.lastDYGiftTime; set => Save(ref data.lastDYGiftTime, value); }

    public int PigcionmaxInit => FullPigBank;

    public int PigMaxCoin { get => FullPigBank; set { } } // the piggy bank has a fixed size

    /// <summary>
    /// Does nothing until the level reaches StarBoxCount. Then the stars of a whole round are taken
    /// off and the rest is carried over: if StepStar is 100, 105 stars become 5. Level and stars
    /// must change together, because TargetStar and CostStar follow the level.
    /// </summary>
    public void CheckStarBoxLevel()
    {
        if (StarBoxLevel < StarBoxCount)
            return;
        Stars -= StepStar;
        StarBoxLevel = 0;
    }

    /// <summary>
    /// Belongs to the lives in _lives. PlayerModel has a similar flag of its own, which this
    /// doesn't touch.
    /// </summary>
    public bool HP_VIP_Speed { get => _lives.IsFasterByPass; set => _lives.IsFasterByPass = value; }

    public bool GetGetShareHp() => _lives.HasTakenShared; // today's lives for sharing

    /// <summary>
    /// Looks up the row by id and then buys in the same way as TryBuyPropForm_BuyPropUI_Single,
    /// which already has the row.
    /// </summary>
    public bool BuyPropByGold(int id) => _purse.BuyOne(getPropConfig(id));

    public bool TryBuyPropForm_BuyPropUI_Single(PropsConfig row) => _purse.BuyOne(row);

    /// <summary>
    /// Sprites by their name in the atlas; empty until SetMainTexture has succeeded.
    /// </summary>
    public Dictionary<string, Sprite> mainDic { get; } = [];

    /// <summary>
    /// Only the first atlas that yields a sprite counts; later calls return at once. Anything but
    /// an atlas is ignored, and the dictionary then stays open for another try.
    /// </summary>
    public void SetMainTexture(ResourcesInfo info)
    {
        if (mainDic.Count > 0 || info.mainObject is not Atlas atlas)
            return;
        // Names that the atlas lacks get no entry, so readers must expect missing keys.
        foreach (var name in Skin)
            if (atlas.Get(name) is { } sprite)
                mainDic[name] = sprite;
    }

    public float TimeToStarFactor => (float)Settings.TimeToStarFactor;

    public int DynamicHardStartLevel => Settings.DynamicHardStartLevel;

    public int TimeOutType => Settings.TimeOutType;

    public int BackHoldType => Settings.BackHoldType;

    // The bar for the free thunder: its length, gain per combo, loss, and delay before it loses.
    public double[] comboThunder => [Settings.thunderTotal, Settings.thunderStep, Settings.thunderReduce, Settings.thunderDelay];

    /// <summary>
    /// Any value except 0 means yes here and in GameStarUIMode, whereas IsDynamicHardOpen and
    /// IsUseBuildStarAD require exactly 1.
    /// </summary>
    public bool ChangeMainBtnPos() => Settings.ChangeMainBtnPos != 0;

    public bool GameStarUIMode() => Settings.GameStarUIMode != 0;

    public int LastGetGetFreeCoinTime { get => _offers.FreeCoinsTakenAt; set => _offers.FreeCoinsTakenAt = value; }

    public void SetLastRestartGameTime() => data.LastRestartGameTime = TimeUtil.GameNow;

    /// <summary>
    /// Clears the list after destroying the items, so that a second call doesn't meet destroyed
    /// ones.
    /// </summary>
    public void Remove_MoveGiftItem()
    {
        foreach (var item in objs)
            item.Destroy();
        objs.Clear();
    }
}

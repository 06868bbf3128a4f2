using Brevonet;
using Brevonet.Console;
using Diorama;

namespace Ternalis;

/// <summary>The player's progress. Parts like <see cref="Purse"/> and <see cref="Lives"/> manage some of its fields each.</summary>
[ModelRegister("Ternalis")]
public sealed partial class GameModel : SavedModel<GameData>
{
    private const int StartProps = 3;

    private bool _isNewPlayer;

    public int CurLevel { get => data.CurLevel; set => Save(ref data.CurLevel, value); }

    public LevelsAConfig CurLeveCfg => GetLevelCfgByID(CurLevel);

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    public int LastDay => TimeUtil.FromTicksText(LastGameTimeTicks) is { } time ? GameDay.Of(time) : 0;

    public LevelsAConfig GetLevelCfgByID(int id)
    {
        var levels = ConfigMgr.Instance.dicLevelsA;
        // After the last level, the last ten repeat, chosen by the last digit.
        return levels.GetValueOrDefault(id)
            ?? levels.GetValueOrDefault(levels.Count + id % 10 - 10)
            ?? levels.Values.Last();
    }

    public void LoadUserData(bool flag) // after a login; the flag is ignored
    {
        Complete();
        DeliverLostOrders();
    }

    public override void OnInit()
    {
        NLogger.Log(" [OnInit 654] 未登录去本地用户数据 ");
        base.OnInit();
        // Another player may have chosen them.
        USE_CLOCK = GameControl.I.IsUseGameStarThunder = false;
    }

    // Keeps purchases from this device when its data is replaced.
    protected override string TakeOver(string arrived)
    {
        if (Parse(arrived) is not { } newer)
            return arrived;
        newer.LostOrders = FindLostOrders(data, newer);
        return Json.Instance.ToJson(newer);
    }

    // Keeps purchases from another device when its older data is discarded.
    protected override void Outlast(string arrived)
    {
        if (Parse(arrived) is { } older)
            data.LostOrders = FindLostOrders(older, data);
    }

    protected override bool IsLeader => true;

    protected override int CompareProgress(string arrived) =>
        Parse(arrived) is { } other ? (CurLevel, data.TradedAt).CompareTo((other.CurLevel, other.TradedAt)) : 0;

    private static List<string> FindLostOrders(GameData older, GameData newer) =>
        [.. PaidOrders.FindMissing([.. older.PaidOrders, .. older.LostOrders], newer.PaidOrders).Union(newer.LostOrders)];

    protected override GameData CreateData()
    {
        _isNewPlayer = true;
        return new GameData();
    }

    protected override void Complete()
    {
        CoinFlight.Forget();
        _props = new PropStock(data, SaveTrade);
        _purse = new Purse(data, _props, SaveTrade);
        _lives = new Lives(data, Now, SaveSoon);
        _videoLimits = new VideoLimits(data, Now, SaveSoon);
        _videoLimits.Renew();
        _offers = new Offers(data, Now, SaveSoon);
        _offers.FollowTable();
        GetNextModelLevel();
        if (!_isNewPlayer)
            return;

        _isNewPlayer = false;
        GlobalData.Vibration = 1;
        LittlePigLockVideoCount = StartProps;
        NLogger.Log("初始化赠送各送3个道具");
        foreach (var helper in HelperKind.All)
            AddProp((int)helper.Prop, StartProps, noSave: true);
    }

    protected override void BeginDay(int today)
    {
        if (LastDay != today)
            Renew(today);
        ChooseGiftsOfDay();
    }

    public void NoteVisit() => HasReturnGift |= IsShowReturnGift(); // when the player is looking at the game

    private void Renew(int today)
    {
        NLogger.Log("a new day");
        if (GameDay.WeekOf(LastDay) != GameDay.WeekOf(today))
            WeekTempSTATICSTARS = 0;
        var wasAway = today - LastDay > 1; // the game was closed, or the computer has slept
        LastGameTimeTicks = TimeUtil.TicksText(TimeUtil.DeviceNow);
        TotalGameDuration = 0;
        FinishEvaluateGameDuration = false;
        ResetDailyGiftActivityData();
        // A midnight alone is no visit: the window may be open without its player.
        if (wasAway && App.IsFocused)
            NoteVisit();
    }

    private static DateTime Now() => TimeUtil.DeviceNow;

    private void SaveTrade()
    {
        // Always increases, even if the clocks of two devices differ.
        data.TradedAt = Math.Max(TimeUtil.severTime, data.TradedAt + 1);
        SaveSoon();
    }

    // Replaces the data with the server's. This is the only model that is synchronized between devices.
    protected override void UpdateDataCallBack(string text)
    {
        NLogger.Log($"[UpdateDataCallBack 661] 登录成功之后返回的数据{text.Length}");
        NLogger.Log(text.Length == 0 ? "GameModel data为空" : "GameModel 拿到数据");
        Replace(text);
        PlayerMessages.Replaced.Send();
    }
}

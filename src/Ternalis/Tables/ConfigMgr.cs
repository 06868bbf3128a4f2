/*
 * Gives access to the game's tables and settings through one instance per session. SetConfigABRes
 * must supply the resource first, then Initialize loads the settings, and each table getter reads
 * its rows through Read when first used. Some getters pass the rows through OnlineTables before
 * storing them, so received data takes effect at that moment. The level table can later be
 * refilled from group B or C.
 */
using Brevonet;
using Diorama;
using VyrSDK;

namespace Ternalis;

/// <summary>All tables of the game. Each is read on first access, so that the start only loads what it needs. Rows are shared and must not be changed.</summary>
public sealed class ConfigMgr
{
    private static readonly PerSession<ConfigMgr> Current = new(() => new ConfigMgr());

    public static ConfigMgr Instance => Current.Value;

    public bool IsInitialize { get; private set; }

    /// <summary>
    /// Holds default values until Initialize replaces the object, so a reference taken earlier
    /// doesn't see the loaded settings.
    /// </summary>
    public SettingConfig settingConfig { get; private set; } = new();

    public bool IsIOS => MineGameConst.Instance.IsIOS;

    /// <summary>
    /// The ??= stores the first result, so later calls return the same dictionary. If Read throws,
    /// nothing is stored and the next access tries again.
    /// </summary>
    public Dictionary<int, ExchangeConfig> dicExchange => field ??= Read<int, ExchangeConfig>();
    public Dictionary<int, ActivityConfig> dicActivity => field ??= Read<int, ActivityConfig>();
    public Dictionary<int, RiddlesConfig> dicRiddles => field ??= Read<int, RiddlesConfig>();
    public Dictionary<string, DeleGoodsConfig> dicDeleGoods => field ??= Read<string, DeleGoodsConfig>();
    public Dictionary<int, RankAwardConfig> dicRankAward => field ??= Read<int, RankAwardConfig>();
    public Dictionary<int, NicknameConfig> dicNickname => field ??= Read<int, NicknameConfig>();
    public Dictionary<int, GuildRankConfig> dicGuildRank => field ??= Read<int, GuildRankConfig>();
    public Dictionary<int, LevelsAConfig> dicLevelsA => field ??= Read<int, LevelsAConfig>();
    public Dictionary<int, LevelsBConfig> dicLevelsB => field ??= Read<int, LevelsBConfig>();
    public Dictionary<int, LevelsCConfig> dicLevelsC => field ??= Read<int, LevelsCConfig>();
    public Dictionary<int, PopBundleConfig> dicPopBundle => field ??= Read<int, PopBundleConfig>();
    public Dictionary<int, IapConfig> dicIap => field ??= Read<int, IapConfig>();
    /// <summary>
    /// Needs Initialize to have run, because the order of the shop depends on settingConfig at the
    /// first access. Later changes of the settings don't reorder the stored table.
    /// </summary>
    public Dictionary<int, ShopMessageConfig> dicShopMessage => field ??= OnlineTables.ReplaceShop(Read<int, ShopMessageConfig>(), settingConfig);
    public Dictionary<string, MLanguageImageConfig> dicMLanguageImage => field ??= Read<string, MLanguageImageConfig>();
    /// <summary>
    /// Only this banner table can be replaced by received rows; tables B and C stay as built in.
    /// </summary>
    public Dictionary<int, BannerMoudleAConfig> dicBannerMoudleA => field ??= OnlineTables.ReplaceAds(Read<int, BannerMoudleAConfig>());
    public Dictionary<int, BannerMoudleBConfig> dicBannerMoudleB => field ??= Read<int, BannerMoudleBConfig>();
    public Dictionary<int, BannerMoudleCConfig> dicBannerMoudleC => field ??= Read<int, BannerMoudleCConfig>();
    public Dictionary<int, BuildTaskConfig> dicBuildTask => field ??= Read<int, BuildTaskConfig>();
    public Dictionary<int, BuildMapConfig> dicBuildMap => field ??= Read<int, BuildMapConfig>();
    public Dictionary<int, BgConfig> dicBg => field ??= Read<int, BgConfig>();
    public Dictionary<int, CardConfig> dicCard => field ??= Read<int, CardConfig>();
    public Dictionary<int, CardRewardConfig> dicCardReward => field ??= Read<int, CardRewardConfig>();
    public Dictionary<int, CoinCollectConfig> dicCoinCollect => field ??= Read<int, CoinCollectConfig>();
    public Dictionary<int, ModelCollectConfig> dicModelCollect => field ??= Read<int, ModelCollectConfig>();
    public Dictionary<int, StarBoxConfig> dicStarBox => field ??= Read<int, StarBoxConfig>();
    public Dictionary<int, LevelBoxConfig> dicLevelBox => field ??= Read<int, LevelBoxConfig>();
    public Dictionary<int, ActivityTimeConfig> dicActivityTime => field ??= Read<int, ActivityTimeConfig>();
    public Dictionary<int, ActivityRewardConfig> dicActivityReward => field ??= Read<int, ActivityRewardConfig>();
    public Dictionary<int, ChannelProcedureConfig> dicChannelProcedure => field ??= Read<int, ChannelProcedureConfig>();
    public Dictionary<int, ChannelConfig> dicChannel => field ??= Read<int, ChannelConfig>();
    public Dictionary<int, VideoLimitConfig> dicVideoLimit => field ??= Read<int, VideoLimitConfig>();
    public Dictionary<int, EffectConfig> dicEffect => field ??= Read<int, EffectConfig>();
    public Dictionary<int, VideoBtnConfig> dicVideoBtn => field ??= Read<int, VideoBtnConfig>();
    public Dictionary<int, PropCubeConfig> dicPropCube => field ??= Read<int, PropCubeConfig>();
    public Dictionary<int, FallLevelConfig> dicFallLevel => field ??= Read<int, FallLevelConfig>();
    public Dictionary<int, ShelterLevelConfig> dicShelterLevel => field ??= Read<int, ShelterLevelConfig>();
    public Dictionary<int, LevelsRingConfig> dicLevelsRing => field ??= Read<int, LevelsRingConfig>();
    public Dictionary<int, SignConfigConfig> dicSignConfig => field ??= Read<int, SignConfigConfig>();
    /// <summary>
    /// Received level rows land in this table, not in dicLevelsA, but their presence also stops
    /// ReplaceLevels below.
    /// </summary>
    public Dictionary<int, IndentLvConfig> dicIndentLv => field ??= OnlineTables.ReplaceLevels(Read<int, IndentLvConfig>());
    public Dictionary<int, IndentPrefabSizeConfig> dicIndentPrefabSize => field ??= Read<int, IndentPrefabSizeConfig>();
    public Dictionary<string, LanguageConfig> dicLanguage => field ??= Read<string, LanguageConfig>();
    public Dictionary<int, PropUseCountConfig> dicPropUseCount => field ??= Read<int, PropUseCountConfig>();
    public Dictionary<int, PropsConfig> dicProps => field ??= OnlineTables.ReplaceProps(Read<int, PropsConfig>());
    public Dictionary<int, TurntableAwardConfig> dicTurntableAward => field ??= Read<int, TurntableAwardConfig>();
    public Dictionary<int, AudioConfig> dicAudio => field ??= Read<int, AudioConfig>();

    /// <summary>
    /// The resource is kept in the static ConfigRead, so it isn't tied to this instance. Until it
    /// is set, the first access to a table throws.
    /// </summary>
    public void SetConfigABRes(ResourcesInfo resource) => ConfigRead.configRes = resource;

    public void Initialize() // call it after SetConfigABRes
    {
        ConfigRead.IsUserJsonUtility = true;
        // A repeated call stops here and keeps the settings object that other code may already
        // hold.
        if (IsInitialize)
            return;

        // Built-in settings come first, with a default object if there are none, and a received
        // row then replaces them as a whole. The flag is set last, so a failed read can be
        // repeated.
        settingConfig = OnlineTables.ReplaceSettings(ConfigRead.readConfigVByEngineJson<SettingConfig>() ?? new SettingConfig());
        IsInitialize = true;
    }

    /// <summary>
    /// Reading the instance is the whole purpose, so its value is discarded.
    /// </summary>
    public static void InitChanelData() => _ = ProcessControl.I; // picks the A/B group

    /// <summary>Copies all fields and properties that have the same name and type in both objects.</summary>
    public static T Mapper<T>(T target, object source) where T : class
    {
        // Covers public fields and matches them by name. The target's type only has to accept the
        // source's: a string fits an object field, but an int doesn't fit a long one, as nothing
        // is converted. Constants and readonly fields are skipped. Arrays and other objects are
        // shared with the source, not cloned.
        foreach (var from in source.GetType().GetFields())
            if (target.GetType().GetField(from.Name) is { IsInitOnly: false, IsLiteral: false } to && to.FieldType.IsAssignableFrom(from.FieldType))
                to.SetValue(target, from.GetValue(source));
        // Properties are matched with properties only, never with fields. A target without a
        // setter, such as UniqueID of a row, is left out.
        foreach (var from in source.GetType().GetProperties())
            if (from.CanRead && target.GetType().GetProperty(from.Name) is { CanWrite: true } to && to.PropertyType.IsAssignableFrom(from.PropertyType))
                to.SetValue(target, from.GetValue(source));
        // This is the object passed in, now changed, not a new one.
        return target;
    }

    /// <summary>Whether the complete game is enabled. False while a store reviews it.</summary>
    public bool GetDesignMode() => SDKExtension.IsOpen(SDKOpenFunction.DesignMode);

    /// <summary>
    /// Reading dicLevelsB.Values loads that table even if ReplaceLevels then keeps the current
    /// levels. The rows can be passed on because LevelsBConfig derives from LevelsAConfig.
    /// </summary>
    public void ReplaceLevelDataB() => ReplaceLevels(dicLevelsB.Values);

    public void ReplaceLevelDataC() => ReplaceLevels(dicLevelsC.Values);

    private static Dictionary<TKey, TRow> Read<TKey, TRow>() where TKey : notnull where TRow : BaseConfig
    {
        // Stops with the name of the row type, which shows which table was used too early.
        if (ConfigRead.configRes is null)
            throw new InvalidOperationException($"{typeof(TRow).Name} is asked for before the tables have been loaded.");
        // The reader fills the dictionary passed to it, so the result is this same object.
        var table = new Dictionary<TKey, TRow>();
        ConfigRead.readConfigByEngineJson(table);
        return table;
    }

    private void ReplaceLevels(IReadOnlyCollection<LevelsAConfig> levels)
    {
        // Levels received from outside have priority.
        if (OnlineTables.HasLevels || levels.Count == 0)
            return;
        // Refilling the existing dictionary lets code that already holds it see the new levels.
        // The check for an empty source above keeps the current levels from being wiped.
        dicLevelsA.Clear();
        // The rows are shared with the source table. Add throws on a repeated id, so ids must be
        // unique within the group.
        foreach (var level in levels)
            dicLevelsA.Add(level.id, level);
    }
}

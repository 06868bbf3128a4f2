/*
 * Keeps one row of A/B settings and offers it as switches and values. The row is chosen by
 * InitProcedure or at the first read, and SetChannelProcedureConfig can replace it later, so
 * values shouldn't be kept across that change. The switches don't agree on what means on: some
 * compare with 1, others with 2.
 */
using Brevonet;
using Brevonet.Console;
using VyrSDK;

namespace Ternalis;

/// <summary>The settings that differ between A/B groups. The game itself doesn't read them.</summary>
public sealed class ProcessControl : ControlBase<ProcessControl>
{
    private const string Green = "00FF00";
    private const int UsualRow = 1;
    private const int ExaminedRow = 3;
    private const int On = 1;
    private const int OnFromSecondVersion = 2;

    private ChannelProcedureConfig? _chosen;

    public ChannelProcedureConfig procedureConfig => _chosen ??= Choose();

    public bool ABProcess_IsReadyStartBlock { get; set; }

    public bool ABProcess_CountRestrictIsOpen => procedureConfig.CountRestrict == On;
    public bool ABProcess_IsHaveStartProp => procedureConfig.IsHaveStartTool == On;
    public bool ABProcess_OverLineIsEnd => procedureConfig.OverLineIsEnd == On;
    public int ABProcess_CoinType => procedureConfig.CoinType;
    public bool ABProcess_IsOpenCollection => procedureConfig.CollectionMode == OnFromSecondVersion;

    /// <summary>Reading it resets it to false.</summary>
    public bool ABProcess_StartBlock
    {
        get
        {
            // In any other mode the flag isn't used up: it stays set until it is read in mode 2 or
            // OnInit clears it.
            if (procedureConfig.StartBlockMode != OnFromSecondVersion)
                return false;
            var isReady = ABProcess_IsReadyStartBlock;
            ABProcess_IsReadyStartBlock = false;
            return isReady;
        }
    }

    public override void OnInit() => ABProcess_IsReadyStartBlock = false;

    /// <summary>
    /// Chooses again even if there is a row, and so discards one from SetChannelProcedureConfig.
    /// </summary>
    public void InitProcedure() => _chosen = Choose();

    public void SetChannelProcedureConfig(ChannelProcedureConfig config) => _chosen = config;

    /// <summary>
    /// Later steps override earlier ones: first the group's row, then row 3 on RPIOS outside design
    /// mode, and last row 1 for players who aren't new. An old player on RPIOS therefore ends with
    /// row 1, not 3.
    /// </summary>
    private static ChannelProcedureConfig Choose()
    {
        var platform = AppSetting.EPlatformType;
        var isNewUser = AppInfoManager.Instance.IsInstallVersion();
        if (!isNewUser)
            AppInfoManager.Instance.SetAppChannelId((int)ABChannelType.NOAB);
        var channel = isNewUser ? (ABChannelType)AppInfoManager.Instance.GetAppChannelId() : ABChannelType.NOAB;
        var rows = ConfigMgr.Instance.dicChannelProcedure;
        // The indexer throws if the row is missing, while the lookup before it gives null. The
        // tables must be loaded by now.
        var config = ProcessConst.GetChannelProcedureConfig((int)channel, (int)platform) ?? rows[UsualRow];
        if (platform == EReleasePlatform.RPIOS && !ConfigMgr.Instance.GetDesignMode())
        {
            NLogger.Log("当前为IOS开审核状态");
            config = rows[ExaminedRow];
        }
        if (!isNewUser)
        {
            CLog.LogByColor(LogTAG.GameTAG1, Green, "当前为老用户");
            config = rows[UsualRow];
        }

        NLogger.Log($"当前获取到的AB测试: {channel}当前渠道: {platform}当前流程id: {config.id}当前关卡难度配置: {config.LevelconfigMode}");
        return config;
    }
}

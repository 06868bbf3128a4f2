using Brevonet;
using Brevonet.Console;
using VyrSDK;

namespace Ternalis;

/// <summary>
/// Chooses the settings of this installation's A/B group when progress is loaded, and gives them to <see cref="ProcessControl"/>. They replace its
/// own choice at the start: players of older versions are in no group, but get the settings of group A.
/// </summary>
[ModelRegister("Ternalis", autoSyn: false)]
public sealed class AB_Model : DataManagerBase
{
    private const int ExaminedRow = 3;
    private const int OnFromSecondVersion = 2;

    public ChannelProcedureConfig? procedureConfig { get; private set; }

    public ABChannelType abChannel { get; private set; }

    public override void OnInit()
    {
        var platform = AppSetting.EPlatformType;
        abChannel = FindChannel();
        procedureConfig = ProcessConst.GetChannelProcedureConfig((int)abChannel, (int)platform);
        if (platform == EReleasePlatform.RPIOS && !ConfigMgr.Instance.GetDesignMode())
        {
            NLogger.Log("ABModel+++++++++当前为IOS开审核状态");
            procedureConfig = ConfigMgr.Instance.dicChannelProcedure.GetValueOrDefault(ExaminedRow);
        }

        // Without a row, the controller keeps its own choice.
        if (procedureConfig is not null)
            ProcessControl.I.SetChannelProcedureConfig(procedureConfig);
        NLogger.Log($"ABModel+++++++++当前获取到的AB测试: {abChannel}");
        NLogger.Log($"ABModel+++++++++当前流程id: {procedureConfig?.id}");
        NLogger.Log($"ABModel+++++++++当前获取到的AB测试: {abChannel}");
        NLogger.Log($"ABModel+++++++++当前关卡难度配置: {procedureConfig?.LevelconfigMode}");
    }

    // Nothing to save: the settings are chosen again at every start.
    public override void OnSave() { }

    public override void OnRelease() { }

    public bool Get_whitegive_Value() => procedureConfig?.whitegive == OnFromSecondVersion;

    public bool Get_whitemagnet_Value() => procedureConfig?.whitemagnet == OnFromSecondVersion;

    private static ABChannelType FindChannel()
    {
        if (AppInfoManager.Instance.IsInstallVersion())
            return (ABChannelType)AppInfoManager.Instance.GetAppChannelId();
        AppInfoManager.Instance.SetAppChannelId((int)ABChannelType.NOAB);
        return ABChannelType.channelA;
    }
}

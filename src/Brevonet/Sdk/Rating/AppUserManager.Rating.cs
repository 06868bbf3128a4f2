/*
 * Decides whether a rating question may appear now and starts the matching window. The
 * ShowEvaluate_M overloads differ only in where the window comes from; they go through
 * IsCanShowEvaluate first and then hand over to EvaluateUI.Show. The conditions come from the
 * online parameter, from switches and from the GlobalData record that EvaluateUI and
 * IDriveEvaluateProcedure update. Rewarded ratings run through the procedure that the game sets
 * beforehand with SetDriveEvaluateProcedure.
 */
using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;
using static VyrSDK.SdkDefine.EvaluateDefine;

namespace VyrSDK;

// Asks the player for a rating: at most once a day, at most three times, and never again after an answer.
public sealed partial class AppUserManager
{
    /// <summary>
    /// EvaluateUI compares its opening count with this and marks the question as finished on the
    /// third opening.
    /// </summary>
    public const int MaxShowEvaluateCount = 3;

    private const string RatingParameter = "pingjia2020";
    private const int Unknown = -1;
    /// <summary>
    /// Must match the 1 that EvaluateUI and IDriveEvaluateProcedure pass to SetIsShowEvaluate.
    /// </summary>
    private const int Finished = 1;

    public float FirstEvaluateTimes { get; private set; } // seconds that the program must have run before the first question
    public IDriveEvaluateProcedure? driveEvaluate { get; private set; } // null: ratings are not rewarded

    private static string Rating => AppInfoManager.Instance.GetOnlineConfigParams(RatingParameter);

    public void SetFirstEvaluateTimes(float times) => FirstEvaluateTimes = times;

    public void SetDriveEvaluateProcedure(IDriveEvaluateProcedure? procedure) => driveEvaluate = procedure;

    public void DriveEvaluateUserChoise(int stars)
    {
        if (driveEvaluate is null)
            CLog.SDKLog("激励评价流程未赋值，请调用:SetDriveEvaluateProcedure");
        else
            driveEvaluate.OnStarsChosen(stars);
    }

    public bool IsCanShowEvaluate()
    {
        // One local copy serves both the obstacle check and the reward check, so they judge the
        // same value.
        var parameter = Rating;
        if (FindObstacle(parameter) is { } obstacle)
        {
            CLog.SDKLog(obstacle);
            return false;
        }
        // For the two reward parameters this is more than a test: BeginReward may open the game's
        // own window before returning true.
        return parameter is not (EvaluateType3p4 or EvaluateType3p5) || BeginReward(parameter);
    }

    public bool ShowEvaluate_M(Action? closed)
    {
        if (!IsCanShowEvaluate())
            return false;
        // Stays null when no collection fits, the layout is missing or its data can't be parsed;
        // EvaluateUI.Show then builds its default layout.
        UiNode? window = null;
        try
        {
            if (ResourceCollection.Load() is { domainGroup: not DomainGroup.None, Evaluate.Length: > 0 } collection)
            {
                CLog.SDKLog($"评价采取域名[{collection.domainGroup}]的资源[{collection.Evaluate}]");
                window = Create(collection.Evaluate);
            }
        }
        catch (Exception error) when (error is System.Text.Json.JsonException or FormatException)
        {
            CLog.Warning($"线上评价异常：{error.Message}");
        }
        EvaluateUI.Show(Rating, window, closed);
        return true;
    }

    public bool ShowEvaluate_M(DomainGroup group, Action? closed)
    {
        if (!IsCanShowEvaluate())
            return false;
        if (Create($"Evaluate{group}") is not { } window)
        {
            CLog.Warning($"显示评价失败：请导入对应域名[{group}]的相应评价资源");
            return false;
        }
        EvaluateUI.Show(Rating, window, closed);
        return true;
    }

    /// <summary>
    /// On false the passed window is left untouched and still belongs to the caller; on true
    /// EvaluateUI takes it over and may destroy it.
    /// </summary>
    public bool ShowEvaluate_M(UiNode window, Action? closed)
    {
        if (!IsCanShowEvaluate())
            return false;
        EvaluateUI.Show(Rating, window, closed);
        return true;
    }

    /// <summary>
    /// Checks that the layout exists before loading it, so an absent one gives null and each caller
    /// picks its own fallback.
    /// </summary>
    private static UiNode? Create(string layout) => Assets.Exists(layout) ? Assets.Now<Template>(layout)?.Create(UIModule.GetUINode(EUINode.UIMessage)) as UiNode : null;

    // The reason for not asking now; null if the question can be shown.
    private string? FindObstacle(string parameter)
    {
        // The checks run in order and the first failure supplies the logged reason, so a later
        // obstacle stays hidden behind an earlier one.
        if (SDKToolManager.Instance.GetNetworkingStateStatic() == 0)
            return "显示评价失败----网络未打开";
        if (GlobalData.IsShowEvaluate == Finished)
            return "显示评价失败----已经弹出了评价";
        // Has to come before Day is read in the comparison below.
        GlobalData.CheckNewDay();
        if (GlobalData.LastShowEvaluateUIDay >= GlobalData.Day)
            return "显示评价失败----今天已经弹出了评价了";
        if (!SDKExtension.IsOpen(SDKOpenFunction.ShowEvaluate))
            return "显示评价失败----评价开关被关闭";
        if (parameter == EvaluateType0)
            return "显示评价失败----pingjia2020在线参数为0";
        if (!SDKExtension.IsOpen(SDKOpenFunction.DesignMode))
            return "显示评价失败----开了审核";

        // With FirstEvaluateTimes at 300, a running time of 299.5 is refused and 300 passes; at
        // the default 0 there is no waiting time.
        var running = (float)SDKToolManager.Instance.GetDurationTimeStatic();
        CLog.SDKLog($"App运行时长为[{running}],设置的评价第一次显示时间为[{FirstEvaluateTimes}] 是否显示评价[{running >= FirstEvaluateTimes}]");
        return running < FirstEvaluateTimes ? "显示评价失败----时长还未达到" : null;
    }

    // Only players who came through advertising are rewarded.
    private bool BeginReward(string parameter)
    {
        var origin = GetOrganicInstallStatic();
        // Returns true without calling Begin, so the ordinary window follows; EvaluateUI has no
        // case for the reward parameters and falls back to new2Point5.
        if (origin == Unknown)
        {
            CLog.SDKLog("在线参数配置了激励评价，但是平台获取不到用户类型。使用2.5评价");
            return true;
        }

        CLog.SDKLog("使用激励评价");
        // Rewarding needs a non-organic player, a procedure that has been set, and a count of zero
        // earlier openings of the ordinary window.
        var obstacle = origin == 0 ? "显示激励评价失败----该用户是自然量用户"
            : driveEvaluate is null ? "显示激励评价失败----激励评价流程未赋值，请调用:SetDriveEvaluateProcedure"
            : GlobalData.ShowEvaluateUICount != 0 ? "显示激励评价失败----已经显示了普通评价"
            : null;
        // A null obstacle implies that driveEvaluate passed its null check above, which is what
        // the null-forgiving operator relies on.
        if (obstacle is not null)
            CLog.SDKLog(obstacle);
        else
            driveEvaluate!.Begin(parameter);
        return obstacle is null;
    }
}

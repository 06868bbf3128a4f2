/*
 * Holds the scene names that the match states load and compare, together with Chinese texts and
 * small formatters, some of which add [color] markup to the numbers they show.
 */
namespace Ternalis;

public static class GloabalDesc
{
    public const string 默认场景 = "defatult";
    /// <summary>
    /// GameLoadAndStar falls back to this scene when no start request is stored.
    /// </summary>
    public const string MatchSceneName = "DozirOved_Uridad";
    /// <summary>
    /// This name makes GameLoadAndStar choose RingManager instead of ThribleController.
    /// </summary>
    public const string RingSceneName = "RingScene";
    public const string StartSceneName = "StartScene";

    public const string 添加道具标题 = "加道具 格式:xxx(道具id) xxx(数量)";
    public const string 跳关 = "跳关 格式:xxx(关卡等级)";
    public const string 自定义方法 = "方法名 参数1 参数2 ...";
    public const string 进入调试模式 = "进入调试模式";
    public const string 开审核 = "开审核";
    public const string 关审核 = "关审核";
    public const string 建造货币 = "建造货币";
    public const string 清空货币 = "清空货币";
    public const string 很多道具 = "很多道具";
    public const string 调整通行证等级 = "调整通行证等级";
    public const string 增加金币 = "增加金币";
    public const string 加速时间 = "加速时间";
    public const string 恢复时间 = "恢复时间";

    public static string 增加体力(int count) => $"+{count}";

    /// <summary>
    /// For example, a count of 3 and a limit of 5 give "3/5".
    /// </summary>
    public static string 赠送体力上限(int count, int most) => $"{count}/{most}";

    public static string 公会人数(int count, int most) => $"[color=#86F350]{count}[/color]/{most}";

    public static string 列表公会人数(int count, int most) => $"[color=#86F350]{count}[color=#7d7ea6]/{most}[/color]";

    public static string 关闭入会申请(string text) => $"[color=#FF0000]{text}[/color]";

    public static string 等级限制() => "需要闯关等级达到XX以上才能加入";
}

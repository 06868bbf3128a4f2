using System.Globalization;
using Brevonet;

namespace VyrSDK.Permission;

/// <summary>A question to the player, and when it may be put.</summary>
public abstract class PermissionRequestBase
{
    /// <summary>Visits to the home screen before it.</summary>
    public int needOpenUICount { get; protected set; } = 2;

    /// <summary>Seconds since the start before it.</summary>
    public float needGameTimes { get; protected set; } = 60;

    public bool isNeedRequestPermission { get; protected set; }

    public virtual int Priority => 0;

    protected string Times => string.Create(CultureInfo.InvariantCulture, $"{needOpenUICount}_{needGameTimes}");

    public abstract bool CheckRequestCondition(int openUICount, float gameTimes);

    public abstract void RequestPermission();

    /// <summary>The player himself wants to be asked.</summary>
    public virtual void ActivelyRequestPermission() { }

    /// <summary>Reads visits and seconds, like "3_90".</summary>
    public bool ParsingParams(string text)
    {
        if (text.Split('_') is not [var visits, var seconds])
        {
            CLog.SDKLog($"解析[{text}]参数失败，参数格式错误=");
            return false;
        }
        if (!int.TryParse(visits, CultureInfo.InvariantCulture, out var count) || !float.TryParse(seconds, CultureInfo.InvariantCulture, out var times))
        {
            CLog.SDKLog($"解析参数失败，解析[{text}]时发生了异常");
            return false;
        }
        (needOpenUICount, needGameTimes) = (count, times);
        return true;
    }

    protected bool IsTime(int openUICount, float gameTimes) => openUICount >= needOpenUICount && gameTimes >= needGameTimes;
}

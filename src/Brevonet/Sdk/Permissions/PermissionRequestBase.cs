using System.Globalization;
using Brevonet;

namespace VyrSDK.Permission;

/// <summary>A permission request and its conditions.</summary>
public abstract class PermissionRequestBase
{
    /// <summary>Minimum number of visits to the home screen.</summary>
    public int needOpenUICount { get; protected set; } = 2;

    /// <summary>Minimum seconds since the start.</summary>
    public float needGameTimes { get; protected set; } = 60;

    public bool isNeedRequestPermission { get; protected set; }

    public virtual int Priority => 0;

    protected string Times => string.Create(CultureInfo.InvariantCulture, $"{needOpenUICount}_{needGameTimes}");

    public abstract bool CheckRequestCondition(int openUICount, float gameTimes);

    public abstract void RequestPermission();

    /// <summary>Called at the player's own wish.</summary>
    public virtual void ActivelyRequestPermission() { }

    /// <summary>Parses visits and seconds, for example "3_90".</summary>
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

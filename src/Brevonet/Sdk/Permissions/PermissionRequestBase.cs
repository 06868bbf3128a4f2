/*
 * The common part of all permission requests: the two limits, their text form and the comparison
 * with them. Subclasses set the limits and isNeedRequestPermission in their constructors and
 * decide in CheckRequestCondition whether to use IsTime.
 */
using System.Globalization;
using Brevonet;

namespace VyrSDK.Permission;

public abstract class PermissionRequestBase
{
    public int needOpenUICount { get; protected set; } = 2; // visits to the home screen
    public float needGameTimes { get; protected set; } = 60; // seconds since the start

    public bool isNeedRequestPermission { get; protected set; }

    public virtual int Priority => 0;

    /// <summary>
    /// The reverse of ParsingParams. The invariant culture keeps 1.5 as "1.5" on devices that write
    /// a decimal comma.
    /// </summary>
    protected string Times => string.Create(CultureInfo.InvariantCulture, $"{needOpenUICount}_{needGameTimes}");

    public abstract bool CheckRequestCondition(int openUICount, float gameTimes);

    public abstract void RequestPermission();

    public virtual void ActivelyRequestPermission() { } // at the player's own wish

    /// <summary>
    /// Changes both limits or neither: "3" and "3_x" return false and leave the earlier limits in
    /// place.
    /// </summary>
    public bool ParsingParams(string text)
    {
        if (text.Split('_') is not [var visits, var seconds]) // "3_90" for 3 visits and 90 seconds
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

    /// <summary>
    /// Both limits must be reached, and reaching them exactly is enough. With 2 and 60, five visits
    /// after 59 seconds aren't due.
    /// </summary>
    protected bool IsTime(int openUICount, float gameTimes) => openUICount >= needOpenUICount && gameTimes >= needGameTimes;
}

using Brevonet;

namespace Ternalis;

public sealed class ActivityConfig : BaseConfig
{
    public int ActivityID;
    public string ActicityName = "";

    /// <summary>1: open between start and end time.</summary>
    public int OpenStatus;

    /// <summary>Unix seconds, like <see cref="EndTimeStamp"/>.</summary>
    public int StartTimeStamp;

    public int EndTimeStamp;
    public string ActivityDescribe = "";

    /// <summary>1: repeats on the same days every month.</summary>
    public int EveryMonth;

    public override object UniqueID => ActivityID;
}

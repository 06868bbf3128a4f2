using Brevonet;

namespace Ternalis;

/// <summary>A festival.</summary>
public sealed class ActivityConfig : BaseConfig
{
    public int ActivityID;
    public string ActicityName = "";

    /// <summary>1: open between the two times.</summary>
    public int OpenStatus;

    /// <summary>Unix seconds, like <see cref="EndTimeStamp"/>.</summary>
    public int StartTimeStamp;

    public int EndTimeStamp;
    public string ActivityDescribe = "";

    /// <summary>1: it comes again each month, on the same days.</summary>
    public int EveryMonth;

    public override object UniqueID => ActivityID;
}

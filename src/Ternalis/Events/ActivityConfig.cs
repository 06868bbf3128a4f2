using Brevonet;

namespace Ternalis;

public sealed class ActivityConfig : BaseConfig
{
    public int ActivityID;
    public string ActicityName = "";
    public int OpenStatus; // 1: open between start and end time
    public int StartTimeStamp; // Unix seconds
    public int EndTimeStamp;
    public string ActivityDescribe = "";
    public int EveryMonth; // 1: repeats on the same days every month

    public override object UniqueID => ActivityID;
}

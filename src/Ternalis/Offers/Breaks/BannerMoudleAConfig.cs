using Brevonet;

namespace Ternalis;

/// <summary>When ad breaks are shown.</summary>
public class BannerMoudleAConfig : BaseConfig
{
    public int id;
    public int eventID;
    public string eventInfo = "";

    /// <summary>1: an interstitial ad.</summary>
    public int moudle;

    public string condition = "";
    public int isPause;

    public override object UniqueID => id;
}

using Brevonet;

namespace Ternalis;

/// <summary>When ad breaks are shown.</summary>
public class BannerMoudleAConfig : BaseConfig
{
    public int id;
    public int eventID;
    public string eventInfo = "";
    public int moudle; // 1: an interstitial ad
    public string condition = "";
    public int isPause;

    public override object UniqueID => id;
}

using Brevonet;

namespace Ternalis;

/// <summary>When an advertisement may come.</summary>
public class BannerMoudleAConfig : BaseConfig
{
    public int id;
    public int eventID;
    public string eventInfo = "";

    /// <summary>1: an advertisement between two screens.</summary>
    public int moudle;

    public string condition = "";
    public int isPause;

    public override object UniqueID => id;
}

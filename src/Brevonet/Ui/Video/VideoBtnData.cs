using VyrSDK;

namespace Brevonet;

/// <summary>A video offer, from the table "VideoBtnConfig".</summary>
public sealed class VideoBtnData : BaseConfig
{
    public int id;
    public VideFlag VideFlag;
    public BtnShowType showType;

    /// <summary>Sound of a tap; -1: none.</summary>
    public int AudioId;

    public string Video_param1 = "";
    public string Video_param2 = "";

    /// <summary>The offer's name in reports.</summary>
    public string ReportLable = "";

    public VideFlag videFlag => VideFlag;

    /// <summary>So the table calls them.</summary>
    public string videoParam1 { init => Video_param1 = value; }

    public string videoParam2 { init => Video_param2 = value; }

    public override object UniqueID => id;
}

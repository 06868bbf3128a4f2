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

    /// <summary>So the table calls the two.</summary>
    public string videoParam1 = "";
    public string videoParam2 = "";

    /// <summary>The offer's name in reports.</summary>
    public string ReportLable = "";

    public VideFlag videFlag => VideFlag;

    public override object UniqueID => id;
}

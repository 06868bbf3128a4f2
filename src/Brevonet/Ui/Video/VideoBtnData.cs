using VyrSDK;

namespace Brevonet;

/// <summary>A video offer, from the table "VideoBtnConfig".</summary>
public sealed class VideoBtnData : BaseConfig
{
    public int id;
    public VideFlag VideFlag;
    public BtnShowType showType;

    /// <summary>Id of the tap sound; -1 for none.</summary>
    public int AudioId;

    public string Video_param1 = "";
    public string Video_param2 = "";

    /// <summary>The column names in the table.</summary>
    public string videoParam1 = "";
    public string videoParam2 = "";

    /// <summary>The offer's name in analytics.</summary>
    public string ReportLable = "";

    public VideFlag videFlag => VideFlag;

    public override object UniqueID => id;
}

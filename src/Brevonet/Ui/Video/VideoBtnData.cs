namespace Brevonet;

/// <summary>A video offer, from the table "VideoBtnConfig".</summary>
public sealed class VideoBtnData : BaseConfig
{
    public int id;
    public VideFlag VideFlag;
    public BtnShowType showType;

    /// <summary>Sound of a tap; -1: none.</summary>
    public int AudioId;

    /// <summary>The offer's name in reports.</summary>
    public string ReportLable = "";
    public string videoParam1 = "";
    public string videoParam2 = "";

    public override object UniqueID => id;
}

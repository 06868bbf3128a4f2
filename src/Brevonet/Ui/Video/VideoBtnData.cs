using VyrSDK;

namespace Brevonet;

public sealed class VideoBtnData : BaseConfig
{
    public int id;
    public VideFlag VideFlag;
    public BtnShowType showType;
    public int AudioId; // of a tap; -1: none

    public string Video_param1 = "";
    public string Video_param2 = "";
    public string videoParam1 = ""; // the names of the columns
    public string videoParam2 = "";
    public string ReportLable = ""; // the offer's name in analytics

    public VideFlag videFlag => VideFlag;

    public override object UniqueID => id;
}

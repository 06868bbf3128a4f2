/*
 * Carries one row of a table, identified by its id; the text columns begin as empty strings.
 */
using Brevonet;

namespace Ternalis;

public sealed class VideoBtnConfig : BaseConfig
{
    public int id;
    public int VideFlag;
    public int showType;
    public int AudioId;
    public string ReportLable = "";
    public string videoParam1 = "";
    public string videoParam2 = "";

    public override object UniqueID => id;
}

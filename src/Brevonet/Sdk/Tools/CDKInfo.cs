/*
 * Holds the data of one gift code as the device sent it, with dates left as text.
 * redeemVerifyCodeCallback creates it through From, and only for a successful answer.
 */
namespace VyrSDK;

public sealed class CDKInfo
{
    public int id;
    public int rewardType;
    public int status;
    public string codeType = "";
    public string createTime = "";
    public string dateType = "";
    public string deviceId = "";
    public string endDate = "";
    public string extraParam = "";
    public string name = "";
    public string startDate = "";

    /// <summary>
    /// The keys are the names in the device's answer, so they must stay as they are if a field is
    /// renamed.
    /// </summary>
    internal static CDKInfo From(Payload code) => new()
    {
        id = code.Number("id"),
        rewardType = code.Number("rewardType"),
        status = code.Number("status"),
        codeType = code["codeType"],
        createTime = code["createTime"],
        dateType = code["dateType"],
        deviceId = code["deviceId"],
        endDate = code["endDate"],
        extraParam = code["extraParam"],
        name = code["name"],
        startDate = code["startDate"],
    };
}

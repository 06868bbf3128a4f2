/*
 * One account in SDKLoginInfo; type and subType together classify it.
 */
namespace VyrSDK;

public sealed class SDKLoginAccountInfo
{
    public string? name;
    public string? openId;
    public int subType;
    public int type;
    public string? unionId;
}

/*
 * Parsed from the device's JSON by ReadServerUser when a login succeeds.
 */
namespace VyrSDK;

public sealed class SDKLoginInfo
{
    public List<SDKLoginAccountInfo>? accountInfo;
    public string? status;
    public string? token;
    public string? userId;
    public SDKLoginUserInfo? userInfo;
}

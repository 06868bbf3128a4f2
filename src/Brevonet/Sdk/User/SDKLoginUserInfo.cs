/*
 * User details within SDKLoginInfo; ReadServerUser takes deviceId from here, for tourists also as
 * userId.
 */
namespace VyrSDK;

public sealed class SDKLoginUserInfo
{
    public string? deviceId;
    public string? fsLogin;
    public string? icon;
    public string? loginDays;
    public string? openId;
    public string? userName;
    public string? userType;
    public bool visitorFlag;
}

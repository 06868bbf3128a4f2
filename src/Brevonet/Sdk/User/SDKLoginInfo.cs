namespace VyrSDK;

/// <summary>The player's data on the account server.</summary>
public sealed class SDKLoginInfo
{
    public List<SDKLoginAccountInfo>? accountInfo;
    public string? status;
    public string? token;
    public string? userId;
    public SDKLoginUserInfo? userInfo;
}

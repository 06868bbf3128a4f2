namespace VyrSDK;

/// <summary>A player as the account server knows him.</summary>
public sealed class SDKLoginInfo
{
    public List<SDKLoginAccountInfo>? accountInfo;
    public string? status;
    public string? token;
    public string? userId;
    public SDKLoginUserInfo? userInfo;
}

namespace Brevonet;

/// <summary>The player's account data. It contains no password, because passwords are never stored.</summary>
public sealed class LoginUserData
{
    public string? userId;
    public string? userName;
    public string? nickName;
    public string? icon;
    public string? phone;
    public string? age;
    public string? gender;
    public string? email;
    public string? type; // "0": a guest
    public string? openId;
    public string? unionId;
    public string? qq_vipLevel;
    public string? qq_yellowVipLevel;
    public string? city;
    public string? province;
    public string? country;
    public string? lon;
    public string? lat;
    public string? app_version;
    public string? app_name;
    public string? plat;
    public string? ext;
    public string? deviceId;
}

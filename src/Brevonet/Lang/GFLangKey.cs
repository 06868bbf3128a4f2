namespace Brevonet;

/// <summary>Ids in the table "GFLanguageConfig" that the framework uses.</summary>
public static class GFLangKey
{
    public const string Iap_AlreadyBuy = "Iap.AlreadyBuy";
    public const string Sdk_UserProtocol = "Sdk_UserProtocol";
    public const string Sdk_Policy = "Sdk_Policy";
    public const string Sdk_And = "Sdk_And";
    public const string SaveDataError = "GF.SaveDataError";
}

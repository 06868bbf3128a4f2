namespace VyrSDK;

public static class DomainDefine
{
    public const string DomainFileName = "Domain";

    /// <summary>The default service of a game.</summary>
    public const string DefaultBiz = "default";
}

namespace VyrSDK;

public static class DomainDefine
{
    public const string DomainFileName = "Domain";

    /// <summary>The business of a game that names none.</summary>
    public const string DefaultBiz = "default";
}

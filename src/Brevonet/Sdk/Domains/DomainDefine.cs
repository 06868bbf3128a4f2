namespace VyrSDK;

public static class DomainDefine
{
    public const string DomainFileName = "Domain";
    public const string DefaultBiz = "default"; // a game's default service
}

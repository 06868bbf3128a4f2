namespace VyrSDK;

/// <summary>A link with information about its purpose.</summary>
public sealed class DynamicLinksData
{
    public string title = "";
    public string content = "";
    public string urlparam = "";
}

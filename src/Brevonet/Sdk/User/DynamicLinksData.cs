namespace VyrSDK;

/// <summary>A link that knows what it was sent for.</summary>
public sealed class DynamicLinksData
{
    public string title = "";
    public string content = "";
    public string urlparam = "";
}

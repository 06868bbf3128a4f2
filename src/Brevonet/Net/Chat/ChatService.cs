using VyrSDK;

namespace Brevonet.AI;

/// <summary>Whom the chat talks to, by the online parameters "AIChatAddress", "AIChatModel" and "AIChatKey".</summary>
internal sealed record ChatService(string Address, string Model, string Key)
{
    /// <summary>The key goes to nobody who could be overheard.</summary>
    public bool IsUsable => Address.StartsWith("https://", StringComparison.OrdinalIgnoreCase);

    public static ChatService Read() => new(Parameter("AIChatAddress"), Parameter("AIChatModel"), Parameter("AIChatKey"));

    private static string Parameter(string name) => AppInfoManager.Instance.GetOnlineConfigParams(name) ?? "";
}

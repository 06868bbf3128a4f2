/*
 * Reads the chat service's settings from the online parameters anew for each question. A missing
 * parameter becomes empty text, and without an address IsUsable is false.
 */
using VyrSDK;

namespace Brevonet.AI;

internal sealed record ChatService(string Address, string Model, string Key)
{
    // The key is sent over https only.
    public bool IsUsable => Address.StartsWith("https://", StringComparison.OrdinalIgnoreCase);

    public static ChatService Read() => new(Parameter("AIChatAddress"), Parameter("AIChatModel"), Parameter("AIChatKey"));

    private static string Parameter(string name) => AppInfoManager.Instance.GetOnlineConfigParams(name) ?? "";
}

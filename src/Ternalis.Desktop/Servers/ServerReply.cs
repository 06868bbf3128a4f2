using Brevonet;

namespace Ternalis.Desktop.Servers;

/// <summary>The format of every response.</summary>
internal sealed class ServerReply : IResponseData
{
    public object data = new Dictionary<string, string>();
}

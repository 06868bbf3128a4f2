using Brevonet;

namespace Ternalis.Desktop.Servers;

/// <summary>The envelope of every answer.</summary>
internal sealed class ServerReply : IResponseData
{
    public object data = new Dictionary<string, string>();
}

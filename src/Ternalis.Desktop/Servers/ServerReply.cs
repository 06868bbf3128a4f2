/*
 * Wraps a route's data, which is an empty dictionary by default.
 */
using Brevonet;

namespace Ternalis.Desktop.Servers;

internal sealed class ServerReply : IResponseData
{
    public object data = new Dictionary<string, string>();
}

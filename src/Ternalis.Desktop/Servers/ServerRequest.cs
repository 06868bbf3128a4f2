using System.Text;
using Brevonet;
using Diorama.Net;

namespace Ternalis.Desktop.Servers;

/// <summary>What a route is asked.</summary>
internal sealed class ServerRequest(WebRequest request)
{
    /// <summary>Empty without a login.</summary>
    public string Token => request.Headers.GetValueOrDefault("token", "");

    /// <exception cref="System.Text.Json.JsonException">It is none of these.</exception>
    public T Read<T>() where T : class => RowReader.Read<T>(Encoding.UTF8.GetString(request.Body ?? []).AsMemory());
}

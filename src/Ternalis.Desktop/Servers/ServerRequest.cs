using System.Text;
using Brevonet;
using Diorama.Net;

namespace Ternalis.Desktop.Servers;

internal sealed class ServerRequest(WebRequest request)
{
    public string Token => request.Headers.GetValueOrDefault("token", ""); // empty without a login

    /// <exception cref="System.Text.Json.JsonException">The request has another format.</exception>
    public T Read<T>() where T : class => RowReader.Read<T>(Encoding.UTF8.GetString(request.Body ?? []).AsMemory());
}

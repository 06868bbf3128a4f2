using System.Net;

namespace Diorama.Net;

/// <summary>Requests that leave the machine.</summary>
internal sealed class Network : IDisposable
{
    private readonly Lazy<HttpClient> _client = new(() => new HttpClient(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.All })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    });

    public Task<WebReply> Send(WebRequest request, Uri address, CancellationToken abort) => Task.Run(async () =>
    {
        using var message = new HttpRequestMessage(new HttpMethod(request.Method), address);
        if (request.Body != null)
            message.Content = new ByteArrayContent(request.Body);
        foreach (var (name, value) in request.Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);

        using var response = await _client.Value.SendAsync(message, abort);
        return new WebReply((int)response.StatusCode, await response.Content.ReadAsByteArrayAsync(abort));
    }, abort);

    public void Dispose()
    {
        if (_client.IsValueCreated)
            _client.Value.Dispose();
    }
}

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
        using var message = Message(request, address);
        var response = await _client.Value.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, abort);
        var status = (int)response.StatusCode;
        if (request.Receive is not null && response.IsSuccessStatusCode)
        {
            var arrival = new NetworkArrival(response);
            arrival.Read(abort).Watch();
            return new WebReply(status, []) { Arrival = arrival };
        }
        using (response)
            return new WebReply(status, await response.Content.ReadAsByteArrayAsync(abort));
    }, abort);

    public void Dispose()
    {
        if (_client.IsValueCreated)
            _client.Value.Dispose();
    }

    private static HttpRequestMessage Message(WebRequest request, Uri address)
    {
        var message = new HttpRequestMessage(new HttpMethod(request.Method), address);
        if (request.Body is { } body)
            message.Content = new ByteArrayContent(body);
        foreach (var (name, value) in request.Headers)
        {
            if (message.Headers.TryAddWithoutValidation(name, value))
                continue;
            // Headers like "Content-Type" belong to a content, which a GET request has only for their sake.
            message.Content ??= new ByteArrayContent([]);
            message.Content.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }
}

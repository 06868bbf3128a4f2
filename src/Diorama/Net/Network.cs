using System.Net;

namespace Diorama.Net;

internal sealed class Network : IDisposable
{
    // Maximum size of an unpacked response in memory. Normal responses are much shorter.
    private const int LongestBody = 16 << 20;

    private readonly Lazy<HttpClient> _client = new(static () => Create(follows: false));

    // Follows redirects. Only for requests without confidential data, since a redirect may lead to any host.
    private readonly Lazy<HttpClient> _follower = new(static () => Create(follows: true));

    public Task<WebReply> Send(WebRequest request, Uri address, CancellationToken abort) => Task.Run(async () =>
    {
        using var message = Message(request, address);
        var client = request is { Headers.Count: 0, Body: null } ? _follower : _client;
        var response = await client.Value.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, abort);
        var status = (int)response.StatusCode;
        if (request.Receive is not null && response.IsSuccessStatusCode)
        {
            var arrival = new NetworkArrival(response);
            arrival.Read(abort).Watch();
            return new WebReply(status, []) { Arrival = arrival };
        }
        using (response)
        {
            await response.Content.LoadIntoBufferAsync(LongestBody, abort);
            return new WebReply(status, await response.Content.ReadAsByteArrayAsync(abort));
        }
    }, abort);

    public void Dispose()
    {
        foreach (var client in (ReadOnlySpan<Lazy<HttpClient>>)[_client, _follower])
            if (client.IsValueCreated)
                client.Value.Dispose();
    }

    private static HttpClient Create(bool follows) =>
        new(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.All, AllowAutoRedirect = follows }) { Timeout = Timeout.InfiniteTimeSpan };

    private static HttpRequestMessage Message(WebRequest request, Uri address)
    {
        var message = new HttpRequestMessage(new HttpMethod(request.Method), address);
        if (request.Body is { } body)
            message.Content = new ByteArrayContent(body);
        foreach (var (name, value) in request.Headers)
        {
            if (message.Headers.TryAddWithoutValidation(name, value))
                continue;
            // Headers like "Content-Type" belong to the content, so a GET request with such headers gets an empty one.
            message.Content ??= new ByteArrayContent([]);
            message.Content.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }
}

namespace Diorama.Net;

/// <summary>The hosts that are answered inside the program, and exceptions that always use the network.</summary>
internal sealed class HostTable
{
    private readonly List<Serving> _servings = [];

    public IDisposable Add(string host, Func<WebRequest, Task<WebReply>>? answer)
    {
        var serving = new Serving(_servings, host, answer);
        _servings.Add(serving);
        return serving;
    }

    public Serving? Find(Uri address) => Last($"{address.Host}:{address.Port}") ?? Last(address.Host) ?? Last("*");

    private Serving? Last(string host) => _servings.FindLast(serving => serving.Host.Equals(host, StringComparison.OrdinalIgnoreCase));

    public sealed record Serving(List<Serving> All, string Host, Func<WebRequest, Task<WebReply>>? Answer) : IDisposable // null: the network
    {
        public void Dispose() => All.RemoveAll(serving => ReferenceEquals(serving, this));
    }
}

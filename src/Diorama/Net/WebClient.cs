namespace Diorama.Net;

/// <summary>Requests on their way, and the hosts answered inside the process.</summary>
internal sealed class WebClient : IDisposable
{
    public void Deliver() { }

    public void Dispose() { }
}

#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Net;

public static class Web
{
    public static WebCall Send(WebRequest request) => throw new NotImplementedException();
    public static IDisposable Serve(string host, Func<WebRequest, Task<WebReply>> answer) => throw new NotImplementedException();
}

namespace Diorama.Net;

public static class Web
{
    /// <summary>Sends a request. The answer arrives at the start of a later frame.</summary>
    public static WebCall Send(WebRequest request) => Session.Current.Web.Send(request);

    /// <summary>From now on requests to a host, at any port, are answered inside the program, on the main thread. Until the result is disposed of.</summary>
    public static IDisposable Serve(string host, Func<WebRequest, Task<WebReply>> answer) => Session.Current.Web.Serve(host, answer);
}

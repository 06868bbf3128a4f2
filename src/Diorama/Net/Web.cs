namespace Diorama.Net;

public static class Web
{
    /// <summary>Whether requests may use the network. Off by default: requests then fail as if offline.</summary>
    public static bool AllowNetwork { get => Session.Current.Web.AllowNetwork; set => Session.Current.Web.AllowNetwork = value; }

    /// <summary>Sends a request. The response arrives at the start of a later frame.</summary>
    public static WebCall Send(WebRequest request) => Session.Current.Web.Send(request);

    /// <summary>Always uses the network for this host, regardless of <see cref="AllowNetwork"/> and of handlers for all hosts.</summary>
    /// <param name="host">"name:port", or "name" for all ports.</param>
    public static void Reach(string host) => Session.Current.Web.Reach(host);

    /// <summary>
    /// Answers requests to a host inside the program, on the main thread, until the result is disposed of. If several handlers match, the
    /// most specific one answers, or else the latest.
    /// </summary>
    /// <param name="host">"name:port", "name" for all ports, or "*" for all hosts.</param>
    public static IDisposable Serve(string host, Func<WebRequest, Task<WebReply>> answer) => Session.Current.Web.Serve(host, answer);
}

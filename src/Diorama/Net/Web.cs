namespace Diorama.Net;

public static class Web
{
    /// <summary>Off by default: requests fail as if offline.</summary>
    public static bool AllowNetwork { get => Session.Current.Web.AllowNetwork; set => Session.Current.Web.AllowNetwork = value; }

    public static WebCall Send(WebRequest request) => Session.Current.Web.Send(request); // the response arrives in a later frame

    /// <summary>Requests to "name:port" or "name" use the network, despite <see cref="AllowNetwork"/> and a handler for "*".</summary>
    public static void Reach(string host) => Session.Current.Web.Reach(host);

    /// <summary>Answers requests to "name:port", "name" or "*" (all) in the program, until the result is disposed of.</summary>
    public static IDisposable Serve(string host, Func<WebRequest, Task<WebReply>> answer) => Session.Current.Web.Serve(host, answer);
}

namespace Diorama.Net;

public static class Web
{
    /// <summary>Whether requests may leave the machine. At first they may not, and fail as without a network.</summary>
    public static bool AllowNetwork { get => Session.Current.Web.AllowNetwork; set => Session.Current.Web.AllowNetwork = value; }

    /// <summary>Sends a request. The answer arrives at the start of a later frame.</summary>
    public static WebCall Send(WebRequest request) => Session.Current.Web.Send(request);

    /// <summary>From now on requests to a host leave the machine, whatever <see cref="AllowNetwork"/> and answers for all hosts say.</summary>
    /// <param name="host">"name:port", or "name" for all its ports.</param>
    public static void Reach(string host) => Session.Current.Web.Reach(host);

    /// <summary>
    /// From now on requests to a host are answered inside the program, on the main thread, until the result is disposed of.
    /// Where several would answer, the most precise does, and of equals the latest.
    /// </summary>
    /// <param name="host">"name:port", "name" for all its ports, or "*" for all hosts.</param>
    public static IDisposable Serve(string host, Func<WebRequest, Task<WebReply>> answer) => Session.Current.Web.Serve(host, answer);
}

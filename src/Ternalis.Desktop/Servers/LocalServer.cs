/*
 * Answers the game's web requests within the program. Start lets the route classes add their paths
 * before it begins to serve. Answer chooses a route by the end of the path, and Reply wraps its
 * result for JSON. Refusals and unreadable requests are still sent with status 200 and carry their
 * error in the code; only an unknown path gives 404.
 */
using System.Text;
using System.Text.Json;
using Brevonet;
using Diorama;
using Diorama.Net;

namespace Ternalis.Desktop.Servers;

/// <summary>The game's servers, inside the program. A route returns the "data" of its response, or throws a <see cref="Refusal"/>.</summary>
internal sealed class LocalServer
{
    private const int BadRequest = 1000;

    private readonly List<(string Path, Func<ServerRequest, object?> Answer)> _routes = [];

    public static void Start()
    {
        var server = new LocalServer();
        AccountRoutes.Add(server);
        RankRoutes.Add(server);
        GuildRoutes.Add(server);
        Web.Serve("*", server.Answer); // all hosts, so that nothing leaves the computer
    }

    public void Add(string path, Func<ServerRequest, object?> answer)
    {
        _routes.Add((path, answer));
        _routes.Sort(static (one, other) => other.Path.Length - one.Path.Length); // the longest match is used
    }

    private Task<WebReply> Answer(WebRequest request)
    {
        var path = new Uri(request.Url).AbsolutePath;
        // Without a match, Find returns a default tuple, whose Answer is null.
        var route = _routes.Find(route => path.EndsWith(route.Path, StringComparison.Ordinal));
        return Task.FromResult(route.Answer is { } answer
            ? new WebReply(200, Encoding.UTF8.GetBytes(Json.Instance.ToJson(Reply(answer, new ServerRequest(request)))))
            : new WebReply(404, []));
    }

    private static ServerReply Reply(Func<ServerRequest, object?> answer, ServerRequest request)
    {
        var reply = new ServerReply { code = 0, msg = "" };
        try
        {
            // A null answer keeps the empty dictionary from ServerReply.
            reply.data = answer(request) ?? reply.data;
        }
        catch (Refusal refusal)
        {
            (reply.code, reply.msg) = (refusal.Code, refusal.Message);
        }
        catch (JsonException error)
        {
            Log.Warn($"The game sent what its server can't read: {error.Message}");
            (reply.code, reply.msg) = (BadRequest, "");
        }
        return reply;
    }
}

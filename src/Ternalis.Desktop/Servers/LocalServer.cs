using System.Text;
using System.Text.Json;
using Brevonet;
using Diorama;
using Diorama.Net;

namespace Ternalis.Desktop.Servers;

/// <summary>
/// The game's servers, inside the program. Each subject adds its routes in its own file: <c>server.Add("/guild/query", request => …)</c>.
/// A route returns the "data" of its response, or throws a <see cref="Refusal"/>.
/// </summary>
internal sealed class LocalServer
{
    private const int BadRequest = 1000;

    private readonly List<(string Path, Func<ServerRequest, object?> Answer)> _routes = [];

    /// <summary>Handles requests to all hosts, so that nothing leaves the computer.</summary>
    public static void Start()
    {
        var server = new LocalServer();
        AccountRoutes.Add(server);
        RankRoutes.Add(server);
        GuildRoutes.Add(server);
        Web.Serve("*", server.Answer);
    }

    /// <param name="path">The end of the address's path. If several routes match, the longest is used.</param>
    public void Add(string path, Func<ServerRequest, object?> answer)
    {
        _routes.Add((path, answer));
        _routes.Sort(static (one, other) => other.Path.Length - one.Path.Length);
    }

    private Task<WebReply> Answer(WebRequest request)
    {
        var path = new Uri(request.Url).AbsolutePath;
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

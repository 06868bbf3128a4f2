namespace Ternalis.Desktop.Servers;

/// <summary>The rank server takes what it is told. Nothing is ever asked of it.</summary>
internal static class RankRoutes
{
    public static void Add(LocalServer server)
    {
        server.Add("/mini-toplist/knock", _ => null);
        server.Add("/mini-toplist/query", _ => null);
    }
}

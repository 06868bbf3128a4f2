namespace Ternalis.Desktop.Servers;

/// <summary>Accepts rankings. The game never reads them back.</summary>
internal static class RankRoutes
{
    public static void Add(LocalServer server)
    {
        server.Add("/mini-toplist/knock", _ => null);
        server.Add("/mini-toplist/query", _ => null);
    }
}

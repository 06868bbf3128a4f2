using System.Net.NetworkInformation;
using Brevonet;
using Diorama.Motion;
using Diorama.Net;
using Diorama.Storage;
using Ternalis.Desktop.Machine;
using VyrSDK;

namespace Ternalis.Desktop.Servers;

/// <summary>
/// Which host each of the game's servers has. "Services/domains.json" has a row for each, with its host under "RD". Those without one are on the host
/// that the settings name, and "localhost" answers inside the program.
/// </summary>
internal sealed class ServerHosts
{
    public const string FileName = "Services/domains.json";

    private const string Inside = "localhost";
    private const string Game = "Ternalis";
    private const float SaveDelay = 3;

    private readonly string _common;
    private readonly StoredRecord<DomainData> _table = new(FileName);

    public ServerHosts(Settings settings)
    {
        _common = settings.Server.Length > 0 ? settings.Server : Inside;
        if (Files.Exists(FileName))
            return;
        foreach (var business in (ReadOnlySpan<string>)[ServerConst.Accounts, ServerConst.Ranks, ServerConst.Guild])
            _table.Value.Datas.Add(new DomainConfig { GN = Game, BN = business, RD = "", TD = "" });
        // The first start has more urgent things to write.
        new Timeline().CallAt(SaveDelay, _table.Save);
    }

    /// <summary>Hosts on other machines, or with a port of their own.</summary>
    public IEnumerable<string> Outside => _table.Value.Datas.Select(row => row.RD ?? "").Append(_common).Where(static host => host is not ("" or Inside)).Distinct();

    /// <summary>Whether players' accounts and progress stay on this computer.</summary>
    public static bool KeepsAccounts => new Uri(ServerConst.GetLoginServersURL()).Host == Inside;

    public string HostOf(string game, string business) =>
        _table.Value.Datas.FindLast(row => row.GN == game && row.BN == business)?.RD is { Length: > 0 } host ? host : _common;

    /// <summary>Whether the accounts' server can be reached at all.</summary>
    public static bool HasNetwork => new Uri(ServerConst.GetLoginServersURL()).IsLoopback || NetworkInterface.GetIsNetworkAvailable();

    /// <summary>The server inside answers for all hosts but those that the table or the settings name, so that nothing else leaves the machine.</summary>
    public void Open(Settings settings)
    {
        LocalServer.Start();
        foreach (var host in Outside)
            Web.Reach(host);
        if (Uri.TryCreate(settings.DomainTable, UriKind.Absolute, out var table))
            Web.Reach(table.Host);
    }
}

using System.Net.NetworkInformation;
using Brevonet;
using Diorama.Motion;
using Diorama.Net;
using Diorama.Storage;
using Ternalis.Desktop.Machine;
using VyrSDK;

namespace Ternalis.Desktop.Servers;

/// <summary>The hosts in "Services/domains.json", or the one from the settings for servers without their own. "localhost" is inside the program.</summary>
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
        // Saved later, to keep the first start fast.
        new Timeline().CallAt(SaveDelay, _table.Save);
    }

    // On other computers or with a port.
    public IEnumerable<string> Outside => _table.Value.Datas.Select(row => row.RD ?? "").Append(_common).Where(static host => host is not ("" or Inside)).Distinct();

    public static bool KeepsAccounts => SDKToolManager.Instance.GetGameBizDomainStatic(Game, ServerConst.Accounts) == Inside;

    public string HostOf(string game, string business) =>
        _table.Value.Datas.FindLast(row => row.GN == game && row.BN == business)?.RD is { Length: > 0 } host ? host : _common;

    public static bool HasNetwork => AccountServer is { } server && (server.IsLoopback || NetworkInterface.GetIsNetworkAvailable());

    // Null if the host in the settings is mistyped.
    private static Uri? AccountServer => Uri.TryCreate(ServerConst.GetLoginServersURL(), UriKind.Absolute, out var address) ? address : null;

    public void Open(Settings settings)
    {
        // It answers for all hosts except the following.
        LocalServer.Start();
        foreach (var host in Outside)
            Web.Reach(Uri.TryCreate(host, UriKind.Absolute, out var address) && address.Authority.Length > 0 ? address.Authority : host);
        if (Uri.TryCreate(settings.DomainTable, UriKind.Absolute, out var table))
            Web.Reach(table.Host);
    }
}

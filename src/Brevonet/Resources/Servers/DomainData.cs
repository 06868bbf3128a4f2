using System.Text.Json;
using Diorama.Net;

namespace Brevonet;

/// <summary>Which servers a test build talks to.</summary>
public sealed class DomainData
{
    public List<DomainConfig> Datas = [];

    /// <summary>Empty when there is none. The last fitting row counts.</summary>
    public string GetValue(string gameName, DType type, string businessName)
    {
        var row = Datas.FindLast(row => row.GN == gameName && row.BN == businessName);
        return (type switch
        {
            DType.TD => row?.TD,
            DType.RTD => row?.RD,
            _ => null,
        }) ?? "";
    }

    /// <summary>Fetches the enciphered table. It decides whom the game talks to, so it is taken over https only.</summary>
    internal static async Task Load(string url, Action<DomainData> done)
    {
        if (!url.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
            return;

        CLog.DefaultLog("加载域名表：ReadDomainConfig");
        using var call = Web.Send(new WebRequest(url));
        await call.Done;
        if (call.Error is not null)
            return;

        try
        {
            done(RowReader.Read<DomainData>(FileManager.Instance.DecryptString(call.Body).AsMemory()));
            CLog.DefaultLog("加载域名表成功");
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            CLog.Error($"加载域名错误:{error.Message}");
        }
    }
}

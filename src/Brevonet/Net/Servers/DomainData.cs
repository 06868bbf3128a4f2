using System.Text.Json;
using Diorama.Net;
using Diorama.Storage;

namespace Brevonet;

public sealed class DomainData
{
    public List<DomainConfig> Datas = [];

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

    internal static async Task Load(string place, Action<DomainData> done)
    {
        var isFile = !place.Contains("://");
        // Addresses must use https, because the table decides which servers the game connects to.
        if (isFile ? !Files.Exists(place) : !place.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
            return;

        CLog.DefaultLog("加载域名表：ReadDomainConfig");
        using var call = Web.Send(new WebRequest(place));
        await call.Done;
        if (call.Error is not null)
            return;

        try
        {
            done(RowReader.Read<DomainData>((isFile ? call.Text : FileManager.Instance.DecryptString(call.Body)).AsMemory()));
            CLog.DefaultLog("加载域名表成功");
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            CLog.Error($"加载域名错误:{error.Message}");
        }
    }
}

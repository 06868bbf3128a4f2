using System.Text.Json;
using Diorama.Content;

namespace Brevonet;

internal static class PackagedFile
{
    public static async Task<byte[]?> Read(string path) => Assets.Exists(path) ? (await Assets.Load<TextFile>(path))?.Bytes : null;

    public static async Task<T?> ReadJson<T>(string path) where T : class
    {
        if (await Read(path) is not { } data)
            return null;

        try
        {
            return RowReader.Read<T>(FileManager.Decode(data).AsMemory());
        }
        catch (JsonException error)
        {
            CLog.Error($"'{path}' is damaged: {error.Message}");
            return null;
        }
    }
}

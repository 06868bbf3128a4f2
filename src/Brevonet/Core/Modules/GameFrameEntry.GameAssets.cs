using Diorama;

namespace Brevonet;

/// <summary>The games of the app and their assets, from the optional table "GADConfig".</summary>
public static partial class GameFrameEntry
{
    private const int NotAvailable = 0;
    private const int Available = 1;

    private static readonly PerSession<Dictionary<string, GameInfo>?> GameInfos = new(() => null);
    private static readonly PerSession<Task?> GameInfosRead = new(() => null);

    public static Task LoadGameInfoTable() => GameInfosRead.Value ??= ReadGameInfos();

    /// <summary>Completes when the table has been read, or found missing or damaged.</summary>
    public static Task WaitGameInfoLoaded() => LoadGameInfoTable();

    public static GPAssetPackType GetGPAssetPackType(string gameName) =>
        GameInfos.Value?.GetValueOrDefault(gameName)?.GPAssetPackType ?? GPAssetPackType.Disable;

    /// <returns>1: the assets are here. 0: they are not, or there is no table.</returns>
    public static int GetGameAssetState(string gameName)
    {
        if (GameInfos.Value is not null)
            return GetGPAssetPackType(gameName) == GPAssetPackType.Disable ? Available : NotAvailable;
        CLog.Warning("GameInfo集合未null");
        return NotAvailable;
    }

    private static async Task ReadGameInfos()
    {
        if (await PackagedFile.ReadJson<List<GameInfo>>(GameConst.GameInfoFileName) is { } rows)
        {
            var infos = GameInfos.Value = [];
            foreach (var row in rows)
                if (row.GameName is { } name && !infos.TryAdd(name, row))
                    CLog.Warning($"多玩法信息表中有重复的GameName=[{name}]");
            CLog.DefaultLog("加载多玩法信息配置表成功");
        }
        CLog.DefaultLog("加载玩法信息文件完成");
    }
}

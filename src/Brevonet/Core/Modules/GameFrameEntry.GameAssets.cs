/*
 * Tells whether a game's separately delivered assets are installed, and requests them if they are
 * not. The game information table decides which games have such a pack, so LoadGameInfoTable
 * should finish before the state is asked for. DownGameAsset marks a game as requested, and
 * GetGameAssetState removes the mark once the store reports a path for the pack.
 */
using Diorama;
using Diorama.Content;
using VyrSDK;

namespace Brevonet;

public static partial class GameFrameEntry
{
    private const int NotAvailable = 0;
    private const int Available = 1;
    private const int Requested = 2;

    /// <summary>
    /// Stays null if the table could not be read; GetGameAssetState then answers 0 for every game.
    /// </summary>
    private static readonly PerSession<Dictionary<string, GameInfo>?> GameInfos = new(() => null);
    private static readonly PerSession<Task?> GameInfosRead = new(() => null);

    private static readonly PerSession<Dictionary<string, int>> Downloads = new(() => []);

    public static Dictionary<string, int> GameAssetDownloads => Downloads.Value; // requested, but not installed yet

    public static bool IsGameInfoLoaded => GameInfosRead.Value?.IsCompleted == true; // also if the table is missing or damaged

    /// <summary>
    /// The first call starts the reading and later ones share its task, so the file is read once
    /// per session, even if that fails.
    /// </summary>
    public static Task LoadGameInfoTable() => GameInfosRead.Value ??= ReadGameInfos();

    public static Task WaitGameInfoLoaded() => LoadGameInfoTable();

    /// <summary>
    /// An unlisted game and a missing table both give Disable, so DownGameAsset requests nothing
    /// before the table is loaded.
    /// </summary>
    public static GPAssetPackType GetGPAssetPackType(string gameName) =>
        GameInfos.Value?.GetValueOrDefault(gameName)?.GPAssetPackType ?? GPAssetPackType.Disable;

    /// <returns>1: the assets are installed. 2: they have been requested. 0: neither, or there is no table.</returns>
    public static int GetGameAssetState(string gameName)
    {
        if (GameInfos.Value is null)
        {
            CLog.Warning("GameInfo集合未null");
            return NotAvailable;
        }
        // Without a separate pack there is nothing to wait for, so the game counts as installed.
        // This includes games that the table does not list.
        if (GetGPAssetPackType(gameName) == GPAssetPackType.Disable)
        {
            CLog.DefaultLog($"[{gameName}]不进行资源分包");
            return Available;
        }
        // No path yet: the answer is 2 if DownGameAsset has marked the game in this session,
        // otherwise 0.
        if (!HasStorePack(gameName))
            return GameAssetDownloads.GetValueOrDefault(gameName, NotAvailable);
        GameAssetDownloads.Remove(gameName);
        return Available;
    }

    public static void DownGameAsset(string gameName)
    {
        if (GetGPAssetPackType(gameName) == GPAssetPackType.Disable)
        {
            CLog.DefaultLog($"[{gameName}]不进行资源分包,不触发下载");
            return;
        }
        if (HasStorePack(gameName))
        {
            CLog.DefaultLog($"本地拥有[{gameName}]资源包,不进行重复下载");
            return;
        }
        CLog.DefaultLog($"本地未拥有[{gameName}]资源包");
        CLog.DefaultLog(GameAssetDownloads.ContainsKey(gameName) ? $"[{gameName}] 重新下载" : $"开始下载[{gameName}]资源");
        // Marked before the SDK is called, so a state query during the download already gets 2. A
        // repeated call sends the request again.
        GameAssetDownloads[gameName] = Requested;
        SDKToolManager.Instance.DownloadGoogleAsset(gameName);
    }

    public static bool HasPackagedAssetList(string gameName) => Assets.Exists($"{AppSetting.GameFolderOf(gameName)}/{AppSetting.ABFiles}");

    private static bool HasStorePack(string gameName) => !string.IsNullOrEmpty(SDKToolManager.Instance.GetGoogleAssetPath(gameName));

    private static async Task ReadGameInfos()
    {
        if (await PackagedFile.ReadJson<List<GameInfo?>>(GameConst.GameInfoFileName) is { } rows)
        {
            var infos = GameInfos.Value = [];
            // Rows without a name are skipped. If a name occurs twice, the first row wins and the
            // later one is only logged.
            foreach (var row in rows)
                if (row?.GameName is { } name && !infos.TryAdd(name, row))
                    CLog.Warning($"多玩法信息表中有重复的GameName=[{name}]");
            if (!GlobalData.IsReleaseVersion)
                SDKToolManager.Instance.ShowToast("警告：，请确认是否开启谷歌资源分包");
            // Asked first, because turning the whole table into JSON is wasted work if the tag is
            // off.
            if (CLog.IsWritten(LogTAG.GFDefault))
                CLog.DefaultLog($"加载多玩法信息配置表成功{Json.Instance.ToJson(rows)}");
        }
        CLog.DefaultLog("加载玩法信息文件完成");
    }
}

using Diorama;
using Diorama.Storage;

namespace Brevonet;

public sealed class GamePath
{
    public const string PlatformFolder = AppSetting.PlatformName;

    private static readonly PerSession<GamePath> Path = new(() => new GamePath());

    private readonly string _assetsDataPath;
    private string _gameDataPath = "";
    private string _userGameDataPath = "";

    private GamePath()
    {
        RootPath = Folders.User.Replace('\\', '/').TrimEnd('/') + "/LocalFile/";
        LogPath = RootPath + "Log/";
        UserDataPath = RootPath + "UserData/";
        _assetsDataPath = RootPath + "AssetsData/";
    }

    public static GamePath Instance => Path.Value;

    public string RootPath { get; } // all paths end with a slash
    public string LogPath { get; }
    public string UserDataPath { get; }
    public string StreamingAssetsPath => AppSetting.StreamingAssetsPath;

    public string MineGameDataBasePath => Known(ref _gameDataPath); // the running game's folder
    public string MineGameDataPath => Known(ref _userGameDataPath); // the logged-in user's folder in it, if there is one

    public string PatchMainfestPath { get; private set; } = "";
    public string PatchAseetsPath { get; private set; } = "";

    internal string PatchFolder => $"{_assetsDataPath}{AppSetting.MineGameName}/Data/"; // PatchAseetsPath, even before its folder exists

    public void FindMineGamePath()
    {
        ReshMineGameDataPath();
        PatchMainfestPath = $"{_assetsDataPath}{AppSetting.MineGameName}/";
        PatchAseetsPath = PatchFolder;
        // A folder that can't be created is logged, and the game starts anyway.
        foreach (var folder in (ReadOnlySpan<string>)[LogPath, UserDataPath, _gameDataPath, _userGameDataPath, PatchAseetsPath])
            FileManager.Instance.CheckDirection(folder);
    }

    public static string GetXcodeIosPath()
    {
        CLog.Warning("当前平台不是IOS，此方法返回null");
        return "";
    }

    /// <summary>Must be called after another user has logged in.</summary>
    public void ReshMineGameDataPath()
    {
        _gameDataPath = $"{RootPath}{AppSetting.MineGameName}/";
        _userGameDataPath = FolderOf(GlobalData.LoginUserID);
    }

    public string FolderOf(string userId) => IsUserId(userId) ? $"{MineGameDataBasePath}{userId}/" : MineGameDataBasePath;

    public void CreateUserFolder(string userId)
    {
        if (string.IsNullOrEmpty(userId))
            CLog.DefaultLog("创建用户文件夹失败，用户ID为空");
        else if (IsUserId(userId))
            FileManager.Instance.CheckDirection($"{RootPath}{AppSetting.MineGameName}/{userId}/");
    }

    // Initialises the paths on first use, so that even the earliest save goes to the right folder.
    private string Known(ref string path)
    {
        if (path.Length == 0)
            ReshMineGameDataPath();
        return path;
    }

    // The id is read from a plain file and names a folder, so only digits are allowed.
    private static bool IsUserId(string text) => text.Length > 0 && text.All(char.IsAsciiDigit);
}

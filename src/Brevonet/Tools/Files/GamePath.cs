using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Where the game keeps its files. All folders end with a slash.</summary>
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

    public string RootPath { get; }
    public string LogPath { get; }
    public string UserDataPath { get; }
    public string StreamingAssetsPath => AppSetting.StreamingAssetsPath;

    /// <summary>The running game's folder.</summary>
    public string MineGameDataBasePath => Known(ref _gameDataPath);

    /// <summary>The logged-in user's folder in it, or the same one when nobody is logged in.</summary>
    public string MineGameDataPath => Known(ref _userGameDataPath);

    public string PatchMainfestPath { get; private set; } = "";
    public string PatchAseetsPath { get; private set; } = "";

    /// <summary><see cref="PatchAseetsPath"/>, known from the start.</summary>
    internal string PatchFolder => $"{_assetsDataPath}{AppSetting.MineGameName}/Data/";

    public void FindMineGamePath()
    {
        ReshMineGameDataPath();
        PatchMainfestPath = $"{_assetsDataPath}{AppSetting.MineGameName}/";
        PatchAseetsPath = PatchFolder;
        // What can't be made is logged, and the game starts all the same.
        foreach (var folder in (ReadOnlySpan<string>)[LogPath, UserDataPath, _gameDataPath, _userGameDataPath, PatchAseetsPath])
            FileManager.Instance.CheckDirection(folder);
    }

    /// <summary>Only phones have one.</summary>
    public static string GetXcodeIosPath()
    {
        CLog.Warning("当前平台不是IOS，此方法返回null");
        return "";
    }

    /// <summary>Call it when another user has logged in.</summary>
    public void ReshMineGameDataPath()
    {
        _gameDataPath = $"{RootPath}{AppSetting.MineGameName}/";
        _userGameDataPath = FolderOf(GlobalData.LoginUserID);
    }

    /// <summary>Where a user's progress lies. Without one: where that of nobody in particular does.</summary>
    public string FolderOf(string userId) => IsUserId(userId) ? $"{MineGameDataBasePath}{userId}/" : MineGameDataBasePath;

    public void CreateUserFolder(string userId)
    {
        if (string.IsNullOrEmpty(userId))
            CLog.DefaultLog("创建用户文件夹失败，用户ID为空");
        else if (IsUserId(userId))
            FileManager.Instance.CheckDirection($"{RootPath}{AppSetting.MineGameName}/{userId}/");
    }

    /// <summary>A save that comes before everything else goes to the right place, too.</summary>
    private string Known(ref string path)
    {
        if (path.Length == 0)
            ReshMineGameDataPath();
        return path;
    }

    /// <summary>An id comes from a plain file and becomes a folder's name, so nothing but digits will do.</summary>
    private static bool IsUserId(string text) => text.Length > 0 && text.All(char.IsAsciiDigit);
}

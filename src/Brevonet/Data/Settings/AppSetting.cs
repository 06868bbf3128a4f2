using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Settings made by the build and by the game's start-up code. They don't change while the game runs.</summary>
public static class AppSetting
{
    public const int GameFrameRate = 60;

    public const string ExtName = ".pack"; // of all asset packs; those of scenes end in ".scene.pack"
    public const string SceneExtName = ".scene";

    public const string UIAtlasDir = "UIAtlas/";
    public const string ConfigBundleDir = "Data/Config/";
    public const string ToolkitBundleDir = "Toolkit/";
    public const string ABFiles = "ABFiles.txt";
    public const string VersionFile = "Version.txt";
    public const string BusinessModuleDir = "Script/UI/";
    public const string CommonGameModule = "CommonGameModule";
    public const string BundleResDir = "Assets/GameRes/BundleRes/";
    public const string BundleArtResDir = "Assets/GameRes/ArtRes/";

    public const int BundleOffset = 512; // bytes before an encrypted asset pack in its file
    public const string PlatformName = "Desktop"; // for all desktop systems

    private static readonly PerSession<Values> Now = new(() => new Values());

    public static EReleasePlatform EPlatformType { get => Now.Value.Platform; set => Now.Value.Platform = value; }

    public static bool IsReleaseAB { get => Now.Value.IsReleaseAB; set => Now.Value.IsReleaseAB = value; }
    public static bool IsVersionPackage { get => Now.Value.IsVersionPackage; set => Now.Value.IsVersionPackage = value; }
    public static bool IsIgnoreSDK { get => Now.Value.IsIgnoreSDK; set => Now.Value.IsIgnoreSDK = value; }
    public static bool IsGameColletion { get => Now.Value.IsGameColletion; set => Now.Value.IsGameColletion = value; }

    public static string MineGameName
    {
        get => Now.Value.GameName ??= GameNameOf(DataPath.TrimEnd('/'));
        set => Now.Value.GameName = value;
    }

    public static int GameId { get => Now.Value.GameId; set => Now.Value.GameId = value; }
    public static MineGameModel mineGameModel { get => Now.Value.Mode; set => Now.Value.Mode = value; }
    public static string mineGameModelName { get => Now.Value.ModeName; set => Now.Value.ModeName = value; }

    public static bool IsPortrait { get => Now.Value.IsPortrait; set => Now.Value.IsPortrait = value; }
    public static bool isHeightCtrWidthFixedWidth { get => Now.Value.IsWidthFixed; set => Now.Value.IsWidthFixed = value; }
    public static bool IsBangs { get => Now.Value.IsBangs; set => Now.Value.IsBangs = value; }
    public static float BangsPixel { get => Now.Value.BangsPixel; set => Now.Value.BangsPixel = value; }
    public static string appBuildTestApkVer { get => Now.Value.BuildStamp; set => Now.Value.BuildStamp = value; }
    public static string DomainTableUrl { get => Now.Value.DomainTableUrl; set => Now.Value.DomainTableUrl = value; }

    public static CipherKeys CipherKeys { get => Now.Value.Keys; set => Now.Value.Keys = value; }

    public static ProjectSetting? PSetting { get => Now.Value.Project; set => Now.Value.Project = value; }
    public static string Webgl_dy_RemoteURL { get => Now.Value.RemoteUrl; set => Now.Value.RemoteUrl = value; }
    public static string DynamicABFile { get => Now.Value.RemoteList; set => Now.Value.RemoteList = value; }

    public static List<string> BundleArtResFolders => Now.Value.ArtFolders;

    public static bool IsXYXNativeMode => EPlatformType == EReleasePlatform.RPWebGL_DY
        && Note(ref Now.Value.IsNativeModeNoted, "启动抖音Native模式,SDK接口将转入小游戏DYISDK");

    public static bool IsXYXMode_Web => EPlatformType == EReleasePlatform.RPWebGL_DY && Webgl_dy_RemoteURL.Length > 0
        && Note(ref Now.Value.IsWebModeNoted, "抖音Native模式，资源选择放在云存储");

    public static string DataPath => $"{Slashes(Folders.User)}/App_Data/";
    public static string PersistentDataPath => $"{Slashes(Folders.User)}/{PlatformName}/";

    public static string PersistentDataURL => "file:///" + PersistentDataPath;

    public static string StreamingAssetsPath
    {
        get
        {
            var content = Slashes(Folders.Content);
            return PackagedFolder is { Length: > 0 } own ? $"{content}/{own}/" : $"{content}/";
        }
    }

    public static string ABStreamingAssetsPath => StreamingAssetsURL;
    public static string StreamingAssetsURL => IsXYXMode_Web ? $"{Webgl_dy_RemoteURL}/{GameFolder}/" : StreamingAssetsPath;

    public static string ExportResBaseDir => Slashes(Path.GetFullPath("ProtoConfig/Product/AssetBundles")) + "/"; // for building packs

    internal static string GameFolder => GameFolderOf(MineGameName);

    internal static string PackagedFolder
    {
        get
        {
            // All names in the content folder are in lower case.
            var own = GameFolder.ToLowerInvariant();
            if (Now.Value.Packaged is not { } known || known.Game != own)
                Now.Value.Packaged = known = (own, Directory.Exists($"{Folders.Content}/{own}"));
            return known.IsThere ? own : ""; // empty: the package contains a single game
        }
    }

    internal static string GameFolderOf(string gameName) => $"{PlatformName}/{KeywordEncryption.GetValue(gameName)}";

    public static async Task LoadProjectSetting()
    {
        var values = Now.Value;
        if (values.IsProjectRead)
            return;

        values.IsProjectRead = true;
        values.Project = await PackagedFile.ReadJson<ProjectSetting>("ProjectSetting.json");
        if (values.Project is null)
            CLog.Warning("工程设置：ProjectSetting.json");
    }

    // The second-to-last folder, because the data folder lies inside the program's folder.
    internal static string GameNameOf(string dataPath) => dataPath.Split('/') is [.., var name, _] ? name : dataPath;

    // Logs the text only once.
    private static bool Note(ref bool isNoted, string text)
    {
        if (!isNoted)
            CLog.Log(text);
        return isNoted = true;
    }

    private static string Slashes(string folder) => folder.Replace('\\', '/').TrimEnd('/');

    private sealed class Values
    {
        public EReleasePlatform Platform;
        public bool IsReleaseAB; // the packaged asset list is encrypted
        public bool IsVersionPackage; // a release build, whatever the SDK says
        public bool IsIgnoreSDK; // turns off all SDK services; they return neutral values
        public bool IsGameColletion; // the app contains several games
        public string? GameName; // also names the folder of its progress; by default that of the program
        public int GameId;
        public MineGameModel Mode;
        public string ModeName = "None";
        public bool IsPortrait;
        public bool IsWidthFixed = true;
        public bool IsBangs;
        public float BangsPixel; // the height of the screen's notch, by which windows move their top bars down
        public string BuildStamp = ""; // the number of a test build
        public string DomainTableUrl = ""; // the table of test servers: a plain local file, or the https address of an encrypted one
        public string RemoteUrl = ""; // of a web mini-game's assets; empty if they are installed
        public string RemoteList = ""; // a web mini-game's list of assets
        public List<string> ArtFolders = ["Textures", "Prefabs", "Materials", "Model"]; // from which packs are built
        public bool IsNativeModeNoted;
        public bool IsWebModeNoted;
        public (string Game, bool IsThere)? Packaged;
        public CipherKeys Keys = new();
        public ProjectSetting? Project; // null until LoadProjectSetting has found the file
        public bool IsProjectRead;
    }
}

using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Settings made by the build and by the game's start-up code. They don't change while the game runs.</summary>
public static class AppSetting
{
    public const int GameFrameRate = 60;

    /// <summary>The extension of all asset packs. Scenes have <see cref="SceneExtName"/> before it.</summary>
    public const string ExtName = ".pack";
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

    /// <summary>Bytes before an encrypted asset pack in its file; see <see cref="LocalFileCrypt.AddHeader"/>.</summary>
    public const int BundleOffset = 512;

    /// <summary>The same for all desktop systems.</summary>
    public const string PlatformName = "Desktop";

    private static readonly PerSession<Values> Now = new(() => new Values());

    public static EReleasePlatform EPlatformType { get => Now.Value.Platform; set => Now.Value.Platform = value; }

    /// <summary>The packaged asset list is encrypted.</summary>
    public static bool IsReleaseAB { get => Now.Value.IsReleaseAB; set => Now.Value.IsReleaseAB = value; }

    /// <summary>Treats this as a release build, whatever the SDK says.</summary>
    public static bool IsVersionPackage { get => Now.Value.IsVersionPackage; set => Now.Value.IsVersionPackage = value; }

    /// <summary>Turns off all SDK services; they return neutral values.</summary>
    public static bool IsIgnoreSDK { get => Now.Value.IsIgnoreSDK; set => Now.Value.IsIgnoreSDK = value; }

    /// <summary>The app contains several games.</summary>
    public static bool IsGameColletion { get => Now.Value.IsGameColletion; set => Now.Value.IsGameColletion = value; }

    /// <summary>The running game's short name, also the name of its progress folder. Defaults to the name of the program's folder.</summary>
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

    /// <summary>Height of the screen's notch in pixels. Windows move their top bars down by it.</summary>
    public static float BangsPixel { get => Now.Value.BangsPixel; set => Now.Value.BangsPixel = value; }

    /// <summary>The build number of a test build.</summary>
    public static string appBuildTestApkVer { get => Now.Value.BuildStamp; set => Now.Value.BuildStamp = value; }

    /// <summary>The table of test servers: a local plain file, or an https address with an encrypted one. Empty if there is none.</summary>
    public static string DomainTableUrl { get => Now.Value.DomainTableUrl; set => Now.Value.DomainTableUrl = value; }

    public static CipherKeys CipherKeys { get => Now.Value.Keys; set => Now.Value.Keys = value; }

    /// <summary>Null until <see cref="LoadProjectSetting"/> has found the file.</summary>
    public static ProjectSetting? PSetting { get => Now.Value.Project; set => Now.Value.Project = value; }

    /// <summary>The address of a web mini-game's assets; empty if they are installed.</summary>
    public static string Webgl_dy_RemoteURL { get => Now.Value.RemoteUrl; set => Now.Value.RemoteUrl = value; }

    /// <summary>The asset list of a web mini-game.</summary>
    public static string DynamicABFile { get => Now.Value.RemoteList; set => Now.Value.RemoteList = value; }

    /// <summary>The art folders from which packs are built.</summary>
    public static List<string> BundleArtResFolders => Now.Value.ArtFolders;

    public static bool IsXYXNativeMode => EPlatformType == EReleasePlatform.RPWebGL_DY
        && Note(ref Now.Value.IsNativeModeNoted, "启动抖音Native模式,SDK接口将转入小游戏DYISDK");

    public static bool IsXYXMode_Web => EPlatformType == EReleasePlatform.RPWebGL_DY && Webgl_dy_RemoteURL.Length > 0
        && Note(ref Now.Value.IsWebModeNoted, "抖音Native模式，资源选择放在云存储");

    public static string DataPath => $"{Slashes(Folders.User)}/App_Data/";
    public static string PersistentDataPath => $"{Slashes(Folders.User)}/{PlatformName}/";

    public static string PersistentDataURL => "file:///" + PersistentDataPath;

    /// <summary>The folder of the installed assets. If the package contains several games, the running game's subfolder.</summary>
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

    /// <summary>The output folder for building packs.</summary>
    public static string ExportResBaseDir => Slashes(Path.GetFullPath("ProtoConfig/Product/AssetBundles")) + "/";

    /// <summary>The running game's folder in a package of several games.</summary>
    internal static string GameFolder => GameFolderOf(MineGameName);

    /// <summary>Like <see cref="GameFolder"/>, but in lower case as in the content folder; empty if the package contains a single game.</summary>
    internal static string PackagedFolder
    {
        get
        {
            // All names in the content folder are in lower case.
            var own = GameFolder.ToLowerInvariant();
            if (Now.Value.Packaged is not { } known || known.Game != own)
                Now.Value.Packaged = known = (own, Directory.Exists($"{Folders.Content}/{own}"));
            return known.IsThere ? own : "";
        }
    }

    internal static string GameFolderOf(string gameName) => $"{PlatformName}/{KeywordEncryption.GetValue(gameName)}";

    /// <summary>Reads "ProjectSetting.json" once, even if it is missing.</summary>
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
        public bool IsReleaseAB;
        public bool IsVersionPackage;
        public bool IsIgnoreSDK;
        public bool IsGameColletion;
        public string? GameName;
        public int GameId;
        public MineGameModel Mode;
        public string ModeName = "None";
        public bool IsPortrait;
        public bool IsWidthFixed = true;
        public bool IsBangs;
        public float BangsPixel;
        public string BuildStamp = "";
        public string DomainTableUrl = "";
        public string RemoteUrl = "";
        public string RemoteList = "";
        public List<string> ArtFolders = ["Textures", "Prefabs", "Materials", "Model"];
        public bool IsNativeModeNoted;
        public bool IsWebModeNoted;
        public (string Game, bool IsThere)? Packaged;
        public CipherKeys Keys = new();
        public ProjectSetting? Project;
        public bool IsProjectRead;
    }
}

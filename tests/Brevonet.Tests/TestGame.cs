using System.Text;
using Diorama;
using Testing;

namespace Brevonet.Tests;

/// <summary>Runs the framework without a window, with separate folders for content and player files. It can be killed and restarted.</summary>
internal sealed class TestGame : IDisposable
{
    private readonly TestFolder _folder = new();
    private HeadlessSession _session;

    /// <param name="content">Path and text of each file; pictures and sounds in base 64.</param>
    public TestGame(params (string Path, string Text)[] content)
    {
        foreach (var (path, text) in content)
            _folder.Write($"content/{path}", Path.GetExtension(path) is ".png" or ".wav" ? Convert.FromBase64String(text) : Encoding.UTF8.GetBytes(text));
        _session = Begin();
    }

    public string FileOf(string path) => _folder[$"user/LocalFile/{path}"];

    public IReadOnlyList<string> TakeErrors() => _session.TakeErrors();

    /// <summary>Ends the game as a kill would, and starts it again with the same files.</summary>
    public void Restart()
    {
        _session.Dispose();
        _session = Begin();
    }

    public static void StartModules()
    {
        Assert.True(App.AdvanceUntil(new ModuleStart().Step));
        GameFrameEntry.Start();
    }

    public static void StartResources()
    {
        GameFrameEntry.GetModule<VersionMondule>();
        GameFrameEntry.GetModule<AssetbundleModule>();
        GameFrameEntry.GetModule<ResourcesModule>();
        StartModules();
    }

    public static void Advance(double seconds, double frame = 1 / 60.0)
    {
        for (var passed = 0.0; passed < seconds - 1e-6; passed += frame)
        {
            App.Step(frame);
            GameFrameEntry.Update(Clock.Delta, Clock.RealDelta);
        }
    }

    public void Dispose()
    {
        try
        {
            _session.Dispose();
        }
        finally
        {
            _folder.Dispose();
        }
    }

    private HeadlessSession Begin()
    {
        var session = Headless.Start(dataFolder: _folder["user"], contentFolder: _folder["content"]);
        App.Step();
        BrevonetHost.Init();
        AppSetting.MineGameName = "game";
        Utility.LibraryUtility.GameLibrary = typeof(TestGame).Assembly.GetName().Name!;
        UserDataPrefs.OnInit();
        return session;
    }
}

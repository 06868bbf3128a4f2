namespace Brevonet.Tests.Ui;

/// <summary>Starts a game with the modules that windows need.</summary>
internal static class UiGame
{
    public static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    public static TestGame Start(params (string Path, string Text)[] content)
    {
        var game = new TestGame(content);
        Begin();
        return game;
    }

    /// <summary>Can also start the program's next game, after <see cref="GameFrameEntry.Shutdown()"/>.</summary>
    public static void Begin()
    {
        GameFrameEntry.GetModule<VersionMondule>();
        GameFrameEntry.GetModule<AssetbundleModule>();
        GameFrameEntry.GetModule<ResourcesModule>();
        GameFrameEntry.GetModule<UIModule>();
        GameFrameEntry.GetModule<LangModule>();
        GameFrameEntry.GetModule<EffectModule>();
        TestGame.StartModules();
        GameFrameEntry.GetModule<LangModule>().SetLangData([]);
    }
}

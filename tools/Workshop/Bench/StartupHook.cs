using Workshop.Bench;

/// <summary>.NET calls this in the process of the game, before its own start, when <see cref="ReleaseGame"/> asks for it. The name is .NET's.</summary>
internal static class StartupHook
{
    public static void Initialize() => ReleaseGame.RunInside();
}

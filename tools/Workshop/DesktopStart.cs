using Brevonet;
using Ternalis;
using Ternalis.Desktop;

namespace Workshop;

/// <summary>Starts the game with its shop, ads and other services, like the desktop program.</summary>
internal static class DesktopStart
{
    public static void Run()
    {
        DesktopServices.Start();
        MineGameMain.Boot();
    }

    public static void Run(ELangType language)
    {
        StartLanguage.Choose(language);
        Run();
    }
}

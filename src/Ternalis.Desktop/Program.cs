using System.Globalization;
using Diorama;

namespace Ternalis.Desktop;

public static class Program
{
#if DEBUG
    private const bool IsQuiet = false;
#else
    private const bool IsQuiet = true;
#endif

    public static int Main()
    {
        IDisposable session;
        try
        {
            var options = new AppOptions
            {
                Name = "Ternalis",
                FirstLayout = MineGameMain.FirstLayout,
                StartsUnseen = true,
                IsQuiet = IsQuiet,
                Explain = new StartTexts(CultureInfo.CurrentUICulture).Find,
            };
            session = App.Start(options, Boot);
        }
        catch (AlreadyRunningException second) when (second.IsShown)
        {
            return 0;
        }
        catch (InvalidOperationException)
        {
            // The player has already seen the message.
            return 1;
        }
        using (session)
            App.Run();
        return 0;
    }

    private static void Boot()
    {
        DesktopServices.Start();
        MineGameMain.Boot();
    }
}

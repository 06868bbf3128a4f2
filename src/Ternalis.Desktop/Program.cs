using System.Globalization;
using Diorama;

namespace Ternalis.Desktop;

public static class Program
{
    public static int Main()
    {
        IDisposable session;
        try
        {
            session = App.Start(new AppOptions { Name = "Ternalis", FirstLayout = MineGameMain.FirstLayout, StartsUnseen = true, Explain = new StartTexts(CultureInfo.CurrentUICulture).Find }, Boot);
        }
        catch (AlreadyRunningException second) when (second.IsShown)
        {
            return 0;
        }
        catch (InvalidOperationException)
        {
            // The player has been told.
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

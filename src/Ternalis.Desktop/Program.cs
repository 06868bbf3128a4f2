using Diorama;

namespace Ternalis.Desktop;

public static class Program
{
    public static int Main()
    {
        IDisposable session;
        try
        {
            session = App.Start(new AppOptions { Name = "Ternalis", FirstLayout = MineGameMain.FirstLayout, StartsUnseen = true }, Boot);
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

using Diorama;

namespace Ternalis.Desktop;

internal static class Program
{
    private static int Main()
    {
        IDisposable session;
        try
        {
            session = App.Start(new AppOptions { Name = "Ternalis" }, MineGameMain.Boot);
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
}

using Diorama;

namespace Ternalis.Desktop;

internal static class Program
{
    private static void Main()
    {
        using var session = App.Start(new AppOptions { Name = "Ternalis", Title = "Ternalis" }, () => { });
        App.Run();
    }
}

using Testing;

namespace Ternalis.Desktop.Tests;

/// <summary>The desktop program without its window.</summary>
internal sealed class DesktopGame : TestGame
{
    /// <param name="settings">Content of the settings file.</param>
    /// <param name="money">Pocket money in hundredths; null: the normal initial amount.</param>
    public DesktopGame(string? settings = null, int? money = null)
    {
        Directory.CreateDirectory(this["Services"]);
        if (settings is not null)
            File.WriteAllText(this["Services/settings.json"], settings);
        if (money is not null)
            File.WriteAllText(this["Services/orders.json"], $$"""{"Money":{{money}}}""");
        Begin(null);
    }

    protected override bool IsReady => MineGameMain.EnterGame;

    protected override void Boot()
    {
        DesktopServices.Start();
        MineGameMain.Boot();
    }
}

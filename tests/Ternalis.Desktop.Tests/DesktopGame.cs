using Testing;

namespace Ternalis.Desktop.Tests;

/// <summary>The program as it runs on a desktop, without the window.</summary>
internal sealed class DesktopGame : TestGame
{
    /// <param name="settings">What the player has put into the file of settings.</param>
    /// <param name="money">His pocket money, in hundredths; null: what everybody begins with.</param>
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

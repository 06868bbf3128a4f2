using Testing;

namespace Ternalis.Desktop.Tests;

/// <summary>The program as it runs on a desktop, without the window.</summary>
internal sealed class DesktopGame : TestGame
{
    /// <param name="settings">What the player has put into the file of settings.</param>
    public DesktopGame(string? settings = null)
    {
        if (settings is not null)
        {
            Directory.CreateDirectory(this["Services"]);
            File.WriteAllText(this["Services/settings.json"], settings);
        }
        Begin(null);
    }

    protected override bool IsReady => MineGameMain.EnterGame;

    protected override void Boot()
    {
        DesktopServices.Start();
        MineGameMain.Boot();
    }
}

using System.Text.Json.Nodes;
using Testing;

namespace Ternalis.Desktop.Tests;

/// <summary>The desktop program without its window.</summary>
internal sealed class DesktopGame : TestGame
{
    public const string Ledger = "Services/orders.json";

    /// <param name="settings">Content of the settings file.</param>
    /// <param name="money">Pocket money in hundredths; null: the normal initial amount.</param>
    public DesktopGame(string? settings = null, int? money = null)
    {
        Directory.CreateDirectory(this["Services"]);
        if (settings is not null)
            File.WriteAllText(this["Services/settings.json"], settings);
        if (money is not null)
            File.WriteAllText(this[Ledger], $$"""{"Money":{{money}}}""");
        Begin(null);
    }

    public static int Helpers => ConfigMgr.Instance.dicProps.Keys.Where(id => id is > 3000 and < 4000).Sum(Models.Get<GameModel>().GetPropCount);

    /// <summary>The orders in the store's ledger that were paid for.</summary>
    public JsonArray Paid => JsonNode.Parse(File.ReadAllText(this[Ledger]))!["Paid"]!.AsArray();

    protected override bool IsReady => MineGameMain.EnterGame;

    protected override void Boot()
    {
        DesktopServices.Start();
        MineGameMain.Boot();
    }
}

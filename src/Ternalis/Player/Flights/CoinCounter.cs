using System.Numerics;
using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI;

// The player's coins above a window that sells or gives something, as in "ui/parts/coins". In a portrait window they cover the level's time.
public sealed class CoinCounter : Component
{
    private const int FlyingCoins = 8;

    private GamePlayUI? _level;

    public bool IsOfPage { get; init; }

    protected override void OnAdded()
    {
        if (IsOfPage)
            Node.Add(new PageCoins());
        else
            PageCoins.Cover((UiNode)Node);
        Show();
        this.Listen(PurseMessages.CoinsChanged, Show);
        this.Listen(PlayerMessages.Replaced, Show);
        _level = Windows.GetUI<GamePlayUI>();
        _level?.CoverHeader(true);
    }

    protected override void OnRemoved() => _level?.CoverHeader(false);

    public void Receive(CoinFlight coins, Vector3 from)
    {
        var icon = Node.Named<UiNode>("Icon")!;
        var share = (coins.Left + FlyingCoins - 1) / FlyingCoins;
        GameControl.I.PlayStarEffect(GameControl.CoinPath, FlyingCoins, null, from, icon.Middle, sound: true, onEach: () =>
        {
            coins.Land(share);
            // The window may have closed in the meantime.
            if (IsAlive)
                icon.Pop();
        });
    }

    private void Show() => RunningNumber.Of(Node.Named<Label>("Count")!).Show(Player.Coins - CoinFlight.Coins);
}

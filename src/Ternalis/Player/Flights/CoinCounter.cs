using System.Numerics;
using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI;

/// <summary>Brings "ui/parts/coins" to life: the player's coins, above a window that sells or pays. Over a level they take the place of the time.</summary>
public sealed class CoinCounter : Component
{
    private const int FlyingCoins = 8;

    private GamePlayUI? _level;

    /// <summary>Coins that the player has got already, but has yet to see.</summary>
    public int Awaited { get; set; }

    /// <summary>It belongs to a page, and hides while a window above has one.</summary>
    public bool IsOfPage { get; init; }

    protected override void OnAdded()
    {
        if (IsOfPage)
            Node.Add(new PageCoins());
        else
            PageCoins.Cover(this);
        Show([]);
        MsgDispatcher.AddEventListener(GameEvent.COIN_CHANGED, Show);
        MsgDispatcher.AddEventListener(GameEvent.REGISTER_SUCCEED, Show);
        _level = Windows.GetUI<GamePlayUI>();
        _level?.CoverHeader(true);
    }

    protected override void OnRemoved()
    {
        PageCoins.Uncover(this);
        MsgDispatcher.RemoveEventListener(GameEvent.COIN_CHANGED, Show);
        MsgDispatcher.RemoveEventListener(GameEvent.REGISTER_SUCCEED, Show);
        _level?.CoverHeader(false);
    }

    /// <summary>The awaited coins fly here, and are counted as they come.</summary>
    public void Receive(Vector3 from)
    {
        var icon = Node.Named<UiNode>("Icon")!;
        var share = (Awaited + FlyingCoins - 1) / FlyingCoins;
        GameControl.I.PlayStarEffect("Fly/Coin", FlyingCoins, null, from, icon.Middle, sound: true, onEach: () =>
        {
            // The window has closed, or the whole game was left.
            if (!IsAlive)
                return;
            Awaited = Math.Max(0, Awaited - share);
            Show([]);
            icon.Pop();
        });
    }

    private void Show(object[] args) => RunningNumber.Of(Node.Named<Label>("Count")!).Show(Player.Coins - Awaited - Models.Get<ActivityModel>().UnseenCoins);
}

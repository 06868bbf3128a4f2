using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI;

/// <summary>Brings "ui/parts/coins" to life: the player's coins, above a window that sells. Over a level they take the place of the time.</summary>
public sealed class CoinCounter : Component
{
    private const float RunTime = 0.5f;
    private const int FlyingCoins = 8;
    private const float Popped = 1.18f;
    private const float PopTime = 0.07f;

    private GamePlayUI? _level;
    private Label _text = null!;
    private float _shown;

    /// <summary>Coins that the player has got already, but has yet to see.</summary>
    public int Awaited { get; set; }

    private static int Coins => Models.Get<GameModel>().Coins;

    protected override void OnAdded()
    {
        _text = Node.Named<Label>("Count")!;
        Show(Coins - Awaited);
        MsgDispatcher.AddEventListener(GameEvent.COIN_CHANGED, Run);
        _level = GameFrameEntry.GetModule<UIModule>().GetUI<GamePlayUI>();
        _level?.CoverHeader(true);
    }

    protected override void OnRemoved()
    {
        MsgDispatcher.RemoveEventListener(GameEvent.COIN_CHANGED, Run);
        _level?.CoverHeader(false);
    }

    /// <summary>The awaited coins fly here, and are counted as they come.</summary>
    public void Receive(Vector3 from)
    {
        var icon = Node.Named<UiNode>("Icon")!;
        GameControl.I.PlayStarEffect("Fly/Coin", FlyingCoins, null, from, icon.Position, sound: true, onEach: () =>
        {
            icon.LocalScale = Vector3.One;
            icon.Scale(Popped, PopTime).Then(() => icon.Scale(1, PopTime));
            Show(Math.Min(Coins, _shown + (float)Awaited / FlyingCoins));
        });
    }

    private void Run(object[] args) => Tweens.Number(_shown, Coins, RunTime, Show, _text).With(Ease.OutCubic);

    private void Show(float coins)
    {
        _shown = coins;
        _text.Text = $"{coins:N0}";
    }
}

using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Coins, stars and other rewards that fly to their counters. Points are world values of the interface.</summary>
public sealed partial class GameControl
{
    internal const string CoinPath = "Fly/Coin";

    private static readonly Vector3 UsualCoinPlace = new(0, 8, 0);

    private readonly CounterPlaces _places = new();

    /// <summary>Where the home screen's counters are. Later sets are ignored until the window is resized.</summary>
    public Vector3 CoinPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 LivesPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 CoinBtnPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 TopRightPos { get => _places.Find() ?? default; set => _places.Set(value); }
    public Vector3 StarPos { get => _places.Find() ?? default; set => _places.Set(value); }
    public Vector3 BuildStarPos { get => _places.Find() ?? default; set => _places.Set(value); }
    public Vector3 BuildStarBgPos { get => _places.Find() ?? default; set => _places.Set(value); }

    public Vector3 CenterPos => CoinPos with { X = 0 };

    /// <summary>Something has arrived at the place.</summary>
    public event Action<Vector3>? Landed;

    /// <param name="path">A layout below "prefabs".</param>
    /// <param name="parent">Null: the layer of tips.</param>
    /// <param name="label">Shown as "+20" at the start; 0: nothing.</param>
    /// <param name="onEach">Runs for each that arrives, <paramref name="onLast"/> after the last one.</param>
    /// <param name="sound">The first one is heard when it arrives, of coins each.</param>
    /// <param name="pathType">0: they spring apart first. 1: straight.</param>
    /// <returns>Those on their way.</returns>
    public IReadOnlyList<Node> PlayStarEffect(string path, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int pathType = 0, float delay = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).Start(path, count, KindOf(pathType), delay);
    }

    /// <summary>The same with a layout that has been loaded: all are on their way at once.</summary>
    public IReadOnlyList<Node> PlayStarEffect(Template template, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int pathType = 0, float delay = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).Start(template, count, KindOf(pathType), delay);
    }

    /// <summary>As <c>PlayStarEffect</c>, in a curve.</summary>
    /// <param name="shape">0 swings left, 1 down, 2 a little left.</param>
    public IReadOnlyList<Node> PlayBuildStarEffect(string path, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int shape = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).StartCurved(path, count, shape);
    }

    public void PlayCoinAni(int count, int label) => SendCoins(count, label, default, CoinPos);

    /// <summary>For coins that the player has got already: the counters wait until they arrive.</summary>
    /// <param name="count">Of those that are seen to fly.</param>
    internal void SendCoins(int count, int coins, Vector3 start, Vector3 target, bool sound = true) =>
        PlayStarEffect(CoinPath, count, null, start, target, coins, onLast: count > 0 ? CoinFlight.Await(coins).Land : null, sound: sound);

    internal void Land(Vector3 place) => Landed?.Invoke(place);

    /// <summary>A text that rises from the point.</summary>
    public void PlayItemCountEffect(string text, Vector3 point) => Windows.Show<UI.MainMenu.ItemCountUI>().AddCount(text, point.X, point.Y, point.Z);

    private static FlightKind KindOf(int pathType) => pathType == 0 ? FlightKind.Burst : FlightKind.Straight;

    private void ShowLabel(float label, Vector3 start)
    {
        if (label > 0)
            PlayItemCountEffect($"+{label}", start);
    }
}

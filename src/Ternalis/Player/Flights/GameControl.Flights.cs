using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Animates coins, stars and other rewards flying to their counters. Points are world positions of the UI.</summary>
public sealed partial class GameControl
{
    internal const string CoinPath = "Fly/Coin";

    private static readonly Vector3 UsualCoinPlace = new(0, 8, 0);

    private readonly CounterPlaces _places = new();

    /// <summary>Positions of the home screen's counters. Later sets are ignored until the window is resized.</summary>
    public Vector3 CoinPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 LivesPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 CoinBtnPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 TopRightPos { get => _places.Find() ?? default; set => _places.Set(value); }
    public Vector3 StarPos { get => _places.Find() ?? default; set => _places.Set(value); }
    public Vector3 BuildStarPos { get => _places.Find() ?? default; set => _places.Set(value); }
    public Vector3 BuildStarBgPos { get => _places.Find() ?? default; set => _places.Set(value); }

    public Vector3 CenterPos => CoinPos with { X = 0 };

    /// <summary>Called when something arrives. The argument is the position.</summary>
    public event Action<Vector3>? Landed;

    /// <param name="path">A layout below "prefabs".</param>
    /// <param name="parent">Null: the layer of tips.</param>
    /// <param name="label">Shown as "+20" at the start; 0: no label.</param>
    /// <param name="onEach">Runs for each object that arrives, <paramref name="onLast"/> after the last one.</param>
    /// <param name="sound">Plays a sound when the first object arrives; for coins, for each one.</param>
    /// <param name="pathType">0: spread out first. 1: straight.</param>
    /// <returns>The flying objects.</returns>
    public IReadOnlyList<Node> PlayStarEffect(string path, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int pathType = 0, float delay = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).Start(path, count, KindOf(pathType), delay);
    }

    /// <summary>Same for a loaded layout. All objects start at once.</summary>
    public IReadOnlyList<Node> PlayStarEffect(Template template, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int pathType = 0, float delay = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).Start(template, count, KindOf(pathType), delay);
    }

    /// <summary>Same as <c>PlayStarEffect</c>, but in a curve.</summary>
    /// <param name="shape">0 swings left, 1 down, 2 slightly left.</param>
    public IReadOnlyList<Node> PlayBuildStarEffect(string path, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int shape = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).StartCurved(path, count, shape);
    }

    public void PlayCoinAni(int count, int label) => SendCoins(count, label, default, CoinPos);

    /// <summary>For coins that have already been given. Counters leave them out until they arrive.</summary>
    /// <param name="count">Number of flying objects.</param>
    internal void SendCoins(int count, int coins, Vector3 start, Vector3 target, bool sound = true) =>
        PlayStarEffect(CoinPath, count, null, start, target, coins, onLast: count > 0 ? CoinFlight.Await(coins).Land : null, sound: sound);

    internal void Land(Vector3 place) => Landed?.Invoke(place);

    /// <summary>Shows a text that rises from this point.</summary>
    public void PlayItemCountEffect(string text, Vector3 point) => Windows.Show<UI.MainMenu.ItemCountUI>().AddCount(text, point.X, point.Y, point.Z);

    private static FlightKind KindOf(int pathType) => pathType == 0 ? FlightKind.Burst : FlightKind.Straight;

    private void ShowLabel(float label, Vector3 start)
    {
        if (label > 0)
            PlayItemCountEffect($"+{Texts.Number((long)label)}", start);
    }
}

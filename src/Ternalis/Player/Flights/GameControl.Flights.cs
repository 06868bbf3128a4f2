using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

// All points are world positions of the UI.
public sealed partial class GameControl
{
    internal const string CoinPath = "Fly/Coin"; // below "prefabs"

    private static readonly Vector3 UsualCoinPlace = new(0, 8, 0);

    private readonly CounterPlaces _places = new();

    // The home screen's counters. Positions that are set later are ignored until the window is resized.
    public Vector3 CoinPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 LivesPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 CoinBtnPos { get => _places.Find() ?? UsualCoinPlace; set => _places.Set(value); }
    public Vector3 TopRightPos { get => _places.Find() ?? default; set => _places.Set(value); }

    public event Action<Vector3>? Landed; // with the place where something has arrived

    /// <summary>Path type 0 lets the objects spread out first, 1 sends them straight. The label appears as "+20" at the start.</summary>
    public IReadOnlyList<Node> PlayStarEffect(string path, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int pathType = 0, float delay = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).Start(path, count, KindOf(pathType), delay);
    }

    public IReadOnlyList<Node> PlayStarEffect(Template template, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, int pathType = 0, float delay = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).Start(template, count, KindOf(pathType), delay);
    }

    /// <summary>Shape 0 swings left, 1 down, 2 slightly left.</summary>
    public IReadOnlyList<Node> PlayBuildStarEffect(string path, int count, UiNode? parent, Vector3 start, Vector3 target, float label = 0,
        Action? onEach = null, Action? onLast = null, bool sound = false, float shape = 0)
    {
        ShowLabel(label, start);
        return new RewardFlight(parent ?? tipUIRoot, start, target, onEach, onLast, sound).StartCurved(path, count, shape);
    }

    public void PlayCoinAni(int count, int label) => SendCoins(count, label, default, CoinPos);

    /// <summary>For coins that have already been given. The count is that of the flying objects.</summary>
    internal void SendCoins(int count, int coins, Vector3 start, Vector3 target, bool sound = true)
    {
        // The counter runs from the first arrival on, or when all have been destroyed on their way.
        Action? land = count > 0 ? CoinFlight.Await(coins).Land : null;
        PlayStarEffect(CoinPath, count, null, start, target, coins, onEach: land, onLast: land, sound: sound);
    }

    internal void Land(Vector3 place) => Landed?.Invoke(place);

    public void PlayItemCountEffect(string text, Vector3 point) => Windows.Show<UI.MainMenu.ItemCountUI>().AddCount(text, point.X, point.Y, point.Z);

    private static FlightKind KindOf(int pathType) => pathType == 0 ? FlightKind.Burst : FlightKind.Straight;

    private void ShowLabel(float label, Vector3 start)
    {
        if (label > 0)
            PlayItemCountEffect($"+{Texts.Number(label)}", start);
    }
}

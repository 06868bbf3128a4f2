using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Bodies;
using Diorama.Scenes;
using Ternalis.UI.MainMenu;

namespace Ternalis;

/// <summary>Knows the places where objects are born, and notices when the last target has been cleared.</summary>
public abstract class AssetLoad : Component
{
    private const float SettleTime = 0.5f;
    private const int FewItems = 30;

    private static readonly Vector3 Gravity = new(0, -20, 0);

    private IReadOnlyList<Vector3> _corners = [];

    /// <summary>All objects on the board hang below it.</summary>
    protected Node Container { get; private set; } = null!;

    /// <summary>The places of the present attempt.</summary>
    protected BirthPlaces Places { get; private set; } = null!;

    protected BirthGrid Grid { get; private set; } = null!;

    protected static GameModel Player => Models.Get<GameModel>();

    protected static Dictionary<string, int> Targets => GameControl.I.CleanModelDic;

    protected override void OnAdded()
    {
        MsgDispatcher.AddEventListener(GameEvent.PHYSICS_READY, Prepare);
        MsgDispatcher.AddEventListener(GameEvent.INIT_POS, Measure);
        MsgDispatcher.AddEventListener(GameEvent.RestartGame, Restart);
        MsgDispatcher.AddEventListener(GameEvent.GoBackHome, PutAway);
        MsgDispatcher.AddEventListener(GameEvent.ITEM_REMOVED, CountCleared);
    }

    protected override void OnRemoved()
    {
        MsgDispatcher.RemoveEventListener(GameEvent.PHYSICS_READY, Prepare);
        MsgDispatcher.RemoveEventListener(GameEvent.INIT_POS, Measure);
        MsgDispatcher.RemoveEventListener(GameEvent.RestartGame, Restart);
        MsgDispatcher.RemoveEventListener(GameEvent.GoBackHome, PutAway);
        MsgDispatcher.RemoveEventListener(GameEvent.ITEM_REMOVED, CountCleared);
    }

    /// <summary>Puts a new level on the board.</summary>
    protected abstract void Build();

    private void Prepare(object[] args)
    {
        Physics.Gravity = Gravity;
        Container = Stage.Find("container")!;
    }

    /// <summary>The first measure builds the level. Later ones, as when the window changes, only count for the next attempt.</summary>
    private void Measure(object[] args)
    {
        var isFirst = _corners.Count == 0;
        _corners = (IReadOnlyList<Vector3>)args[0];
        if (isFirst)
            Begin();
    }

    private void Restart(object[] args)
    {
        PutAway(args);
        if (_corners.Count > 0)
            Begin();
    }

    private void PutAway(object[] args)
    {
        foreach (var item in Container?.All<Item>(inactive: true) ?? [])
            ResourceManager.Instance.RecycleItemResource(item.Node);
    }

    private void Begin()
    {
        Grid = new BirthGrid(_corners);
        Places = new BirthPlaces(Player.CurLeveCfg.itemCount < FewItems ? Grid.RoomyLayer : Grid.Layer, Rng.Game);
        Build();
    }

    private void CountCleared(object[] args)
    {
        Player.EvaluateContinuePickerNumber++;
        if (Player.CurLevel == 1)
        {
            if (Container.Children.Count == 0)
                GameControl.I.OnGameSuccess();
            return;
        }

        foreach (var kind in (IEnumerable<string>)args[0])
            if (Targets.TryGetValue(kind, out var left))
                Targets[kind] = left - 1;
        if (Targets.Values.All(left => left <= 0))
            Settle();
    }

    private static void Settle()
    {
        if (GameControl.I.GameState is GameState.GameSettle or GameState.GameWin)
            return;
        // The time may have run out, or the row have filled up, while the last three were on their way.
        ViewQueneManager.Instance.Close<TimeoutUI>();
        ViewQueneManager.Instance.Close<BackHoldUI>();
        GameControl.I.GameState = GameState.GameSettle;
        Later.Call(GameControl.I.Run, SettleTime, GameControl.I.OnGameSuccess);
    }
}

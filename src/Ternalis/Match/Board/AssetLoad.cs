using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Bodies;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Knows the places where objects are born, and builds each attempt anew.</summary>
public abstract class AssetLoad : Component
{
    private const int FewItems = 30;

    private static readonly Vector3 Gravity = new(0, -20, 0);

    private IReadOnlyList<Vector3> _corners = [];

    /// <summary>All objects on the board hang below it.</summary>
    protected Node Container { get; private set; } = null!;

    /// <summary>The places of the present attempt.</summary>
    protected BirthPlaces Places { get; private set; } = null!;

    protected BirthGrid Grid { get; private set; } = null!;

    /// <summary>Groups of each kind that are still to be cleared.</summary>
    public static Dictionary<string, int> CleanModelDic => GameControl.I.CleanModelDic;

    protected override void OnAdded()
    {
        NLogger.Log($"Awake  ======：{_corners.Count}");
        this.Listen(BoardMessages.Ready, _ => Prepare());
        this.Listen(BoardMessages.Measured, Measure);
        this.Listen(LevelMessages.Restarted, Restart);
        this.Listen(LevelMessages.WentHome, PutAway);
    }

    /// <summary>Puts a new level on the board.</summary>
    protected abstract void Build();

    private void Prepare()
    {
        Physics.Gravity = Gravity;
        Container = Stage.Find("container")!;
    }

    /// <summary>The first measure builds the level. Later ones, as when the window changes, only count for the next attempt.</summary>
    private void Measure(IReadOnlyList<Vector3> corners)
    {
        var isFirst = _corners.Count == 0;
        _corners = corners;
        if (isFirst)
            Begin();
    }

    private void Restart()
    {
        PutAway();
        if (_corners.Count > 0)
            Begin();
    }

    private void PutAway()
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
}

using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Bodies;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Base of classes that fill the board at the start of each attempt.</summary>
public abstract class AssetLoad : Component
{
    private const int FewItems = 30;

    private static readonly Vector3 Gravity = new(0, -20, 0);

    private BoardArea? _board;

    protected Node Container { get; private set; } = null!;
    protected BirthPlaces Places { get; private set; } = null!;
    protected BirthGrid Grid { get; private set; } = null!;

    public static Dictionary<string, int> CleanModelDic => GameControl.I.CleanModelDic;

    protected override void OnAdded()
    {
        NLogger.Log("Awake  ======：0"); // the number of starting places, which don't exist yet
        this.Listen(BoardMessages.Ready, _ => Prepare());
        this.Listen(BoardMessages.Measured, Measure);
        this.Listen(LevelMessages.Restarted, Restart);
        this.Listen(LevelMessages.WentHome, PutAway);
    }

    protected abstract void Build();

    private void Prepare()
    {
        Physics.Gravity = Gravity;
        Container = Stage.Find("container")!;
    }

    // The first call builds the level. Later ones, for example after resizing the window, take effect with the next attempt.
    private void Measure(IReadOnlyList<Vector3> edges)
    {
        var isFirst = _board is null;
        _board = BoardArea.Between(edges);
        if (isFirst)
            Begin();
    }

    private void Restart()
    {
        PutAway();
        if (_board is not null)
            Begin();
    }

    private void PutAway()
    {
        foreach (var item in Container?.All<Item>(inactive: true) ?? [])
            ResourceManager.Instance.RecycleItemResource(item.Node);
    }

    private void Begin()
    {
        Grid = new BirthGrid(_board!.Value);
        Places = new BirthPlaces(Player.CurLeveCfg.itemCount < FewItems ? Grid.RoomyLayer : Grid.Layer, Rng.Game);
        Build();
    }
}

using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Creates a level's toys and drops them onto the board.</summary>
public sealed class ThribleAssetLoad : AssetLoad
{
    private const float GuideDelay = 0.5f;
    private const float HighestShift = 3;
    private const int FewestFirecrackers = 3, MostFirecrackers = 5; // on the board during the festival

    private static readonly PerGame<ThribleAssetLoad?> Current = new(() => null);

    // Three rows of three equal toys, from near to far, and their positions from left to right.
    private static readonly string[] GuideKinds = ["food_9", "food_8", "food_1"];
    private static readonly float[] GuidePlaces = [0.15f, 0.5f, 0.85f];

    private LevelObjects? _objects;
    private int _awaited;

    public static ThribleAssetLoad? Instance => Current.Value.OrNull();

    public IReadOnlyDictionary<string, int> CreateModelDic => _objects?.Counts ?? [];

    public bool IsComplete => _objects is not null && _awaited == 0;

    /// <summary>Adds a toy from a layout below "prefabs". It can be picked after two seconds.</summary>
    public void CreateModelsAtPos(string model) => Request(model, node =>
    {
        var place = Rng.Game.Pick([.. Grid.RoomyLayer(Rng.Game.Next(3, 6))]);
        Put(node, place + Vector3.UnitY).SetOutLineForTime();
    });

    public static IReadOnlyList<string> GetRiddesProperty(int id) => ConfigMgr.Instance.dicRiddles.GetValueOrDefault(id)?.property ?? [];

    protected override void OnAdded()
    {
        Current.Value = this;
        base.OnAdded();
    }

    protected override void Build()
    {
        GameControl.I.InitIndentLvConfig();
        _objects = Plan(GameControl.I.CurIndentLvConfig);
        var isGuide = Player.CurLevel == 1;
        GameControl.I.Run.Rules.SetTargets(isGuide ? GuideKinds.Select(static kind => KeyValuePair.Create(kind, 1)) : _objects.Targets);
        if (isGuide)
            BuildGuide();
        else
            Rain(_objects);
    }

    private static LevelObjects Plan(IndentLvConfig level)
    {
        var objects = new LevelObjects();
        foreach (var toy in level.Toys)
            objects.AddKind(toy.Name, toy.Groups, toy.Wanted);
        if (ConfigMgr.Instance.dicPropCube.GetValueOrDefault(level.PropCubeLevel) is { } cubes)
            objects.AddCubes(cubes.itemList, cubes.countList);

        if (Activities.IsOpenCoinCollect())
            objects.Add("Collect/Coin", Activities.GetCoinCollectCreateNum());
        if (Activities.IsOpenModelCollect())
            objects.Add($"Collect/Collect{Activities.GetModelCollectCreateType()}", Activities.GetModelCollectCreateNum());
        if (ExchangeModel.IsOpen)
            objects.Add($"Collect/{Consts.Spring_Activity_Model_Name}", RandomHelper.Random(FewestFirecrackers, MostFirecrackers));
        return objects;
    }

    // Drops the toys in random order, so that the heap isn't sorted by kind.
    private void Rain(LevelObjects objects)
    {
        var models = objects.Counts.SelectMany(model => Enumerable.Repeat(model.Key, model.Value)).ToList();
        Rng.Game.Shuffle(models);
        foreach (var model in models)
            Request(model, node => Drop(node));

        // Online settings may have fewer entries than the win streak has steps.
        var cubes = Player.CurLevel >= Player.MagicStartLevel && Player.MagicBoxLevel > 0
            ? Player.settingConfig.Winningstreak.Take(Player.MagicBoxLevel).LastOrDefault()
            : 0;
        for (var i = 0; i < cubes; i++)
        {
            CreateModelsAtPos("PropCube/3002");
            CreateModelsAtPos("PropCube/3007");
        }
    }

    private void Drop(Node node)
    {
        var item = Put(node, Places.Take());
        if (node.Tag == Consts.Tag_PropCube && Player.CurLevel <= Player.PropTipCloseLevel)
            item.SetOutLineForTime_Normal();
        // Random heights and angles. Otherwise the toys would look like goods on a shelf.
        node.Position += Vector3.UnitY * Rng.Game.Next(0, HighestShift);
        node.Angles = new Vector3(Rng.Game.Next(0, 360), Rng.Game.Next(0, 360), Rng.Game.Next(0, 360));
        var way = new Vector3(Rng.Game.Next(-10, 10), 0, Rng.Game.Next(-5, 5));
        if (way != Vector3.Zero)
            item.Body.Velocity = Vector3.Normalize(way) * Rng.Game.Next(5, 10);
    }

    private Item Put(Node node, Vector3 place)
    {
        node.LocalScale *= GameModel.MultiScale;
        node.SetParent(Container);
        node.Position = place;
        var item = node.Add(new Item { initPos = place });
        item.Init();
        node.Active = true;
        return item;
    }

    // Builds the first level: three rows of three resting toys, and a hand that shows what to tap.
    private void BuildGuide()
    {
        LevelMessages.CoverBoard.Send();
        var board = BoardArea.Within(Player.GameWall);
        for (var row = 0; row < GuideKinds.Length; row++)
            foreach (var across in GuidePlaces)
            {
                var place = new Vector3(board.Left + across * board.Width, 0, board.Near + GuidePlaces[row] * board.Depth);
                Request(GuideKinds[row], node =>
                {
                    var item = Put(node, place);
                    node.Position = place with { Y = item.Body.Bounds.Size.Y / 2 };
                    item.SetRig(false);
                    Player.curobj = node;
                });
            }
        // Also starts without toys that can't be loaded, because only the lesson uncovers the board.
        Routine.Run(async stop =>
        {
            await Wait.Until(() => IsComplete, stop);
            await Wait.Seconds(GuideDelay, stop: stop);
            Lead();
        }, GameControl.I.Run);
    }

    private void Lead() => LevelMessages.Teach.Send(new FirstLesson(Container, GameHelper.GetMainCamera()!));

    // Requests a toy for this attempt. If loading fails twice, the level continues without it, so that it can still be won.
    private void Request(string model, Action<Node> place)
    {
        var run = GameControl.I.Run;
        _awaited++;
        Fetch(secondTry: false);

        void Fetch(bool secondTry) => ResourceManager.Instance.GetResourceByBundleName(LoadResourceType.Prefab, model, node =>
        {
            if (node is null && !secondTry && run.IsAlive)
            {
                Fetch(secondTry: true);
                return;
            }
            _awaited--;
            if (!run.IsAlive || !IsAlive)
                ResourceManager.Instance.RecycleResource(node);
            else if (node is not null)
                place(node);
            else if (_objects!.Counts.ContainsKey(model) && _objects.Lose(model))
            {
                run.Rules.LowerTarget(model);
                LevelMessages.ShowCleared.Send([model]);
            }
        });
    }
}

using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Large decorative toys on both sides of a wide view. The level itself doesn't contain these kinds.</summary>
public sealed class Bystanders(BoardCamera camera) : Component
{
    private const float Size = 3.2f;

    // Where the darkness starts and ends, in UI units from the centre of the view, and its height above the toys. It is darkest from halfway on.
    private const float DuskStart = 800, DuskEnd = 3600, DuskHeight = 10;
    private const float PlaneSize = 10; // of builtin/plane
    private const float DuskLength = 60;
    private const float Height = 3; // of a toy's centre above the ground
    private const float Reach = 300; // from a toy's centre to its end, in UI units
    private const int StepOfLevel = 3;

    private static readonly Quaternion Upright = Turning.FromAngles(new Vector3(-75, 180, 0)); // on their backs, slightly raised towards the player
    private static readonly Quaternion TurnedRound = Upright * Turning.FromAngles(new Vector3(0, -100, 0));

    // Positions in a view that is wide enough, in UI units from its centre, and the angles in degrees.
    private static readonly (Vector2 Spot, float Lean)[] Places =
    [
        (new(-1450, -670), -14), (new(1500, -700), 12), (new(-1690, 180), 20), (new(1700, 190), -12),
        (new(-2200, -480), 0), (new(2170, -460), 16), (new(-2760, 250), -10), (new(2780, 280), 10),
    ];

    // Kinds with distinctive shapes, in the order of their selection.
    private static readonly string[] Kinds =
    [
        "animal_7", "toy_7", "toy_2", "toy_3", "space_1", "animal_1", "vehicle_2", "garden_1", "animal_3", "toy_5", "vehicle_5",
        "animal_8", "toy_10", "space_3", "animal_4", "music_1", "vehicle_7", "animal_2", "sea_4",
    ];

    // These look to the left. On the left side they are turned round, or the window's edge would cut off their faces.
    private static readonly string[] LookingLeft = ["animal_1", "toy_10", "vehicle_5", "sea_4"];

    private readonly List<Node> _toys = [];
    private readonly List<Node> _dusk = [];

    protected override void OnAdded()
    {
        this.Listen(BoardMessages.Measured, _ => Fit());
        this.Listen(LevelMessages.Restarted, ChooseKinds);
    }

    private void Fit()
    {
        var seen = View.IsWide ? Places.TakeWhile(static place => MathF.Abs(place.Spot.X) < View.UiSize.X / 2 + Reach).Count() : 0;
        if (seen > _toys.Count)
        {
            while (_toys.Count < seen)
            {
                var toy = Lie("bystander", new Figure());
                toy.LocalScale = new Vector3(Size);
                _toys.Add(toy);
            }
            ChooseKinds();
        }
        foreach (var (i, toy) in _toys.Index())
        {
            toy.Active = i < seen;
            toy.Position = camera.Find(Places[i].Spot, Height);
        }
        FitDusk();
    }

    private void ChooseKinds()
    {
        var wanted = GameControl.I.CurIndentLvConfig.Toys.Select(static toy => toy.Name).ToHashSet();
        var first = Player.CurLevel * StepOfLevel;
        var kinds = Enumerable.Range(first, Kinds.Length).Select(static i => Kinds[i % Kinds.Length]).Where(kind => !wanted.Contains(kind));
        foreach (var (toy, kind, (spot, lean)) in _toys.Zip(kinds, Places))
            Assets.Load<Model>($"models/{kind}", model =>
            {
                if (!toy.IsAlive)
                    return;
                toy.Get<Figure>()!.Model = model;
                toy.Rotation = Turning.FromAngles(new Vector3(0, lean, 0)) * (spot.X < 0 && LookingLeft.Contains(kind) ? TurnedRound : Upright);
            });
    }

    // Darkens the surroundings towards both ends of the view.
    private void FitDusk()
    {
        if (_dusk.Count == 0 && View.IsWide)
            for (var i = 0; i < 2; i++)
                _dusk.Add(Lie("dusk", new Figure { Model = Assets.Now<Model>("builtin/plane"), Material = Assets.Now<Material>("materials/dusk"), CastsShadow = false }));
        foreach (var (i, dusk) in _dusk.Index())
        {
            dusk.Active = View.IsWide;
            var side = i == 0 ? -1 : 1;
            var (start, end) = (camera.Find(new Vector2(side * DuskStart, 0), DuskHeight), camera.Find(new Vector2(side * DuskEnd, 0), DuskHeight));
            dusk.Position = (start + end) / 2;
            dusk.LocalScale = new Vector3(MathF.Abs(end.X - start.X), PlaneSize, DuskLength) / PlaneSize;
            dusk.LocalAngles = new Vector3(0, i == 0 ? 180 : 0, 0);
        }
    }

    private Node Lie(string name, Figure figure)
    {
        var node = new Node(name, Node);
        node.Add(figure);
        return node;
    }
}

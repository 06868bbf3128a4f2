using System.Numerics;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The tray in which the objects lie, put together from sides and corners to any size, and the walls that hold them.</summary>
public sealed class Tray : Component
{
    /// <summary>The fan throws objects up high; nothing flies over the walls, and a lid closes them.</summary>
    public const float WallHeight = 60;

    private const float WallThickness = 10;

    /// <summary>Enough for a board of any size.</summary>
    private const float WallLength = 100;

    // Measures of the models.
    private const float CornerRadius = 2.5f;
    private const float FloorWidth = 22.8f, FloorDepth = 22.4f;

    /// <summary>How much wider than the inside the floor is, so that it fills corners that its stretching has drawn out.</summary>
    private const float UnderRim = 1.2f;

    private readonly Node[] _sides = new Node[4];
    private readonly Node[] _corners = new Node[4];
    private readonly Node[] _walls = new Node[4];
    private readonly List<Solid> _solids = [];
    private Node _floor = null!;

    /// <summary>The far, right, near and left wall, the ground and the lid.</summary>
    public IReadOnlyList<Solid> Walls => _solids;

    /// <summary>Takes its place around an area.</summary>
    public void Fit(BoardArea area)
    {
        Node.Position = area.Center;
        var half = new Vector3(area.Width / 2, 0, area.Depth / 2);
        for (var side = 0; side < 4; side++)
        {
            // Far, right, near, left; the corner is the one clockwise of the side.
            var isAcross = side % 2 == 0;
            var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * MathF.PI / 2);
            var outward = Vector3.Transform(Vector3.UnitZ, turn);
            var along = Vector3.Transform(Vector3.UnitX, turn);
            _sides[side].LocalPosition = outward * half;
            _sides[side].LocalScale = new Vector3((isAcross ? area.Width : area.Depth) - 2 * CornerRadius, 1, 1);
            _corners[side].LocalPosition = (outward + along) * (half - new Vector3(CornerRadius, 0, CornerRadius));
            _walls[side].LocalPosition = outward * (half + new Vector3(WallThickness / 2)) + Vector3.UnitY * (WallHeight / 2);
        }
        _floor.LocalScale = new Vector3((area.Width + UnderRim) / FloorWidth, 1, (area.Depth + UnderRim) / FloorDepth);
    }

    protected override void OnAdded()
    {
        for (var side = 0; side < 4; side++)
        {
            _sides[side] = Show("side", side);
            _corners[side] = Show("corner", side);
            _walls[side] = AddWall(new Vector3(WallLength, WallHeight, WallThickness), 0, side);
        }
        var ground = new Vector3(WallLength, WallThickness, WallLength);
        AddWall(ground, -WallThickness / 2);
        AddWall(ground, WallHeight + WallThickness / 2);
        _floor = Show("floor");
        _floor.Get<Figure>()!.CastsShadow = false;
    }

    /// <param name="side">0 faces the far edge, then clockwise.</param>
    private Node Show(string model, int side = 0)
    {
        var node = new Node(model, Node) { LocalAngles = new Vector3(0, side * 90, 0) };
        node.Add(new Figure { Model = Assets.Now<Model>($"models/board/{model}") });
        return node;
    }

    private Node AddWall(Vector3 size, float height, int side = 0)
    {
        var node = new Node("wall", Node) { LocalPosition = new Vector3(0, height, 0), LocalAngles = new Vector3(0, side * 90, 0) };
        _solids.Add(node.Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(size)] }));
        return node;
    }
}

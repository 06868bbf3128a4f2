using System.Numerics;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public sealed class Tray : Component
{
    public const float WallHeight = 60; // high enough for toys blown up by the fan; a lid closes the top

    private const float WallThickness = 10;
    private const float WallLength = 100;

    // Sizes of the models.
    private const float CornerRadius = 2.5f;
    private const float FloorWidth = 22.8f, FloorDepth = 22.4f;

    // Extra width of the floor below the rim. It fills the corners, which are stretched with the tray.
    private const float UnderRim = 1.2f;

    private readonly Node[] _sides = new Node[4];
    private readonly Node[] _corners = new Node[4];
    private readonly Node[] _walls = new Node[4];
    private readonly List<Solid> _solids = [];
    private Node _floor = null!;

    public IReadOnlyList<Solid> Walls => _solids; // far, right, near, left, ground and lid

    public void Fit(BoardArea area)
    {
        Node.Position = area.Center;
        var half = new Vector3(area.Width / 2, 0, area.Depth / 2);
        for (var side = 0; side < 4; side++)
        {
            // Far, right, near, left. Each side comes with the corner that follows it clockwise.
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

    private Node Show(string model, int side = 0) // 0 is the far side; the others follow clockwise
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

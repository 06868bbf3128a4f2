using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The surface below the tray, with the background chosen by the player.</summary>
public sealed class Table(Camera camera) : Component
{
    private const float Height = -0.5f;
    private const float PlaneSize = 10; // of builtin/plane
    private const float PictureShape = 1920f / 1080; // height to width
    private const float UsualWidth = 1080; // of a portrait view, in UI units

    private readonly List<Node> _beside = [];
    private Figure _figure = null!;

    public void Show(Texture? picture) // null: the plain background
    {
        if (picture is null)
        {
            (_figure.Model, _figure.Material) = (Assets.Now<Model>("models/board/table"), null);
            Node.LocalScale = Vector3.One;
            Continue(0);
            return;
        }
        _figure.Model = Assets.Now<Model>("builtin/plane");
        _figure.Material = Assets.Now<Material>("materials/table")!.Copy();
        _figure.Material.Texture = picture;
        Fit();
    }

    public void Fit()
    {
        if (_figure.Material is null)
            return;
        var ground = new Plane(Vector3.UnitY, -Height);
        if (camera.OnPlane(Vector2.Zero, ground) is not { } near || camera.OnPlane(new Vector2(View.Width, View.Height), ground) is not { } far)
            return;
        // Measured at the far edge, where the view is wider. In a wide window the picture is in the middle.
        var width = MathF.Max(2 * far.X * UsualWidth / View.UiSize.X, (far.Z - near.Z) / PictureShape);
        Node.Position = new Vector3(0, Height, (near.Z + far.Z) / 2);
        Node.LocalScale = new Vector3(width, PlaneSize, width * PictureShape) / PlaneSize;
        Continue((int)MathF.Ceiling((View.WindowSize.X / View.PixelsPerUnit / UsualWidth - 1) / 2));
    }

    // Repeats the picture on both sides in wide windows. Its pattern is seamless.
    private void Continue(int times)
    {
        _beside.ForEach(static node => node.Destroy());
        _beside.Clear();
        for (var i = -times; i <= times; i++)
        {
            if (i == 0)
                continue;
            var node = new Node("beside", Node) { LocalPosition = new Vector3(i * PlaneSize, 0, 0) };
            node.Add(new Figure { CastsShadow = false, Model = _figure.Model, Material = _figure.Material });
            _beside.Add(node);
        }
    }

    protected override void OnAdded() => _figure = Node.Add(new Figure { CastsShadow = false });
}

using System.Numerics;
using Diorama.Drawing.Figures;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>Finds the figures and effects of a 3D branch below a UI node, and their positions in the view.</summary>
internal sealed class BranchContent
{
    private readonly List<(Figure Figure, Matrix4x4 Place)> _figures = [];

    public List<Particles> Effects { get; } = []; // only active ones
    public Matrix4x4 Shift { get; private set; } // from the UI's world space to UI units from the middle of the view

    // The branch is drawn at this place, which a pressed button may have moved. Returns the box around all figures.
    public Box Find(Node branch, in Matrix4x4 place)
    {
        _figures.Clear();
        Effects.Clear();
        if (!Matrix4x4.Invert(branch.World, out var inverse))
            return Box.Nothing;
        Shift = inverse * place;
        return Find(branch, Box.Nothing);
    }

    // The shift leads from the position in the view to the drawn one.
    public void AddTo(Crowds crowds, in Matrix4x4 shift, float opacity = 1, Look look = Look.Plain, float brightness = 1)
    {
        foreach (var (figure, place) in _figures)
        {
            var tint = new Rgba(figure.Tint.R * brightness, figure.Tint.G * brightness, figure.Tint.B * brightness, figure.Tint.A);
            crowds.Add(figure.Model!, figure.Material, place * shift, tint.Fade(opacity), look == Look.Grey ? Shading.Grey : figure.Shading, castsShadow: false);
        }
    }

    private Box Find(Node node, Box box)
    {
        if (node.Get<Figure>() is { IsOn: true, Model: { } model } figure)
        {
            var place = node.World * Shift;
            var around = Placing.Around(model.Bounds, place);
            var (middle, half) = (new Vector2(around.Center.X, around.Center.Y), new Vector2(around.Size.X, around.Size.Y) / 2);
            box = box.With(new Box(middle - half, middle + half));
            _figures.Add((figure, place));
        }

        if (node.Get<Particles>() is { IsPlaying: true } effect)
            Effects.Add(effect);
        foreach (var child in node.ChildSpan)
        {
            if (child.Active && child is not UiNode)
                box = Find(child, box);
        }

        return box;
    }
}

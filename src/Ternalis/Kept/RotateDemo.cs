using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Outlines an object and all others with the same model in light blue.</summary>
public sealed class RotateDemo : Component
{
    private static readonly Outline Line = new(new Rgba(0.54f, 0.93f, 1), 6);

    protected override void OnStart()
    {
        var model = Node.Get<Figure>()?.Model;
        foreach (var figure in Stage.Scene.All<Figure>())
            if (figure.Model == model)
                figure.Outline = Line;
    }
}

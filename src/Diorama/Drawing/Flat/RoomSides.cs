using System.Numerics;
using Diorama.Content;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>The pictures that continue a full-width background on both sides of the view.</summary>
internal sealed class RoomSides(Scenery scenery)
{
    // Slightly darker towards the window's edges, to keep the focus on the game.
    private static readonly PanelLook Dusk = new() { ShadowColor = Rgba.Hex("#140A4060") };

    private static readonly Rgba White = new(1, 1, 1);

    private readonly Dictionary<string, Sprite?> _pictures = [];

    public int Version { get; private set; } // changes when a picture has been loaded

    // If around is null, the picture itself is wide enough to continue beside the view.
    public bool Has(Sprite picture, out string? around) => scenery.Around.TryGetValue(picture.Name, out around);

    public Sprite? Find(string around) // null until it is loaded
    {
        if (!_pictures.TryGetValue(around, out var found))
            Load(around);
        return found;
    }

    public void ReadAhead()
    {
        foreach (var path in scenery.Around.Values)
            if (path != null && !_pictures.ContainsKey(path))
                Load(path);
    }

    // Repeats the picture at the height of the background. The reach is the width of the window.
    public static void Draw(Canvas canvas, Sprite around, Area area, Rgba color, float reach, Area? hole = null)
    {
        var width = area.Height * around.Size.X / around.Size.Y;
        var count = (int)MathF.Ceiling((reach / width - 1) / 2);
        for (var i = -count; i <= count; i++)
            canvas.Picture(new Area(area.Center.X + (i - 0.5f) * width, area.Y, width, area.Height), around, color, PictureFill.Whole, hole);
    }

    // Gets darker gradually, so that the view's edges are not visible.
    public static void Shade(Canvas canvas, Vector2 window)
    {
        var dusk = Dusk with { ShadowBlur = (window.X - Letterbox.UiWidth) / 2 };
        foreach (var side in (ReadOnlySpan<float>)[-1.5f, 0.5f])
            canvas.Panel(new Area(side * window.X, -window.Y / 2, window.X, window.Y), dusk, White, PictureFill.Whole);
    }

    private void Load(string path)
    {
        _pictures[path] = null;
        Assets.Load<Sprite>(path, sprite =>
        {
            _pictures[path] = sprite ?? Sprite.Invisible(path);
            Version++;
        });
    }
}

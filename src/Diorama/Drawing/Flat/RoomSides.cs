using System.Numerics;
using Diorama.Content;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>What goes on at both sides of the pictures that fill the interface from edge to edge.</summary>
internal sealed class RoomSides(Scenery scenery)
{
    /// <summary>It gets a little darker towards the walls, so that the eye stays with the game.</summary>
    private static readonly PanelLook Dusk = new() { Name = nameof(Dusk), ShadowColor = Rgba.Hex("#140A4060") };

    private static readonly Rgba White = new(1, 1, 1);

    private readonly Dictionary<string, Sprite?> _pictures = [];

    /// <summary>Another number after each picture that has been read.</summary>
    public int Version { get; private set; }

    /// <summary>Whether the picture goes on, and if so with <paramref name="around"/>; null: by its own width.</summary>
    public bool Has(Sprite picture, out string? around) => scenery.Around.TryGetValue(picture.Name, out around);

    /// <summary>Null until it has been read, which begins with the first call.</summary>
    public Sprite? Find(string around)
    {
        if (!_pictures.TryGetValue(around, out var found))
            Load(around);
        return found;
    }

    /// <summary>Reads the sides of all rooms, since the player will soon enter others.</summary>
    public void ReadAhead()
    {
        foreach (var path in scenery.Around.Values)
            if (path != null && !_pictures.ContainsKey(path))
                Load(path);
    }

    /// <summary>As high as what it goes on with, and again and again as far as the window reaches.</summary>
    /// <param name="reach">The width of the window.</param>
    public static void Draw(Canvas canvas, Sprite around, Area area, Rgba color, float reach)
    {
        var width = area.Height * around.Size.X / around.Size.Y;
        var count = (int)MathF.Ceiling((reach / width - 1) / 2);
        for (var i = -count; i <= count; i++)
            canvas.Picture(new Area(area.Center.X + (i - 0.5f) * width, area.Y, width, area.Height), around, color, PictureFill.Whole);
    }

    /// <summary>Darkens both sides gradually from the usual view outwards, so that its edges can't be seen.</summary>
    /// <param name="window">The size of the window.</param>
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

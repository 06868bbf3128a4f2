using System.Numerics;
using Diorama.Content;
using Diorama.Drawing.Flat;
using Diorama.Drawing.Gpu;
using Diorama.Ui;

namespace Diorama.Drawing;

/// <summary>What a window shows at both sides of the view when it is wider: a picture, over and over, in the shadow of the view. One stripe is drawn for each size, and copied from then on.</summary>
internal sealed class Stripes(Session session, GpuModels models, FlatPainter painter) : IDisposable
{
    private const float ShadowWidth = 70;

    private static readonly PanelLook Shadow = new() { Name = nameof(Stripes), ShadowBlur = ShadowWidth, ShadowColor = Rgba.Hex("#0C0628B0") };

    private readonly FlatCanvas _canvas = new(models);
    private RenderTarget? _stripe;
    private Sprite? _drawn;

    /// <returns>False when there is no picture for them.</returns>
    public bool Show(Letterbox frame)
    {
        if (session.Scenery.Beside is not { } picture)
            return false;
        var width = (frame.WindowWidth - frame.Width + 1) / 2;
        if (_drawn != picture || _stripe?.Width != width || _stripe.Height != frame.Height)
            Draw(new RenderTarget(width, frame.Height, Gl.Rgba8, 0), frame.PixelsPerUnit, picture);
        _stripe!.CopyToWindow(frame.Left - width, 0);
        _stripe.CopyToWindow(frame.Left + frame.Width, 0);
        return true;
    }

    public void Dispose()
    {
        _stripe?.Dispose();
        _canvas.Dispose();
    }

    private void Draw(RenderTarget stripe, float scale, Sprite picture)
    {
        _stripe?.Dispose();
        (_stripe, _drawn) = (stripe, picture);
        var size = new Vector2(stripe.Width, stripe.Height) / scale;
        var corner = -size / 2;

        _canvas.Clear();
        _canvas.Place(Matrix4x4.Identity, 1, Look.Plain);
        for (var x = 0f; x < size.X; x += picture.Size.X)
            for (var y = 0f; y < size.Y; y += picture.Size.Y)
                _canvas.Picture(new Area(corner.X + x, corner.Y + y, picture.Size.X, picture.Size.Y), picture, Rgba.Hex("#FFFFFF"), PictureFill.Whole);
        // The view stands at the right of one stripe and at the left of the other.
        _canvas.Panel(new Area(corner.X - size.X, corner.Y - size.Y, size.X, size.Y * 3), Shadow, Rgba.Hex("#FFFFFF"), PictureFill.Whole);
        _canvas.Panel(new Area(-corner.X, corner.Y - size.Y, size.X, size.Y * 3), Shadow, Rgba.Hex("#FFFFFF"), PictureFill.Whole);

        stripe.Bind();
        painter.Draw(_canvas.Batches, session.Ui.Glyphs, session.Scenery.UiLight, size, scale);
    }
}

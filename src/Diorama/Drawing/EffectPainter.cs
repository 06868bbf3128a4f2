/*
 * Runs the camera effects, using two surfaces that are kept between calls. Prepare calls the
 * effects of all cameras, while Apply handles those on one camera's node: each reads _source and
 * fills _target, then the two swap, so the next effect continues from that result. Errors are
 * logged per effect, so the others still run.
 */
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

internal sealed class EffectPainter(Scenery scenery) : IDisposable
{
    private Surface? _source, _target;

    public void Prepare()
    {
        for (var i = 0; i < scenery.Effects.Count; i++)
        {
            try
            {
                scenery.Effects[i].Prepare();
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }

    public void Apply(Camera camera, RenderTarget picture)
    {
        var count = 0;
        for (var i = 0; i < scenery.Effects.Count; i++)
        {
            if (scenery.Effects[i] is not { } effect || effect.Node != camera.Node)
                continue;
            // Copied only for the first matching effect, so a camera without effects costs no
            // copy.
            if (count++ == 0)
                Take(picture);
            Apply(effect);
            (_source, _target) = (_target, _source);
        }
        if (count == 0)
            return;
        // The last swap has left the result in _source.
        _source!.Target.CopyTo(picture);
        picture.Bind();
    }

    public void Dispose()
    {
        _source?.Dispose();
        _target?.Dispose();
    }

    private void Take(RenderTarget picture)
    {
        // Also true while _source is null, so the first use creates both surfaces.
        if (_source?.Width != picture.Width || _source.Height != picture.Height)
        {
            Dispose();
            (_source, _target) = (new Surface(picture.Width, picture.Height), new Surface(picture.Width, picture.Height));
        }
        picture.CopyTo(_source.Target);
        // At low quality, its alpha holds the marks of the figures.
        _source.Target.MakeOpaque();
    }

    private void Apply(CameraEffect effect)
    {
        try
        {
            effect.Apply(_source!, _target!);
        }
        catch (Exception error)
        {
            Log.Error(error);
            // The swap follows even after an error, so the target must hold the unchanged picture.
            _source!.CopyTo(_target!);
        }
    }
}

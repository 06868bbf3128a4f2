using System.Numerics;

namespace Diorama.Content;

/// <summary>The opacity of a picture's pixels, for buttons that react only where something is drawn.</summary>
internal sealed class AlphaMap
{
    private readonly byte[] _alpha;
    private readonly int _width;
    private readonly int _height;

    public AlphaMap(Texture texture, Area part)
    {
        using var picture = Read(texture);
        (_width, _height) = (Math.Min((int)part.Width, picture.Width), Math.Min((int)part.Height, picture.Height));
        _alpha = new byte[_width * _height];
        for (var y = 0; y < _height; y++)
            for (var x = 0; x < _width; x++)
                _alpha[y * _width + x] = picture.Bytes[(((int)part.Y + y) * picture.Width + (int)part.X + x) * 4 + 3];
    }

    public float At(Vector2 share) // 0 to 1, from the lower left corner
    {
        var x = Math.Clamp((int)(share.X * _width), 0, _width - 1);
        var y = Math.Clamp((int)((1 - share.Y) * _height), 0, _height - 1);
        return _alpha[y * _width + x] / 255f;
    }

    // A damaged picture counts as transparent, since it is drawn that way.
    private static Pixels Read(Texture texture)
    {
        try
        {
            return texture.ReadPixels();
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            Log.Error(error, texture.Name);
            return new Pixels(1, 1);
        }
    }
}

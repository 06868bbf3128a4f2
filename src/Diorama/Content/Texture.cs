namespace Diorama.Content;

public sealed class Texture
{
    /// <summary>Works on any thread. <paramref name="pixels"/>: four bytes each (red, green, blue, alpha; not premultiplied), the first row on top; null when nothing will be drawn.</summary>
    internal Texture(string name, int width, int height, byte[]? pixels)
    {
        Name = name;
        Width = width;
        Height = height;
        Levels = pixels == null ? null : PixelLevels.From(pixels, width, height);
    }

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>The picture and its halvings, premultiplied. Given up once the GPU has them.</summary>
    internal byte[][]? Levels { get; set; }
}

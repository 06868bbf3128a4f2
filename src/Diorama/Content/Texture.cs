namespace Diorama.Content;

/// <summary>A picture for drawing. Its pixels are read when they are needed, and again after <see cref="Assets.Trim"/>.</summary>
public sealed class Texture : IHeavy
{
    private readonly Func<byte[]> _read;
    private readonly Lock _reading = new();
    private byte[][]? _levels;

    /// <summary><paramref name="read"/> works on any thread and gives four bytes a pixel (red, green, blue, alpha; not premultiplied), the first row on top.</summary>
    internal Texture(string name, int width, int height, Func<byte[]> read)
    {
        Name = name;
        Width = width;
        Height = height;
        _read = read;
    }

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>What the renderer made of it; disposed of when it has not been drawn for long.</summary>
    internal IDisposable? Uploaded { get; set; }

    /// <summary><see cref="Clock.AlwaysNow"/> when it was last drawn; the renderer notes it.</summary>
    internal double UsedAt { get; set; }

    /// <summary>Pictures as wide as the view are kept at half their size while the window shows them no larger, which takes a quarter of the memory.</summary>
    internal bool IsHalved { get; private set; }

    private bool MayBeHalved => Width >= Letterbox.UiWidth && Session.CurrentOrNull?.PixelsPerUnit <= 0.5f;

    /// <summary>As in the file: not premultiplied, one size.</summary>
    internal byte[] ReadPixels() => _read();

    /// <summary>Reads the pixels beside the main thread, so that the first drawing need not wait.</summary>
    internal void Prepare()
    {
        lock (_reading)
        {
            if (Uploaded == null)
                _levels ??= ReadLevels();
        }
    }

    /// <summary>Forgets a halved picture once the window has grown.</summary>
    internal void FollowWindow()
    {
        if (!IsHalved || MayBeHalved)
            return;
        lock (_reading)
        {
            Uploaded?.Dispose();
            (Uploaded, _levels, IsHalved) = (null, null, false);
        }
    }

    /// <summary>The picture and its halvings, premultiplied. They are the caller's from here on.</summary>
    internal byte[][] TakeLevels()
    {
        lock (_reading)
        {
            var levels = _levels ?? ReadOrBlank();
            _levels = null;
            return levels;
        }
    }

    void IHeavy.Trim(double usedBefore)
    {
        if (UsedAt >= usedBefore)
            return;
        Uploaded?.Dispose();
        Uploaded = null;
        _levels = null;
    }

    private byte[][] ReadLevels()
    {
        var levels = PixelLevels.From(_read(), Width, Height);
        IsHalved = MayBeHalved;
        return IsHalved ? levels[1..] : levels;
    }

    private byte[][] ReadOrBlank()
    {
        try
        {
            return ReadLevels();
        }
        catch (Exception error)
        {
            Log.Error(error, Name);
            IsHalved = false;
            return PixelLevels.From(new byte[Width * Height * 4], Width, Height);
        }
    }
}

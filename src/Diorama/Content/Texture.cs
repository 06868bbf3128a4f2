using Diorama.Tools;

namespace Diorama.Content;

/// <summary>A picture for drawing. Its pixels are loaded when needed, and again after <see cref="Assets.Trim"/>.</summary>
public sealed class Texture : IHeavy, ILoaded
{
    private readonly Func<Pixels> _read; // works on any thread
    private readonly Lock _reading = new();
    private Pixels[]? _levels;
    private bool _isTaken;
    private bool _isHalved;

    internal Texture(string name, int width, int height, Func<Pixels> read)
    {
        Name = name;
        Width = width;
        Height = height;
        _read = read;
    }

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }

    internal IDisposable? Uploaded { get; set; } // the renderer's copy, disposed of when it has not been drawn for a while
    internal double UsedAt { get; set; } // in Clock.AlwaysNow

    // Pictures as wide as the view are kept at half size in small windows, which takes a quarter of the memory.
    private bool MayBeHalved => Width >= Letterbox.UiWidth && Session.CurrentOrNull?.PixelsPerUnit <= 0.5f;

    internal Pixels ReadPixels() => _read(); // not premultiplied, without mipmaps

    // Saves the first drawing from waiting. Works on any thread.
    internal void Prepare()
    {
        lock (_reading)
        {
            if (!_isTaken)
                _levels ??= ReadLevels();
        }
    }

    internal void FollowWindow()
    {
        if (_isHalved && !MayBeHalved)
            Drop();
    }

    // The caller disposes of the levels.
    internal Pixels[] TakeLevels()
    {
        lock (_reading)
        {
            var levels = _levels ?? ReadOrBlank();
            (_levels, _isTaken) = (null, true);
            return levels;
        }
    }

    LoadedObject ILoaded.Describe()
    {
        // Mipmaps add a third.
        var size = _levels == null && Uploaded == null ? 0 : Width * Height * 4L * 4 / 3;
        return new LoadedObject(LoadedKind.Texture, Name, nameof(Texture), _isHalved ? size / 4 : size);
    }

    void IHeavy.Trim(double usedBefore)
    {
        if (UsedAt < usedBefore)
            Drop();
    }

    private void Drop()
    {
        lock (_reading)
        {
            Uploaded?.Dispose();
            foreach (var level in _levels ?? [])
                level.Dispose();
            (Uploaded, _levels, _isTaken, _isHalved) = (null, null, false, false);
        }
    }

    private Pixels[] ReadLevels()
    {
        var levels = PixelLevels.From(_read());
        _isHalved = MayBeHalved;
        if (!_isHalved)
            return levels;
        levels[0].Dispose();
        return levels[1..];
    }

    private Pixels[] ReadOrBlank()
    {
        try
        {
            return ReadLevels();
        }
        catch (Exception error)
        {
            Log.Error(error, Name);
            return [new Pixels(1, 1)];
        }
    }
}

using Diorama.Tools;
using Diorama.Tools.Figures;

namespace Diorama.Content;

/// <summary>A picture for drawing. Its pixels are read when they are needed, and again after <see cref="Assets.Trim"/>.</summary>
public sealed class Texture : IHeavy, ILoaded
{
    private readonly Func<Pixels> _read;
    private readonly Lock _reading = new();
    private Pixels[]? _levels;
    private bool _isTaken;
    private bool _isHalved;

    /// <param name="read">Works on any thread; the colours are not premultiplied.</param>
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

    /// <summary>What the renderer made of it; disposed of when it has not been drawn for long.</summary>
    internal IDisposable? Uploaded { get; set; }

    /// <summary><see cref="Clock.AlwaysNow"/> when it was last drawn; the renderer notes it.</summary>
    internal double UsedAt { get; set; }

    /// <summary>Pictures as wide as the view are kept at half their size while the window shows them no larger, which takes a quarter of the memory.</summary>
    private bool MayBeHalved => Width >= Letterbox.UiWidth && Session.CurrentOrNull?.PixelsPerUnit <= 0.5f;

    /// <summary>As in the file: not premultiplied, one size.</summary>
    internal Pixels ReadPixels() => _read();

    /// <summary>Reads the pixels beside the main thread, so that the first drawing need not wait.</summary>
    internal void Prepare()
    {
        lock (_reading)
        {
            if (!_isTaken)
                _levels ??= ReadLevels();
        }
    }

    /// <summary>Forgets a halved picture once the window has grown.</summary>
    internal void FollowWindow()
    {
        if (_isHalved && !MayBeHalved)
            Drop();
    }

    /// <summary>The picture and its halvings, premultiplied. They are the caller's from here on.</summary>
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
        // Its halvings add a third.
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

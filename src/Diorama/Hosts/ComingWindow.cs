using System.Globalization;
using System.Numerics;

namespace Diorama.Hosts;

/// <summary>Replaces the window while it opens. <see cref="HandOver"/> applies the game's requests to the real one.</summary>
internal sealed class ComingWindow(AppOptions options) : Host
{
    private (int Width, int Height)? _wantedSize;
    private string? _failure;

    public override Vector2 WindowSize => new(options.Width, options.Height);
    public override float Dpi => 96;
    public override bool FullScreen { get; set; }
    public override string Clipboard { get; set; } = "";
    public override string Language => LanguageOf(Culture);
    public override string Region => RegionOf(Culture);

    public CultureInfo Culture { get; } = CultureInfo.CurrentUICulture;

    public override void Listen() { }

    public override void Resize(int width, int height) => _wantedSize = (width, height);

    public override bool OpenUrl(Uri address) => DesktopHost.Browse(address);

    public override double AwaitFrame(int targetFps) => 1.0 / targetFps;

    public override void Fail(string message) => _failure ??= message;

    public void HandOver(Host window)
    {
        window.Events.InsertRange(0, Events);
        if (_wantedSize is { } size)
            window.Resize(size.Width, size.Height);
        if (FullScreen)
            window.FullScreen = true;
        window.KeepsAwake = KeepsAwake;
        if (Clipboard.Length > 0)
            window.Clipboard = Clipboard;
        // The window may have been shrunk to fit the screen, or be on a screen with another scale.
        window.Events.Add(new HostEvent(HostEventKind.Resized, window.WindowSize));
        if (_failure != null)
            window.Fail(_failure);
    }
}

/*
 * Stands in for a window without opening one: sizes are only remembered, addresses are not opened,
 * and language, region and frame times don't depend on the machine.
 */
using System.Numerics;

namespace Diorama.Hosts;

internal sealed class HeadlessHost(AppOptions options) : Host
{
    public static readonly DateTimeOffset WallStart = new(2026, 1, 5, 12, 0, 0, TimeSpan.Zero); // a Monday

    private Vector2 _size = new(options.Width, options.Height);

    public override Vector2 WindowSize => _size;
    public override float Dpi => 96;
    public override bool FullScreen { get; set; }
    public override string Clipboard { get; set; } = "";
    public override string Language => "en";
    public override string Region => "US";

    public override void Listen() { } // all events come from the test pilot

    /// <summary>
    /// Reports the event even if the size stays the same.
    /// </summary>
    public override void Resize(int width, int height)
    {
        _size = new Vector2(width, height);
        Events.Add(new HostEvent(HostEventKind.Resized, _size));
    }

    public override bool OpenUrl(Uri address) => true;

    /// <summary>
    /// Returns at once, so 60 fps advance the game by 1/60 s per frame however long it took.
    /// </summary>
    public override double AwaitFrame(int targetFps) => 1.0 / targetFps;

    public override void Fail(string message) => throw new InvalidOperationException(message);
}

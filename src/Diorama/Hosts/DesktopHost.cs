using System.Numerics;

namespace Diorama.Hosts;

/// <summary>The native window.</summary>
internal sealed class DesktopHost : Host
{
    public DesktopHost(AppOptions options) => throw new NotImplementedException();

    public override Vector2 WindowSize => throw new NotImplementedException();
    public override float Dpi => throw new NotImplementedException();
    public override bool FullScreen { get; set; }
    public override string Clipboard { get; set; } = "";
    public override string Language => throw new NotImplementedException();
    public override string Region => throw new NotImplementedException();
    public override void Listen() { }
    public override void Resize(int width, int height) { }
    public override bool OpenUrl(Uri address) => throw new NotImplementedException();
    public override double AwaitFrame(int targetFps) => throw new NotImplementedException();
    public override void Fail(string message) => throw new NotImplementedException();
}

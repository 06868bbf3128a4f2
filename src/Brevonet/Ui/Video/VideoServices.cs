using Diorama;

namespace Brevonet;

/// <summary>
/// What video buttons ask of the device's services. The SDK bridge derives from it and puts itself into <see cref="Current"/>; until then no videos are offered.
/// </summary>
public class VideoServices
{
    private static readonly PerSession<VideoServices> Instance = new(() => new VideoServices());

    public static VideoServices Current
    {
        get => Instance.Value;
        set => Instance.Value = value;
    }

    /// <summary>Whether the game may offer videos at all.</summary>
    public virtual bool IsOpen => false;

    public virtual bool IsReady => false;

    /// <summary>From now on tells the button whether a video is ready, first within this call.</summary>
    public virtual void Bind(IVyrVideoBtn button) { }

    /// <param name="done">Gets true when the video was watched to its end. A request that comes too soon after another gets false.</param>
    public virtual void Show(VideFlag flag, Action<bool> done) { }

    public virtual void Report(VideoStep step, VideoBtnData offer) { }
}

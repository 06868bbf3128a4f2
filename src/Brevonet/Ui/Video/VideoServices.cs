using Diorama;
using VyrSDK;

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

    /// <summary>Answers a tap for which there is no video.</summary>
    public virtual void ShowNoVideo() { }

    public virtual void Report(VideoStep step, VideoReport report) { }

    /// <summary>Counts a video that was watched, by what it was for and by the row's own name, if it has one.</summary>
    public virtual void Count(VideoBtnData offer) { }
}

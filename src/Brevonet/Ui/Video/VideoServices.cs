using Diorama;
using VyrSDK;

namespace Brevonet;

/// <summary>
/// The video functions that buttons need. The SDK bridge derives from it and sets <see cref="Current"/>; until then no videos are offered.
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

    /// <summary>Keeps the button informed whether a video is available, starting immediately.</summary>
    public virtual void Bind(IVyrVideoBtn button) { }

    /// <param name="done">Receives true if the video was watched to the end. Requests that follow each other too quickly get false.</param>
    public virtual void Show(VideFlag flag, Action<bool> done) { }

    /// <summary>Tells the player that no video is available.</summary>
    public virtual void ShowNoVideo() { }

    public virtual void Report(VideoStep step, VideoReport report) { }

    /// <summary>Counts a watched video by its purpose and, if set, by the row's own name.</summary>
    public virtual void Count(VideoBtnData offer) { }
}

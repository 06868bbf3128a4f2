using Diorama;
using VyrSDK;

namespace Brevonet;

/// <summary>What buttons need to offer videos. There are none until the SDK bridge replaces <see cref="Current"/>.</summary>
public class VideoServices
{
    private static readonly PerSession<VideoServices> Instance = new(() => new VideoServices());

    public static VideoServices Current
    {
        get => Instance.Value;
        set => Instance.Value = value;
    }

    public virtual bool IsOpen => false; // whether the game may offer videos at all

    public virtual bool IsReady => false;

    public virtual void Bind(IVyrVideoBtn button) { } // tells the button from now on whether there is a video

    public virtual void Show(VideFlag flag, Action<bool> done) { } // true: watched to the end; false also for requests in quick succession

    public virtual void ShowNoVideo() { }

    public virtual void Report(VideoStep step, VideoReport report) { }

    public virtual void Count(VideoBtnData offer) { } // by its purpose and, if set, by the row's own name
}

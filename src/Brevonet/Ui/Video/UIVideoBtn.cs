/*
 * Puts itself between a button and its click through ClickGate. A tap passes the limits first,
 * then Answer runs the click and asks for the video if the button is Active. OnAdded looks up the
 * offer, and OnOffered binds the button to the services, which then set its state.
 */
using Diorama;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Offers a reward for watching a video. Written in layouts as <c>&lt;video id="1003"/&gt;</c> inside the button.</summary>
public class UIVideoBtn : VideoButton
{
    private const float EnableCooldown = 0.5f;

    private static readonly PerSession<double> NextVideo = new(() => 0);

    private readonly TapLimits _limits = new(NextVideo);
    private double _nextEnabling;

    public int VideoId { get; init; } // a row of "VideoBtnConfig"

    protected override void OnAdded()
    {
        if (Node is UiNode button)
            button.ClickGate = Tap;
        Offer(VideoId);
        if (!CanOffer || videoData!.showType == BtnShowType.Condition)
            Hide();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Skips repeated reports when a window toggles quickly: after an enabling at 10.0, one at
        // 10.3 does nothing more, while one at 10.5 counts.
        if (Clock.Now < _nextEnabling)
        {
            CLog.Log("激励视频多次激活，CD未好");
            return;
        }
        _nextEnabling = Clock.Now + EnableCooldown;
        if (CanOffer)
            Appear();
        else
            Hide();
    }

    private protected override void OnOffered()
    {
        // Buttons of type Condition aren't bound, as the window updates them with
        // CheckCanShowVideo.
        if (CanOffer && videoData!.showType != BtnShowType.Condition)
            Services.Bind(this);
    }

    private void Tap(Action click)
    {
        if (videoData is null)
            return;
        // Comes before the limits, so a tap that they refuse still makes a sound.
        PlayClickAudio();
        if (!_limits.Accept())
            return;
        // The click runs even if no video is available, but not for a tap refused above.
        if (Answer(click))
            _limits.BeginVideo();
        else
            Services.ShowNoVideo();
    }
}

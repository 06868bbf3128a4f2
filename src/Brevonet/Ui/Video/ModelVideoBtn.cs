/*
 * Offers a video on a scene node that is tapped through a SolidPointer. OnAdded hooks up the
 * pointer and looks up the offer, OnEnabled reports the button or hides it, and OnStart begins to
 * follow the video status. Taps end in ClickVideoBtn, which other code may also call directly.
 */
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

public class ModelVideoBtn : VideoButton
{
    /// <summary>
    /// Static, so a video started on one button blocks taps on the others of this class for 5
    /// seconds. The 1-second pause between taps is kept per button in _limits.
    /// </summary>
    private static readonly PerSession<double> NextVideo = new(() => 0);

    private readonly TapLimits _limits = new(NextVideo);

    public int VideoId { get; init; } // a row of "VideoBtnConfig"
    public bool UseThisMousDwon { get; set; } = true; // false: only ClickVideoBtn counts as a tap

    public void ClickVideoBtn()
    {
        if (videoData is null)
            return;
        PlayClickAudio();
        if (!_limits.Accept())
            return;
        // Only a tap that leads to a video starts the long pause. After a failed one the player
        // can try again in a second.
        if (Answer())
            _limits.BeginVideo();
        else
            Services.ShowNoVideo();
    }

    protected override void OnAdded()
    {
        (Node.Get<SolidPointer>() ?? Node.Add(new SolidPointer())).Clicked += () =>
        {
            if (!UseThisMousDwon)
                return;
            CLog.Log("点击OnMouseDown");
            ClickVideoBtn();
        };
        Offer(VideoId);
        if (!CanOffer || videoData!.showType == BtnShowType.Condition)
            Hide();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (CanOffer)
            Appear();
        else
            Hide();
    }

    protected override void OnStart()
    {
        // Buttons of type Condition get their state from CheckCanShowVideo instead.
        if (!CanOffer || videoData!.showType == BtnShowType.Condition)
            return;
        FollowStatus();
        SetButtonState(Services.IsReady ? BtnState.Active : BtnState.ActiveNotClick);
    }
}

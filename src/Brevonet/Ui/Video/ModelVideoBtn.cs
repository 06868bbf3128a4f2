using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Offers a video on a 3D object with a collider.</summary>
public class ModelVideoBtn : VideoButton
{
    private static readonly PerSession<double> NextVideo = new(() => 0);

    private readonly TapLimits _limits = new(NextVideo);

    /// <summary>The initial row of "VideoBtnConfig".</summary>
    public int VideoId { get; init; }

    /// <summary>If false, only <see cref="ClickVideoBtn"/> counts as a tap.</summary>
    public bool UseThisMousDwon { get; set; } = true;

    public void ClickVideoBtn()
    {
        if (videoData is null)
            return;
        PlayClickAudio();
        if (!_limits.Accept())
            return;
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
        if (!CanOffer || videoData!.showType == BtnShowType.Condition)
            return;
        FollowStatus();
        SetButtonState(Services.IsReady ? BtnState.Active : BtnState.ActiveNotClick);
    }
}

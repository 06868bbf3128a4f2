using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Lets a button offer something for watching a video. Layouts write <c>&lt;video id="1003"/&gt;</c> inside the button.</summary>
public sealed class UIVideoBtn : Component, IVyrVideoBtn
{
    private const int NoSound = -1;
    private const float ClickCooldown = 1;
    private const float PlayCooldown = 5;
    private const float EnableCooldown = 0.5f;
    private const float ReportDelay = 1;

    /// <summary>Shared by all buttons: one video at a time.</summary>
    private static readonly PerSession<double> NextPlay = new(() => 0);

    private VideoBtnData? _offer;
    private double _nextClick;
    private double _nextEnabling;
    private Routine? _exposure;

    /// <summary>Analytics know of the button, but not of a video for it yet.</summary>
    private bool _isReadyDue;

    /// <summary>The row of the table "VideoBtnConfig" that the button begins with.</summary>
    public int VideoId { get; init; }

    public BtnState ButtonState { get; private set; }

    private static VideoServices Services => VideoServices.Current;

    private event Action<bool>? Clicked;
    private event Action<bool>? Played;

    /// <summary>Offers another video.</summary>
    public void ResetVideoBtnData(int id)
    {
        if (_offer?.id == id)
            CLog.Log($"设置的ID与已有的ID是一样的=[{id}]");
        else
            Offer(id);
    }

    /// <param name="listener">Gets true when a video was watched to its end, so that the reward is due, and false when it wasn't.</param>
    public void AddVideoPlayCallBack(Action<bool> listener) => Played += listener;

    /// <param name="listener">Hears of every tap that counts; true: a video follows.</param>
    public void AddVideoBtnEvent(Action<bool> listener) => Clicked += listener;

    public void RemoveVideoBtnListeners() => Clicked = Played = null;

    /// <summary>Shows a button that is there on this condition only, or hides it.</summary>
    public bool CheckCanShowVideo()
    {
        if (_offer is not { } offer || !Services.IsOpen)
            return false;
        if (offer.showType != BtnShowType.Condition)
            return true;

        ReportCreated(offer);
        Node.Active = Services.IsReady;
        SetButtonState(Node.Active ? BtnState.Active : BtnState.ActiveNotClick);
        return Node.Active;
    }

    /// <summary>Brings back what <see cref="BtnState.Hide"/> has hidden, but not what the window has.</summary>
    public void SetButtonState(BtnState state)
    {
        if (_offer is not { } offer)
            return;

        var wasHidden = ButtonState == BtnState.Hide;
        ButtonState = state;
        if (state == BtnState.Hide)
            Node.Active = false;
        else if (wasHidden && offer.showType != BtnShowType.Condition)
            Node.Active = true;

        if (state == BtnState.Active && _isReadyDue)
            ReportReady(offer);
    }

    protected override void OnAdded()
    {
        if (Node is UiNode button)
            button.Clicked += Tap;
        Offer(VideoId);
    }

    protected override void OnEnabled()
    {
        if (Clock.Now < _nextEnabling)
        {
            CLog.Log("激励视频多次激活，CD未好");
            return;
        }
        _nextEnabling = Clock.Now + EnableCooldown;

        if (_offer is not { } offer || !Services.IsOpen)
        {
            Node.Active = false;
            return;
        }
        Services.Report(Services.IsReady ? VideoStep.Shown : VideoStep.ShownWithoutVideo, offer);
        if (offer.showType != BtnShowType.Condition)
            BeginExposure(offer);
    }

    private void Offer(int id)
    {
        _offer = id == 0 ? null : VideoBtnManager.GetVideoBtnData(id);
        Node.Active = Services.IsOpen && _offer is { showType: not BtnShowType.Condition };
        if (Node.Active)
            Services.Bind(this);
    }

    private void BeginExposure(VideoBtnData offer)
    {
        _exposure?.Stop();
        _isReadyDue = false;
        _exposure = Routine.Run(async stop =>
        {
            await Wait.Seconds(ReportDelay, stop: stop);
            ReportCreated(offer);
            if (Services.IsReady)
                ReportReady(offer);
        }, this);
    }

    private void ReportCreated(VideoBtnData offer)
    {
        Services.Report(VideoStep.Created, offer);
        _isReadyDue = true;
    }

    private void ReportReady(VideoBtnData offer)
    {
        _isReadyDue = false;
        Services.Report(VideoStep.Ready, offer);
    }

    private void Tap()
    {
        if (_offer is not { } offer)
            return;
        if (offer.AudioId != NoSound)
            UIAudioManager.Instance.Play(AudioCompositeType.Parallel, [offer.AudioId]);
        if (Clock.AlwaysNow < NextPlay.Value)
        {
            CLog.Log($"目前正处于视频播放CD中:{NextPlay.Value - Clock.AlwaysNow:0.0}");
            return;
        }
        if (Clock.AlwaysNow < _nextClick)
        {
            CLog.Log($"目前正处于视频点击CD中{_nextClick - Clock.AlwaysNow:0.0}");
            return;
        }

        _nextClick = Clock.AlwaysNow + ClickCooldown;
        Services.Report(VideoStep.Clicked, offer);
        Guard.Raise(Clicked, ButtonState == BtnState.Active);
        if (ButtonState == BtnState.Active)
            Play(offer);
    }

    private void Play(VideoBtnData offer)
    {
        NextPlay.Value = Clock.AlwaysNow + PlayCooldown;
        Services.Report(VideoStep.Played, offer);
        Services.Show(offer.VideFlag, watched =>
        {
            Services.Report(watched ? VideoStep.Watched : VideoStep.Failed, offer);
            if (offer.showType == BtnShowType.MultipleShow && Node.IsActiveInTree)
                BeginExposure(offer);
            // Also when the window has gone meanwhile: what was earned is given.
            Guard.Raise(Played, watched);
        });
    }
}

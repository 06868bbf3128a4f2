using System.Globalization;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Base of all video buttons: handles the offer, visibility, analytics, and the result for the window.</summary>
public abstract class VideoButton : Component, IVyrVideoBtn
{
    private const int NoSound = -1;
    private const float ReportDelay = 1;

    private readonly VideoBtnEvent _tapped = new();
    private readonly VideoBtnEvent _played = new();
    private VideoReport? _ownReport;
    private Routine? _exposure;
    private bool _isHiddenByItself;

    /// <summary>Reports the button each time it appears.</summary>
    public bool AutoCallBtnShow { get; set; } = true;

    /// <summary>The row of the table "VideoBtnConfig".</summary>
    public int videoID { get; private set; }

    public BtnState ButtonState { get; private set; }

    public BtnReportState btnReportState { get; private set; }

    /// <summary>Null if the table has no such row; the button is hidden then.</summary>
    protected VideoBtnData? videoData { get; private set; }

    protected static VideoServices Services => VideoServices.Current;

    private protected bool CanOffer => videoData is not null && Services.IsOpen;

    private VideoReport Report => _ownReport ?? (videoData is { } row ? new(row.ReportLable, row.Video_param1, row.Video_param2) : new(""));

    /// <summary>Switches to another offer.</summary>
    public void ResetVideoBtnData(int id)
    {
        if (videoID == id)
        {
            CLog.Log($"设置的ID与已有的ID是一样的=[{id}]");
            return;
        }
        Offer(id);
        if (!CanOffer)
            Hide();
        else if (videoData!.showType != BtnShowType.Condition)
            ShowAgain();
    }

    /// <summary>Overrides the row's names in analytics.</summary>
    public void SetVideoBtnData(string reportLabel, string param1, string param2) => _ownReport = new VideoReport(reportLabel, param1, param2);

    /// <param name="listener">Receives true if the video was watched to the end and the reward is due.</param>
    public void AddVideoPlayCallBack(Action<bool> listener) => _played.AddListener(listener);

    /// <param name="listener">Called for every accepted tap; true if a video follows.</param>
    public void AddVideoBtnEvent(Action<bool> listener) => _tapped.AddListener(listener);

    public void RemoveVideoBtnListeners()
    {
        _tapped.RemoveAllListeners();
        _played.RemoveAllListeners();
    }

    /// <summary>Shows or hides a conditional button, depending on whether a video is available.</summary>
    public bool CheckCanShowVideo()
    {
        // The table may have been replaced since.
        videoData = Find(videoID);
        if (!CanOffer)
            return false;
        if (videoData!.showType != BtnShowType.Condition)
            return true;

        ReportCreated();
        var isReady = Services.IsReady;
        Node.Active = isReady;
        SetButtonState(isReady ? BtnState.Active : BtnState.ActiveNotClick);
        return isReady;
    }

    /// <summary>Shows a button again that <see cref="BtnState.Hide"/> has hidden, unless its window has hidden it too.</summary>
    public virtual void SetButtonState(BtnState state)
    {
        if (videoData is not { } offer)
            return;

        ButtonState = state;
        if (state == BtnState.Hide)
        {
            Hide();
            return;
        }
        if (offer.showType != BtnShowType.Condition)
            ShowAgain();
        OnNotClickChanged(state == BtnState.ActiveNotClick);
        if (state == BtnState.Active && btnReportState == BtnReportState.Create)
            ReportReady();
    }

    public virtual void VideoBtnShow(bool isShown) =>
        Services.Report(!isShown ? VideoStep.NotShown : Services.IsReady ? VideoStep.Shown : VideoStep.ShownWithoutVideo, Report);

    /// <summary>Called when the availability of videos changes.</summary>
    /// <param name="args">"0": videos are off. "1": none available yet. "2": available.</param>
    public void VideoButtonStatus(object[] args)
    {
        if (args is ["0" or "1" or "2", ..])
            SetButtonState((BtnState)int.Parse((string)args[0], CultureInfo.InvariantCulture));
    }

    /// <summary>Called after a video whose row has no name for analytics.</summary>
    protected virtual void OnNoReportLabel() { }

    /// <param name="isWithoutVideo">The button is visible, but has no video.</param>
    protected virtual void OnNotClickChanged(bool isWithoutVideo) { }

    protected virtual void PlayClickAudio()
    {
        if (videoData is { AudioId: not NoSound } offer)
            UIAudioManager.Instance.Play(offer.AudioId);
    }

    // The window has shown the button, so an earlier automatic hiding no longer counts.
    protected override void OnEnabled() => _isHiddenByItself = false;

    private protected void Offer(int id)
    {
        videoID = id;
        videoData = Find(id);
        OnOffered();
    }

    /// <summary>Called when the button's row has been looked up; it may be missing.</summary>
    private protected virtual void OnOffered() { }

    private protected void Hide()
    {
        if (!Node.Active)
            return;
        Node.Active = false;
        _isHiddenByItself = true;
    }

    /// <summary>Called when the button becomes visible. Reports it and its video a moment later.</summary>
    private protected void Appear()
    {
        if (AutoCallBtnShow)
            VideoBtnShow(true);
        if (videoData!.showType != BtnShowType.Condition)
            BeginExposure();
    }

    /// <summary>Starts listening to changes in the availability of videos.</summary>
    private protected void FollowStatus() => Listening.Start(GlobalEventType.VideoButtonStatus, VideoButtonStatus, Lifetime);

    /// <summary>Handles an accepted tap.</summary>
    /// <param name="click">Runs before the video. It may still change the offer.</param>
    /// <returns>True if a video follows.</returns>
    private protected bool Answer(Action? click = null)
    {
        Services.Report(VideoStep.Clicked, Report);
        _tapped.Invoke(ButtonState == BtnState.Active);
        click?.Invoke();
        if (ButtonState != BtnState.Active || videoData is not { } offer)
            return false;
        Play(offer);
        return true;
    }

    private protected void End(bool isWatched)
    {
        if (videoData is { } offer)
            End(offer, Report, isWatched);
    }

    private static VideoBtnData? Find(int id) => id == 0 ? null : VideoBtnManager.GetVideoBtnData(id);

    private void ShowAgain()
    {
        if (!_isHiddenByItself)
            return;
        _isHiddenByItself = false;
        Node.Active = true;
    }

    private void BeginExposure()
    {
        _exposure?.Stop();
        btnReportState = BtnReportState.None;
        _exposure = Routine.Run(async stop =>
        {
            await Wait.Seconds(ReportDelay, stop: stop);
            ReportCreated();
            if (Services.IsReady)
                ReportReady();
        }, this);
    }

    private void ReportCreated()
    {
        Services.Report(VideoStep.Created, Report);
        btnReportState = BtnReportState.Create;
    }

    private void ReportReady()
    {
        btnReportState = BtnReportState.Ready;
        Services.Report(VideoStep.Ready, Report);
    }

    private void Play(VideoBtnData offer)
    {
        var report = Report;
        Services.Report(VideoStep.Played, report);
        Services.Show(offer.VideFlag, isWatched => End(offer, report, isWatched));
    }

    private void End(VideoBtnData offer, VideoReport report, bool isWatched)
    {
        if (offer.showType == BtnShowType.MultipleShow)
        {
            btnReportState = BtnReportState.None;
            Services.Report(VideoStep.Over, report);
            if (Node.IsActiveInTree)
                BeginExposure();
        }
        Services.Report(isWatched ? VideoStep.Watched : VideoStep.Failed, report);
        if (isWatched)
        {
            Services.Count(offer);
            if (offer.ReportLable.Length == 0)
                OnNoReportLabel();
        }
        // Runs even if the window has closed meanwhile, so that the reward isn't lost.
        _played.Invoke(isWatched);
    }
}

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

    public bool AutoCallBtnShow { get; set; } = true; // reports the button each time it appears
    public int videoID { get; private set; } // a row of "VideoBtnConfig"

    public BtnState ButtonState { get; private set; }

    public BtnReportState btnReportState { get; private set; }

    protected VideoBtnData? videoData { get; private set; } // null: there is no such row, and the button is hidden

    protected static VideoServices Services => VideoServices.Current;

    private protected bool CanOffer => videoData is not null && Services.IsOpen;

    private VideoReport Report => _ownReport ?? (videoData is { } row ? new(row.ReportLable, row.Video_param1, row.Video_param2) : new(""));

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

    public void AddVideoPlayCallBack(Action<bool> listener) => _played.AddListener(listener); // true: the reward is due

    public void AddVideoBtnEvent(Action<bool> listener) => _tapped.AddListener(listener); // true: a video follows

    public void RemoveVideoBtnListeners()
    {
        _tapped.RemoveAllListeners();
        _played.RemoveAllListeners();
    }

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

    public void VideoButtonStatus(object[] args)
    {
        // "0": videos are off. "1": none is available yet. "2": one is available.
        if (args is ["0" or "1" or "2", ..])
            SetButtonState((BtnState)int.Parse((string)args[0], CultureInfo.InvariantCulture));
    }

    protected virtual void OnNoReportLabel() { } // after a video whose row has no name for analytics

    protected virtual void OnNotClickChanged(bool isWithoutVideo) { } // the button is visible all the same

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

    private protected virtual void OnOffered() { } // videoData may be null

    private protected void Hide()
    {
        if (!Node.Active)
            return;
        Node.Active = false;
        _isHiddenByItself = true;
    }

    private protected void Appear()
    {
        if (AutoCallBtnShow)
            VideoBtnShow(true);
        if (videoData!.showType != BtnShowType.Condition)
            BeginExposure();
    }

    private protected void FollowStatus() => Listening.Start(GlobalEventType.VideoButtonStatus, VideoButtonStatus, Lifetime);

    private protected bool Answer(Action? click = null)
    {
        Services.Report(VideoStep.Clicked, Report);
        _tapped.Invoke(ButtonState == BtnState.Active);
        click?.Invoke(); // may still change the offer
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
        if (!_isHiddenByItself) // otherwise the window has hidden it, too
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

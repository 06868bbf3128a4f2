using System.Globalization;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>What all buttons for a video share: the offer, whether they can be seen, what analytics hear, and the answer to their window.</summary>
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

    /// <summary>Null when the table has no such row: the button hides then.</summary>
    protected VideoBtnData? videoData { get; private set; }

    protected static VideoServices Services => VideoServices.Current;

    private protected bool CanOffer => videoData is not null && Services.IsOpen;

    private VideoReport Report => _ownReport ?? (videoData is { } row ? new(row.ReportLable, row.Video_param1, row.Video_param2) : new(""));

    /// <summary>Offers another video.</summary>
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

    /// <summary>What reports say instead of the row's own words.</summary>
    public void SetVideoBtnData(string reportLabel, string param1, string param2) => _ownReport = new VideoReport(reportLabel, param1, param2);

    /// <param name="listener">Gets true when a video was watched to its end, so that the reward is due, and false when it wasn't.</param>
    public void AddVideoPlayCallBack(Action<bool> listener) => _played.AddListener(listener);

    /// <param name="listener">Hears of every tap that counts; true: a video follows.</param>
    public void AddVideoBtnEvent(Action<bool> listener) => _tapped.AddListener(listener);

    public void RemoveVideoBtnListeners()
    {
        _tapped.RemoveAllListeners();
        _played.RemoveAllListeners();
    }

    /// <summary>Shows a button that is there on this condition only, or hides it.</summary>
    public bool CheckCanShowVideo()
    {
        // The game may have handed its table over since.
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

    /// <summary>Brings back what <see cref="BtnState.Hide"/> has hidden, but not what the window has.</summary>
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

    /// <summary>The device tells whether it has a video now.</summary>
    /// <param name="args">"0": none, and none to be offered. "1": none yet. "2": there is one.</param>
    public void VideoButtonStatus(object[] args)
    {
        if (args is ["0" or "1" or "2", ..])
            SetButtonState((BtnState)int.Parse((string)args[0], CultureInfo.InvariantCulture));
    }

    /// <summary>A video was watched whose row has no name for reports.</summary>
    protected virtual void OnNoReportLabel() { }

    /// <param name="isWithoutVideo">The button can be seen, but has no video.</param>
    protected virtual void OnNotClickChanged(bool isWithoutVideo) { }

    protected virtual void PlayClickAudio()
    {
        if (videoData is { AudioId: not NoSound } offer)
            UIAudioManager.Instance.Play(AudioCompositeType.Parallel, offer.AudioId);
    }

    /// <summary>The window has shown it: who hides it next decides anew whether it comes back by itself.</summary>
    protected override void OnEnabled() => _isHiddenByItself = false;

    private protected void Offer(int id)
    {
        videoID = id;
        videoData = Find(id);
        OnOffered();
    }

    /// <summary>The button has got its row, or none.</summary>
    private protected virtual void OnOffered() { }

    private protected void Hide()
    {
        if (!Node.Active)
            return;
        Node.Active = false;
        _isHiddenByItself = true;
    }

    /// <summary>The player sees the button. A moment later analytics hear of it, and of its video.</summary>
    private protected void Appear()
    {
        if (AutoCallBtnShow)
            VideoBtnShow(true);
        if (videoData!.showType != BtnShowType.Condition)
            BeginExposure();
    }

    /// <summary>From now on hears what the device tells of its videos.</summary>
    private protected void FollowStatus() => Listening.Start(GlobalEventType.VideoButtonStatus, VideoButtonStatus, Lifetime);

    /// <summary>A tap that counts.</summary>
    /// <param name="click">What else the tap does, before the video. It may still change the offer.</param>
    /// <returns>Whether a video follows.</returns>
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
        // Also when the window has gone meanwhile: what was earned is given.
        _played.Invoke(isWatched);
    }
}

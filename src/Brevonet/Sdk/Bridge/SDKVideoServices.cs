/*
 * Serves the framework's video offers: it tells whether videos are open and ready, shows them and
 * reports how each offer goes. Showing goes to AdsManager, binding to VyrSDKManager and the
 * figures to ReportManager. Report translates the steps of an offer into two kinds of report, a
 * button state for TrackVideo and named events.
 */
using Brevonet;

namespace VyrSDK;

internal sealed class SDKVideoServices : VideoServices
{
    /// <summary>
    /// These four numbers are sent to TrackVideo as they are, so changing one changes the meaning
    /// of the reported data.
    /// </summary>
    private const int NoButton = 0;
    private const int ButtonCreated = 1;
    private const int ButtonReady = 2;
    private const int ButtonClicked = 3;

    public override bool IsOpen => SDKExtension.IsOpen(SDKOpenFunction.AdsVideo);

    /// <summary>
    /// Asks for a refreshed state, unlike IsOpen, because a video can become ready or be used up at
    /// any moment.
    /// </summary>
    public override bool IsReady => SDKExtension.IsOpen(SDKOpenFunction.VideoIsReady, refresh: true);

    private static ReportManager Reports => ReportManager.Instance;

    public override void Bind(IVyrVideoBtn button) => VyrSDKManager.Instance.BindVideoBtn(button);

    /// <summary>
    /// Passes on just whether the video was watched; the callback's first argument is dropped.
    /// </summary>
    public override void Show(VideFlag flag, Action<bool> done) => AdsManager.Instance.ShowVide(flag, (_, isWatched) => done(isWatched));

    public override void ShowNoVideo() => VyrSDKManager.ShowNoVideo();

    public override void Count(VideoBtnData offer) => Reports.CountVideo(offer.VideFlag, offer.ReportLable);

    public override void Report(VideoStep step, VideoReport report)
    {
        var (name, first, second) = report;
        // A step without a case is ignored. Created, Ready and Over change only the button state,
        // and the other steps send an event by name.
        switch (step)
        {
            case VideoStep.Created:
                Reports.TrackVideo(ButtonCreated);
                break;
            case VideoStep.Ready:
                Reports.TrackVideo(ButtonReady);
                break;
            case VideoStep.Shown:
                Reports.NewReportVideoShow(name, first, second);
                break;
            case VideoStep.ShownWithoutVideo:
                Reports.NewReportVideoNoAds(name);
                break;
            case VideoStep.NotShown:
                Reports.NewReportVideoUnable(name);
                break;
            case VideoStep.Clicked:
                // A click is the one step that reports both ways: Clicked sends state 3 and then
                // the event with its name and details.
                Reports.TrackVideo(ButtonClicked);
                Reports.NewReportVideoClick(name, first, second);
                break;
            case VideoStep.Played:
                Reports.NewReportVideoPlay(name, first, second);
                break;
            case VideoStep.Watched:
                Reports.NewReportVideoSuccess(name, first, second);
                break;
            case VideoStep.Failed:
                Reports.NewReportVideoFail(name, first, second);
                break;
            case VideoStep.Over:
                // Sets the state back to 0 once the offer ends, whatever its outcome.
                Reports.TrackVideo(NoButton);
                break;
        }
    }
}

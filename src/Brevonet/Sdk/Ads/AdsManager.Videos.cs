using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace VyrSDK;

public sealed partial class AdsManager
{
    private const double SecondsBetweenVideos = 4;
    private const float VideoDelay = 0.2f;
    private const float AnswerDelay = 1;
    private const string Watched = "0";
    private const string Ready = "2";

    private Action<string, bool>? _afterVideo;
    private double _nextVideo;

    public bool IsOpenAdsRepory { get; set; } // reports watched videos as flat events as well

    public bool IsCanShowVideo() => AppSetting.IsVersionPackage || IsShowVideoStatic();

    public bool isVideoReady() => AppSetting.IsVersionPackage || (SDKExtension.IsOpen(SDKOpenFunction.DesignMode) && IsVideoReadyStatic());

    /// <param name="CallBack">Receives the flag's number, and true if the reward is due. Requests in quick succession get false.</param>
    public void ShowVide(VideFlag videFlag, Action<string, bool>? CallBack)
    {
        if (Clock.AlwaysNow >= _nextVideo)
            GiveUpLostVideo();
        // This clock continues while a video pauses the game.
        if (Clock.AlwaysNow < _nextVideo || _afterVideo is not null)
        {
            App.Post(() => CallBack?.Invoke(NumberOf(videFlag), false));
            return;
        }
        _nextVideo = Clock.AlwaysNow + SecondsBetweenVideos;
        _afterVideo = CallBack ?? ((_, _) => { });
        Routine.Run(stop => Play(videFlag, stop), this);
    }

    public void afterVideo(string data) => DataParesAfterVide(Util.DataParse(data));

    public void DataParesAfterVide(Payload dicDic)
    {
        GlobalData.IsLookVideo = false;
        var (flag, result) = (dicDic["videoFlag"], dicDic["result"]);
        Log.Info($"Ads:解析视频回调：videoFlag[{flag}] result[{result}] ");
        if (_afterVideo is null)
            return;

        Answer(flag, result == Watched);
        MsgDispatcher.SendMessage(GlobalEventType.AdsPlayCallBack, result == Watched);
        if (result == Watched && IsOpenAdsRepory)
            ReportManager.Instance.ReportVideo(flag);
    }

    public void setVideoButtonStatus(string data) => DataParesSetVideoButtonStatus(Util.DataParse(data));

    public void DataParesSetVideoButtonStatus(Payload dicDic)
    {
        var status = dicDic["status"];
        Log.Info($"Ads:收到插件视频按钮状态：status[{status}]");
        if (!VyrSDKManager.Instance.IsInstance || AppSetting.IsVersionPackage || !SDKExtension.IsOpen(SDKOpenFunction.DesignMode))
            return;
        VyrSDKManager.Instance.ChangeVideoBtnState(status == Ready);
        Log.Info($"发送按钮状态到业务层：status[{status}]");
        MsgDispatcher.SendMessage(GlobalEventType.VideoButtonStatus, status);
    }

    // Gives up on a video that never reported its end, some time after the player has returned to the game.
    private void ChangeFocus(bool hasFocus)
    {
        if (hasFocus && GlobalData.IsLookVideo)
            Routine.Run(async stop =>
            {
                // Real time stops while a video is playing.
                await Wait.Seconds(AnswerDelay, TimeKind.Real, stop);
                GiveUpLostVideo();
            }, this);
    }

    private void GiveUpLostVideo()
    {
        // The game is suspended while a video is really playing.
        if (!GlobalData.IsLookVideo || App.IsSuspended)
            return;
        GlobalData.IsLookVideo = false;
        Answer("", false);
    }

    private static string NumberOf(VideFlag flag) => $"{(int)flag}";

    private async Task Play(VideFlag flag, CancellationToken stop)
    {
        await HoldTaps(stop);
        MsgDispatcher.SendMessage(GlobalEventType.ShowAdsVideo);
        if (AppSetting.IsVersionPackage || GlobalData.JumpVideo)
        {
            if (AppSetting.IsVersionPackage)
                _nextVideo = Clock.AlwaysNow;
            Answer(NumberOf(flag), true);
            return;
        }
        GlobalData.IsLookVideo = true; // before the call, because another platform's SDK may report the end within it
        if (IsVideoReadyStatic() && Guard.Run(() => ShowVideoStatic((int)flag)))
            return;
        GlobalData.IsLookVideo = false;
        Answer(NumberOf(flag), false);
    }

    // Blocks taps until the video covers the screen, so that the player can't buy the same reward with coins meanwhile.
    private static async Task HoldTaps(CancellationToken stop)
    {
        var cover = new UiNode("VideoComes", UiRoot.Of(UiLayer.System)) { Hit = true };
        cover.Stretch();
        try
        {
            await Wait.Seconds(VideoDelay, TimeKind.Real, stop);
        }
        finally
        {
            cover.Destroy();
        }
    }

    // Clears the request before calling back, so that the reward is given only once.
    private void Answer(string flag, bool isWatched)
    {
        var answer = _afterVideo;
        _afterVideo = null;
        Guard.Raise(answer, flag, isWatched);
    }
}

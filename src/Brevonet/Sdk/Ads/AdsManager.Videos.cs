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

    /// <summary>Watched videos are also reported as flat events.</summary>
    public bool IsOpenAdsRepory { get; set; }

    /// <summary>Whether the game offers videos at all.</summary>
    public bool IsCanShowVideo() => AppSetting.IsVersionPackage || IsShowVideoStatic();

    public bool isVideoReady() => AppSetting.IsVersionPackage || (SDKExtension.IsOpen(SDKOpenFunction.DesignMode) && IsVideoReadyStatic());

    /// <summary>Plays a video, after a moment.</summary>
    /// <param name="CallBack">Gets the number of the flag, and whether the reward is due: once for each call. A request right after another gets false.</param>
    public void ShowVide(VideFlag videFlag, Action<string, bool>? CallBack)
    {
        if (Clock.AlwaysNow >= _nextVideo)
            GiveUpLostVideo();
        // The time goes on while a video stops the game.
        if (Clock.AlwaysNow < _nextVideo || _afterVideo is not null)
        {
            App.Post(() => CallBack?.Invoke(NumberOf(videFlag), false));
            return;
        }
        _nextVideo = Clock.AlwaysNow + SecondsBetweenVideos;
        _afterVideo = CallBack ?? ((_, _) => { });
        Routine.Run(stop => Play(videFlag, stop), this);
    }

    /// <summary>The device tells that a video is over.</summary>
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

    /// <summary>The device tells whether it has a video now.</summary>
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

    /// <summary>Back in the game, the player has waited long enough for the end of a video that nobody told.</summary>
    private void ChangeFocus(bool hasFocus)
    {
        if (hasFocus && GlobalData.IsLookVideo)
            Routine.Run(async stop =>
            {
                // This time stands still while a video plays.
                await Wait.Seconds(AnswerDelay, TimeKind.Real, stop);
                GiveUpLostVideo();
            }, this);
    }

    /// <summary>
    /// Gives up a video whose answer never came, or no other could be shown. A video that still plays suspends the game, so it isn't meant here.
    /// </summary>
    private void GiveUpLostVideo()
    {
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
        }
        else if (!IsVideoReadyStatic() || !Guard.Run(() => ShowVideoStatic((int)flag)))
        {
            Answer(NumberOf(flag), false);
        }
        else
        {
            GlobalData.IsLookVideo = true;
        }
    }

    /// <summary>Until the video covers the screen nothing else can be tapped, for instance the same reward for coins.</summary>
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

    /// <summary>Forgets the request before it is answered, so that nothing is paid twice.</summary>
    private void Answer(string flag, bool isWatched)
    {
        var answer = _afterVideo;
        _afterVideo = null;
        Guard.Raise(answer, flag, isWatched);
    }
}

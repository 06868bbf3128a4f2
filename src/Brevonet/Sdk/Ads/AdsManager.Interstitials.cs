using Brevonet;
using Diorama;
using Diorama.Motion;

namespace VyrSDK;

public sealed partial class AdsManager
{
    private const string Plain = "0";
    private const string Timed = "1";
    private const float PauseSeconds = 0.5f;

    private float _firstInterstitial; // seconds that the program must have run before it

    public event Action<bool>? InterstPlayCallBack; // true: the interstitial was opened

    public event Action? InterstCloseCallBack;

    public void SetFirstInterstTimes(float tiems) => _firstInterstitial = tiems;

    public bool CheckCanShowInterst()
    {
        if (IsOpenRemoveAds_Override())
            return false;

        var running = SDKToolManager.Instance.GetDurationTimeStatic();
        if (running < _firstInterstitial)
        {
            CLog.AdsLog($"Ads:App运行时长为[{running}],设置的插屏第一次显示时间为[{_firstInterstitial}] 是否显示插屏[False]");
            return false;
        }
        MsgDispatcher.SendMessage(GlobalEventType.ShowInterst);
        return true;
    }

    public bool IsCanShowInters(string mtype = Plain) => CheckCanShowInterst() && IsInterstitialReadyStatic(GameName, mtype);

    public bool IsCanShowTimerInters() => IsCanShowInters(Timed);

    public void ShowInterst(bool IsPauseGame)
    {
        if (!CheckCanShowInterst())
            return;
        var isShown = IsInterstitialReadyStatic(GameName, Plain);
        ShowInterstitialStatic(GameName);
        PauseFor(isShown && IsPauseGame);
    }

    public void ShowInterstNew(string interName, bool IsPauseGame) => Show(interName, Plain, IsPauseGame);

    public void ShowTimerInterst(string interName, bool IsPauseGame) => Show(interName, Timed, IsPauseGame);

    public void showInterstitialResult(string data)
    {
        CLog.AdsLog($"Ads:收到插屏打开结果回调：{data}");
        Guard.Raise(InterstPlayCallBack, Util.DataParse(data)["result"] == "1");
    }

    public void showInterstitialClose(string data = "")
    {
        CLog.AdsLog("Ads:收到插屏关闭回调");
        Guard.Raise(InterstCloseCallBack);
    }

    private void Show(string name, string kind, bool pause)
    {
        if (!CheckCanShowInterst())
            return;
        ShowInterstitialResult(GameName, name, kind);
        PauseFor(pause && IsInterstitialReadyStatic(GameName, kind));
    }

    private void PauseFor(bool isNeeded)
    {
        if (isNeeded)
            Routine.Run(Wait05, this);
    }

    private static async Task Wait05(CancellationToken stop)
    {
        Log.Info("暂停游戏---开始");
        using (App.Suspend())
            await Wait.Seconds(PauseSeconds, TimeKind.Always, stop);
        Log.Info("激活游戏---开始 ");
    }
}

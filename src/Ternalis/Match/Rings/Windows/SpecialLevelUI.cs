/*
 * Offers the ring level and starts it directly or after a video. The flag given to Open is kept in
 * _fromMainMenu and decides both exits. From the menu, Start loads the ring scene and closing
 * refreshes the menu; above a level, Start only closes the window and closing restarts the level.
 * If the ring level gets locked meanwhile, both buttons turn grey and new clicks are refused.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>The window before the open ring level, with its prize and the remaining time.</summary>
public sealed class SpecialLevelUI : HoldingUI
{
    private const float CloseTime = 2;
    private const float AppearTime = 0.2f;

    private bool _fromMainMenu = true;

    public SpecialLevelUI() => UINode = EUINode.UIPopup;

    // If not from the main menu, it opens above a level, which is paused then.
    public static SpecialLevelUI Open(bool fromMainMenu = true) => Show<SpecialLevelUI>([fromMainMenu]);

    /// <summary>
    /// Wraps the click gate that the button has at this moment, which must not be null, so call it
    /// after that gate has been set. Rings.IsLock is read at each click, so a lock that begins
    /// while the window is open counts too.
    /// </summary>
    internal static void OfferWhileOpen(Button video)
    {
        var watch = video.ClickGate!;
        video.ClickGate = click =>
        {
            if (Rings.IsLock)
                Toast.Instance.Refuse("Ring.Over");
            else
                watch(click);
        };
    }

    public override void OnInitialized()
    {
        _fromMainMenu = args.Length == 0 || GetArg<bool>(0);
        sceneObject.State("Try")!.Page = Rings.IsLost ? "again" : "first";
        Get<Label>("CoinNum").Text = GiftText.Times(Rings.GetRingLevelConfig().coinRange[0]);
        Get<Button>("CloseBtn").AddClick(OnCloseClick);
        Get<Button>("StartBtn").AddClick(OnStartClick);
        Get<UIVideoBtn>("VideoBtn").AddVideoPlayCallBack(OnVideoResult);
        OfferWhileOpen(Get<Button>("VideoBtn"));
        Delay.Call(sceneObject, CloseTime, ShowCloseButton);
        EverySecond(UpdateLeftTime);
        UpdateLeftTime();
        MineReportManager.Instance.RingMsg(RingReportType.UnLock);
        RingScene.ReadAhead();
    }

    private void ShowCloseButton()
    {
        var close = Get("CloseBtn");
        close.Active = true;
        close.Scale(0, AppearTime).From().With(Ease.OutBack);
    }

    private void UpdateLeftTime()
    {
        Get<Label>("TimeText").Text = Rings.LeftTime;
        // Only the look changes here; OnStartClick and the gate from OfferWhileOpen do the
        // refusing.
        if (Rings.IsLock)
            Get<Button>("StartBtn").Look = Get<Button>("VideoBtn").Look = Look.Grey;
    }

    private void OnVideoResult(bool isWatched)
    {
        CLog.Log(isWatched ? "播放完成" : "播放未完成,什么也不发生");
        if (!isWatched)
            return;
        // A watched video clears the loss, while a plain start leaves IsLost as it is.
        Rings.IsLost = false;
        Start();
    }

    private void OnStartClick()
    {
        if (Rings.IsLock)
            Toast.Instance.Refuse("Ring.Over");
        else
            Start();
    }

    private void Start()
    {
        // A video result that arrives when the window is already closing starts nothing.
        if (IsClosing)
            return;
        if (_fromMainMenu)
            GameControl.I.StartGame(GloabalDesc.RingSceneName);
        else
            CloseSelf();
    }

    private void OnCloseClick()
    {
        CloseSelf();
        if (_fromMainMenu)
            HomeMessages.Refresh.Send();
        else
            GameControl.I.RestartGame(checkHp: false);
    }
}

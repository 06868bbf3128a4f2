/*
 * Ends a won ring level in one of two ways, which both leave through OnHomeClick. The home button
 * is activated after HomeTime, while the video button pays once a video has been watched to its
 * end. ClaimReward changes Player and Rings first, because OnHomeClick reads IsWinShowInterest to
 * decide how to return home.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A won ring level. The prize costs a video; the player can also go home without it.</summary>
public sealed class RingStarUI : RingEndUI
{
    private const float HomeTime = 2;
    private const float AppearTime = 0.2f;
    private const int FlyingCoins = 10;

    /// <summary>
    /// Set by the first watched video, so that a repeated callback doesn't give the coins twice.
    /// </summary>
    private bool _isPaid;

    public override void OnInitialized()
    {
        base.OnInitialized();
        Get<UIVideoBtn>("BtnAd").AddVideoPlayCallBack(OnVideoResult);
        Get<Button>("BtnHome").AddClick(OnHomeClick);
        sceneObject.Transition("open")!.Play();
        Delay.Call(sceneObject, HomeTime, ShowHomeButton);
    }

    private void ShowHomeButton()
    {
        var home = Get("BtnHome");
        home.Active = true;
        home.Scale(0, AppearTime).From().With(Ease.OutBack);
    }

    private void OnVideoResult(bool isWatched)
    {
        CLog.Log(isWatched ? "播放完成" : "播放未完成,什么也不发生");
        if (!isWatched || _isPaid || IsClosing)
            return;
        _isPaid = true;
        Get("BtnGroup").Touchable = false;
        ClaimReward();
    }

    private void ClaimReward()
    {
        var prize = Prize;
        // Cleared before OnHomeClick, which therefore passes false to GoBackHomeUI and doesn't
        // raise Level_Win_Home.
        Player.IsWinShowInterest = false;
        Rings.CanChangeLevel = true;
        new Reward(PropType.Coin, prize).Give();
        OnHomeClick();
        GameControl.I.PlayCoinAni(FlyingCoins, prize);
    }

    private void OnHomeClick()
    {
        if (IsClosing)
            return;
        CloseSelf();
        var isActive = Player.IsWinShowInterest;
        GameControl.I.GoBackHomeUI(isActive);
        if (isActive)
            MoudleManager.Instance.CallEvent(NOTFICTION.Level_Win_Home);
    }
}

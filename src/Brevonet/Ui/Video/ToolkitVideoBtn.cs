using Diorama.Ui;
using VyrSDK;

namespace Brevonet;

public sealed class ToolkitVideoBtn : VideoButton
{
    public StateSet? btnStateCtr { get; private set; }

    /// <param name="args">The button's states, or null, and the row of "VideoBtnConfig".</param>
    public void SetData(params object?[] args)
    {
        btnStateCtr = args[0] as StateSet;
        CLog.Log(args[1]);
        Offer((int)args[1]!);
        SetButtonState(Services.IsReady ? BtnState.Active : BtnState.ActiveNotClick);
    }

    public void OnClick()
    {
        CLog.Log(videoID);
        if (videoData is null)
            return;
        if (!Services.IsReady)
            SDKToolManager.Instance.ShowToast(BrevonetLang.Get(BrevonetLangKey.VideoNoReady));
        PlayClickAudio();
        Answer();
    }

    /// <summary>Handles the end of a video that other code has shown for this button.</summary>
    public void VideoCallBack(string flag, bool isWatched) => End(isWatched);

    protected override void OnAdded() => FollowStatus();

    private protected override void OnOffered()
    {
        if (!CanOffer || videoData!.showType == BtnShowType.Condition)
            Hide();
        if (CanOffer)
            Appear();
    }
}

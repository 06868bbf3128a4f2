using Diorama.Ui;
using VyrSDK;

namespace Brevonet;

/// <summary>The offer of a video on a button of a package's window. A tap without a video says so; taps may follow each other at once.</summary>
public sealed class ToolkitVideoBtn : VideoButton
{
    /// <summary>The button's looks, for its window.</summary>
    public StateSet? btnStateCtr { get; private set; }

    /// <param name="args">The states of the button, or null, and the row of "VideoBtnConfig".</param>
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

    protected override void OnAdded() => FollowStatus();

    private protected override void OnOffered()
    {
        if (!CanOffer || videoData!.showType == BtnShowType.Condition)
            Hide();
        if (CanOffer)
            Appear();
    }
}

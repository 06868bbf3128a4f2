/*
 * Runs the rewarded variant of the rating question around a window that the game supplies. Begin
 * sets the threshold and opens that window; the game reports the chosen stars through
 * AppUserManager.DriveEvaluateUserChoise, which leads to OnStarsChosen. A sufficient rating opens
 * the store and sends the reward after a delay.
 */
using Brevonet;
using Diorama;
using Diorama.Motion;
using static VyrSDK.SdkDefine.EvaluateDefine;

namespace VyrSDK;

/// <summary>Rewards ratings. Implemented by games, with their own window.</summary>
public abstract class IDriveEvaluateProcedure
{
    private const float RewardDelay = 5; // seconds

    private bool _isAnswered;

    public EvaluateStyle style { get; private set; } = EvaluateStyle.new3Point4;

    public int minStars { get; private set; } = 4; // for a reward and for opening the store

    public abstract void OpenDirveEvaluateUI();

    public abstract void SendReward();

    public abstract void CloseDirveEvaluateUI();

    internal void Begin(string parameter)
    {
        // A parameter other than these two leaves the current style and minimum as they are.
        if (parameter == EvaluateType3p4)
            (style, minStars) = (EvaluateStyle.new3Point4, 4);
        else if (parameter == EvaluateType3p5)
            (style, minStars) = (EvaluateStyle.new3Point5, 5);
        OpenDirveEvaluateUI();
    }

    internal void OnStarsChosen(int stars)
    {
        // Only the first answer counts for this object, so repeated taps can't start a second
        // reward.
        if (_isAnswered)
            return;
        _isAnswered = true;
        ReportManager.Instance.ReportEvent("jilihaoping", $"{stars}X");
        // With minStars at 5, a choice of 4 closes the window without store or reward.
        if (stars >= minStars)
        {
            AppUserManager.Instance.ShowEvaluate();
            Routine.Run(RewardAfterDelay);
        }
        // Closing and saving don't wait for the reward, which is still counting down its five
        // seconds.
        CloseDirveEvaluateUI();
        GlobalData.SetIsShowEvaluate(1);
        UserDataPrefs.OnSave();
    }

    private async Task RewardAfterDelay(CancellationToken stop)
    {
        await Wait.Seconds(RewardDelay, TimeKind.Real, stop);
        SendReward();
    }
}

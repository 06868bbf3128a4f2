/*
 * Holds the one activity the player is in. Entering another replaces it; ChangeProgress then
 * overwrites both of its numbers, or only logs a message while no activity has been entered.
 */
namespace Brevonet;

public sealed class ActivityManager
{
    public Activity? CurrentActivity { get; private set; }

    /// <summary>
    /// Keeps the passed object itself, so ChangeProgress later writes into the caller's instance.
    /// </summary>
    public void EnterActivity(Activity activity) => CurrentActivity = activity;

    public void EnterActivity(string label1, string label2, string label3, int progress1, int progress2) =>
        EnterActivity(new Activity { label1 = label1, label2 = label2, label3 = label3, progress1 = progress1, progress2 = progress2 });

    public void ChangeProgress(int progress1, int progress2)
    {
        if (CurrentActivity is null)
            CLog.Log("Activity:请先进入某个活动");
        else
            (CurrentActivity.progress1, CurrentActivity.progress2) = (progress1, progress2);
    }
}

/*
 * Asks for a rating from the home screen after long play or enough counted levels.
 */
using VyrSDK;

namespace Ternalis.UI.MineGameMain;

internal sealed class RatingGreeting : HomeGreeting
{
    private const int HasAsked = -1;

    public override int Order => 6; // last, because it would cover gifts and full boxes

    public override bool IsDue => GameControl.I.IsRatingDue;

    public override bool Open()
    {
        var isShown = GameControl.I.CheckTotalGameDuration();
        if (Player.EvaluateContinueLevelCount < ConfigMgr.Instance.settingConfig.EvaluateContinueLevelCount)
            return isShown;
        // While the count is -1, it stays below a threshold of 0 or more and can't make this due.
        Player.EvaluateContinueLevelCount = HasAsked;
        return isShown || AppUserManager.Instance.ShowEvaluate_M(closed: null);
    }
}

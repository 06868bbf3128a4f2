using VyrSDK;

namespace Ternalis.UI.MineGameMain;

/// <summary>Asks for a rating. Comes last, because it would cover gifts and full boxes.</summary>
internal sealed class RatingGreeting : HomeGreeting
{
    private const int HasAsked = -1;

    public override int Order => 6;

    public override bool IsDue => GameControl.I.IsRatingDue;

    public override bool Open()
    {
        var isShown = GameControl.I.CheckTotalGameDuration();
        if (Player.EvaluateContinueLevelCount < ConfigMgr.Instance.settingConfig.EvaluateContinueLevelCount)
            return isShown;
        Player.EvaluateContinueLevelCount = HasAsked;
        return isShown || AppUserManager.Instance.ShowEvaluate_M(closed: null);
    }
}

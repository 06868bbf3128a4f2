using VyrSDK;

namespace Ternalis;

public sealed partial class GameControl
{
    public bool IsRatingDue => HasPlayedLong || Player.EvaluateContinueLevelCount >= Settings.EvaluateContinueLevelCount;

    private static bool HasPlayedLong => !Player.FinishEvaluateGameDuration && Player.TotalGameDuration >= Settings.EvaluateGameDuration * 3600_000L;

    /// <summary>Asks for a rating after hours of play, at most once a day.</summary>
    public bool CheckTotalGameDuration(int unused = 0)
    {
        if (!HasPlayedLong)
            return false;
        Player.FinishEvaluateGameDuration = true;
        return AppUserManager.Instance.ShowEvaluate_M(closed: null);
    }
}

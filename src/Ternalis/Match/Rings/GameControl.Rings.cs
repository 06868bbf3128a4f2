/*
 * Starts and ends ring levels. NewRingRun builds the run from the level's configuration, and
 * WinRings or LoseRings ends it. Both set the game state and Rings.IsLost before they report the
 * result and open their window.
 */
using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis;

// Ring levels are optional. They cost no life, and winning or losing them doesn't change the player's level.
public sealed partial class GameControl
{
    private bool IsRingGame => GameType == GameType.Ring;

    public void WinRings()
    {
        GameState = GameState.GameWin;
        Rings.IsLost = false;
        MineReportManager.Instance.RingMsg(RingReportType.Complete);
        Sounds.Play(AudioParams.AUDIO_WIN);
        Windows.Show<RingStarUI>();
    }

    public void LoseRings()
    {
        GameState = GameState.Fail;
        Rings.IsLost = true;
        MineReportManager.Instance.RingMsg(RingReportType.Fail);
        ViewQueneManager.Instance.Show<SpecialFailUI>();
    }

    private LevelRun NewRingRun()
    {
        var level = Rings.GetRingLevelConfig();
        Rings.SetGameStartTime();
        MineReportManager.Instance.RingMsg(RingReportType.Start);
        // A duration of 0 makes a level without a time limit.
        return new LevelRun(new LevelRules(Settings, level.duration, isTimed: level.duration > 0, Player.freeThunder));
    }
}

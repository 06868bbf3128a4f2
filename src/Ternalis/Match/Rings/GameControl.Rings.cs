using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis;

/// <summary>Ring levels lie beside the way through the others: they cost no life, and neither win nor loss changes the player's level.</summary>
public sealed partial class GameControl
{
    private static RingModel Rings => Models.Get<RingModel>();

    private bool IsRingGame => GameType == GameType.Ring;

    /// <summary>Every toy has its ring.</summary>
    public void WinRings()
    {
        GameState = GameState.GameWin;
        MineReportManager.Instance.RingMsg(RingReportType.Complete);
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_WIN);
        Windows.Show<RingStarUI>();
    }

    /// <summary>No rings are left, or no time.</summary>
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
        return new LevelRun(new LevelRules(Settings, level.duration, isTimed: level.duration > 0, Player.freeThunder));
    }
}

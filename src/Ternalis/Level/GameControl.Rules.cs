using System.Numerics;

namespace Ternalis;

/// <summary>Connects the rules of the current attempt with the game.</summary>
public sealed partial class GameControl
{
    private const int ComboOver = -1;
    private const int BoughtSeconds = 60;

    // Seconds between the landing of the last needed toys and the win.
    private const float SettleTime = 0.5f;

    /// <summary>Length of the level in seconds.</summary>
    public int GameDuration { get => Rules.Clock.Duration; set => Rules.Clock.Duration = value; }

    /// <summary>Seconds left.</summary>
    public int GameProgressTime { get => Rules.Clock.Left; set => Rules.Clock.Left = value; }

    /// <summary>Number of groups still needed, by kind.</summary>
    public Dictionary<string, int> CleanModelDic => Rules.Targets;

    /// <summary>Stars earned with combos in this attempt.</summary>
    public int StarCount { get => Rules.Combo.Stars; set => Rules.Combo.Stars = value; }

    public int FirecrackersCount { get; set; }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    private LevelRules Rules => Run.Rules;

    /// <summary>Lightnings earned since the player last chose his helpers.</summary>
    internal int NewLightnings { get; set; }

    public void AddStarCount(int count) => StarCount += count;

    /// <summary>1 to 3, depending on the time left.</summary>
    public int GetWinStarCount() => Rules.Clock.Stars;

    /// <summary>Counts a cleared group.</summary>
    /// <param name="landing">Seconds until the player sees the group complete.</param>
    public void Clear(string kind, float landing)
    {
        Player.EvaluateContinuePickerNumber++;
        var outcome = Rules.Clear(kind);
        LevelMessages.Cleared.Send([kind]);
        if (outcome != Outcome.Won || GameState is GameState.GameSettle or GameState.GameWin)
            return;
        GameState = GameState.GameSettle;
        // The short first level is won as soon as its last toys have disappeared.
        Delay.Call(Run, landing + (Player.CurLevel == 1 ? MergeAnimation.MergeTime : SettleTime), OnGameSuccess);
    }

    /// <summary>Continues the combo after a cleared group.</summary>
    /// <param name="reset">True ends the combo instead.</param>
    public void OnComboTrigger(bool reset)
    {
        if (!reset)
            Rules.Combo.Add();
        LevelMessages.Combo.Send(reset ? ComboOver : Rules.Combo.ShownCount);
    }

    public void OnComboTimeout()
    {
        Rules.Combo.End();
        OnComboTrigger(true);
    }

    public void SendFlyStarMessage(Vector3 point)
    {
        if (Player.CurLevel != 1)
            LevelMessages.StarFlies.Send(new StarFlight(Rules.Combo.Count, point));
    }

    private void ListenToLevel()
    {
        LevelMessages.TimeBought.Listen(() =>
        {
            OnAddTime();
            Rules.Clock.Add(BoughtSeconds);
        });
        LevelMessages.RunClock.Listen(runs => Rules.Clock.IsRunning = runs);
        LevelMessages.CoverBoard.Listen(() => Rules.Clock.IsCovered = true);
        LevelMessages.UncoverBoard.Listen(() => Rules.Clock.IsCovered = false);
        LevelMessages.Picked.Listen(() => Rules.Combo.TopUp());
        LevelMessages.HoldCombo.Listen(() => Rules.Combo.Freeze());
        LevelMessages.ReleaseCombo.Listen(() => Rules.Combo.Release());
        LevelMessages.LoadLightning.Listen(LoadLightning);
        LevelMessages.UnloadLightning.Listen(() => Rules.Lightning.SetPaid(false));
    }

    private void LoadLightning()
    {
        if (!Rules.Lightning.Add())
            return;
        new Reward(PropType.Thunder, 1).Give();
        NewLightnings++;
    }

    private void PassTime(float seconds)
    {
        if (!Run.IsAlive)
            return;
        var played = Rules.Clock.Played;
        var outcome = Rules.Tick(seconds, isPlaying: GameState == GameState.Gaming);
        // The next attempt starts with the lightning earned in this one.
        Player.freeThunder = Rules.Lightning.IsPaid;
        if (Rules.Clock.Played > played)
            OfferVideo(Rules.Clock.Played);
        if (outcome.HasFlag(Outcome.ComboOver))
        {
            OnComboTimeout();
            LevelMessages.ComboOver.Send();
        }
        // Ring levels handle this themselves, because a ring in the air may still win.
        if (outcome.HasFlag(Outcome.TimeUp) && !IsRingGame)
            OnGameTimeout();
    }

    // Offers a video at regular intervals, set in the table. The first offer comes a second early, because the first second already counts as played.
    private static void OfferVideo(int played)
    {
        if (Player is { IsUseTimeAD: true, TimeADInterval: > 0 } && (played + 1) % Player.TimeADInterval == 0)
            MoudleManager.Instance.CallEvent(NOTFICTION.Level_TimeAD);
    }
}

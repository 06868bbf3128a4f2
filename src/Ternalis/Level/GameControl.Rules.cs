using System.Numerics;

namespace Ternalis;

public sealed partial class GameControl
{
    private const int ComboOver = -1;
    private const int BoughtSeconds = 60;
    private const float SettleTime = 0.5f; // seconds between the landing of the last needed toys and the win

    public int GameDuration { get => Rules.Clock.Duration; set => Rules.Clock.Duration = value; } // seconds
    public int GameProgressTime { get => Rules.Clock.Left; set => Rules.Clock.Left = value; } // seconds left
    public Dictionary<string, int> CleanModelDic => Rules.Targets;
    public int StarCount { get => Rules.Combo.Stars; set => Rules.Combo.Stars = value; } // earned with combos in this attempt
    public int FirecrackersCount { get; set; }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    private LevelRules Rules => Run.Rules;

    internal int NewLightnings { get; set; } // earned since the player last chose his helpers

    public int GetWinStarCount() => Rules.Clock.Stars; // 1 to 3, depending on the time left

    public void Clear(string kind, float landing) // landing: seconds until the player sees the group complete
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

    public void OnComboTrigger(bool reset) // a cleared group continues the combo, a reset ends it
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
        if (!Player.IsPaused)
            Run.Age += seconds;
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

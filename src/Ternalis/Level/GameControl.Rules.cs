using System.Numerics;

namespace Ternalis;

/// <summary>Tells the rules of the present attempt what happens, and does what follows.</summary>
public sealed partial class GameControl
{
    private const int ComboOver = -1;
    private const int BoughtSeconds = 60;

    /// <summary>From the landing of the last wanted objects to the win.</summary>
    private const float SettleTime = 0.5f;

    /// <summary>Seconds that the level lasts.</summary>
    public int GameDuration { get => Rules.Clock.Duration; set => Rules.Clock.Duration = value; }

    /// <summary>Seconds left.</summary>
    public int GameProgressTime { get => Rules.Clock.Left; set => Rules.Clock.Left = value; }

    /// <summary>Groups of each kind that are still to be cleared.</summary>
    public Dictionary<string, int> CleanModelDic => Rules.Targets;

    /// <summary>Stars earned by combos in this attempt.</summary>
    public int StarCount { get => Rules.Combo.Stars; set => Rules.Combo.Stars = value; }

    /// <summary>Things of the festival picked up in this attempt.</summary>
    public int FirecrackersCount { get; set; }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    private LevelRules Rules => Run.Rules;

    /// <summary>Lightnings that the player has earned since he last chose his helpers.</summary>
    internal int NewLightnings { get; set; }

    public void AddStarCount(int count) => StarCount += count;

    /// <summary>1 to 3, by the time that is left.</summary>
    public int GetWinStarCount() => Rules.Clock.Stars;

    /// <summary>A group of a kind has left the row.</summary>
    /// <param name="landing">Seconds until the player sees it together.</param>
    public void Clear(string kind, float landing)
    {
        Player.EvaluateContinuePickerNumber++;
        var outcome = Rules.Clear(kind);
        LevelMessages.Cleared.Send([kind]);
        if (outcome != Outcome.Won || GameState is GameState.GameSettle or GameState.GameWin)
            return;
        GameState = GameState.GameSettle;
        Delay.Call(Run, Player.CurLevel == 1 ? landing : landing + SettleTime, OnGameSuccess);
    }

    /// <summary>Something was cleared.</summary>
    /// <param name="reset">The chain of combos is over instead.</param>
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
        // The next attempt begins with the lightning of this one.
        Player.freeThunder = Rules.Lightning.IsPaid;
        if (Rules.Clock.Played > played)
            OfferVideo(Rules.Clock.Played);
        if (outcome.HasFlag(Outcome.ComboOver))
        {
            OnComboTimeout();
            LevelMessages.ComboOver.Send();
        }
        // Ring levels end by themselves, because a ring in the air may still win.
        if (outcome.HasFlag(Outcome.TimeUp) && !IsRingGame)
            OnGameTimeout();
    }

    /// <summary>
    /// Offers a video every few seconds of play, as the table says. The first offer comes a second early, since the level's first second counts as
    /// played from its beginning.
    /// </summary>
    private static void OfferVideo(int played)
    {
        if (Player is { IsUseTimeAD: true, TimeADInterval: > 0 } && (played + 1) % Player.TimeADInterval == 0)
            MoudleManager.Instance.CallEvent(NOTFICTION.Level_TimeAD);
    }
}

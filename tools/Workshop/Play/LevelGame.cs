using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play;

/// <summary>The real game without a window, played by a hand from the start of a level to its end.</summary>
internal static class LevelGame
{
    /// <summary>Longer frames play faster; the physics keep their own steps.</summary>
    private const double Frame = 0.05;

    /// <summary>What the last objects take to come to rest.</summary>
    private const double FallTime = 2;

    private const double Patience = 30;

    public static Outcome Play(Hand hand, string name, int level, int seed)
    {
        var errors = new List<string>();
        var folder = Directory.CreateTempSubdirectory("play-");
        try
        {
            using var session = App.Start(new AppOptions { Name = "play", Host = HostKind.Headless, DataFolder = folder.FullName, Seed = (ulong)seed }, MineGameMain.Boot);
            Log.Written += entry =>
            {
                if (entry.Kind is LogKind.Error or LogKind.Exception)
                    errors.Add(entry.Trace ?? entry.Text);
            };
            var outcome = GoTo(level) ? Play(hand, name, seed) : new Outcome(name, seed, Ending.Fault, 0, 0, 0);
            errors.Distinct().ToList().ForEach(Console.Error.WriteLine);
            return errors.Count > 0 ? outcome with { Ending = Ending.Fault } : outcome;
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>Leads a new game to the home screen, where a level waits to be started.</summary>
    public static bool GoHome(int level)
    {
        if (!Reach(nameof(GamePlayState)))
            return false;
        var player = Models.Get<GameModel>();
        player.CurLevel = level;
        // Somebody who has come so far needs no explanations.
        player.NoticeTipBool = player.BackTipBool = player.FanTipBool = player.ThunderTipBool = player.MagnetTipBool = player.ClockTipBool = true;
        GameControl.I.GoBackHomeUI(false);
        return Reach(nameof(GamePrepareState));
    }

    /// <summary>Starts a level in a new game.</summary>
    public static bool GoTo(int level)
    {
        if (level == 1)
            return Reach(nameof(GamePlayState));
        if (!GoHome(level))
            return false;
        GameControl.I.StartGame();
        return Reach(nameof(GamePlayState));
    }

    private static bool Reach(string state) => App.AdvanceUntil(() => MineGameMain.EnterGame && GameControl.I.GetGameState() == state, Patience, Frame);

    private static Outcome Play(Hand hand, string name, int seed)
    {
        var (picks, props) = (0, 0);
        var row = Models.Get<SlotItemModel>();
        var isTimed = Models.Get<GameModel>().CurLeveCfg.duration > 0;
        var limit = isTimed ? GameControl.I.GameDuration : 0;
        var start = Clock.Now;
        App.Advance(FallTime, Frame);
        while (true)
        {
            var left = (int)(limit - (Clock.Now - start));
            if (GameControl.I.GameState is GameState.GameSettle or GameState.GameWin)
                return new Outcome(name, seed, Ending.Won, left, picks, props);
            if (row.fail)
                return new Outcome(name, seed, Ending.FullRow, left, picks, props);
            if (isTimed && left <= 0 || GameControl.I.GameState == GameState.GameTimeout)
                return new Outcome(name, seed, Ending.TimeOut, 0, picks, props);

            var move = hand.Choose(Eyes.See());
            App.Advance(move.Seconds, Frame);
            // The level may have ended meanwhile, and windows lie over it.
            if (GameControl.I.GameState != GameState.Gaming)
                continue;
            if (move.Tap is { } sight)
            {
                Pilot.Tap(sight.Point);
                App.Advance(3 * Frame, Frame);
                picks++;
            }
            else if (move.Prop != PropType.None)
            {
                Use(move.Prop);
                props++;
            }
        }
    }

    private static void Use(PropType prop)
    {
        switch (prop)
        {
            case PropType.NOTICE: MsgDispatcher.SendMessage(GameEvent.Try_Use_Notice); break;
            case PropType.BACK: MsgDispatcher.SendMessage(GameEvent.Try_Use_Back, 1); break;
            case PropType.Fan: MsgDispatcher.SendMessage(GameEvent.Try_Use_Fan); break;
        }
        App.Advance(prop == PropType.NOTICE ? 0.5 : 2.5, Frame);
    }
}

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

    /// <summary>By then a heap lies still again after a tap. While somebody thinks for longer, only the clock goes on.</summary>
    private const double RestTime = 0.45;

    /// <summary>The same after a fan.</summary>
    private const double FlightTime = 2.5;

    private const double Patience = 30;

    /// <summary>Nobody plays a level without a clock for longer.</summary>
    private const int MostSeconds = 900;

    private static readonly string FanCube = $"{(int)PropType.Fan}";

    /// <summary>A Wednesday: coins lie in the heap.</summary>
    private static readonly DateTimeOffset Day = new(2027, 6, 2, 12, 0, 0, TimeSpan.Zero);

    /// <param name="createHand">Runs when the game has begun, for hands share its chance.</param>
    public static Outcome Play(Game game, Func<Hand> createHand)
    {
        var errors = new List<string>();
        var folder = Directory.CreateTempSubdirectory("play-");
        try
        {
            var options = new AppOptions { Name = "play", Host = HostKind.Headless, DataFolder = folder.FullName, Seed = (ulong)game.Seed, WallStart = Day };
            using var session = App.Start(options, MineGameMain.Boot);
            Log.Written += entry =>
            {
                if (entry.Kind is LogKind.Error or LogKind.Exception)
                    errors.Add(entry.Trace ?? entry.Text);
            };
            var outcome = GoTo(game.Level) ? Play(game, createHand(), Models.Get<GameModel>().CurLeveCfg.duration > 0) : new Outcome(game, Ending.Fault);
            errors.Distinct().ToList().ForEach(Console.Error.WriteLine);
            return errors.Count > 0 ? outcome with { Ending = Ending.Fault } : outcome;
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>Leads the game, wherever it is, to the home screen, where a level waits to be started.</summary>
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

    /// <summary>Starts a level, from wherever the game is.</summary>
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

    private static Outcome Play(Game game, Hand hand, bool isTimed)
    {
        var (picks, props, thought) = (0, 0, 0.0);
        var row = Models.Get<SlotItemModel>();
        var eyes = new Eyes();
        var start = Clock.Now;
        App.Advance(FallTime, Frame);
        while (true)
        {
            var seconds = (int)(Clock.Now - start + thought);
            var left = isTimed ? GameControl.I.GameProgressTime - (int)thought : MostSeconds - seconds;
            Ending? ending =
                GameControl.I.GameState is GameState.GameSettle or GameState.GameWin ? Ending.Won
                : row.fail ? Ending.FullRow
                : left <= 0 ? Ending.TimeOut
                : null;
            if (ending is { } end)
                return new Outcome(game, end, seconds, Math.Max(0, left), picks, props);

            var move = hand.Choose(eyes.See());
            thought += Math.Max(0, move.Seconds - RestTime);
            if (move.Tap is { } sight)
            {
                Pilot.Tap(sight.Point);
                picks++;
            }
            else if (move.Prop != PropType.None)
            {
                Use(move.Prop);
                props++;
            }
            App.Advance(move.Tap?.Kind == FanCube || move.Prop == PropType.Fan ? FlightTime : RestTime, Frame);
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
    }
}

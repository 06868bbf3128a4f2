using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Scenes;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play;

/// <summary>Plays levels of the real game without a window, using a <see cref="Hand"/>.</summary>
internal static class LevelGame
{
    // Long frames save time; the physics step stays the same.
    private const double Frame = 0.05;

    // Time until the last objects have come to rest.
    private const double FallTime = 2;

    // Seconds until the next tap on an object that was already noticed.
    private const double TapTime = 0.1;

    // After this time a heap is nearly still again. If the hand thinks longer, only the clock advances, unless toys fall or clouds come.
    public const double RestTime = 0.35;

    // The same after a fan.
    private const double FlightTime = 2.5;

    // Slightly more than the distance between touching objects.
    private const float Surroundings = 6;

    // In units per second. Faster objects are still falling.
    private const float RestSpeed = 0.5f;

    private const double Patience = 30;

    // How often a minute is added.
    private const int Overtime = 10;

    private static readonly string FanCube = $"{(int)PropType.Fan}";

    // A Wednesday, when there are coins in the heap.
    private static readonly DateTimeOffset Day = new(2027, 6, 2, 12, 0, 0, TimeSpan.Zero);

    // The hand is created after the start, since it uses the game's random generator.
    public static Outcome Play(Game game, Func<Hand> createHand)
    {
        var errors = new List<string>();
        var options = new AppOptions { Name = "play", Host = HostKind.Headless, Seed = (ulong)game.Seed, WallStart = Day };
        using var session = App.Start(options, MineGameMain.Boot);
        Log.Written += entry =>
        {
            if (entry.Kind is LogKind.Error or LogKind.Exception)
                errors.Add(entry.Trace ?? entry.Text);
        };
        var outcome = GoTo(game.Level) ? Play(game, createHand()) : new Outcome(game, Ending.Fault);
        errors.Distinct().ToList().ForEach(Console.Error.WriteLine);
        return errors.Count > 0 ? outcome with { Ending = Ending.Fault } : outcome;
    }

    public static bool GoHome(int level) // from anywhere in the game, with this level as the next one
    {
        if (!Reach(nameof(GamePlayState)))
            return false;
        Player.CurLevel = level;
        // Experienced players get no explanations.
        Player.NoticeTipBool = Player.BackTipBool = Player.FanTipBool = Player.ThunderTipBool = Player.MagnetTipBool = Player.ClockTipBool = Player.FallTipBool = Player.ShelterTipBool = true;
        GameControl.I.GoBackHomeUI(false);
        return Reach(nameof(GamePrepareState));
    }

    public static bool GoTo(int level) // from anywhere in the game
    {
        if (level == 1)
            return Reach(nameof(GamePlayState));
        if (!GoHome(level))
            return false;
        GameControl.I.StartGame();
        return Reach(nameof(GamePlayState));
    }

    private static bool Reach(string state) => App.AdvanceUntil(() => MineGameMain.EnterGame && GameControl.I.GetGameState() == state, Patience, Frame);

    // Continues after the time is up, to find out how much was missing.
    private static Outcome Play(Game game, Hand hand)
    {
        App.Advance(FallTime, Frame);
        var limit = GameControl.I.GameDuration + AddOvertime();
        var isTimed = Player.CurLeveCfg.duration > 0;
        var (taps, seconds, thought) = (0, 0, 0.0);
        var changesByItself = Player.CurLeveCfg is { FallLevel: not 0 } or { ShelterLevel: not 0 };
        var eyes = new Eyes();
        var start = Clock.Now - FallTime;
        while (true)
        {
            // Cubes add time, which doesn't help if the time was already up.
            seconds = Math.Max(seconds, (int)thought + (isTimed ? limit - GameControl.I.GameProgressTime : (int)(Clock.Now - start)));
            Ending? ending =
                GameControl.I.GameState is GameState.GameSettle or GameState.GameWin ? Ending.Won
                : Slots.fail ? Ending.FullRow
                : seconds >= limit ? Ending.TimeOut
                : null;
            if (ending is { } end)
                return new Outcome(game, end, seconds, GameControl.I.GameDuration - seconds, taps);

            var move = hand.Choose(eyes.See());
            var begin = Clock.Now;
            if (changesByItself)
            {
                HoldHeap([]);
                App.Advance(Math.Max(0, move.Seconds - move.Taps.Count * TapTime - RestTime), Frame);
            }
            HoldHeap(move.Taps);
            foreach (var tap in move.Taps)
            {
                Pilot.Tap(tap.Point);
                App.Advance(TapTime, Frame);
                taps++;
                // If the tap hits another object, the player notices and looks again.
                if (tap.Item.State == ItemState.Normal)
                    break;
            }
            App.Advance(move.Taps.Any(tap => tap.Kind == FanCube) ? FlightTime : RestTime, Frame);
            thought += Math.Max(0, move.Seconds - (Clock.Now - begin));
        }
    }

    // Freezes everything except the objects around the tap. This makes games several times faster.
    private static void HoldHeap(IReadOnlyList<Sight> taps)
    {
        var stirsAll = taps.Any(tap => !tap.Item.IsOrdinary);
        foreach (var item in Stage.Find("container")!.All<Item>().Where(item => item.State == ItemState.Normal))
            if (stirsAll || taps.Any(tap => Vector3.Distance(tap.Item.Node.Position, item.Node.Position) < Surroundings))
                item.Body.Kind = SolidKind.Free;
            else if (item.Body.Velocity.Length() < RestSpeed)
                item.Body.Kind = SolidKind.Held;
    }

    private static int AddOvertime()
    {
        var before = GameControl.I.GameProgressTime;
        for (var i = 0; i < Overtime; i++)
            LevelMessages.TimeBought.Send();
        return GameControl.I.GameProgressTime - before;
    }
}

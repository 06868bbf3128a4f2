/*
 * Keeps accounts of a level's objects and compares them with what is really there. Messages add up
 * what was cleared and what lightning may have removed, and Check, called again and again, resets
 * these sums when a new run begins. FindMistake then compares the level's plan with the board, the
 * row and the sums. CheckFlights separately follows how long each object has been unable to come
 * to rest. Mistakes go to the Watch, with a time that allows for animations.
 */
using Diorama;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>Checks the number of objects in a level: each one from the level's table must be on the board, in the row, or cleared.</summary>
internal sealed class BoardBooks
{
    // Longer than any animation of an object.
    private const double LongestFlight = 4;

    // An object may fall several times until it stays on the board.
    private const double LongestReturn = 9;

    private readonly Watch _watch;
    private readonly Dictionary<string, int> _cleared = [];
    /// <summary>
    /// When each object that is now busy became so, by the game's clock.
    /// </summary>
    private readonly Dictionary<Item, double> _busySince = [];
    private LevelRun? _run;
    /// <summary>
    /// The most objects that lightning can have removed in this run. Its messages don't say which
    /// kinds were hit.
    /// </summary>
    private int _struck;

    public BoardBooks(Watch watch)
    {
        _watch = watch;
        LevelMessages.Cleared.Listen(kinds =>
        {
            foreach (var kind in kinds)
                _cleared[kind] = _cleared.GetValueOrDefault(kind) + LevelRules.GroupSize;
        });
        // Lightning is used in two ways, free or from the player's stock, and each has its own
        // message. Both must be counted, or objects would seem lost.
        PropMessages.UsedFree.Listen(prop =>
        {
            if (prop == PropType.Thunder)
                _struck += LevelRules.GroupSize * Player.StrengthOf(PropType.Thunder);
        });
        PropMessages.Changed.Listen(change =>
        {
            if (!change.Added && change.Id == (int)PropType.Thunder)
                _struck += LevelRules.GroupSize * Player.StrengthOf(PropType.Thunder);
        });
    }

    // The numbers of objects that are still wanted.
    private static IEnumerable<int> Wanted => Player.CurLevel == 1 ? [] : GameControl.I.CleanModelDic.Values.Where(groups => groups > 0).Select(groups => groups * LevelRules.GroupSize);

    public void Check()
    {
        // The sums belong to one run. Kept for the next, they would make its full board look
        // doubled.
        if (GameControl.I.Run != _run)
        {
            _run = GameControl.I.Run;
            _cleared.Clear();
            _struck = 0;
        }
        // The accounts hold only while a level is alive, not yet won and completely loaded. At
        // other times the expectations below count as met.
        var isThere = _run.IsAlive && GameControl.I.GameState != GameState.GameWin && ThribleAssetLoad.Instance is { IsComplete: true };
        var wrong = isThere ? FindMistake() : null;
        _watch.Expect("No object is lost or doubled, and the level can be won.", wrong is null, LongestFlight, () => wrong!);
        // A level that goes on with nothing wanted should have been won. The first level is left
        // out, because Wanted is always empty there.
        _watch.Expect("Who has cleared all that is wanted has won.", !isThere || Player.CurLevel == 1 || Wanted.Any(), LongestFlight, () => $"{GameControl.I.GameState}");
        _watch.Expect("The plates show what is wanted.", !isThere || Screen.PlatesShow(Wanted), LongestFlight, () => string.Join(' ', Wanted));
        _watch.Expect("Every toy on the board has its size.", !isThere || Screen.Board.All(HasSize), LongestFlight, () => Screen.Board.First(item => !HasSize(item)).myName);
        if (isThere)
            CheckFlights();
        else
            _busySince.Clear();
    }

    // Objects grow slightly when pressed.
    private static bool HasSize(Item item) =>
        item.State != ItemState.Normal || MathF.Abs(item.Node.LocalScale.X / (item.Node.Get<ResourceBeanMono>()!.InitScale.X * GameModel.MultiScale) - 1) < 0.05f;

    private void CheckFlights()
    {
        var busy = Screen.Board.Where(IsBusy).ToHashSet();
        // An object that has come to rest loses its entry, so a later fall is timed from its own
        // start. ToArray makes a copy, since the dictionary changes in the loop.
        foreach (var item in _busySince.Keys.Where(item => !busy.Contains(item)).ToArray())
            _busySince.Remove(item);
        foreach (var item in busy)
        {
            // TryAdd keeps the earlier time if the object was already busy, so the wait adds up
            // over several checks.
            _busySince.TryAdd(item, Clock.Now);
            _watch.Expect("Every object comes to rest on the board.", Clock.Now - _busySince[item] < LongestReturn, 0,
                () => $"{item.myName} is {item.State} at {item.Node.Position}, {item.Body.Kind}, speed {item.Body.Velocity}.");
        }
    }

    // Whether the object can't be picked yet or has left the board.
    private static bool IsBusy(Item item)
    {
        var (place, area) = (item.Node.Position, BoardArea.Within(Player.GameWall));
        return item.State != ItemState.Normal || place.X < area.Left || place.X > area.Right || place.Z < area.Near || place.Z > area.Far || place.Y < 0;
    }

    /// <summary>
    /// Returns the first mistake as text, or null if the accounts agree.
    /// </summary>
    private string? FindMistake()
    {
        // A lookup gives an empty group for an unknown kind, so a kind that is completely gone
        // counts as 0.
        var there = Screen.Board.Concat(Slots.Row.Items).ToLookup(item => item.myName);
        var missing = 0;
        foreach (var (kind, planned) in Plan())
        {
            var count = there[kind].Count();
            // With groups of three, 12 planned, 3 cleared and 6 there leave 3 lacking. That is one
            // whole group, which lightning may have taken if the kind is no target. A lack of 2,
            // or a negative one, is a mistake at once.
            var lacking = planned - _cleared.GetValueOrDefault(kind) - count;
            var wanted = GameControl.I.CleanModelDic.GetValueOrDefault(kind);
            // The first level has no targets: everything must be cleared.
            if (wanted * LevelRules.GroupSize > count && Player.CurLevel > 1)
                return $"{wanted} times three of {kind} are wanted, and {count} are there.";
            // Lightning removes only objects that are not wanted.
            if (lacking < 0 || lacking % LevelRules.GroupSize != 0 || lacking > 0 && GameControl.I.CleanModelDic.ContainsKey(kind))
                return $"Of {planned} {kind} {count} are there and {_cleared.GetValueOrDefault(kind)} were cleared.";
            missing += lacking;
        }
        // Only the sum over all kinds can be compared with lightning. Fewer missing than struck is
        // fine, since a strike may find too few objects.
        return missing > _struck ? $"{missing} objects are missing; lightning has struck {_struck}." : FindStray(there);
    }

    /// <summary>
    /// Finds what the numbers can't show: objects that are dead or recycled but still listed, and a
    /// row that is too full.
    /// </summary>
    private static string? FindStray(ILookup<string, Item> there)
    {
        if (there.SelectMany(kind => kind).FirstOrDefault(item => !item.IsAlive || item.State == ItemState.Recycle) is { } dead)
            return $"{dead.myName} is gone, and still counts.";
        return Slots.FreePlaces < 0 ? "The row holds more than it has places." : null;
    }

    /// <summary>
    /// A kind may stand in several rows of the table, so its groups are added up.
    /// </summary>
    private static IEnumerable<(string Kind, int Count)> Plan() => GameControl.I.CurIndentLvConfig.Toys
        .GroupBy(toy => toy.Name, toy => toy.Groups * LevelRules.GroupSize)
        .Select(kind => (kind.Key, kind.Sum()));
}

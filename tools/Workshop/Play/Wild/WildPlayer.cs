/*
 * Drives random play of the game, one Step for each call of Next. A queue of planned steps goes
 * first, then the two timers for rests and moods, and only then a fresh random choice weighted by
 * the current mood. The choice leads to an outside event, a button or key, a move in the level, or
 * a wait. Moves that need several steps return the first one and queue the others, so a caller has
 * to carry out the steps in the order it gets them. The player looks at the live screen and the
 * row of slots when it chooses, not when a queued step is carried out.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>Chooses the next step at random, so that levels are won as well as lost. Equal seeds give equal steps.</summary>
internal sealed class WildPlayer(ulong seed)
{
    private const int LastLevel = 110;
    private const int LastNewcomer = 12;
    private const int LastRingLevel = 6;
    private const double SecondsOfMood = 150;
    private const double SecondsBetweenRests = 600;

    // Frame lengths of fast and slow computers.
    private static readonly float[] Frames = [1 / 60f, 1 / 60f, 1 / 30f, 1 / 12f];

    // Helpers that can be free for a time.
    private static readonly PropType[] FreeHelpers = [PropType.MAGNET, PropType.CLOCK, PropType.NOTICE, PropType.BACK, PropType.Fan, PropType.Thunder];

    // Keys that reach every button.
    private static readonly Key[] Keys = [Key.Tab, Key.Tab, Key.Up, Key.Down, Key.Left, Key.Right, Key.Enter, Key.Enter, Key.Enter, Key.Escape];

    /// <summary>
    /// All choices draw from this one generator, so an added, removed or reordered draw changes
    /// every later step of a seed.
    /// </summary>
    private readonly Rng _random = new(seed);
    private readonly Queue<Step> _plan = [];
    /// <summary>
    /// Counts how often each button name was chosen, over the whole life of this player.
    /// </summary>
    private readonly Dictionary<string, int> _touches = [];
    private Mood _mood = Mood.All[0];
    /// <summary>
    /// Starts at zero, so the first call that gets past the rest check picks a random mood, and
    /// Mood.All[0] is only a start value.
    /// </summary>
    private double _moodEnds;
    private double _restAt = SecondsBetweenRests;

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    private static ELangType[] Languages => [.. Enum.GetValues<ELangType>().Where(language => GlobalData.localELangLibrary.Has(language))];

    public Step Next(double played)
    {
        // Planned steps come before both timers, since a rest or a new mood between a press and
        // its release would break the sequence.
        if (_plan.TryDequeue(out var planned))
            return planned;
        if (played >= _restAt)
        {
            // Counts from now and not from the time it was due, so a late rest moves the following
            // ones too.
            _restAt = played + SecondsBetweenRests;
            return Step.Of("rest");
        }
        if (played >= _moodEnds)
        {
            // When a rest is due as well, the rest goes first and the mood changes in a later
            // call, because _moodEnds is still in the past.
            _moodEnds = played + SecondsOfMood;
            _mood = _random.Pick(Mood.All);
            // The new frame length waits in the queue and follows the returned "return" step.
            _plan.Enqueue(Step.Of("frame", _random.Pick(Frames)));
            return Step.Of("return", _random.Next(1, 1000));
        }
        // The mood's numbers are shares of 100. With Happen 10, Touch 20 and Play 50, a turn of 0
        // to 9 is an event, 10 to 29 a touch, 30 to 79 a move, and the rest waits. Without a level
        // to play, the share of Play goes to touches too.
        var turn = _random.Next(0, 100);
        if (turn < _mood.Happen)
            return Happen();
        turn -= _mood.Happen;
        if (turn < _mood.Touch || turn < _mood.Touch + _mood.Play && !Screen.CanPlay)
            return TouchSomething();
        return turn < _mood.Touch + _mood.Play ? Play() : Step.Of("wait", _random.Next(0f, _mood.Wait));
    }

    /// <summary>
    /// The plan is empty here, since Next empties it first; what is queued below therefore follows
    /// directly.
    /// </summary>
    private Step Play()
    {
        if (Screen.Rings is { } thrower)
            return Toss(thrower.Rules);
        var kinds = Screen.Pickable().CountBy(seen => seen.Item.myName).ToList();
        if (kinds.Count == 0)
            return Step.Of("wait", 0.5f);
        var row = Slots.Row;
        // Kinds that can be completed now: the objects in reach plus those already in the row make
        // a full group.
        var threes = kinds.FindAll(kind => kind.Value + row.OfKind(kind.Key).Count >= LevelRules.GroupSize);
        var wanted = threes.FindAll(kind => GameControl.I.CleanModelDic.GetValueOrDefault(kind.Key) > 0);
        // A careful turn finishes a group, preferably of a kind that CleanModelDic still counts,
        // and touches the notice button if no group can be completed. A careless turn may pick any
        // kind and fill the row, which is how levels get lost.
        if (_random.Next(0, 100) < _mood.Care)
            return threes.Count > 0 ? Finish(_random.Pick(wanted.Count > 0 ? wanted : threes).Key) : Step.Of("touch", "GamePlayUI/BtnNotice", 1f);
        return _random.Next(0, 10) switch
        {
            < 7 => Step.Of("pick", _random.Pick(kinds).Key, _random.Next(0f, 0.2f)),
            < 8 => Hold(),
            < 9 => Step.Of("tap", Share(), Share(), _random.Next(0f, 0.3f)),
            _ => Step.Of("slide", Share(), Share(), Share(), Share(), _random.Next(0f, 0.3f)),
        };
    }

    // Throws at a toy, or anywhere.
    private Step Toss(RingRules rules)
    {
        var toys = rules.Places.Where(static place => !place.IsRinged).ToList();
        var place = toys.Count > 0 && _random.Next(0, 100) < _mood.Care ? _random.Pick(toys).Spot : new Vector3(_random.Next(-12f, 12f), 0, _random.Next(-12f, 16f));
        return Step.Of("toss", place.X, place.Z, _random.Next(0f, 1.5f));
    }

    // Holds an object while something else happens.
    private Step Hold()
    {
        // Needs at least one object to pick, which Play has checked before.
        var place = _random.Pick(Screen.Pickable()).Place;
        // Happen only chooses a step here; it takes effect between the press and the release.
        _plan.Enqueue(_random.Next(0, 3) == 0 ? Step.Of("late", 0) : Happen());
        _plan.Enqueue(Step.Of("release", _random.Next(0f, 0.3f)));
        return Step.Of("press", place.X / View.Width, place.Y / View.Height, _random.Next(0f, 0.3f));
    }

    /// <summary>
    /// Picks just the missing objects: with groups of three and one in the row, it returns one pick
    /// and queues another.
    /// </summary>
    private Step Finish(string kind) =>
        Times(LevelRules.GroupSize - Slots.Row.OfKind(kind).Count, "pick", kind, _random.Next(0f, 0.3f));

    private Step TouchSomething()
    {
        if (_random.Next(0, 4) == 0)
            return Times(_random.Next(1, 5), "key", _random.Pick(Keys), _random.Next(0f, 0.6f));
        if (Screen.Buttons() is not { Count: > 0 } buttons)
            return Step.Of("wait", 0.3f);
        // Of two buttons, takes the one used less often, to see all windows.
        var names = new[] { _random.Pick(buttons), _random.Pick(buttons) }.Select(Screen.NameOf);
        // On a tie the first of the two wins, and both may be the same button.
        var name = names.MinBy(name => _touches.GetValueOrDefault(name))!;
        _touches[name] = _touches.GetValueOrDefault(name) + 1;
        return Step.Of(_random.Next(0, 8) == 0 ? "double" : "touch", name, _random.Next(0, 3) == 0 ? 0f : _random.Next(0f, 1.5f));
    }

    /// <summary>
    /// The arms are tested from top to bottom, so each "less than" covers only the numbers that the
    /// arms above left over: "late" gets 24 to 29, and "level" what remains from 35 to 37. A
    /// changed limit also changes the share of the next arm.
    /// </summary>
    private Step Happen() => _random.Next(0, 44) switch
    {
        // Schedules a kill during one of the next saves.
        >= 38 => Step.Of("doom", _random.Next(1, 10)),
        < 4 => Step.Of("away", _random.Next(0f, 3f)),
        < 6 => Step.Of("size", _random.Next(300, 1600), _random.Next(400, 1600)),
        < 7 => Step.Of("hang", _random.Next(0.1f, 2f)),
        < 9 => Step.Of("key", Key.Escape),
        < 10 => Step.Of("clock", Hours()),
        < 12 => Step.Of("quit", Hours()),
        < 14 => Step.Of("kill", Hours()),
        < 17 => Step.Of("coins", Coins()),
        < 19 => Step.Of("lives", _random.Next(0, 3)),
        < 20 => Step.Of("props", _random.Next(0, 3)),
        < 21 => Step.Of("endless", (int)_random.Pick(FreeHelpers), _random.Next(1, 5)),
        < 22 => Step.Of("language", _random.Pick(Languages)),
        < 24 => Step.Of("damage", _random.Next(1, 1000)),
        // The last second is the most interesting one.
        < 30 => Step.Of("late", _random.Next(1, 3)),
        < 31 => Step.Of("cube", _random.Next((int)PropType.MAGNET, (int)PropType.Thunder + 1)),
        < 33 => Step.Of("menu"),
        < 35 => Step.Of("rings", _random.Next(1, LastRingLevel + 1)),
        // Most new features appear in the first levels.
        _ => Step.Of("level", _random.Next(1, _random.Next(0, 2) == 0 ? LastNewcomer : LastLevel)),
    };

    // A price, one coin less than a price, or any amount.
    private int Coins()
    {
        // Takes the second entry of wholesalePrice as the price, or the plain price if there are
        // fewer than two entries.
        int[] prices = [Settings.TimeReviveCoin, Settings.BackReviveCoin, .. ConfigMgr.Instance.dicProps.Values.Select(prop => prop.wholesalePrice is [_, var price, ..] ? price : prop.price)];
        return _random.Next(0, 3) switch { 0 => _random.Pick(prices), 1 => Math.Max(0, _random.Pick(prices) - 1), _ => _random.Next(0, 2000) };
    }

    // A moment, a day, or back in time.
    private float Hours() => _random.Next(0, 4) switch { 0 => 24, 1 => -24, 2 => _random.Next(-3f, 3f), _ => 0.01f };

    /// <summary>
    /// A part of the screen's width or height, like the quotients in Hold, so that steps fit any
    /// window size.
    /// </summary>
    private float Share() => _random.Next(0f, 1f);

    /// <summary>
    /// Returns the first step and queues count - 1 more. A count of zero or less still gives one
    /// step, and all repeats share the same words, including a delay drawn once.
    /// </summary>
    private Step Times(int count, string act, params object[] words)
    {
        var step = Step.Of(act, words);
        for (var i = 1; i < count; i++)
            _plan.Enqueue(step);
        return step;
    }
}

/*
 * Tests LevelRules without a game: targets, clock, combo chain and lightning. Begin creates rules
 * with a running clock, Combo adds combos without letting time pass, and Pass plays time in small
 * frames until something happens. To find the moment of an outcome, tests pass slightly too little
 * time and then slightly more. The expected numbers follow from Settings and Length, so a change
 * there changes the cases too.
 */
namespace Ternalis.Tests.Levels;

public sealed class LevelRulesTests
{
    private const int Length = 90;

    private static readonly SettingConfig Settings = new()
    {
        COMBO_DURATION = [4, 0.2, 2],
        MAX_COMBO = 20,
        Combo_Reward = 3,
        thunderTotal = 10,
        thunderStep = 4,
        thunderReduce = 10,
        thunderDelay = 2,
    };

    [Theory]
    [InlineData("A", "A", true)]
    [InlineData("AAB", "ABA", true)]
    [InlineData("AAB", "AAA", false)]
    [InlineData("AB", "CBCA", true)]
    public void A_level_is_won_with_the_last_wanted_group(string wanted, string cleared, bool isWon)
    {
        var rules = Begin();
        // "AAB" makes two groups of A and one of B the targets.
        foreach (var kind in wanted.GroupBy(kind => kind))
            rules.Targets[$"{kind.Key}"] = kind.Count();

        var outcomes = cleared.Select(kind => rules.Clear($"{kind}")).ToArray();

        Assert.Equal(isWon ? Outcome.Won : Outcome.None, outcomes[^1]);
        Assert.All(outcomes[..^1], outcome => Assert.Equal(Outcome.None, outcome));
        // A group beyond the wanted number must not count below zero. In the case "AAA", the third
        // A changes nothing and B is still missing.
        Assert.DoesNotContain(rules.Targets.Values, left => left < 0);
    }

    [Theory]
    [InlineData("played", Length - 10)]
    [InlineData("paused", Length)]
    [InlineData("held", Length)]
    [InlineData("covered", Length)]
    [InlineData("frozen", Length - 6)]
    [InlineData("untimed", Length)]
    public void Only_time_that_can_be_played_counts(string how, int expected)
    {
        var rules = Begin(isTimed: how != "untimed");
        rules.Clock.IsRunning = how != "held";
        rules.Clock.IsCovered = how == "covered";
        // Four of the ten seconds are frozen, so only six are taken off.
        if (how == "frozen")
            rules.Clock.Freeze(4);

        // Slightly over ten seconds, so that rounding in a thousand small frames cannot leave the
        // tenth second unfinished.
        Pass(rules, 10.01f, isPlaying: how != "paused");

        Assert.Equal(expected, rules.Clock.Left);
    }

    [Fact]
    public void The_level_is_lost_when_its_last_second_has_passed()
    {
        var rules = Begin();
        Assert.Equal(Outcome.None, Pass(rules, Length - 0.1f));
        Assert.Equal(Outcome.TimeUp, Pass(rules, 0.2f));

        // Time added after the end sets the clock going again, and the level can be lost a second
        // time.
        rules.Clock.Add(5);
        Assert.Equal(Outcome.None, Pass(rules, 4.9f));
        Assert.Equal(Outcome.TimeUp, Pass(rules, 0.2f));

        // Bonus time that is already on its way still counts.
        rules.Clock.Add(1);
        Pass(rules, 0.9f);
        // Only a tenth of a second is left, so without this bonus the next Pass would lose the
        // level.
        rules.Clock.Give(10);
        Assert.Equal(Outcome.None, Pass(rules, 1));
    }

    /// <summary>
    /// The time is 4 seconds less 0.2 for each combo, but at least 2: three combos leave 4 - 0.6 =
    /// 3.4, ten leave 2, and fifteen leave 2 as well.
    /// </summary>
    [Theory]
    [InlineData(1, 3.8f)]
    [InlineData(3, 3.4f)]
    [InlineData(10, 2)]
    [InlineData(15, 2)]
    public void Each_combo_leaves_less_time_for_the_next(int count, float seconds)
    {
        var rules = Combo(count);

        Assert.Equal(Outcome.None, Pass(rules, seconds - 0.05f));
        Assert.Equal(Outcome.ComboOver, Pass(rules, 0.1f));
    }

    // The tenth combo leaves two seconds for the next, and one of them has passed.
    [Theory]
    [InlineData("", 1)]
    [InlineData("top up", 0.7f)]
    [InlineData("freeze", float.PositiveInfinity)]
    [InlineData("freeze, release", 0.5f)]
    [InlineData("pause", 5.5f)]
    public void A_chain_can_be_lengthened_and_held(string deeds, float expected)
    {
        var rules = Combo(10);
        Pass(rules, 1);
        foreach (var deed in deeds.Split(", ", StringSplitOptions.RemoveEmptyEntries))
            switch (deed)
            {
                case "top up": rules.Combo.TopUp(); break;
                case "freeze": rules.Combo.Freeze(); break;
                case "release": rules.Combo.Release(); break;
                case "pause": rules.Combo.Pause(5); break;
            }

        // A frozen chain has no end, so a minute stands for the infinite time, and no outcome may
        // come after it either.
        Assert.Equal(Outcome.None, Pass(rules, Math.Min(expected, 60) - 0.05f));
        Assert.Equal(float.IsFinite(expected) ? Outcome.ComboOver : Outcome.None, Pass(rules, 0.1f));
    }

    [Fact]
    public void The_nth_combo_of_a_chain_earns_n_stars_up_to_a_limit()
    {
        var rules = Combo(5);
        rules.Combo.End();
        rules.Combo.Add();

        // Combo_Reward limits a combo to 3 stars. End keeps the stars earned so far, but the next
        // combo counts as the first again.
        Assert.Equal(1 + 2 + 3 + 3 + 3 + 1, rules.Combo.Stars);
    }

    [Fact]
    public void Quick_clearings_earn_a_lightning_and_slow_ones_do_not()
    {
        var rules = Begin();
        // A clearing adds 4 of the 10 needed: 4, 8, then 12, which earns the lightning. The fourth
        // does not earn another.
        Assert.Equal([false, false, true, false], Enumerable.Range(0, 4).Select(_ => rules.Lightning.Add()));
        Pass(rules, 2.1f);
        Assert.Equal((false, 0), (rules.Lightning.IsPaid, rules.Lightning.Share));

        // After two seconds without a group, it loses a tenth per second.
        rules.Lightning.Add();
        Pass(rules, 5);
        // One clearing gives a share of 0.4. Two of the five seconds are the delay, and the other
        // three take 0.1 each.
        Assert.Equal(0.1f, rules.Lightning.Share, tolerance: 0.01f);
    }

    private static LevelRules Begin(bool isTimed = true)
    {
        var rules = new LevelRules(Settings, Length, isTimed);
        rules.Clock.IsRunning = true;
        return rules;
    }

    private static LevelRules Combo(int count)
    {
        var rules = Begin();
        for (var i = 0; i < count; i++)
            rules.Combo.Add();
        return rules;
    }

    // Returns early if there is an outcome.
    private static Outcome Pass(LevelRules rules, float seconds, bool isPlaying = true)
    {
        const float frame = 0.01f;
        // A part of a frame counts as a whole one, so up to a hundredth of a second more than
        // asked can pass.
        for (var i = 0; i < seconds / frame; i++)
            if (rules.Tick(frame, isPlaying) is var outcome and not Outcome.None)
                return outcome;
        return Outcome.None;
    }
}

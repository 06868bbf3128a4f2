/*
 * Checks the arithmetic of ring throwing without opening a Game: RingFlight computes where a throw
 * lands, RingPull turns a pull into a velocity and back, and RingRules decides which toy is hit
 * and counts rings and hits. For the rules, the order is Aim, then Throw at the place it returned,
 * then Hit; Miss stands alone.
 */
using System.Numerics;

namespace Ternalis.Tests.Match.Rings;

public sealed class RingRulesTests
{
    private static readonly Vector3 Gravity = new(0, -20, 0);
    private static readonly Vector3 Hand = new(0, 3.5f, -18);

    /// <summary>
    /// The time is the later root of height + up·t − 10t² = 0. For height 2 and up 5 that is (5 +
    /// √105) / 20 = 0.762.
    /// </summary>
    [Theory]
    [InlineData(2, 5, 0.762f)]
    [InlineData(3.5f, 0, 0.592f)]
    [InlineData(3.5f, 9.08f, 1.2f)]
    [InlineData(0, 10, 1)]
    public void A_throw_lands_by_its_formula(float height, float up, float seconds)
    {
        var flight = new RingFlight(new Vector3(0, height, 0), new Vector3(3, up, 10), Gravity);

        Assert.Equal(seconds, flight.LandingTime, tolerance: 0.001f);
        Assert.Equal(0, flight.Landing.Y, tolerance: 0.001f);
        Assert.Equal(10 * seconds, flight.Landing.Z, tolerance: 0.01f);
    }

    [Theory]
    [InlineData(-2.9f, -9.2f)]
    [InlineData(0, -4.6f)]
    [InlineData(5.8f, 4.6f)]
    [InlineData(-2.9f, 9.2f)]
    public void A_comfortable_pull_reaches_every_toy(float x, float z)
    {
        // Goes from target to velocity to pull and back again. For z = -9.2 the ring flies 8.8
        // forward at speed 15, which takes 0.587 seconds.
        var pull = RingPull.For(RingFlight.To(new Vector3(x, 0, z), Hand, speed: 15, Gravity).Velocity);
        var landing = new RingFlight(Hand, RingPull.ToVelocity(pull, 15), Gravity).Landing;

        Assert.InRange(pull.Y, 190, 530);
        Assert.InRange(MathF.Abs(pull.X), 0, 150);
        Assert.Equal(x, landing.X, tolerance: 0.01f);
        Assert.Equal(z, landing.Z, tolerance: 0.01f);
    }

    [Fact]
    public void Pulls_have_their_limits()
    {
        // Sideways speed is held within ±50 and upward speed between -20 and 50; the forward speed
        // is passed through.
        Assert.Equal(new Vector3(50, 50, 15), RingPull.ToVelocity(new Vector2(5000, 5000), 15));
        Assert.Equal(new Vector3(-50, -20, 15), RingPull.ToVelocity(new Vector2(-5000, -5000), 15));
    }

    /// <summary>
    /// The rows fit a reach that grows by 0.5 with each miss: 1.3 + 9 · 0.5 = 5.8.
    /// </summary>
    [Theory]
    [InlineData(0, 1.3f, true)]
    [InlineData(0, 1.8f, false)]
    [InlineData(1, 1.8f, true)]
    [InlineData(2, 2.3f, true)]
    [InlineData(9, 5.8f, true)]
    [InlineData(9, 6, false)]
    public void A_throw_beside_a_toy_still_hits_it_and_each_miss_allows_more(int misses, float distance, bool hits)
    {
        var rules = Rules(toys: 1);
        for (var i = 0; i < misses; i++)
            rules.Miss();

        Assert.Equal(hits, rules.Aim(new Vector3(distance, 0, 0)) is not null);
    }

    [Fact]
    public void A_toy_takes_one_ring_and_hits_add_up()
    {
        var rules = Rules(toys: 2);
        var first = rules.Aim(default)!;
        rules.Throw(first, isFree: false);
        // The toy is taken from the throw on, while the ring is still in the air.
        Assert.Null(rules.Aim(default));
        rules.Hit(first);
        Assert.Null(rules.Aim(default));
        Assert.Equal((1, 2, false), (rules.HitsInARow, rules.RingsLeft, rules.IsBoardEmpty));

        var second = rules.Aim(new Vector3(10, 0, 0))!;
        // A free throw counts as a hit but leaves RingsLeft at 2.
        rules.Throw(second, isFree: true);
        rules.Hit(second);
        Assert.Equal((2, 2, true), (rules.HitsInARow, rules.RingsLeft, rules.IsBoardEmpty));
        rules.Miss();
        Assert.Equal(0, rules.HitsInARow);
    }

    private static RingRules Rules(int toys) => new([.. Enumerable.Range(0, toys).Select(i => new RingPlace(new Vector3(10 * i, 0, 0), "toy"))], rings: 3);
}

/*
 * Plays particle effects in simulated time and checks how long they last and where their particles
 * are. The tests derive their effects from Sparks, a single burst of 20 that live between 0.5 and
 * 1 second, and change single values of it. The moments they check follow from these two
 * lifetimes.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Drawing.Effects;
using Diorama.Scenes;
using Testing;

namespace Diorama.Tests.Drawing;

public class ParticlesTests
{
    private static readonly ParticleSpec Sparks = new() { Burst = 20, Life = new Vector2(0.5f, 1), Speed = new Vector2(2, 4) };

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(10, 0, 2.5)]
    [InlineData(10, 0.5, 3)]
    public void An_effect_is_gone_exactly_after_its_length(float rate, float delay, float length)
    {
        using var session = Headless.Start();
        var effect = new Node("effect").Add(new Particles { Spec = Sparks with { Rate = rate, Delay = delay, Length = 1.5f } });

        // Without a rate the burst is all there is, and the longest life of 1 remains. With a rate
        // the 1.5 s of emission are added, 1.5 + 1 = 2.5, and the delay comes on top.
        Assert.Equal(length, effect.Length);
        App.Advance(length - 0.05);
        Assert.True(effect.IsPlaying);
        App.Advance(0.05);
        Assert.False(effect.IsPlaying);
    }

    [Fact]
    public void A_looping_effect_plays_until_it_is_stopped_and_the_last_one_is_gone()
    {
        using var session = Headless.Start();
        var effect = new Node("effect").Add(new Particles { Spec = Sparks with { Rate = 20, Loops = true } });

        App.Advance(10);
        // A loop has no end, which Length expresses as -1.
        Assert.Equal(-1, effect.Length);
        Assert.True(effect.IsPlaying);
        effect.Stop();
        App.Advance(0.2);
        // Stop ends only the supply. Particles born just before it live at least 0.5 s, so some
        // are left after 0.2 s and none after 1.2 s.
        Assert.True(effect.IsPlaying);
        App.Advance(1);
        Assert.False(effect.IsPlaying);
    }

    [Fact]
    public void It_plays_anew_when_its_node_comes_back()
    {
        using var session = Headless.Start();
        var effect = new Node("effect").Add(new Particles { Spec = Sparks });
        App.Advance(0.3);

        effect.Node.Active = false;
        Assert.False(effect.IsPlaying);
        effect.Node.Active = true;

        // In total 1.2 s have passed, more than the longest life. The effect can only be playing
        // still if it began anew when the node came back.
        App.Advance(0.9);
        Assert.True(effect.IsPlaying);
    }

    [Fact]
    public void Drag_slows_particles_and_trails_stay_behind()
    {
        using var session = Headless.Start();
        // With one number for both ends of the range each particle lives 5 s, so all 20 outlast
        // the test.
        var still = new Node("still").Add(new Particles { Spec = Sparks with { Life = new Vector2(5), Speed = new Vector2(10), Drag = 5 } });
        var trail = new Node("trail").Add(new Particles { Spec = Sparks with { Life = new Vector2(5), Speed = default, Trails = true } });
        // The burst has to happen before the node moves, or the trail would start at the new
        // place.
        App.Step();

        trail.Node.Position = new Vector3(100, 0, 0);
        App.Advance(3);

        Assert.Equal((20, 20), (still.Alive.Length, trail.Alive.Length));
        foreach (var particle in still.Alive)
            Assert.InRange(particle.Place.Length(), 1.5f, 2.1f);
        foreach (var particle in trail.Alive)
            Assert.Equal(Vector3.Zero, particle.Place);
    }
}

/*
 * Checks the full-screen cover of TransitionAnima: Hide lays it over the screen, Show and Uncover
 * lift it, and callbacks report the end. Time is moved by App.Advance, and UiRoot.At in the middle
 * of the screen tells whether the cover still takes taps.
 */
using System.Numerics;
using Diorama;
using Diorama.Ui;

namespace Brevonet.Tests.Core;

public sealed class TransitionTests
{
    [Fact]
    public void The_cover_takes_all_taps_until_it_is_lifted()
    {
        using var game = new TestGame();
        var middle = new Vector2(View.Width, View.Height) / 2;
        var calls = 0;
        // With the game's clock stopped the fade must still run, as it would during a pause.
        Clock.Scale = 0;

        TransitionAnima.I.Hide(() => calls++);
        TransitionAnima.I.Hide(() => calls++);
        Assert.Equal(0, calls);
        App.Advance(0.6);
        Assert.Equal(2, calls);
        // The cover already lies there, so the callback runs within the call, without waiting for
        // a frame.
        TransitionAnima.I.Hide(() => calls++);
        Assert.Equal(3, calls);
        Assert.NotNull(UiRoot.At(middle));

        TransitionAnima.Uncover();
        App.Advance(0.6);
        Assert.Equal((null, TransitionAnimaType.Show), (UiRoot.At(middle), TransitionAnima.state));
    }

    [Fact]
    public void Hiding_reports_its_end_even_if_the_cover_is_lifted_at_once()
    {
        using var game = new TestGame();
        var heard = "";
        TransitionAnima.I.Hide(() => heard += "covered ");
        TransitionAnima.I.Show(() => heard += "lifted");
        App.Advance(1);
        Assert.Equal("covered lifted", heard);
    }

    [Fact]
    public void The_cover_fades_also_when_it_is_lifted_as_soon_as_it_lies_there()
    {
        using var game = new TestGame();
        TransitionAnima.I.Hide(() => TransitionAnima.I.Show());
        // Either fade alone is done within 0.6 seconds, as the first test shows, but here they
        // follow each other. The cover is still fading at 0.7; if it had vanished at once, nothing
        // would be found.
        App.Advance(0.7);
        Assert.NotNull(UiRoot.At(new Vector2(View.Width, View.Height) / 2));
    }

    [Fact]
    public void The_lifted_cover_is_gone_even_if_its_callback_fails()
    {
        using var game = new TestGame();
        TransitionAnima.I.Show(() => throw new InvalidOperationException());
        App.Advance(0.7);
        Assert.Null(UiRoot.At(new Vector2(View.Width, View.Height) / 2));
        Assert.Single(game.TakeErrors());
    }
}

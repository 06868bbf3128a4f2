using System.Numerics;
using Diorama;
using Diorama.Tools;

namespace Ternalis.Tests.Match;

/// <summary>Plays on the real board.</summary>
public sealed class BoardTests
{
    [Fact]
    public void A_press_highlights_and_only_the_release_picks()
    {
        using var game = Board.Open(3);
        var item = Board.Top();

        Pilot.Press(Board.Seen(item));
        App.Advance(0.3);
        Assert.Same(Outlines.Selected, item.MeshRender.Outline);
        Assert.Empty(Board.Row);

        Pilot.MoveTo(new Vector2(View.Width / 2, View.Height - 10));
        App.Advance(0.1);
        Pilot.Release();
        App.Advance(0.5);
        Assert.Empty(Board.Row);

        Pilot.Tap(Board.Seen(item));
        App.Advance(0.5);
        Assert.Equal([item], Board.Row);
    }
}

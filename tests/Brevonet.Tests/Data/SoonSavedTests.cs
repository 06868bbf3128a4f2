/*
 * Checks how SoonSaved gathers many notes into few saves.
 */
using Diorama;
using Testing;

namespace Brevonet.Tests.Data;

public sealed class SoonSavedTests
{
    [Fact]
    public void Changes_are_saved_in_the_next_frame_but_constant_ones_once_a_second()
    {
        using var session = Headless.Start();
        App.Step();
        var saves = 0;
        var changes = new SoonSaved(() => saves++, interval: 1);

        changes.Note();
        changes.Note();
        App.Step();
        Assert.Equal(1, saves);

        for (var frame = 0; frame < 600; frame++)
        {
            changes.Note();
            App.Step();
        }
        // 600 notes in as many frames may cause only 10 to 16 saves.
        Assert.InRange(saves, 10, 16);

        // Lets a save that is still due happen first, so that the five quiet seconds must add
        // none.
        App.Advance(1);
        var before = saves;
        App.Advance(5);
        Assert.Equal(before, saves);
    }
}

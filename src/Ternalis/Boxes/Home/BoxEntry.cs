/*
 * Base of the home entries whose ring fills as levels are played. Subclasses supply the current
 * count, the count last shown and the target. Text and share come from the old count, so home
 * shows the previous state until Settle is called after Bring. Bring finds the entry's ring, flies
 * the gain in if there is a sprite for it, and finishes with a light or a pop.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal abstract class BoxEntry : RoundEntry, IFillingEntry
{
    private static readonly Vector2 Right = new(1, 0);

    public sealed override HomePlace Place => HomePlace.Left;

    public override bool IsDue => true;

    public override string Text => $"{OldCount}/{Target}";

    /// <summary>
    /// The cast comes before the division: 3 of 4 gives 0.75, where whole numbers would give 0.
    /// </summary>
    public sealed override float? Share => (float)OldCount / Target;

    public int Gain => Count - OldCount;

    /// <summary>
    /// Compares the current count, not the shown one, so a box can be full while its text still
    /// shows less.
    /// </summary>
    public bool IsFull => Count >= Target;

    protected abstract int Count { get; }

    protected abstract int OldCount { get; } // last shown at home

    protected abstract int Target { get; }

    protected virtual string? Thing => null; // a sprite of the atlas "common" that flies in; null: the ring fills without it

    public abstract void Settle();

    public abstract void OpenBox();

    public async Task Bring(BaseUI home, CancellationToken stop)
    {
        if (home.Get("LeftContent").All<Button>().FirstOrDefault(button => button.Name == $"Btn{Name}") is not { } ring)
            return;

        // Added before the flight, so home is already dimmed while the gain arrives. Below a
        // pop-up it is left out, since BoxLight gives way as soon as one shows.
        var light = IsFull && !ViewQueneManager.Instance.IsShowing ? ring.Add(new BoxLight(home.Get("Veil"))) : null;
        if (Thing is not null)
            await SendGain(home, ring, Thing, stop);
        if (light is not null)
            light.Shine();
        else if (Thing is not null)
            ring.Pop();
    }

    // Shows the gained number flying in from the right into the ring.
    private async Task SendGain(BaseUI home, UiNode ring, string thing, CancellationToken stop)
    {
        // The level's number would show through the flying number.
        home.Get("Number").Fade(0.4f, 0.2f);
        var gain = (UiNode)home.Get("Gain").Duplicate(ring);
        gain.Named<Label>("Count")!.Text = $"+{Gain}";
        var icon = gain.Named<Picture>("Icon")!;
        foreach (var picture in gain.All<Picture>())
            picture.SetSprite(thing, "common");
        new Timeline().Gap(0.5f).Add(icon.TurnTo(new Vector3(0, 0, 10), 0.2f)).Add(icon.TurnTo(default, 0.1f)).OwnedBy(gain);
        // The gain starts at 526 to the right, halts at 326 and ends at 126. The wait after the
        // first move is 0.2 s longer than the move itself, which makes the halt; the whole flight
        // takes about 1.2 s.
        gain.Spot = 526 * Right;
        gain.Fade(0, 0.2f).From();
        await Wait.Seconds(0.2f, stop: stop);
        gain.MoveSpot(326 * Right, 0.4f).With(Ease.OutQuint);
        await Wait.Seconds(0.6f, stop: stop);
        gain.MoveSpot(126 * Right, 0.4f).With(Ease.InQuint);
        await Wait.Seconds(0.4f, stop: stop);
        gain.Destroy();
        home.Get("Number").Fade(1, 0.2f);
    }
}

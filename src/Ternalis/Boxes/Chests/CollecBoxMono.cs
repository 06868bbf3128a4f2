/*
 * Plays the opening of a chest: the lid opens, the icon fades in and the prizes fly out one after
 * another. OnAdded hides the prizes and OnStart schedules the opening, which sets Go. The window
 * must have named its cards prize_1 to prize_6 before it adds this component, as they are looked
 * up only once.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Opens a window's chest after a moment. If the component is disabled, the chest stays closed.</summary>
public sealed class CollecBoxMono : Component
{
    private const int MostPrizes = 6;
    private const float SmallPrize = 0.2f;
    private const float OpeningTime = 0.25f;
    private const float FlightTime = 0.45f;

    // Seconds between two prizes. All six arrive within a second.
    private const float Pause = 0.1f;

    private static readonly Vector3 Squashed = new(1.1f, 0.85f, 1);
    private static readonly Vector3 Bend = new(2, 2, 0);

    private UiNode[] _prizes = [];

    public float OpenTime { get; set; } = 0.5f; // seconds
    public bool openLevelChest { get; set; }
    public bool Go { get; private set; } // the chest is open

    private Node? Icon => Node.Find(openLevelChest ? "Level_icon" : "Star_icon");

    protected override void OnAdded()
    {
        Node.State("Chest")!.Page = openLevelChest ? "level" : "star";
        // OfType drops the nulls of missing numbers, so a chest with two cards gets an array of
        // two.
        _prizes = [.. Enumerable.Range(1, MostPrizes).Select(number => Node.Find($"prize_{number}")).OfType<UiNode>()];
        foreach (var prize in _prizes)
            prize.Active = false;
        // Transparent rather than inactive, so that it keeps its space beside the title.
        (Icon as UiNode)?.Opacity = 0;
    }

    /// <summary>
    /// OpenTime is read here, so a change after the start has no effect.
    /// </summary>
    protected override void OnStart() => new Timeline().CallAt(OpenTime, cahngeBoxState).OwnedBy(this);

    public void cahngeBoxState()
    {
        Go = true;
        Node.State("Lid")!.Page = "open";
        Node.Find("animationOpen")!.Scale(Squashed, OpeningTime).From().With(Ease.OutBack);
        (Icon as UiNode)?.Fade(1, OpeningTime);
        Sounds.Play(AudioParams.AUDIO_Open_Chest);
        // The sixth prize waits 5 × 0.1 s and flies 0.45 s, so it lands after 0.95 s. Sides
        // alternate, beginning with positive X.
        for (var i = 0; i < _prizes.Length; i++)
            FlyOut(_prizes[i], i * Pause, i % 2 == 0 ? 1 : -1);
    }

    private void FlyOut(UiNode prize, float delay, int side)
    {
        // The card's own place must be read before the card is moved to the chest, as it is the
        // end of the flight.
        var (start, place) = (Node.Named<UiNode>("Chest")!.Middle, prize.Position);
        prize.Active = true;
        prize.Position = start;
        prize.LocalScale = new Vector3(SmallPrize);
        // The middle of the way, shifted by 2 up and 2 to one side. From (0, 0) to (4, 0) with
        // side 1, the path bends through (4, 2).
        var bend = (start + place) / 2 + Bend with { X = Bend.X * side };
        new Timeline().Gap(delay)
            .Add(prize.MoveAlong([bend, place], FlightTime).With(Ease.OutQuad)).Join(prize.Scale(1, FlightTime))
            .Call(() => UI.CounterMotion.Pop(prize)).OwnedBy(prize);
    }
}

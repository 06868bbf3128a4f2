using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Lets a window's chest open after half a second, and its prizes fly to their places. Switched off, the chest stays closed.</summary>
public sealed class CollecBoxMono : Component
{
    private const float FirstFlight = 0.2f;
    private const float Pause = 0.2f;
    private const float FlightTime = 0.45f;
    private const float SmallPrize = 0.2f;

    private static readonly Vector3 Bend = new(2, 2, 0);

    /// <summary>Seconds until the chest opens.</summary>
    public float OpenTime { get; set; } = 0.5f;

    /// <summary>False: the chest of stars.</summary>
    public bool openLevelChest { get; set; }

    /// <summary>The places of the prizes. Each has an "Icon", and the state "Place" with the pages "empty" and "filled".</summary>
    public IReadOnlyList<UiNode> Prizes { get; set; } = [];

    /// <summary>The chest is open.</summary>
    public bool Go { get; private set; }

    protected override void OnAdded()
    {
        Node.State("Chest")!.Page = openLevelChest ? "level" : "star";
        foreach (var prize in Prizes)
            prize.Named<UiNode>("Icon")!.LocalScale = Vector3.Zero;
    }

    protected override void OnStart() => new Timeline().CallAt(OpenTime, cahngeBoxState).OwnedBy(this);

    /// <summary>Opens the chest.</summary>
    public void cahngeBoxState()
    {
        Go = true;
        Node.State("Lid")!.Page = "open";
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_Open_Chest);
        for (var i = 0; i < Prizes.Count; i++)
            FlyOut(Prizes[i], FirstFlight + i * Pause, i % 2 == 0 ? 1 : -1);
    }

    private void FlyOut(UiNode prize, float delay, int side)
    {
        var icon = prize.Named<UiNode>("Icon")!;
        var (start, place) = (Node.Named<UiNode>("Chest")!.Middle, icon.Position);
        icon.Position = start;
        var bend = (start + place) / 2 + Bend with { X = Bend.X * side };
        new Timeline().Gap(delay)
            .Call(() => icon.LocalScale = new Vector3(SmallPrize))
            .Add(icon.MoveAlong([bend, place], FlightTime).With(Ease.OutQuad)).Join(icon.Scale(1, FlightTime))
            .Call(() =>
            {
                prize.State("Place")!.Page = "filled";
                UI.CounterMotion.Pop(prize);
            }).OwnedBy(prize);
    }
}

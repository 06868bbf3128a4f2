using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>What the board shows in the interface: the bar of combos, and a warning around the last free slot.</summary>
public sealed class BoardOverlay(Camera camera, SlotPanel panel) : Component
{
    private UiNode _lastSlot = null!;
    private ComboBar _combo = null!;

    /// <summary>Covers the view, below the play screen.</summary>
    public UiNode Root { get; private set; } = null!;

    private static SlotItemModel Slots => Models.Get<SlotItemModel>();

    /// <summary>Where a point of the board is seen, in the measures of an element.</summary>
    public Vector3 PlaceOn(UiNode element, Vector3 point)
    {
        var screen = camera.ToScreen(point);
        return new Vector3(element.FromScreen(new Vector2(screen.X, screen.Y)), 0);
    }

    protected override void OnAdded()
    {
        Root = (UiNode)Assets.Now<Template>("ui/match/board")!.Create(UiRoot.Of(UiLayer.UIMain));
        _combo = Root.Add(new ComboBar(Root));
        _lastSlot = Root.Named<UiNode>("LastSlot")!;
        this.Listen(BoardMessages.Measured, _ => Align());
    }

    protected override void OnRemoved() => Root.Destroy();

    /// <summary>Pulses once a second.</summary>
    protected override void OnFrame(float delta)
    {
        _combo.Dress(panel.Look);
        var warns = Slots.FreePlaces == 1;
        if (warns || _lastSlot.Opacity > 0)
            _lastSlot.Opacity = warns ? 0.65f - 0.35f * MathF.Cos((float)(Clock.Now % 1) * MathF.Tau) : 0;
    }

    /// <summary>Follows the row to its place.</summary>
    private void Align()
    {
        _combo.Place(PlaceOn(Root, panel.UpperEdge));
        _lastSlot.LocalPosition = PlaceOn(Root, panel.Slots[^1].Position);
    }
}

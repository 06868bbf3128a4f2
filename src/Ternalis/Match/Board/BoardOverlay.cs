/*
 * Lays the UI over the 3D board: the combo bar, a warning on the last slot and the rim for the
 * last seconds. Align places them whenever the board has been measured, by projecting points of
 * the scene onto the screen, while OnFrame updates the combo bar's look and the warning.
 */
using System.Numerics;
using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

public sealed class BoardOverlay(BoardCamera camera, SlotPanel panel) : Component
{
    // Height of the tray's rim, and the distance of its centre line from the board.
    private const float RimHeight = 2.3f, RimMiddle = 0.7f;

    private UiNode _lastSlot = null!;
    private UiNode _rim = null!;
    private ComboBar _combo = null!;

    public UiNode Root { get; private set; } = null!;

    public Vector3 PlaceOn(UiNode element, Vector3 point)
    {
        var screen = camera.Camera.ToScreen(point);
        return new Vector3(element.FromScreen(new Vector2(screen.X, screen.Y)), 0);
    }

    protected override void OnAdded()
    {
        Root = (UiNode)Assets.Now<Template>("ui/match/board")!.Create(UiRoot.Of(UiLayer.UIMain));
        _combo = Root.Add(new ComboBar(Root));
        _lastSlot = Root.Named<UiNode>("LastSlot")!;
        _rim = Root.Named<UiNode>("LastSeconds")!;
        Root.Add(new LastSeconds(_rim));
        this.Listen(BoardMessages.Measured, _ => Align());
    }

    protected override void OnRemoved() => Root.Destroy();

    protected override void OnFrame(float delta)
    {
        _combo.Dress(panel.Look);
        // The warning pulses: its opacity is 0.65 at Beat 0 and 0.3 at Beat 1. When it no longer
        // applies, 0 is written once and then skipped.
        var warns = Slots.FreePlaces == 1;
        if (warns || _lastSlot.Opacity > 0)
            _lastSlot.Opacity = warns ? 0.65f - 0.35f * GameControl.I.Run.Beat : 0;
    }

    private void Align()
    {
        // Comes first, because PlaceOn gives positions in Root's own units, which depend on its
        // scale.
        Root.LocalScale = new Vector3(camera.Zoom);
        _combo.Place(PlaceOn(Root, panel.UpperEdge));
        _lastSlot.LocalPosition = PlaceOn(Root, panel.Slots[^1].Position);
        var board = BoardArea.Within(Player.GameWall);
        // The near left corner, and below it the far right one, both on the rim's centre line. A
        // board from -5 to 5 gives -5.7 and 5.7.
        var low = PlaceOn(Root, new Vector3(board.Left - RimMiddle, RimHeight, board.Near - RimMiddle));
        var high = PlaceOn(Root, new Vector3(board.Right + RimMiddle, RimHeight, board.Far + RimMiddle));
        _rim.LocalPosition = (low + high) / 2;
        _rim.Size = new Vector2(high.X - low.X, high.Y - low.Y);
    }
}

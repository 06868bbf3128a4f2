using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Ternalis.UI.MainMenu;

namespace Ternalis;

internal sealed class UndoAction(Node container) : Component
{
    public const int RevivedItems = 3;

    private const float GrowTime = 0.2f;
    private const float FlyTime = 1.5f;
    private const float FastSpin = 600;

    private IReadOnlyList<Vector3> _landings = [Vector3.UnitY * 10];

    public List<Item> Returning { get; } = [];

    protected override void OnAdded()
    {
        this.Listen(PropMessages.UseUndo, wish => Use(isFree: wish.Paid != 1));
        this.Listen(PropMessages.UseFreeUndo, Grant);
        this.Listen(LevelMessages.Revived, Revive);
        this.Listen(LevelMessages.Restarted, Returning.Clear);
        this.Listen(BoardMessages.Measured, edges => _landings = LandingGrid.Of(BoardArea.Between(edges)));
    }

    // Called by the undo button. With a full slot row, it returns as many toys as a revive.
    private void Use(bool isFree)
    {
        if (Slots.Row.Items.Count == 0 || !PropUse.Pay(PropType.BACK, isFree))
            return;
        if (Slots.fail)
            LevelMessages.Revived.Send();
        else
            TakeBack(Player.StrengthOf(PropType.BACK));
    }

    // Called for an undo from a cube.
    private void Grant()
    {
        if (Slots.Row.Items.Count == 0 || !PropUse.Pay(PropType.BACK, isFree: true))
            return;
        TakeBack(Player.StrengthOf(PropType.BACK));
        if (!Slots.fail)
            return;
        // The slot row may have become full while the cube was bursting.
        Slots.Reopen();
        ViewQueneManager.Instance.Close<BackHoldUI>();
    }

    private void Revive()
    {
        TakeBack(RevivedItems);
        Slots.Reopen();
    }

    private void TakeBack(int count)
    {
        for (var taken = 0; taken < count && Slots.Row.TakeLatest() is { } item; taken++)
            Return(item);
        Slots.SortItem();
    }

    private void Return(Item item)
    {
        // End the animation of a toy that has just landed, because it would shrink it to its size in the row.
        Tweens.EndAll(item.Node);
        item.SetParent(container);
        item.Node.Layer = Consts.LAYER_Backing;
        item.rotateSpeed = FastSpin;
        item.Resize(1, GrowTime);
        Returning.Add(item);
        item.initPos = Rng.Game.Pick(_landings);
        item.Node.Move(item.initPos, FlyTime).OwnedBy(item).Then(() => Land(item));
    }

    private void Land(Item item)
    {
        Returning.Remove(item);
        item.StopRotate();
        item.State = ItemState.Normal;
        item.SetRig(true);
    }
}
